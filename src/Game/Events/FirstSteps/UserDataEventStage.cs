namespace Game;

/// <summary>Which of the event's stages were won, and which rewards taken, by the id of the row.</summary>
[Short("te=timeEvent rsr=allRewardStageReceived esc=allIdEventStageComplete")]
public sealed class UserDataEventStage : EventRecord
{
    public List<int> allRewardStageReceived = [], allIdEventStageComplete = [];
}
