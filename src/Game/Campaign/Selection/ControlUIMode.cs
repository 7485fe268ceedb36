namespace Game;

/// <summary>The modes beside the campaign.</summary>
public sealed partial class ControlUIMode : AnimatorPanel;
