using static Game.UtilityGame;

namespace Game;

/// <summary>Moves data of older versions to its new place. Each step runs at every load, and finds work only once.</summary>
public partial class GameManager
{
    /// <summary>How the keys begin of what each hero had for himself.</summary>
    public const string OldRecords = "player_";
    public const string OldAchievements = OldRecords + "0_AchievementData";

    /// <summary>The key of a hero's own counters, from the time when each hero had some.</summary>
    public static string OldCounters(int slotId) => $"{OldRecords}{slotId}_AllTimeCounterData";

    static string OldDay(DataCreatePlayerInfo slot) => $"{OldRecords}{slot.indexCreate}_{GameCounter.KeyDailyEachSlotCounterData}";

    /// <summary>Splits the single bag of old saves.</summary>
    void CheckConvertInventory()
    {
        var (device, bags, old) = (dataCreatePlayer!, dataCreatePlayer!.Inventory, dataCreatePlayer!.inventory);
        if (device.isConvertInventory || !bags.IsEmpty) return;
        bags.recipes.AddRange(old.recipes.Select(static item => new ItemDistinc(item)));
        bags.materials.AddRange(old.materials.Select(static item => new ItemStack(item)));
        bags.accessories.AddRange(old.accessories.Select(static item => new ItemDistinc(item)));
        bags.cards.AddRange(old.cards.Select(static item => new ItemStack(item)));
        bags.crystals.AddRange(old.crystals.Select(static item => new ItemStack(item)));
        bags.keyItem.AddRange(old.keyItem.Select(static item => new ItemStack(item)));
        device.isConvertInventory = true;
    }

    /// <summary>Removes things that the game doesn't have any more. If a table is missing, all things stay.</summary>
    void CheckExistenceInventory()
    {
        var (bags, known) = (dataCreatePlayer!.Inventory, ObjectDataManager.Instance.accessoriesData);
        Keep(bags.recipes, known.RecipesDataDict);
        Keep(bags.accessories, known.AccessoriesDataDict);
        Keep(bags.materials, known.MaterialsDataDict);
        Keep(bags.crystals, known.CrystalsDataDict);
        Keep(bags.cards, known.CardsDataDict);
        Keep(bags.keyItem, known.DataKeyItemDataDict);
    }

    static void Keep<TItem, TRow>(List<TItem> bag, Dictionary<int, TRow> known) where TItem : ItemInventory
    {
        if (known.Count > 0) bag.RemoveAll(item => !known.ContainsKey(item.idItem));
    }

    /// <summary>Adds up the counters of all heroes, and turns claimed achievements into a list of names.</summary>
    void CheckConvertGameCounter()
    {
        var done = dataAccount!.achievementData;
        if (!done.allTimeCounterData.isConvert) CountTogether(done);
        if (!Preferences.Has(GameCounter.KeyDailyEachSlotCounterData) && Slots.Find(static slot => Preferences.Has(OldDay(slot))) is { } first)
            Preferences.Set(GameCounter.KeyDailyEachSlotCounterData, Preferences.Text(OldDay(first)));
        NumberedMarks.Rename(done);
    }

    void CountTogether(UserAchievementData done)
    {
        if (Records.TryRead<AchievementPrefData>(Preferences.Text(OldAchievements), out var claimed))
            done.achievementClaimed = [.. claimed.achievementPrefs.Index().Where(static entry => entry.Item.isRewarded).Select(static entry => entry.Index)];
        var isFirst = true;
        var last = dataCreatePlayer!.listPlayerCreated is [.., var slot] ? slot.indexCreate : -1;
        for (var id = 0; id <= last; id++)
        {
            if (!Records.TryRead<AllTimeCounterData>(Preferences.Text(OldCounters(id)), out var counted)) continue;
            if (isFirst) done.allTimeCounterData = counted;
            else done.AddCounter(counted);
            isFirst = false;
        }
        done.allTimeCounterData.isConvert = true;
    }

    void CheckAccumulateSpend()
    {
        var claimed = dataCreatePlayer!.rewardedListSpend;
        if (claimed.Count > 0) return;
        claimed.AddRange(ObjectDataManager.Instance.listAccumulateSpendData.Select(static step => step.id)
            .Where(static id => Preferences.Whole(AccumulateSpendRewarded + id) == TRUE));
    }

    /// <summary>Costumes belong to all heroes of a kind now.</summary>
    void CheckMergerSkin()
    {
        var skins = dataCreatePlayer!.dataSkinHeroes;
        if (skins.dataSkinHero.Count > 0) return;
        foreach (var slot in Slots)
        {
            var owned = skins.GetDataSkinHero(slot.idPlayer).ownedSkinsId;
            owned.AddRange(slot.dataPlayer!.OwnedSkinsId.Except(owned).ToList());
        }
    }

    void CheckSurvivalTimes()
    {
        if (dataCreatePlayer!.isSurvivalQuick) return;
        foreach (var hero in Slots.Select(static slot => slot.dataPlayer!))
        {
            hero.skipTime = SlowRuns.Today(hero.skipTime);
            hero.timeBestSurvival = ConvertTime(SlowRuns.Today(ConvertSecond(hero.timeBestSurvival.X, hero.timeBestSurvival.Y)));
        }
        dataCreatePlayer.isSurvivalQuick = true;
    }

    /// <summary>
    /// Up to 1.1.0 nobody's place on the road was kept. The strongest hero has lit its lamps. In saves of today, which `CheckSurvivalTimes` marks,
    /// whoever has no place is new.
    /// </summary>
    void CheckPlaces()
    {
        var lands = dataCreatePlayer!.listDataMap!;
        var last = lands.FindLastIndex(static land => land.listDataState.Count > 0);
        if (last < 0 || dataCreatePlayer.isSurvivalQuick) return;
        if (Slots.MaxBy(static slot => slot.LvPlayer) is { dataPlayer: { } hero })
            hero.lastLamp = GetStageId(TypeLevelMap.Normal, last, lands[last].listDataState.Max(static stage => stage.mapLevel));
    }

    /// <summary>All heroes share one campaign now. If several have won a stage, the first one's result counts.</summary>
    void CheckMergerPVE()
    {
        var lands = dataCreatePlayer!.listDataMap ??= [];
        if (lands.Count > 0) return;
        foreach (var slot in Slots)
        {
            var own = slot.dataPlayer!.ListDataMap;
            if (own.Count == 0) continue;
            for (var land = 0; land < own.Count; land++)
                if (land == lands.Count) lands.Add(own[land]);
                else foreach (var (all, more) in lands[land].AllLists.Zip(own[land].AllLists))
                    all.AddRange(more.Where(stage => !all.Exists(known => known.mapLevel == stage.mapLevel)).ToList());
            own.Clear();
        }
    }
}

/// <summary>The achievements of old saves, in the order of their table.</summary>
public sealed class AchievementPrefData
{
    public List<AchievementPref> achievementPrefs = [];

    public sealed class AchievementPref
    {
        public bool isRewarded;
    }
}
