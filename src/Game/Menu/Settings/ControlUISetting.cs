namespace Game;

/// <summary>The settings.</summary>
public sealed partial class ControlUISetting : AnimatorPanel;
