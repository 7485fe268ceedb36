namespace Game;

/// <summary>A fighter's basic attack.</summary>
public enum TypeAttack { Normal, Shoot, Slash }
