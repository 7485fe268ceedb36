namespace Game;

public partial class GameManager
{
    /// <summary>While the Long Night lasts, old things are sold for its coins.</summary>
    public bool IsEndNoelEvent => !LimitedEvents.Now.IsHere(LimitedEventType.Noel);
}
