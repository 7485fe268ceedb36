namespace Game;

/// <summary>Six puzzles, one after the other; each mission uncovers a piece.</summary>
[Short("p=curPuzzle lr=listReached icd=isClaimRewardDone icr=isClaimRewardRank i=idPack fb=isFixedBug t=timeEvent")]
public sealed class UserDataEventPuzzle : EventRecord
{
    public int curPuzzle;
    /// <summary>By mission of this puzzle.</summary>
    public List<long> listReached = [];
    public bool isClaimRewardDone;
    /// <summary>The last reward was opened again, once.</summary>
    public bool isFixedBug;
    public bool isClaimRewardRank;
    public int idPack;
}
