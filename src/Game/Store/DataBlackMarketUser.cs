namespace Game;

/// <summary>The shelf of the black market.</summary>
public sealed class DataBlackMarketUser
{
    /// <summary>Refreshes paid today.</summary>
    public int numberResetOnday;
    /// <summary>Of the last free refresh, as 14 digits.</summary>
    public string timeReset = "";
    /// <summary>The offers, by id.</summary>
    public List<int> itemsIdCurrent = [];
    /// <summary>Those sold, by position on the shelf.</summary>
    public List<int> itemsHaveBuy = [];
}
