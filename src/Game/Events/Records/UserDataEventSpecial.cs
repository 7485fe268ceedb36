namespace Game;

/// A board of prizes, from which the player may strike out two.
public sealed class UserDataEventSpecial
{
    /// On this board.
    public int numberRoll;
    public int numberReset;
    /// The rules have been read.
    public bool isfirstTime;
    /// Prizes won and struck out, by position.
    public List<int> idRollAlready = [], idBlock = [];
    /// Milestones granted on this board.
    public List<int> idClaim = [];
    /// What is struck out is settled.
    public bool isRemoved;
    public TimeEvent? timeEvent;
    public int idPack;
}
