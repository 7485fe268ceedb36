using static Game.UtilityGame;

namespace Game;

/// <summary>Brings what older versions kept elsewhere to its place. Each runs at every load, and does its work once.</summary>
public partial class GameManager
{
    public const string OldAchievements = "player_0_AchievementData";

    /// <summary>Each hero counted for himself. His slot's id goes in between.</summary>
    public static string OldCounters(int slotId) => $"player_{slotId}_AllTimeCounterData";

    static string OldDay(DataCreatePlayerInfo slot) => $"player_{slot.indexCreate}_{GameCounter.KeyDailyEachSlotCounterData}";

    /// <summary>From the time of one bag.</summary>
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

    /// <summary>What the game no longer knows leaves the bags. A table that is missing empties none.</summary>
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

    /// <summary>Counters of all heroes become one, and claimed achievements a list of their names.</summary>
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

    /// <summary>Costumes belong to all heroes of a kind.</summary>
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

    /// <summary>All heroes share one campaign; the first who won a stage tells how.</summary>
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

/// <summary>Achievements of older saves, in the order of their table.</summary>
public sealed class AchievementPrefData
{
    public List<Entry> achievementPrefs = [];

    public sealed class Entry
    {
        public bool isRewarded;
    }
}
