/// <summary>All design tables and scenes of the game. Those still to come are listed with the results of the content check.</summary>
public class Catalogue
{
    /// <summary>
    /// Parted by blanks and line ends. An entry stands for a table of that name and for all that
    /// lies in a folder of that name, as IsOf decides.
    /// </summary>
    const string Tables = """
        Data/ShopData Data/SkinsData Data/PetSupportData Data/PremiumUsersData Data/InvestmentsData Data/StarterPackagesData Data/AdvancePackData
        Data/FirstPurchaseData Data/NewPlayGiftData Data/GrowUpData Data/PackageData Data/AccumulateSpendData Data/NotificationData Data/PointInGameData Data/RemoteConfig
        Data/GameDiffData Data/PowerUpsData Data/RevivePriceData Data/ReviveValueData Data/VideoRewardInGameData Data/VideoRewardMainData
        Data/SurvivalMechanicData Data/SurvivalVideoRewardData Data/DiffSurvivalLevelData Data/TrickModePlayConditionData Data/TrickModevideoReward Data/GiftsADayData
        Data/ItemDailyData Data/LimitedOfferData Data/EnemiesNameData Data/FacebookData Data/SurvivalEnemiesData Data/SurvivalPlayConditionData
        Data/SurvivalPrizeData Data/AchieventmentData Data/ExchangeRateData Data/LadderShopData Data/RankLadderData Data/AllNameData Data/ArenaBotData Data/CreatedPlayerData
        Data/OnlineGiftData Data/ItemShopAccessories Data/AllFbGroupIdData Data/UpgradeMonsterByTimeSurvivalData
        Data/LuckyPrizeData Data/UnLockData Data/CSVSpecialEnemy Data/QuestData Data/EventCoinMapData Data/DataEnemyMiniBossMap6
        Data/NewJourneyEventData Data/LegendarySquadPackageData Data/LegendarySquadData Data/EnemyCollectionData Data/EnemyPVEData
        Data/EventYearData Data/LimitedEventData Data/BossTutorialsData Data/NameData Data/Boss4SkillConfig Data/Boss4DropConfig Data/ImmortalBoss5Config
        Player/InAppPurchaseHero Player/SkillConnection/SkillPrice Player/HeroCollection Player/SkillNv3/Nv3-BigBang Player/SkillNv3/Nv3-ComboShoot
        Player/SkillNv3/Nv3-MegaBomb Player/SkillNv3/Nv3-FlameThrower Player/SkillNv4/Nv4-ArrowRain Player/SkillNv4/Nv4-ChargeShot
        Player/SkillNv4/Nv4-TyphoonBlow Player/SkillNv5/Nv5-FireSpirit
        Player/SkillNv5/Nv5-EarthSpirit Player/SkillNv5/Nv5-BlackHole Player/SkillNv5/Nv5-WindSpirit
        TrickMode/SpinLuckyTrickModeData TrickMode/StatEnemyRoundData TrickMode/RoundMapTrickModeData TrickMode/RateDropTrickMode
        TrickMode/SpinDifficultMapData TrickMode/SpinDifficultRewardData
        Skill/SkillCollection
        DataAsset/Rebirth
        Equipment/EquipmentCollection
        Prefabs/PVPData
        Others/BonusLevel Spawns
        Accessories/AccessoriesData
        """;

    [Fact]
    public void Tables_to_come_are_listed()
    {
        // Splitting at null means at any white space. A name with a blank in it would fall into
        // two, so it is added afterwards.
        string[] tables = [.. Tables.Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries), "Mode Raid/BonusRaid"];
        // What is listed but not there yet only gives a warning, so the test stays green while
        // tables are still to come.
        var missing = tables.Where(table => !GameContent.Tables.Paths.Any(path => IsOf(table, path))).ToList();
        if (missing.Count > 0) TestContext.Current.AddWarning($"{missing.Count} of {tables.Length} design tables are still to come: {string.Join(", ", missing)}");
        // The other way round it is strict: a table that is there but fits no entry fails the
        // test. Whoever adds a table must therefore see that the list covers it.
        Assert.All(GameContent.Tables.Paths, path => Assert.Contains(tables, table => IsOf(table, path)));
    }

    [Fact]
    public void Scenes_to_come_are_listed()
    {
        // A scene counts as there if any one source has it under Scenes with exactly the name of
        // the enum's member. Missing ones only warn; nothing here fails.
        var missing = Enum.GetNames<NameScene>().Where(scene => !GameContent.Sources.Any(source => source.Paths.Contains("Scenes/" + scene))).ToList();
        if (missing.Count > 0) TestContext.Current.AddWarning($"Scenes still to come: {string.Join(", ", missing)}");
    }

    /// <summary>Members that name no window: their places are taken by others.</summary>
    static readonly string[] NoWindows =
    [
        nameof(TypeWindowInMainMenu.None), nameof(TypeWindowInMainMenu.DailyReward), nameof(TypeWindowInMainMenu.RemoveAds),
        nameof(TypeWindowInMainMenu.Offerwall),
    ];

    [Fact]
    public void Windows_to_come_are_listed()
    {
        // Gathered from all sources into one set, since a window may come from any of them.
        var paths = GameContent.Sources.SelectMany(source => source.Paths).ToHashSet();
        string[] menu = [.. Enum.GetNames<TypeWindowInMainMenu>().Except(NoWindows).Select(name => "UI/" + name)];
        // None and Notification are left out, so no window is expected for them.
        string[] popups = [.. Enum.GetValues<PopupType>().Except([PopupType.None, PopupType.Notification]).Select(type => "UI/Popup/" + type)];
        var missing = menu.Concat(popups).Where(path => !paths.Contains(path)).ToList();
        if (missing.Count > 0) TestContext.Current.AddWarning($"{missing.Count} windows are still to come: {string.Join(", ", missing)}");
        // One slash means a window of the menu itself: UI/Shop is looked at, UI/Popup/Shop with
        // its two is not. As the menu's list lacks the members in NoWindows, a window under one of
        // those names counts as a stray, too.
        string[] strays = [.. paths.Where(path => path.StartsWith("UI/") && path.Count(letter => letter == '/') == 1).Except(menu)];
        // Missing windows only warn, but a stray fails: no member of the enum would ever open it.
        Assert.True(strays.Length == 0, $"The menu asks for no window {string.Join(", ", strays)}");
    }

    /// <summary>
    /// The slash keeps names apart that only begin alike: Data/NameData covers Data/NameData/Short,
    /// but not Data/NameDataShort.
    /// </summary>
    static bool IsOf(string table, string path) => path == table || path.StartsWith(table + "/", StringComparison.Ordinal);
}
