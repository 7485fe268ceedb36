namespace Game;

/// <summary>Stages to win, by the row's id.</summary>
public sealed class UserDataEventStage
{
    public List<int> allRewardStageReceived = [], allIdEventStageComplete = [];
    public TimeEvent? timeEvent;
}
