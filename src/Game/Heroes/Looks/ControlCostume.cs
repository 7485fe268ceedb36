namespace Game;

/// <summary>The costumes.</summary>
public sealed partial class ControlCostume : AnimatorPanel;
