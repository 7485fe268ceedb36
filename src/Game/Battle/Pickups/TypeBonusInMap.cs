namespace Game;

/// <summary>What a pickup of the battle is good for.</summary>
public enum TypeBonusInMap { HP, Def, Speed, Atk }
