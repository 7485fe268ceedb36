namespace Game;

/// <summary>Stages to win, by the row's id.</summary>
[Short("te=timeEvent rsr=allRewardStageReceived esc=allIdEventStageComplete")]
public sealed class UserDataEventStage : EventRecord
{
    public List<int> allRewardStageReceived = [], allIdEventStageComplete = [];
}
