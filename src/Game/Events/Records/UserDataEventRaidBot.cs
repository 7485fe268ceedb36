namespace Game;

/// Fights against heroes that the event brings along.
public sealed class UserDataEventRaidBot
{
    const int Unknown = -1;

    public int eventPackage = Unknown;
    public TimeEvent? timeEvent;
    /// Who was beaten, and whose reward was claimed.
    public List<int> passList = [], rewardedList = [];
}
