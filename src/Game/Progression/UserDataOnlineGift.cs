namespace Game;

/// <summary>How far the player is with the gifts for staying, which begin anew each day.</summary>
[Short("ioc=idOnlineGiftCurent tlr=timeInGameFromLastReceive")]
public sealed class UserDataOnlineGift
{
    /// <summary>The next gift, by position.</summary>
    public int idOnlineGiftCurent;
    /// <summary>Seconds of play since the last gift.</summary>
    [Ticks] public int timeInGameFromLastReceive;

    DataOnlineGift? Next => ObjectDataManager.Instance.onlinegiftData.listDataOnlineGift.ElementAtOrDefault(idOnlineGiftCurent);

    /// <summary>Seconds until the next gift; 0 when it can be taken, and when today's are all taken.</summary>
    public int Left => Math.Max(0, (Next?.TimeRequired ?? 0) - timeInGameFromLastReceive);

    public bool IsReady => Next != null && Left == 0;

    /// <summary>Hands out the gift that is ready, and the next one begins to wait. Nothing while there is none, or no room for it.</summary>
    public ItemGroup? Take()
    {
        if (!IsReady || Draw() is not { } found) return null;
        var gift = Gift.Of(found);
        return Gift.Take(gift, ItemSources.OpenItemChest, $"{idOnlineGiftCurent}", GoOn) ? gift : null;
    }

    /// <summary>Draws from what the chest item on the card may hold.</summary>
    static Item? Draw()
    {
        var drops = ObjectDataManager.Instance.accessoriesData.ChestItemRateData[0].itemAndRate;
        var roll = RandNumber.Random01();
        return (drops.Find(drop => drop.rate >= roll) ?? drops.LastOrDefault())
            ?.itemRange.GetValueGrowUp(Hub.dataCreatePlayer!.bonusLevelUp);
    }

    void GoOn()
    {
        idOnlineGiftCurent++;
        timeInGameFromLastReceive = 0;
    }

    /// <summary>The day ends: what is ready comes by itself.</summary>
    public void HandOver()
    {
        if (Take() is { } gift) Leftovers.Add(gift);
    }

    /// <summary>A new day. What there was no room for goes on waiting.</summary>
    public void Restart()
    {
        if (!IsReady) idOnlineGiftCurent = timeInGameFromLastReceive = 0;
    }
}
