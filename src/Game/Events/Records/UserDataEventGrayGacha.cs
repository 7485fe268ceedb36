namespace Game;

/// A board of prizes, each to be won once.
public sealed class UserDataEventGrayGacha
{
    /// On this board.
    public int numberRoll;
    public int numberReset;
    /// Prizes won, by position.
    public List<int> idRollAlready = [];
    public TimeEvent? timeEvent;
    public int idPack;
}
