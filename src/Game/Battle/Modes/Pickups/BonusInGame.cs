namespace Game;

/// A potion, or the fruit of a trap.
public partial class BonusInGame : Component
{
    public TypeBonusInMap typeBonus;

    public void ThrowBonus() => ThrowBonus(typeBonus);

    public void ThrowBonus(TypeBonusInMap typeB) => typeBonus = typeB;

    /// Falls where it is.
    public void ThrowTraps() { }
}
