namespace Game;

/// <summary>The lands of the campaign and their stages.</summary>
public sealed partial class ControlMapLevel : AnimatorPanel;
