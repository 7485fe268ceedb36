namespace Game;

/// <summary>Missions that all players fulfil together.</summary>
[Short("dm=doMission r=recvReward rf=recvFinalReward i=idPack t=timeEvent")]
public sealed class UserDataEventDynamic : EventRecord
{
    public const int Missions = 5;

    /// <summary>By mission: the player did his part, and has his reward.</summary>
    public bool[] doMission = new bool[Missions], recvReward = new bool[Missions];
    public bool recvFinalReward;
    public int idPack;
}
