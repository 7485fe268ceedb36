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
    }

    /// The player's own hero.
    public PlayerController? mController;

    /// Multipliers of the battle's gold and experience.
    public int ratioGold = 1, ratioExp = 1;

    /// Power-ups bought for this battle.
    public List<int> dataPowerUp = [];

    /// Strengthens the battle's monsters by this share, or weakens them.
    public float BuffMultiStatsEnemy;

    public PlayerController? GetPlayer() => mController;

    /// The opposing hero, in modes that have one.
    public virtual PlayerController? GetEnemy() => null;
}
