namespace Game;

/// What a pickup of the battle is good for.
public enum TypeBonusInMap { HP, Def, Speed, Atk }
