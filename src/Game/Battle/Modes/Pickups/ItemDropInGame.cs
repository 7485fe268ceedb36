namespace Game;

/// What a head of the five-headed boss leaves: it sinks, floats and waits.
public partial class ItemDropInGame : Component
{
    /// What it does to the hero who touches it.
    public Action<Shape>? onTriggerPlayer;

    public void SetTimeDeActive(float time) { }
}
