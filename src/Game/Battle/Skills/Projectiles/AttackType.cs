namespace Game;

/// What the gunner shoots now.
public enum AttackType { None, Normal, Combo, Rain, Laser, MegaBomb, FlameThrower, SlowBullet }
