namespace Game;

/// <summary>The player's quilt.</summary>
[Short("p=curPuzzle lr=listReached icd=isClaimRewardDone icr=isClaimRewardRank i=idPack fb=isFixedBug t=timeEvent")]
public sealed class UserDataEventPuzzle : EventRecord
{
    public int curPuzzle;
    /// <summary>How far each errand of the present patch is.</summary>
    public List<long> listReached = [];
    public bool isClaimRewardDone;
    /// <summary>The last reward was opened a second time: that happens once in a lifetime.</summary>
    public bool isFixedBug;
    public bool isClaimRewardRank;
    public int idPack;
}
