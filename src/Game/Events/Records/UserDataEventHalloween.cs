namespace Game;

public sealed class UserDataEventHalloween
{
    public TimeEvent? timeEvent;
    /// The window still has to open by itself, once.
    public bool isAutoShow;
    /// Stages to win, by the row's id.
    public List<int> allRewardStageReceived = [], allIdEventStageComplete = [];
    /// Rounds to reach in the trick mode, by the row's number.
    public List<int> listRewardTrickMode = [];
    public int roundTrickModeHighest;
}
