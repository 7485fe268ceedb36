namespace Game;

/// <summary>What the player has done so far.</summary>
public sealed partial class ControlPersonalRecord : AnimatorPanel;
