namespace Game;

/// <summary>The shelf of the black market.</summary>
[Short("nr=numberResetOnday tlr=timeReset idc=itemsIdCurrent ihb=itemsHaveBuy")]
public sealed class DataBlackMarketUser
{
    static readonly TimeSpan BetweenFree = TimeSpan.FromHours(6);

    /// <summary>How many new shelves were paid for today.</summary>
    public int numberResetOnday;
    /// <summary>When the last free shelf came, as 14 digits.</summary>
    public string timeReset = "";
    /// <summary>The ids of the offers.</summary>
    public List<int> itemsIdCurrent = [];
    /// <summary>The positions of the offers that were sold.</summary>
    public List<int> itemsHaveBuy = [];

    public DateTime NextFree => timeReset == "" ? DateTime.MinValue : UtilityGame.ConvertStringTime(timeReset) + BetweenFree;

    /// <summary>A new day begins with a free shelf, and prices begin anew.</summary>
    public void Clear() => (numberResetOnday, timeReset) = (0, "");

    /// <summary>The place that was pressed last, as the same offer may stand in several ones.</summary>
    [field: NonSerialized]
    public int Pressed { get; set; }

    /// <summary>Marks one of these offers as sold. If the purchase arrives late, the shelf may have none of them any more.</summary>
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
