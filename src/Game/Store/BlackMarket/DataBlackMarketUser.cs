namespace Game;

/// <summary>The shelf of the black market.</summary>
[Short("nr=numberResetOnday tlr=timeReset idc=itemsIdCurrent ihb=itemsHaveBuy")]
public sealed class DataBlackMarketUser
{
    static readonly TimeSpan BetweenFree = TimeSpan.FromHours(6);

    /// <summary>Refreshes paid today.</summary>
    public int numberResetOnday;
    /// <summary>Of the last free refresh, as 14 digits.</summary>
    public string timeReset = "";
    /// <summary>The offers, by id.</summary>
    public List<int> itemsIdCurrent = [];
    /// <summary>Those sold, by position on the shelf.</summary>
    public List<int> itemsHaveBuy = [];

    /// <summary>The first one is free. A clock that was set back makes nobody wait for it.</summary>
    public DateTime NextFree(DateTime now)
    {
        if (timeReset == "") return DateTime.MinValue;
        if (UtilityGame.ConvertStringTime(timeReset) > now) timeReset = UtilityGame.ConvertTimeToString(now);
        return UtilityGame.ConvertStringTime(timeReset) + BetweenFree;
    }

    /// <summary>A new day: a free shelf, and cheap ones after it.</summary>
    public void Clear() => (numberResetOnday, timeReset) = (0, "");

    /// <summary>Where the player pressed last: the same offer may stand in several places.</summary>
    [field: NonSerialized]
    public int Pressed { get; set; }

    /// <summary>One of these offers is gone. A purchase that arrives late may find none on the shelf.</summary>
    public void Sell(int offer)
    {
        foreach (var place in Enumerable.Range(0, itemsIdCurrent.Count).OrderBy(place => place != Pressed))
            if (itemsIdCurrent[place] == offer && !itemsHaveBuy.Contains(place))
            {
                itemsHaveBuy.Add(place);
                return;
            }
    }

    public void Fill(List<int> offers)
    {
        itemsIdCurrent = offers;
        itemsHaveBuy.Clear();
    }
}
