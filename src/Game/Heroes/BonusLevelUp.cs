namespace Game;

/// The reward for each new level.
public sealed record BonusLevelUp(int gem, int stamina);
