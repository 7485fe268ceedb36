namespace Game;

/// <summary>The turns as older versions have counted them. The first event after that goes on from there.</summary>
public sealed class EventWheelCounterData
{
    public bool claimedFreeTurn;
    public int roll;
    public List<int> listId = [];

    /// <summary>Reads the old count and deletes it, so that it counts once.</summary>
    public static EventWheelCounterData Take(string key)
    {
        if (!Records.TryRead<EventWheelCounterData>(Preferences.Text(key), out var counted)) return new();
        Preferences.Delete(key);
        return counted;
    }
}
