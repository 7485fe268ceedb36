namespace Game;

/// <summary>A purchase a day, for a week.</summary>
[Short("ip=indexPackReward ndc=numberDaycomplete ahr=allRewardHasReceived te=timeEvent",
    Stay = "Found out anew: indexLastDayComplete isEnable")]
public sealed class UserDataEventContinuousSpend : EventRecord
{
    const int Unknown = -1;

    public int indexPackReward = Unknown;
    /// <summary>The last day that counted, from the week's first.</summary>
    public int indexLastDayComplete = Unknown;
    public int numberDaycomplete;
    public List<int> allRewardHasReceived = [];
    public bool isEnable = true;

    /// <summary>However much is bought on a day, it is one day. Who was still paying when the week ended has its last one.</summary>
    public void CountDay(DateTime now)
    {
        if (IsCounted(now)) return;
        indexLastDayComplete = timeEvent!.DayOf(now);
        numberDaycomplete++;
    }

    /// <summary>Something was bought on this day.</summary>
    public bool IsCounted(DateTime now) => timeEvent!.DayOf(now) == indexLastDayComplete;

    /// <summary>Who buys something on each day that is left gets as far as this.</summary>
    public int LastDayInReach(DateTime now)
    {
        var left = timeEvent!.DayOf(timeEvent.EndTime) - timeEvent.DayOf(now);
        return numberDaycomplete + left - (IsCounted(now) ? 1 : 0);
    }
}
