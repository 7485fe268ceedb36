namespace Game;

/// <summary>A board of prizes, each to be won once.</summary>
[Short("nr=numberRoll r=numberReset ra=idRollAlready te=timeEvent", Stay = "Chosen anew: idPack")]
public sealed class UserDataEventGrayGacha
{
    /// <summary>On this board.</summary>
    public int numberRoll;
    public int numberReset;
    /// <summary>Prizes won, by position.</summary>
    public List<int> idRollAlready = [];
    public TimeEvent? timeEvent;
    public int idPack;
}
