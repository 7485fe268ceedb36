namespace Game;

/// <summary>The reward for each new level.</summary>
public sealed record BonusLevelUp(int gem, int stamina);
