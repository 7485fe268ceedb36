namespace Game;

/// <summary>The gifts for staying, anew each day.</summary>
public sealed class UserDataOnlineGift
{
    /// <summary>The next gift, by position.</summary>
    public int idOnlineGiftCurent;
    /// <summary>Seconds of play.</summary>
    public int timeInGameFromLastReceive;
}
