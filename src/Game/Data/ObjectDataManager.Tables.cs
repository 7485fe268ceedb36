namespace Game;

/// The tables, loaded on first use. Content has them all; where one is missing, the log says so and the answer is nothing.
public partial class ObjectDataManager
{
    // Accounts and names
    public DataCreatedPlayer createplayerData => Table(ref field, static from => from.LoadCreatePlayer());
    public CSVDataCreateplayer dataCreatePlayer => createplayerData?.dataCreatePlayer!;
    public DataName nameData => Table(ref field, static from => from.LoadName());
    public DataAllName allnameData => Table(ref field, static from => from.LoadAllName());

    // Heroes and their skills
    public HeroCollection heroCollection => Table(ref field, static from => from.LoadHeroCollection());
    public EquipmentCollection equipmentCollection => Table(ref field, static from => from.LoadEquipmentCollection());
    public RebirthData rebirthData => Assets.Get<RebirthData>("DataAsset/Rebirth")!;
    public SkillPrice skillPrice => Table(ref field, static from => from.LoadSkillPrice());
    public SkillCollection skillCollection => Table(ref field, static from => from.LoadSkillCollection());
    public StatsSkillBigBang statsSkillBigBang => Table(ref field, static from => from.LoadStatsSkillBigBang());
    public StatsSkillComboShoot statsSkillComboShoot => Table(ref field, static from => from.LoadStatsSkillComboShoot());
    public StatsSkillMegaBomb statsSkillMegaBomb => Table(ref field, static from => from.LoadStatsSkillMegaBomb());
    public StatsSkillFlameThrower statsSkillFlameThrower => Table(ref field, static from => from.LoadStatsSkillFlameThrower());
    public StatsSkillArrowRain statsSkillArrowRain => Table(ref field, static from => from.LoadStatsSkillArrowRain());
    public StatsSkillChargeShot statsSkillChargeShot => Table(ref field, static from => from.LoadStatsSkillChargeShot());
    public StatsSkillMultiShot statsSkillMultiShot { get; } = new();
    public StatsSkillSlideCombo statsSkillSlideCombo { get; } = new();
    public StatsSkillFireSpirit statsSkillFireSpirit => Table(ref field, static from => from.LoadStatsSkillFireSpirit());
    public StatsSkillEarthSpirit statsSkillEarthSpirit => Table(ref field, static from => from.LoadStatsSkillEarthSpirit());
    public StatsSkillBlackHole statsSkillBlackHole => Table(ref field, static from => from.LoadStatsSkillBlackHole());
    public StatsSkillWindSpirit statsSkillWindSpirit => Table(ref field, static from => from.LoadStatsSkillWindSpirit());

    // Monsters
    public DataEnemiesName enemiesnameData => Table(ref field, static from => from.LoadEnemiesName());
    public List<string> listEnemiesName => enemiesnameData?.listEnemiesName ?? [];
    public List<int> listEnemiesScore => enemiesnameData?.listEnemiesScore ?? [];
    public DataEnemyPVE dataEnemyPVE => Table(ref field, static from => from.LoadEnemyPVE());
    public CSVDataSpecialEnemy dataSpecialEnemy => Table(ref field, static from => from.LoadSpecialEnemy());

    // Battles and what they open
    public DataGameDiff gamediffData => Table(ref field, static from => from.LoadGameDiff());
    public List<DataGameDifficult> listDataGameDifficult => gamediffData?.listDataGameDifficult ?? [];
    public DataPointInGame pointingameData => Table(ref field, static from => from.LoadPointInGame());
    public List<CSVDataPotionInGame> listDataPotionInGame => pointingameData?.listDataPotionInGame ?? [];
    public DataReviveValue revivevalueData => Table(ref field, static from => from.LoadReviveValue());
    public CSVDataReviveValue dataReviveValue => revivevalueData?.dataReviveValue!;
    public DataRevivePrice revivepriceData => Table(ref field, static from => from.LoadRevivePrice());
    public List<CSVDataRevivePrice> listDataRevivePrice => revivepriceData?.listDataRevivePrice ?? [];
    public DataPowerUps powerupData => Table(ref field, static from => from.LoadPowerUp());
    public List<CSVDataPowerUp> listDataPowerUp => powerupData?.listDataPowerUp ?? [];
    public SpinLuckyTrickModeData spinTrickModeData => Table(ref field, static from => from.LoadSpinTrickMode());
    public SpinDifficultMapData spinDifficultMapData => Table(ref field, static from => from.LoadSpinDiffMap());
    public SpinDifficultRewardData spinDifficultRewardData => Table(ref field, static from => from.LoadSpinDiffReward());
    public StatEnemyRoundData statEnemyRoundData => Table(ref field, static from => from.LoadStatEnemyRound());
    public RateDropTrickMode rateDropTrickMode => Table(ref field, static from => from.LoadRateDropTrickMode());
    public DataUnLock unlockData => Table(ref field, static from => from.LoadUnLock());

    // Opponents in the arena
    public ManagerPVPData? managerPvpData => Assets.Get<ManagerPVPData>("Prefabs/PVPData");

    // Money and goods
    public InAppPurchaseHero inAppPurchaseHero => Table(ref field, static from => from.LoadInAppPurchaseHero());
    public DataExchangeRate exchangerateData => Table(ref field, static from => from.LoadExchangeRate());
    public AccessoriesData accessoriesData => Table(ref field, static from => from.LoadAccessories());

    static T Table<T>(ref T? kept, Func<LoadResourceController, T?> load) where T : class
    {
        kept ??= load(LoadResourceController.Instance);
        if (kept == null) Log.Error($"There is no design table {typeof(T).Name}");
        return kept!;
    }
}
