/*
 * Opens a game on a save file and, when that file is new, fills it with levels, stages, currencies
 * and items. The caller plays on with Run and can take stock with Owned at any moment. AfterKill
 * opens a second game on a copy of the save and takes the same stock there, and Difference puts
 * two such lists into words. Make and Owned go through the same Bags and Currencies, so what is
 * given out is also counted.
 */
using Content;
using StandIns;

/// <summary>A player who can afford everything, in this program. The next start can be tried on a copy of his save while he plays on.</summary>
static class Rich
{
    /// <summary>
    /// The date starts where the caller wants it and moves on with Clock.Real, whatever the
    /// machine's calendar says. Local time equals UTC, so the machine's time zone can't shift the
    /// day.
    /// </summary>
    sealed class Calendar(DateTime start) : Host
    {
        public override DateTime Utc => start.AddSeconds(Clock.Real);
        public override DateTime Local => Utc;
    }

    const int Level = 120, Stages = 45, StagesEach = 15, Plenty = 25_000, Some = 10, Kinds = 3;
    const string Purchases = ".purchases";

    static readonly TypeResources[] Bags =
    [
        TypeResources.Materials, TypeResources.Recipes, TypeResources.Accessory, TypeResources.Cards, TypeResources.Crystals, TypeResources.KeyItem,
        TypeResources.FragmentAccessory, TypeResources.FragmentRarityAccessory, TypeResources.ChestItem,
    ];

    /// <summary>
    /// Negative values and EXP are left out, both when the purse is filled and when it is counted.
    /// </summary>
    static readonly TypeResourcesValue[] Currencies = [.. Enum.GetValues<TypeResourcesValue>().Where(static one => one is >= 0 and not TypeResourcesValue.EXP)];

    public static Application Open(string file, DateTime now)
    {
        // Asked before the game exists, because afterwards the game itself may have written the
        // file.
        var isNew = !File.Exists(file);
        var game = new Application(new Calendar(now) { Content = GameContent.Sources, SaveFile = file });
        Fighter.Enter(game);
        IAPManager.Instance.Store = new PracticeStore(file + Purchases);
        IAPManager.Instance.Init();
        AdvertisementManager.Instance.Videos = new QuietVideos();
        // Make reaches into the current hero, so it comes after Fighter.Enter. A save that was
        // there before keeps what it has.
        if (isNew) Make();
        game.Run(60);
        return game;
    }

    public static void Run(this Application game, int frames)
    {
        for (var frame = 0; frame < frames; frame++) game.Step();
    }

    static void Make()
    {
        Hub.HeroLv.SetLevel(Level);
        // Goes through 45 stages as three groups of 15: stage 31 becomes group 2, place 1.
        for (var stage = 0; stage < Stages; stage++)
            MapLevelManager.Instance.DoneLevelStateGame(TypeLevelMap.Normal, stage / StagesEach, stage % StagesEach, 3, 60, 60, 0, 0);
        foreach (var currency in Currencies) Ledger.GetResource<UserResourceItem>(TypeResources.Resources)!.AddOrOverrideValue((int)currency, Plenty);
        foreach (var bag in Bags)
            for (var id = 0; id < Kinds; id++) Ledger.AddResource(bag, id, Some);
        Ledger.AddAllPowerUp(TypeMode.SurvivalMode, Some);
        Ledger.AddAllPowerUp(TypeMode.TrickMode, Some);
        (Hub.currentDataPlayer!.skipTime, Hub.currentDataPlayer.skipRoundTrickMode) = (700, 20);
        Hub.dataAccount!.pocketMoney.cents = Plenty;
    }

    /// <summary>What his save would bring if the program ended now.</summary>
    public static SortedDictionary<string, long> AfterKill(string file, DateTime now)
    {
        // The purchases are copied along with the save, so the store of the second game knows the
        // same receipts. As the copy exists before Open, it isn't filled anew.
        var copy = file + ".killed";
        File.Copy(file, copy, overwrite: true);
        if (File.Exists(file + Purchases)) File.Copy(file + Purchases, copy + Purchases, overwrite: true);
        using var next = Open(copy, now);
        return Owned();
    }

    /// <summary>All that he could lose.</summary>
    public static SortedDictionary<string, long> Owned()
    {
        // More must mean better for each entry. Runs are counted as they are used up, so they are
        // negated below: two survival runs played give -2, and a run forgotten by the save shows
        // as a change to -1.
        var (hero, device) = (Hub.currentDataPlayer!, Hub.dataCreatePlayer!);
        SortedDictionary<string, long> all = new(StringComparer.Ordinal)
        {
            ["pocket money"] = Hub.dataAccount!.pocketMoney.cents,
            ["time to play by itself"] = Ledger.TotalTimeAuto,
            ["raids"] = device.TurnRaid.Sum(),
            ["survival runs"] = -hero.turnSurvivalWasPlay,
            ["trick runs"] = -hero.TrickRunsToday,
            ["potions"] = hero.listDataPowerUpServival.Concat(hero.listDataPowerUpTrickMode).Sum(static potion => potion.total),
            ["gear"] = hero.itemWeapon.level + hero.itemArmor.level + hero.itemRing.level + hero.itemVong.level,
            ["skills"] = hero.skillData.Sum(static skill => skill.level),
        };
        foreach (var currency in Currencies) all[$"{currency}"] = Ledger.GetResource(TypeResources.Resources)!.GetValue((int)currency);
        foreach (var item in Bags.SelectMany(Ledger.GetItems))
        {
            // An ItemDistinc has its level in its name, so id 4 at level 2 ends in "4+2". If it
            // falls back to level 1, one name loses an item and another gains one.
            var name = $"{item.type} {item.idItem}" + (item is ItemDistinc ? $"+{item.level}" : "");
            // Several items can share a name, so their counts are added up instead of the last one
            // winning.
            all[name] = all.GetValueOrDefault(name) + item.count;
        }
        return all;
    }

    /// <summary>"" when both have the same.</summary>
    public static string Difference(SortedDictionary<string, long> before, SortedDictionary<string, long> after) => string.Join(", ",
        before.Keys.Union(after.Keys).Where(name => before.GetValueOrDefault(name) != after.GetValueOrDefault(name))
            .Select(name => $"{name} {before.GetValueOrDefault(name)} > {after.GetValueOrDefault(name)}"));
}
