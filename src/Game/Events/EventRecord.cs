namespace Game;

/// <summary>How far the player has come in one run of a live event.</summary>
public abstract class EventRecord
{
    /// <summary>The visit of the event that this progress belongs to.</summary>
    public TimeEvent? timeEvent;
}
