namespace Game;

/// <summary>What the player has achieved, and what it brings.</summary>
public partial class AchievementManager : SingletonMonoDontDestroy<AchievementManager>;
