namespace Engine;

/// Two opposite controls, or a stick between them.
sealed class ControlAxis(Control low, Control high)
{
    /// -1 to 1, from a stick.
    public float Lean;

    public readonly Control Low = low, High = high;

    /// Of two opposite keys the later one counts, so a quick turn never stands still.
    public float Value =>
        Lean != 0 ? Lean
        : Low.Held && High.Held ? Math.Sign(High.PressedAt - Low.PressedAt)
        : High.Held ? 1
        : Low.Held ? -1
        : 0;
}
