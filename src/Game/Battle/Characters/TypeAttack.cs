namespace Game;

/// A fighter's basic attack.
public enum TypeAttack { Normal, Shoot, Slash }
