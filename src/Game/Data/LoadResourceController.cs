/*
 * Finds assets by path and keeps each answer in one dictionary. The named methods only pair a type
 * with a folder constant and a file name; Load does the work for them, by building the key, asking
 * Assets on the first request and casting the kept object. ObjectDataManager reaches these methods
 * through its Table helper, which holds a found table in a field of its own and so comes back here
 * only while that field is null.
 */
using static Game.ResourcesFolderPath;

namespace Game;

/// Where each design table lies. Remembers what it found, and what it didn't, as long as its scene lasts.
public sealed class LoadResourceController : SingletonMono<LoadResourceController>
{
    /// <summary>
    /// Keyed by full path alone, without the type. A null value means that the asset was looked for
    /// and not found, which differs from a key that is absent.
    /// </summary>
    readonly Dictionary<string, object?> resourceCache = [];

    /// Nothing when there is no such resource, or one of another kind.
    public T? Load<T>(string path, string fileName) where T : class
    {
        // The two parts are joined with nothing between them, so the path must bring its own
        // separator: "A/" and "B" give "A/B", but "A" and "B" give "AB".
        var key = path + fileName;
        // Tests for the key and not for a value, so a missing asset is stored as null and not
        // searched for again. If Assets.Get throws, nothing is stored and the next call tries once
        // more.
        if (!resourceCache.TryGetValue(key, out var found)) resourceCache[key] = found = Assets.Get<T>(key);
        // The kept object may have been loaded under another type for the same key; the cast then
        // gives null instead of throwing. Ask for one path with one type.
        return found as T;
    }

    /// The template of a shared window.
    public BasePopup? LoadPopup(PopupType popupType) => Load<BasePopup>(FORDER_POPUP, popupType.ToString());

    /// <summary>
    /// Type and file name are matched only at run time: a misspelt name compiles and shows up as a
    /// null result, so change the name here together with the asset.
    /// </summary>
    public DataCreatedPlayer? LoadCreatePlayer() => Load<DataCreatedPlayer>(FORDER_DATA, "CreatedPlayerData");
    public CSVDataSpecialEnemy? LoadSpecialEnemy() => Load<CSVDataSpecialEnemy>(FORDER_DATA, "CSVSpecialEnemy");
    public DataName? LoadName() => Load<DataName>(FORDER_DATA, "NameData");
    public DataAllName? LoadAllName() => Load<DataAllName>(FORDER_DATA, "AllNameData");
    public DataEnemiesName? LoadEnemiesName() => Load<DataEnemiesName>(FORDER_DATA, "EnemiesNameData");
    public DataEnemyPVE? LoadEnemyPVE() => Load<DataEnemyPVE>(FORDER_DATA, "EnemyPVEData");
    public DataGameDiff? LoadGameDiff() => Load<DataGameDiff>(FORDER_DATA, "GameDiffData");
    public DataPointInGame? LoadPointInGame() => Load<DataPointInGame>(FORDER_DATA, "PointInGameData");
    public DataReviveValue? LoadReviveValue() => Load<DataReviveValue>(FORDER_DATA, "ReviveValueData");
    public DataRevivePrice? LoadRevivePrice() => Load<DataRevivePrice>(FORDER_DATA, "RevivePriceData");
    public DataPowerUps? LoadPowerUp() => Load<DataPowerUps>(FORDER_DATA, "PowerUpsData");
    public DataUnLock? LoadUnLock() => Load<DataUnLock>(FORDER_DATA, "UnLockData");
    public DataExchangeRate? LoadExchangeRate() => Load<DataExchangeRate>(FORDER_DATA, "ExchangeRateData");
    public HeroCollection? LoadHeroCollection() => Load<HeroCollection>(FORDER_PLAYER, "HeroCollection");
    public InAppPurchaseHero? LoadInAppPurchaseHero() => Load<InAppPurchaseHero>(FORDER_PLAYER, "InAppPurchaseHero");
    /// <summary>
    /// The file name may carry subfolders, since it is simply appended to the folder constant; the
    /// skill tables below rely on this too.
    /// </summary>
    public SkillPrice? LoadSkillPrice() => Load<SkillPrice>(FORDER_PLAYER, "SkillConnection/SkillPrice");
    public StatsSkillBigBang? LoadStatsSkillBigBang() => Load<StatsSkillBigBang>(FORDER_PLAYER, "SkillNv3/Nv3-BigBang");
    public StatsSkillComboShoot? LoadStatsSkillComboShoot() => Load<StatsSkillComboShoot>(FORDER_PLAYER, "SkillNv3/Nv3-ComboShoot");
    public StatsSkillMegaBomb? LoadStatsSkillMegaBomb() => Load<StatsSkillMegaBomb>(FORDER_PLAYER, "SkillNv3/Nv3-MegaBomb");
    public StatsSkillFlameThrower? LoadStatsSkillFlameThrower() => Load<StatsSkillFlameThrower>(FORDER_PLAYER, "SkillNv3/Nv3-FlameThrower");
    public StatsSkillArrowRain? LoadStatsSkillArrowRain() => Load<StatsSkillArrowRain>(FORDER_PLAYER, "SkillNv4/Nv4-ArrowRain");
    public StatsSkillChargeShot? LoadStatsSkillChargeShot() => Load<StatsSkillChargeShot>(FORDER_PLAYER, "SkillNv4/Nv4-ChargeShot");
    public StatsSkillTyphoonBlow? LoadStatsSkillTyphoonBlow() => Load<StatsSkillTyphoonBlow>(FORDER_PLAYER, "SkillNv4/Nv4-TyphoonBlow");
    public StatsSkillFireSpirit? LoadStatsSkillFireSpirit() => Load<StatsSkillFireSpirit>(FORDER_PLAYER, "SkillNv5/Nv5-FireSpirit");
    public StatsSkillEarthSpirit? LoadStatsSkillEarthSpirit() => Load<StatsSkillEarthSpirit>(FORDER_PLAYER, "SkillNv5/Nv5-EarthSpirit");
    public StatsSkillBlackHole? LoadStatsSkillBlackHole() => Load<StatsSkillBlackHole>(FORDER_PLAYER, "SkillNv5/Nv5-BlackHole");
    public StatsSkillWindSpirit? LoadStatsSkillWindSpirit() => Load<StatsSkillWindSpirit>(FORDER_PLAYER, "SkillNv5/Nv5-WindSpirit");
    public SpinLuckyTrickModeData? LoadSpinTrickMode() => Load<SpinLuckyTrickModeData>(FORDER_TRICKMODE, "SpinLuckyTrickModeData");
    public SpinDifficultMapData? LoadSpinDiffMap() => Load<SpinDifficultMapData>(FORDER_TRICKMODE, "SpinDifficultMapData");
    public SpinDifficultRewardData? LoadSpinDiffReward() => Load<SpinDifficultRewardData>(FORDER_TRICKMODE, "SpinDifficultRewardData");
    public StatEnemyRoundData? LoadStatEnemyRound() => Load<StatEnemyRoundData>(FORDER_TRICKMODE, "StatEnemyRoundData");
    public RateDropTrickMode? LoadRateDropTrickMode() => Load<RateDropTrickMode>(FORDER_TRICKMODE, "RateDropTrickMode");
    public SkillCollection? LoadSkillCollection() => Load<SkillCollection>(FORDER_SKILL, "SkillCollection");
    public EquipmentCollection? LoadEquipmentCollection() => Load<EquipmentCollection>(FORDER_EQUIPMENT, "EquipmentCollection");
    public AccessoriesData? LoadAccessories() => Load<AccessoriesData>(FORDER_ACCESSORIES, "AccessoriesData");
}
