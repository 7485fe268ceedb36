namespace Game;

/// <summary>A board of prizes, each to be won once.</summary>
public sealed class UserDataEventGrayGacha : UserDataBoard;
