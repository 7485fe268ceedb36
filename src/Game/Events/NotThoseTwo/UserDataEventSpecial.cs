namespace Game;

/// <summary>A board of prizes, from which the player may strike out two.</summary>
[Short("nr=numberRoll r=numberReset ra=idRollAlready b=idBlock rm=isRemoved c=idClaim ft=isfirstTime te=timeEvent",
    Stay = "Chosen anew: idPack")]
public sealed class UserDataEventSpecial : UserDataBoard
{
    /// <summary>The player has read the rules.</summary>
    public bool isfirstTime;
    /// <summary>The positions of the things that were struck out.</summary>
    public List<int> idBlock = [];
    /// <summary>The further prizes that were handed out on this list.</summary>
    public List<int> idClaim = [];
    /// <summary>The two strokes are settled.</summary>
    public bool isRemoved;
}
