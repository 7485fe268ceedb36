namespace Game;

public partial class GameManager
{
    /// <summary>While the Long Night lasts, buyers of old things pay with its coins.</summary>
    public bool IsEndNoelEvent => !LimitedEvents.Now.IsHere(LimitedEventType.Noel);
}
