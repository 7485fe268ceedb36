namespace Game;

/// <summary>Why a battle was lost. `EnemiesOver`: too many of them.</summary>
public enum TypeGameOver { TimeOver, HealthOver, EnemiesOver }
