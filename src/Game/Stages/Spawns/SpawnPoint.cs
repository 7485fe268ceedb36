namespace Game;

/// <summary>Who comes where and when on a stage: the base of its record.</summary>
public abstract class SpawnPoint
{
    /// <summary>Called for each strengthened monster that is no boss.</summary>
    public Action? onLoadSpawnPoint;

    /// <summary>How strong all its monsters are together.</summary>
    public float power;

    readonly List<DataSpawnEnemy> listDataSpawnEnemy = [];

    /// <summary>In the order of the text.</summary>
    public List<DataSpawnEnemy> ListDataSpawnEnemy => listDataSpawnEnemy;

    public IEnumerable<DataEnemySpawn> AllWhoCome =>
        listDataSpawnEnemy.SelectMany(static zone => zone.dataSpawnPoint).SelectMany(static turn => turn.dataEnemyOfTurn);

    /// <summary>Without strengthened bosses, who only pass.</summary>
    public IEnumerable<DataEnemySpawn> AllWhoFight
    {
        get
        {
            var bosses = ObjectDataManager.Instance.enemycollectionData.listBossCollection;
            return AllWhoCome.Where(foe => !foe.isSpecial || !bosses.Contains(foe.idE));
        }
    }

    /// <summary>How many of each kind come at least.</summary>
    public Dictionary<int, int> listEnemyId = [];

    /// <summary>Without `data`, `onLoadSpawnPoint` isn't called.</summary>
    public virtual void LoadDataSpawnPoint(TextAsset text, ObjectDataManager? data)
    {
        listDataSpawnEnemy.Clear();
        listEnemyId.Clear();
        foreach (var entry in DataSpawnEnemy.Read(text.Text, listDataSpawnEnemy))
        {
            if (entry.isSpecial && data?.enemycollectionData.listBossCollection.Contains(entry.idE) == false) onLoadSpawnPoint?.Invoke();
            listEnemyId[entry.idE] = listEnemyId.GetValueOrDefault(entry.idE) + Whole(entry.randNumEnemy.X);
        }
    }

    public abstract void LoadDataPower(ObjectDataManager data);

    protected void LoadDataPower(TypeLevelMap typeMap, ObjectDataManager data)
    {
        power = 0;
        foreach (var entry in AllWhoCome)
        {
            var monster = data.dataLevelConfigPVE[entry.idE];
            power += monster.GetPower(Most(entry.randomLevel), entry.isSpecial, typeMap, data) * Most(entry.randNumEnemy);
        }
    }

    static int Most(Vector2 range) => Whole(Math.Max(range.X, range.Y));

    static int Whole(float number) => (int)MathF.Round(number);
}
