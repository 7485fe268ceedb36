namespace Game;

/// <summary>All heroes, monsters, jewels and materials of the game.</summary>
public sealed class ControlUICollections : AnimatorPanel;
