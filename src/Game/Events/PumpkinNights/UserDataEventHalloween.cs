namespace Game;

[Short("te=timeEvent sr=allRewardStageReceived sc=allIdEventStageComplete rt=listRewardTrickMode rth=roundTrickModeHighest ias=isAutoShow")]
public sealed class UserDataEventHalloween : EventRecord
{
    /// <summary>The window still has to open by itself, once.</summary>
    public bool isAutoShow;
    /// <summary>The rewards taken in the campaign, and the stages won for them, by the id of the row.</summary>
    public List<int> allRewardStageReceived = [], allIdEventStageComplete = [];
    /// <summary>The rewards taken in the trick arena, by the number of the row.</summary>
    public List<int> listRewardTrickMode = [];
    public int roundTrickModeHighest;

    public void ClearData()
    {
        (allRewardStageReceived, allIdEventStageComplete, listRewardTrickMode) = ([], [], []);
        roundTrickModeHighest = 0;
        isAutoShow = true;
    }
}
