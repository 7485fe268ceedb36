namespace Game;

/// The battle manager of a gameplay scene: one subclass for each mode.
public abstract partial class ManagerModeBase : Component
{
    sealed class Holder
    {
        public ManagerModeBase? Instance;
    }

    /// The running battle's manager; nothing outside of battles.
    public static ManagerModeBase Instance
    {
        get
        {
            var held = Application.State<Holder>();
            if (!held.Instance.IsAlive()) held.Instance = Scenes.Find<ManagerModeBase>();
            return held.Instance!;
        }
        protected set => Application.State<Holder>().Instance = value;
    }

    /// The map of this battle, and the copy that is fought on.
    public SceneObject? objMap, mapInstance;
    public float groundY;
    public TypeGround typeGround;

    /// What the hero is built from.
    public DataPlayerInGamePlay dataHero = new();

    /// Power-ups bought for this battle.
    public List<int> dataPowerUp = [];

    /// Multipliers of the battle's gold and experience.
    public int ratioGold = 1, ratioExp = 1;

    /// The chance of a kill to leave event coins.
    public float rateDropEventCoin;

    /// Strengthens the battle's monsters by this share, or weakens them.
    public float BuffMultiStatsEnemy { get; set; }

    /// Multiplies what monsters leave.
    public float RewardMultiEnemy { get; set; } = 1;

    /// The player's own hero.
    public PlayerController? mController;

    public SceneObject? mTransform => mController?.Object;

    public PlayerController? GetPlayer() => mController;

    /// The opposing hero, in modes that have one.
    public virtual PlayerController? GetEnemy() => null;

    /// What heroes who play by themselves strike when no monster is left.
    public virtual ITarget? target => null;

    /// The stage as one number; 0 where there are no stages.
    public virtual int FullIdStage => 0;

    public virtual TypeLevelMap LevelMap => TypeLevelMap.Normal;
}
