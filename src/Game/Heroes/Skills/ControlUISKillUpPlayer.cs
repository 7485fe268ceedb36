namespace Game;

/// <summary>The skill tree.</summary>
public sealed partial class ControlUISKillUpPlayer : AnimatorPanel;
