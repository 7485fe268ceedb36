namespace Engine;

/// <summary>Two opposite controls, or a stick between them.</summary>
sealed class ControlAxis(Control low, Control high)
{
    /// <summary>-1 to 1, from a stick.</summary>
    public float Lean;

    public readonly Control Low = low, High = high;

    /// <summary>Of two opposite keys the later one counts, so a quick turn never stands still.</summary>
    public float Value =>
        Lean != 0 ? Lean
        : Low.Held && High.Held ? Math.Sign(High.PressedAt - Low.PressedAt)
        : High.Held ? 1
        : Low.Held ? -1
        : 0;

    /// <summary>Where it leads, or else led so few frames ago.</summary>
    public float Within(int frames) =>
        Value != 0 || Clock.Frame - Math.Max(Low.PressedAt, High.PressedAt) > frames ? Value : Math.Sign(High.PressedAt - Low.PressedAt);
}
