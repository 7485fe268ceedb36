namespace Game;

/// <summary>How fast attacks play.</summary>
public class AttackSpeed(float baseValue, float multiplier) : DependantAttribute(baseValue, multiplier, 0);

/// <summary>Units a second.</summary>
public class MoveSpeed(float baseValue, float multiplier) : DependantAttribute(baseValue, multiplier, 0);
