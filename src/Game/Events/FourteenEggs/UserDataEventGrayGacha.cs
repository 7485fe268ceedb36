namespace Game;

/// <summary>A board of prizes, each to be won once.</summary>
[Short("nr=numberRoll r=numberReset ra=idRollAlready te=timeEvent", Stay = "Chosen anew: idPack")]
public sealed class UserDataEventGrayGacha : UserDataBoard;
