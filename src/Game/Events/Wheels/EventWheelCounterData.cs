namespace Game;

/// <summary>How older versions counted the turns of a wheel. Its first week goes on from there.</summary>
public sealed class EventWheelCounterData
{
    public bool claimedFreeTurn;
    public int roll;
    public List<int> listId = [];

    /// <summary>Once: later weeks begin with nothing.</summary>
    public static EventWheelCounterData Take(string key)
    {
        if (!Records.TryRead<EventWheelCounterData>(Preferences.Text(key), out var counted)) return new();
        Preferences.Delete(key);
        return counted;
    }
}
