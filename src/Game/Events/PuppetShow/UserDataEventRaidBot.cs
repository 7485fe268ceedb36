namespace Game;

/// <summary>Fights against heroes that the event brings along.</summary>
[Short("cp=eventPackage te=timeEvent pl=passList rl=rewardedList")]
public sealed class UserDataEventRaidBot : EventRecord
{
    const int Unknown = -1;

    public int eventPackage = Unknown;
    /// <summary>Who was beaten, and whose reward was claimed.</summary>
    public List<int> passList = [], rewardedList = [];

    public void ClearData(int package)
    {
        eventPackage = package;
        passList.Clear();
        rewardedList.Clear();
    }
}
