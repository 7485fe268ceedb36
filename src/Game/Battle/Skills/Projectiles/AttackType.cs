namespace Game;

/// <summary>What the gunner shoots now.</summary>
public enum AttackType { None, Normal, Combo, Rain, Laser, MegaBomb, FlameThrower, SlowBullet }
