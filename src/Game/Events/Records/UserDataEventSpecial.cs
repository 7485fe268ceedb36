namespace Game;

/// <summary>A board of prizes, from which the player may strike out two.</summary>
[Short("nr=numberRoll r=numberReset ra=idRollAlready b=idBlock rm=isRemoved c=idClaim ft=isfirstTime te=timeEvent",
    Stay = "Chosen anew: idPack")]
public sealed class UserDataEventSpecial
{
    /// <summary>On this board.</summary>
    public int numberRoll;
    public int numberReset;
    /// <summary>The rules have been read.</summary>
    public bool isfirstTime;
    /// <summary>Prizes won and struck out, by position.</summary>
    public List<int> idRollAlready = [], idBlock = [];
    /// <summary>Milestones granted on this board.</summary>
    public List<int> idClaim = [];
    /// <summary>What is struck out is settled.</summary>
    public bool isRemoved;
    public TimeEvent? timeEvent;
    public int idPack;
}
