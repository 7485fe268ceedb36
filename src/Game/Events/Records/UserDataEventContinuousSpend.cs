namespace Game;

/// <summary>A purchase a day, for a week.</summary>
[Short("ip=indexPackReward ndc=numberDaycomplete ahr=allRewardHasReceived te=timeEvent",
    Stay = "Found out anew: indexLastDayComplete isEnable")]
public sealed class UserDataEventContinuousSpend
{
    const int Unknown = -1;

    public int indexPackReward = Unknown;
    /// <summary>The last day that counted, from the week's first.</summary>
    public int indexLastDayComplete = Unknown;
    public int numberDaycomplete;
    public TimeEvent? timeEvent;
    public List<int> allRewardHasReceived = [];
    public bool isEnable = true;
}
