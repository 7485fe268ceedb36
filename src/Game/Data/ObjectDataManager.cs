namespace Game;

/// The design data of the game: its tables, and what is asked of them everywhere.
public partial class ObjectDataManager : SingletonMonoDontDestroy<ObjectDataManager>
{
    public Atlas? atlasCommon;
    public Atlas? atlasInApp;
    /// By hero id.
    public List<IconPlayerInGame> listIconPlayerInGame = [];
    public BonusLevelUp bonusLevelUp = new(0, 0);
    /// A step of stamina, and the wait for the next gift.
    public TimeCoolDown maxTimeCDStamina, maxTimeCDGift;
    public int goldNoAds = 1000;
    public string className = "";

    readonly Dictionary<int, DataLevelConfig> _dataLevelConfigPVE = [];

    /// Loads nothing: every table comes on first use.
    public void Init() => className = nameof(ObjectDataManager);

    /// The level table of each monster, by id.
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

/// The pictures of one hero in battle: its portrait and its buttons.
public sealed class IconPlayerInGame
{
    public Region? avatar, attack, jump, dash;
}
