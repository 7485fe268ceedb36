namespace Game;

/// The account hub: what belongs to the player, for the whole run.
public partial class GameManager : SingletonMonoDontDestroy<GameManager>;
