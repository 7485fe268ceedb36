namespace Game;

[Short("cf=claimedFreeTurn ro=roll ir=listIdReward te=timeEvent")]
public sealed class UserDataEventWheel : EventRecord
{
    /// <summary>Today's.</summary>
    public bool claimedFreeTurn;
    public int roll;
    /// <summary>Prizes for many rolls, by position.</summary>
    public List<int> listIdReward = [];
}

[Short("ro=roll ir=listIdReward ft=listIdFreeTurnReward te=timeEvent")]
public sealed class UserDataEventSuperWheel : EventRecord
{
    public int roll;
    public List<int> listIdReward = [];
    /// <summary>Free turns taken, by premium tier.</summary>
    public List<int> listIdFreeTurnReward = [];
}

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
