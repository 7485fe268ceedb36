namespace Game;

/// <summary>The design data of the game: its tables, and what is asked of them everywhere.</summary>
public partial class ObjectDataManager : SingletonMonoDontDestroy<ObjectDataManager>
{
    /// <summary>By hero id.</summary>
    public List<IconPlayerInGame> listIconPlayerInGame = [];
    public BonusLevelUp bonusLevelUp = new(0, 0);
    /// <summary>A step of stamina, and the wait for the next gift.</summary>
    public TimeCoolDown maxTimeCDStamina, maxTimeCDGift;
    public string className = "";

    readonly Dictionary<int, DataLevelConfig> _dataLevelConfigPVE = [];

    /// <summary>Loads nothing: every table comes on first use.</summary>
    public void Init() => className = nameof(ObjectDataManager);

    /// <summary>The level table of each monster, by id.</summary>
    public Dictionary<int, DataLevelConfig> dataLevelConfigPVE
    {
        get
        {
            var rows = dataEnemyPVE?.dataEnemyPVE ?? [];
            if (_dataLevelConfigPVE.Count == rows.Count) return _dataLevelConfigPVE;
            _dataLevelConfigPVE.Clear();
            foreach (var row in rows) _dataLevelConfigPVE.Add(row.id, row.dataLevel);
            return _dataLevelConfigPVE;
        }
    }
}

/// <summary>The pictures of one hero in battle: its portrait and its buttons.</summary>
public sealed class IconPlayerInGame
{
    public Region? avatar, attack, jump, dash;
}
