namespace Game;

/// <summary>How far the player has come on a board of prizes.</summary>
public abstract class UserDataBoard : EventRecord
{
    /// <summary>Turns on this board, and how many new boards there were.</summary>
    public int numberRoll;
    public int numberReset;
    /// <summary>The places of the prizes that were won.</summary>
    public List<int> idRollAlready = [];
    public int idPack;
}
