namespace Game;

/// What the player has achieved, and what it brings.
public partial class AchievementManager : SingletonMonoDontDestroy<AchievementManager>;
