namespace Game;

/// <summary>What a battle costs, and the way into it.</summary>
public abstract partial class ControlRequestMapBase : AnimatorPanel;
