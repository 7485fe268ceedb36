namespace Game;

/// <summary>The player's fights in the puppet show.</summary>
[Short("cp=eventPackage te=timeEvent pl=passList rl=rewardedList")]
public sealed class UserDataEventRaidBot : EventRecord
{
    const int Unknown = -1;

    public int eventPackage = Unknown;
    /// <summary>The puppets that were beaten, and those whose reward was taken.</summary>
    public List<int> passList = [], rewardedList = [];

    public void ClearData(int package)
    {
        eventPackage = package;
        passList.Clear();
        rewardedList.Clear();
    }
}
