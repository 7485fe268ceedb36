/*
 * Gives access to the monster tables, each of which is loaded by its method in
 * `LoadResourceController` and held in the backing field of its property. Two lookups are derived
 * from them and from the campaign: the lands, built from the maps on first use and then kept, and
 * the level tables by monster id.
 */
namespace Game;

public partial class ObjectDataManager
{
    readonly Dictionary<int, DataLevelConfig> _dataLevelConfigPVE = [];

    public DataEnemiesName enemiesnameData => Table(ref field, static from => from.LoadEnemiesName());
    public List<string> listEnemiesName => enemiesnameData?.listEnemiesName ?? [];
    public List<int> listEnemiesScore => enemiesnameData?.listEnemiesScore ?? [];
    public DataEnemyPVE dataEnemyPVE => Table(ref field, static from => from.LoadEnemyPVE());
    public DataEnemyCollection enemycollectionData => Table(ref field, static from => from.LoadEnemyCollection());
    /// <summary>By land.</summary>
    public List<EnemyMapCollection> listEnemyCollection =>
        field ??= MapLevelManager.Instance.listAllMap.ConvertAll(map => new EnemyMapCollection(map));
    public DataGameDiff gamediffData => Table(ref field, static from => from.LoadGameDiff());
    public List<DataGameDifficult> listDataGameDifficult => gamediffData?.listDataGameDifficult ?? [];
    public DataBossTutorials dataBossTutorials => Table(ref field, static from => from.LoadBossTutorial());
    public CSVDataSpecialEnemy dataSpecialEnemy => Table(ref field, static from => from.LoadSpecialEnemy());

    /// <summary>The level table of each monster, by id.</summary>
    public Dictionary<int, DataLevelConfig> dataLevelConfigPVE
    {
        get
        {
            var rows = dataEnemyPVE?.dataEnemyPVE ?? [];
            // Equal counts mean that the index is filled: with 40 rows the first call finds 0
            // entries and fills it, the next finds 40 and returns it. Without rows, 0 equals 0 and
            // the empty index is returned.
            if (_dataLevelConfigPVE.Count == rows.Count) return _dataLevelConfigPVE;
            // `Add` throws on an id that is already there, so old entries must go first.
            _dataLevelConfigPVE.Clear();
            foreach (var row in rows) _dataLevelConfigPVE.Add(row.id, row.dataLevel);
            return _dataLevelConfigPVE;
        }
    }
}

public sealed partial class LoadResourceController
{
    public CSVDataSpecialEnemy? LoadSpecialEnemy() => Load<CSVDataSpecialEnemy>();
    public DataEnemyCollection? LoadEnemyCollection() => Load<DataEnemyCollection>();
    public DataEnemiesName? LoadEnemiesName() => Load<DataEnemiesName>();
    public DataGameDiff? LoadGameDiff() => Load<DataGameDiff>();
    public DataBossTutorials? LoadBossTutorial() => Load<DataBossTutorials>();
    public DataEnemyPVE? LoadEnemyPVE() => Load<DataEnemyPVE>();
}
