namespace Game;

/// <summary>The player's part in the pots.</summary>
[Short("dm=doMission r=recvReward rf=recvFinalReward i=idPack t=timeEvent")]
public sealed class UserDataEventDynamic : EventRecord
{
    public const int Missions = 5;

    /// <summary>By pot: its deed is done, and its reward was taken.</summary>
    public bool[] doMission = new bool[Missions], recvReward = new bool[Missions];
    public bool recvFinalReward;
    public int idPack;
}
