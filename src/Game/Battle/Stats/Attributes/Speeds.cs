namespace Game;

/// How fast attacks play.
public class AttackSpeed(float baseValue, float multiplier) : DependantAttribute(baseValue, multiplier, 0);

/// Units a second.
public class MoveSpeed(float baseValue, float multiplier) : DependantAttribute(baseValue, multiplier, 0);
