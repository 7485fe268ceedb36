namespace Game;

/// Missions that all players fulfil together.
public sealed class UserDataEventDynamic
{
    const int Missions = 5;

    /// By mission: the player did his part, and has his reward.
    public bool[] doMission = new bool[Missions], recvReward = new bool[Missions];
    public bool recvFinalReward;
    public int idPack;
    public TimeEvent? timeEvent;
}
