namespace Game;

/// <summary>What the player has bought from the stock that all players share.</summary>
[Short("bq=listBuyQuantity ias=isAutoShow t=timeEvent")]
public sealed class UserDataEventLimitedSale : EventRecord
{
    /// <summary>How often each offer was bought.</summary>
    public List<int> listBuyQuantity = [];
    /// <summary>The window may still open by itself, once.</summary>
    public bool isAutoShow = true;

    public int GetNumberBuy(int id) => listBuyQuantity.ElementAtOrDefault(id);

    public void AddBuyComplete(int id)
    {
        while (listBuyQuantity.Count <= id) listBuyQuantity.Add(0);
        listBuyQuantity[id]++;
    }

    public void ClearData()
    {
        listBuyQuantity = [];
        isAutoShow = true;
    }
}
