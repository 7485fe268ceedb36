namespace Game;

/// Six puzzles, one after the other; each mission uncovers a piece.
public sealed class UserDataEventPuzzle
{
    public int curPuzzle;
    /// By mission of this puzzle.
    public List<long> listReached = [];
    public bool isClaimRewardDone;
    /// The last reward was opened again, once.
    public bool isFixedBug;
    public bool isClaimRewardRank;
    public int idPack;
    public TimeEvent? timeEvent;
}
