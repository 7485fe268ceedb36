namespace Game;

/// A gem that floats over the field.
public partial class SoulInGame : Component
{
    public int valueSoul;

    public void ThrowSoul(int value) => valueSoul = value;
}
