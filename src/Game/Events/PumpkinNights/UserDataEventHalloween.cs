namespace Game;

[Short("te=timeEvent sr=allRewardStageReceived sc=allIdEventStageComplete rt=listRewardTrickMode rth=roundTrickModeHighest ias=isAutoShow")]
public sealed class UserDataEventHalloween : EventRecord
{
    /// <summary>The window still has to open by itself, once.</summary>
    public bool isAutoShow;
    /// <summary>Stages to win, by the row's id.</summary>
    public List<int> allRewardStageReceived = [], allIdEventStageComplete = [];
    /// <summary>Rounds to reach in the trick mode, by the row's number.</summary>
    public List<int> listRewardTrickMode = [];
    public int roundTrickModeHighest;

    public void ClearData()
    {
        (allRewardStageReceived, allIdEventStageComplete, listRewardTrickMode) = ([], [], []);
        roundTrickModeHighest = 0;
        isAutoShow = true;
    }
}
