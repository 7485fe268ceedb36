namespace Game;

/// <summary>The gear, and how it grows.</summary>
public sealed partial class ControlUIUpdateChar : AnimatorPanel;
