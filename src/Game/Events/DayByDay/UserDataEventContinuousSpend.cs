namespace Game;

/// <summary>On how many days of the week the player has bought something.</summary>
[Short("ip=indexPackReward ndc=numberDaycomplete ahr=allRewardHasReceived te=timeEvent",
    Stay = "Found out anew: indexLastDayComplete isEnable")]
public sealed class UserDataEventContinuousSpend : EventRecord
{
    const int Unknown = -1;

    public int indexPackReward = Unknown;
    /// <summary>The last day with a purchase, counted from the event's first day.</summary>
    public int indexLastDayComplete = Unknown;
    public int numberDaycomplete;
    public List<int> allRewardHasReceived = [];
    public bool isEnable = true;

    /// <summary>Counts a day once, however much is bought on it.</summary>
    public void CountDay(DateTime now)
    {
        if (IsCounted(now)) return;
        indexLastDayComplete = timeEvent!.DayOf(now);
        numberDaycomplete++;
    }

    /// <summary>Something was bought on this day.</summary>
    public bool IsCounted(DateTime now) => timeEvent!.DayOf(now) == indexLastDayComplete;

    /// <summary>The last present that the player can still reach, if he buys something on each day that is left.</summary>
    public int LastDayInReach(DateTime now)
    {
        var left = timeEvent!.DayOf(timeEvent.EndTime) - timeEvent.DayOf(now);
        return numberDaycomplete + left - (IsCounted(now) ? 1 : 0);
    }
}
