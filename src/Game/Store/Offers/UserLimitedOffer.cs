namespace Game;

/// <summary>Packs that are on offer for a while, and again after a pause.</summary>
[Short("ioes=openEndGames ibes=buyEndGames lb=listBought dpl=dataPackList")]
public sealed class UserLimitedOffer
{
    const int Packs = 15;

    [Stored] List<bool> openEndGames = [], buyEndGames = [];

    /// <summary>By pack: it waits to be offered after a lost battle.</summary>
    public List<bool> OpenEndGames => ForEachPack(ref openEndGames, static pack => pack >= LimitedOfferPackData.FirstAfterBattle);

    /// <summary>By pack: it was bought after that battle.</summary>
    public List<bool> BuyEndGames => ForEachPack(ref buyEndGames, static _ => false);

    /// <summary>The ids of offers that were bought since their pack came this time.</summary>
    public List<int> listBought = [];
    public List<UserDataPack> dataPackList = [];

    /// <summary>A save of a version with fewer packs begins these lists anew.</summary>
    static List<bool> ForEachPack(ref List<bool> marks, Func<int, bool> fresh) =>
        marks.Count < Packs ? marks = [.. Enumerable.Range(0, Packs).Select(fresh)] : marks;

    public UserDataPack? GetDataUserPack(int idPack) => dataPackList.Find(state => state.id == idPack);

    public void AddPack(LimitedOfferPackData pack, DateTime now, bool isSeen = false)
    {
        dataPackList.Add(new() { id = pack.id, timeStart = new(now), isSeen = isSeen });
        ClearBought(pack);
    }

    public void RemovePack(LimitedOfferPackData pack) => dataPackList.RemoveAll(state => state.id == pack.id);

    void ClearBought(LimitedOfferPackData pack) => listBought.RemoveAll(id => pack.listBundle.Exists(offer => offer.id == id));

    public void TrySetRepeatPack(LimitedOfferPackData pack, DateTime now)
    {
        if (GetDataUserPack(pack.id) is not { } state) return;
        // No pause is that long: the time was stamped by a clock that ran ahead.
        if (state.timeStart.DateTime > now.AddSeconds(pack.timeRepeat)) state.timeStart = new(now);
        var isSoldOut = pack.maxBuy >= 1 && state.numberBuy >= pack.maxBuy;
        if (pack.timeRepeat < 1 || isSoldOut || GetTimeEnd(pack, now) >= now) return;
        state.timeStart = new(GetTimeEnd(pack, now).AddSeconds(pack.timeRepeat));
        state.viewed = state.isSeen = false;
        ClearBought(pack);
    }

    /// <summary>The time of all new packs begins, as the player looks at them.</summary>
    public void BeginTimes(DateTime now)
    {
        foreach (var state in dataPackList)
            if (!state.isSeen && state.timeStart.DateTime <= now) (state.timeStart, state.isSeen) = (new(now), true);
    }

    public void BuyComplete(int idPack, int idBundle)
    {
        if (idPack is >= LimitedOfferPackData.FirstAfterBattle and < Packs) BuyEndGames[idPack] = true;
        listBought.Add(idBundle);
        if (GetDataUserPack(idPack) is { } state) state.numberBuy++;
    }

    public bool IsActive(LimitedOfferPackData pack, DateTime now) =>
        GetDataUserPack(pack.id) is { } state && !IsBuyAll(pack) && state.timeStart.DateTime <= now && now < GetTimeEnd(pack, now);

    bool IsBuyAll(LimitedOfferPackData pack) => pack.listBundle.TrueForAll(static offer => offer.IsBought);

    /// <summary>A pack that nobody has seen yet keeps its full time.</summary>
    public DateTime GetTimeEnd(LimitedOfferPackData pack, DateTime now)
    {
        if (GetDataUserPack(pack.id) is not { } state) return now;
        var start = state.timeStart.DateTime;
        return (state.isSeen || start > now ? start : now).AddSeconds(pack.duration);
    }
}

[Planned, Short("id=id ts=timeStart nbb=numberBuy vi=viewed se=isSeen")]
public sealed class UserDataPack
{
    public int id;
    public TimeInGame timeStart = new();
    /// <summary>How often anything in it was bought, ever.</summary>
    public int numberBuy;
    /// <summary>The player has opened its page since it came this time.</summary>
    public bool viewed;
    /// <summary>The player has seen that it is there, so its time runs.</summary>
    public bool isSeen;
}
