namespace Game;

/// <summary>How far the player has come on a board of prizes.</summary>
public abstract class UserDataBoard : EventRecord
{
    /// <summary>On this board.</summary>
    public int numberRoll;
    public int numberReset;
    /// <summary>Prizes won, by position.</summary>
    public List<int> idRollAlready = [];
    public int idPack;
}
