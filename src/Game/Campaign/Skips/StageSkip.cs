/*
 * Works out what skipping one stage is worth, and carries the skip out. The constructor reads the
 * stage's record, its design and the difficulty's factors. Skip checks the day's limit and has
 * Purchase take the price with Bring as its callback. Bring then draws the loot, grants gold and
 * experience, and counts the skips.
 */
using static Game.TypeResourcesValue;

namespace Game;

/// <summary>What a stage brings without a fight, and what that costs.</summary>
public sealed class StageSkip
{
    readonly TypeLevelMap typeMap;
    readonly int mapId, stageId;

    public readonly MapDataState dataMap;
    public readonly MapLevel mapLevel;

    /// <summary>For one skip: as much as the last win brought, and the stage's own prize.</summary>
    public readonly int gold, goldBonus, exp, expBonus;

    /// <summary>Skips a day.</summary>
    public int maxSkip;

    public StageSkip(TypeLevelMap typeMap, int mapId, int stageId)
    {
        (this.typeMap, this.mapId, this.stageId) = (typeMap, mapId, stageId);
        // A stage without a record gets an empty one, so the fields can be read without a null
        // check.
        dataMap = MapLevelManager.Instance.GetDataStage(typeMap, mapId, stageId) ?? new();
        mapLevel = MapLevelManager.Instance.GetDataStageRaw(mapId, stageId);
        // A negative last win counts as 0. The stage's prize loses its fraction: a factor of 1.5
        // on 25 gold gives 37.
        var factors = ObjectDataManager.Instance.listDataGameDifficult[UtilityGame.GetTypeMapId(typeMap)];
        (gold, goldBonus) = (Math.Max(dataMap.goOb, 0), (int)(factors.gold * mapLevel.rwGold));
        (exp, expBonus) = (Math.Max(dataMap.exOb, 0), (int)(factors.exp * mapLevel.rwExp));
        maxSkip = mapLevel.skip + ObjectDataManager.Instance.MyPremium.extraSkip;
    }

    string SourceId => $"{UtilityGame.GetStageId(typeMap, mapId, stageId)}";

    /// <summary>So many more skips are allowed today.</summary>
    public bool IsAllowed(int times) => mapLevel.CheckSkipUnlimited() || dataMap.skipState + times <= maxSkip;

    /// <summary>Pays, and hands out what was found, by kind and by item. Nothing when no more skips are allowed, or the player can't pay.</summary>
    public Dictionary<TypeResources, Dictionary<int, int>>? Skip(int times)
    {
        var found = new Dictionary<TypeResources, Dictionary<int, int>>();
        Item[] price = [new(TypeResourcesValue.Skip, times), new(Stamina, mapLevel.stamina * times)];
        // The limit is tested first, so a refused order never reaches the payment: with 3 of 5
        // skips used, an order for 10 ends here. Bring fills found, which is why the same table
        // can be returned below.
        if (!IsAllowed(times) || !Purchase.TryAll(price, ItemSources.SkipPVE, SourceId, () => Bring(times, found))) return null;
        SaveCloudManager.Instance.AutoBackupData();
        return found;
    }

    void Bring(int times, Dictionary<TypeResources, Dictionary<int, int>> found)
    {
        for (var i = 0; i < times; i++) Draw(found);
        // Books the finds of all draws together, so this must follow the loop.
        Ledger.ReceiveLoot(ObjectDataManager.Instance.MyPremium.Loot(found), ItemSources.SkipPVE, SourceId);
        Grant(Gold, gold, goldBonus, times);
        Grant(EXP, exp, expBonus, times);
        // Stages without a limit leave the day's count alone.
        if (!mapLevel.CheckSkipUnlimited()) dataMap.UseSkip(times);
        Hub.managerFeatureMain.CheckEventStage(typeMap, mapId, stageId);
        Hub.managerFeatureMain.PlayGame(TypeMode.PVEMode, times);
    }

    void Draw(Dictionary<TypeResources, Dictionary<int, int>> found)
    {
        // Fetched anew for each draw; sure groups are added to it as they are drawn.
        var given = DropGroups.Given(mapId, stageId);
        foreach (var group in DropGroups.Open(typeMap, mapId, stageId))
        {
            if (group.GetItemRandom() is { } item)
            {
                if (!found.TryGetValue(item.type, out var items)) found[item.type] = items = [];
                items[item.id] = items.GetValueOrDefault(item.id) + item.value;
            }
            if (group.IsSure) given.Add(group.group);
        }
    }

    void Grant(TypeResourcesValue currency, int amount, int bonus, int times)
    {
        // Adds as long, because two large int amounts could overflow. The total stops at
        // 2,147,483,647: 1,500,000,000 and 1,000,000,000 for one skip would be 2,500,000,000 and
        // are cut to that.
        var sum = Math.Min(ValueChecking.CheckedMulti((long)amount + bonus, times), int.MaxValue);
        Ledger.AddResource(TypeResources.Resources, (int)currency, sum, ItemSources.SkipPVE, SourceId, isBuy: false);
    }
}
