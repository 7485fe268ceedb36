namespace Game;

/// <summary>A board of prizes, from which the player may strike out two.</summary>
[Short("nr=numberRoll r=numberReset ra=idRollAlready b=idBlock rm=isRemoved c=idClaim ft=isfirstTime te=timeEvent",
    Stay = "Chosen anew: idPack")]
public sealed class UserDataEventSpecial : UserDataBoard
{
    /// <summary>The rules have been read.</summary>
    public bool isfirstTime;
    /// <summary>Struck out, by position.</summary>
    public List<int> idBlock = [];
    /// <summary>What so many turns bring, granted on this board.</summary>
    public List<int> idClaim = [];
    /// <summary>What is struck out is settled.</summary>
    public bool isRemoved;
}
