namespace Game;

/// <summary>How fast monsters and gods go, as shares of their speed.</summary>
public static class Paces
{
    public const float Running = 1.2f, Walking = 0.5f;
}
