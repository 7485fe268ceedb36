namespace Game;

[Short("te=timeEvent be=boughtEvent", Stay = "Chosen anew: idpack")]
public sealed class UserDataEventSale : EventRecord
{
    const int Unknown = -1;

    public int idpack = Unknown;
    public List<RewardedExchange> boughtEvent = [];

    public int GetNumberBuy(int id) => RewardedExchange.Times(boughtEvent, id);

    public void AddBuyComplete(int id) => RewardedExchange.Count(boughtEvent, id);

    public void ClearData(int idPackNew)
    {
        idpack = idPackNew;
        boughtEvent = [];
        Preferences.Set(ControlUIEventNotice.KeyKnown, 0);
    }

    /// <summary>After the last of so many packs comes the first. What was bought stays counted.</summary>
    public void TurnTo(int pack, int packs) => idpack = pack < packs ? pack : 0;
}

/// <summary>A sale from a stock that all players share.</summary>
[Short("bq=listBuyQuantity ias=isAutoShow t=timeEvent")]
public sealed class UserDataEventLimitedSale : EventRecord
{
    /// <summary>By offer.</summary>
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
