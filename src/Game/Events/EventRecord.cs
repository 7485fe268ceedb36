namespace Game;

/// <summary>How far the player has come in one run of a live event.</summary>
public abstract class EventRecord
{
    /// <summary>The run that it belongs to.</summary>
    public TimeEvent? timeEvent;
}
