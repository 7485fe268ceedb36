namespace Game;

/// <summary>The battle manager of a gameplay scene: one subclass for each mode.</summary>
public abstract partial class ManagerModeBase : Component
{
    sealed class Holder
    {
        public ManagerModeBase? Instance;
    }

    /// <summary>The running battle's manager; nothing outside of battles.</summary>
    public static ManagerModeBase Instance
    {
        get
        {
            var held = Application.State<Holder>();
            // The menu has none, and would be searched for it each time.
            if (!held.Instance.IsAlive()) held.Instance = UtilityGame.IsLoadedSceneMainMenu() ? null : Scenes.Find<ManagerModeBase>();
            return held.Instance!;
        }
        protected set => Application.State<Holder>().Instance = value;
    }

    /// <summary>The map of this battle, and the copy that is fought on.</summary>
    public SceneObject? objMap, mapInstance;
    public float groundY;
    public TypeGround typeGround;

    /// <summary>What the hero is built from.</summary>
    public DataPlayerInGamePlay dataHero = new();

    /// <summary>Power-ups bought for this battle.</summary>
    public List<int> dataPowerUp = [];

    /// <summary>Multipliers of the battle's gold and experience.</summary>
    public int ratioGold = 1, ratioExp = 1;

    /// <summary>The chance of a kill to leave event coins.</summary>
    public float rateDropEventCoin;

    /// <summary>Strengthens the battle's monsters by this share, or weakens them.</summary>
    public float BuffMultiStatsEnemy { get; set; }

    /// <summary>Multiplies what monsters leave.</summary>
    public float RewardMultiEnemy { get; set; } = 1;

    /// <summary>The player's own hero.</summary>
    public PlayerController? mController;

    public PlayerController? GetPlayer() => mController;

    /// <summary>The opposing hero, in modes that have one.</summary>
    public virtual PlayerController? GetEnemy() => null;

    /// <summary>What heroes who play by themselves strike when no monster is left.</summary>
    public virtual ITarget? target => null;

    /// <summary>The stage as one number; 0 where there are no stages.</summary>
    public virtual int FullIdStage => 0;

    public virtual TypeLevelMap LevelMap => TypeLevelMap.Normal;
}
