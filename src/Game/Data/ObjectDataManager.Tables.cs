namespace Game;

/// The tables, loaded on first use. Content has them all; where one is missing, the log says so and the answer is nothing.
public partial class ObjectDataManager
{
    DataCreatedPlayer? createplayerdata;
    CSVDataSpecialEnemy? dataspecialenemy;
    DataName? namedata;
    DataAllName? allnamedata;
    DataEnemiesName? enemiesnamedata;
    DataEnemyPVE? dataenemypve;
    DataGameDiff? gamediffdata;
    DataUnLock? unlockdata;
    DataExchangeRate? exchangeratedata;
    HeroCollection? herocollection;
    SkillPrice? skillprice;
    SkillCollection? skillcollection;
    EquipmentCollection? equipmentcollection;

    public DataCreatedPlayer createplayerData => Table(ref createplayerdata, static from => from.LoadCreatePlayer());
    public CSVDataCreateplayer dataCreatePlayer => createplayerData?.dataCreatePlayer!;
    public CSVDataSpecialEnemy dataSpecialEnemy => Table(ref dataspecialenemy, static from => from.LoadSpecialEnemy());
    public DataName nameData => Table(ref namedata, static from => from.LoadName());
    public DataAllName allnameData => Table(ref allnamedata, static from => from.LoadAllName());
    public DataEnemiesName enemiesnameData => Table(ref enemiesnamedata, static from => from.LoadEnemiesName());
    public List<string> listEnemiesName => enemiesnameData?.listEnemiesName ?? [];
    public List<int> listEnemiesScore => enemiesnameData?.listEnemiesScore ?? [];
    public DataEnemyPVE dataEnemyPVE => Table(ref dataenemypve, static from => from.LoadEnemyPVE());
    public DataGameDiff gamediffData => Table(ref gamediffdata, static from => from.LoadGameDiff());
    public List<DataGameDifficult> listDataGameDifficult => gamediffData?.listDataGameDifficult ?? [];
    public DataUnLock unlockData => Table(ref unlockdata, static from => from.LoadUnLock());
    public DataExchangeRate exchangerateData => Table(ref exchangeratedata, static from => from.LoadExchangeRate());
    public HeroCollection heroCollection => Table(ref herocollection, static from => from.LoadHeroCollection());
    public SkillPrice skillPrice => Table(ref skillprice, static from => from.LoadSkillPrice());
    public SkillCollection skillCollection => Table(ref skillcollection, static from => from.LoadSkillCollection());
    public EquipmentCollection equipmentCollection => Table(ref equipmentcollection, static from => from.LoadEquipmentCollection());

    static T Table<T>(ref T? kept, Func<LoadResourceController, T?> load) where T : class
    {
        kept ??= load(LoadResourceController.Instance);
        if (kept == null) Log.Error($"There is no design table {typeof(T).Name}");
        return kept!;
    }
}
