namespace Game;

/// Stages to win, by the row's id.
public sealed class UserDataEventStage
{
    public List<int> allRewardStageReceived = [], allIdEventStageComplete = [];
    public TimeEvent? timeEvent;
}
