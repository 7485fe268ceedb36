namespace Game;

/// Why a battle was lost. `EnemiesOver`: too many of them.
public enum TypeGameOver { TimeOver, HealthOver, EnemiesOver }
