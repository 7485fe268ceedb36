namespace Game;

/// The shelf of the black market.
public sealed class DataBlackMarketUser
{
    /// Refreshes paid today.
    public int numberResetOnday;
    /// Of the last free refresh, as 14 digits.
    public string timeReset = "";
    /// The offers, by id.
    public List<int> itemsIdCurrent = [];
    /// Those sold, by position on the shelf.
    public List<int> itemsHaveBuy = [];
}
