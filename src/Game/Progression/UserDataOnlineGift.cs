namespace Game;

/// The gifts for staying, anew each day.
public sealed class UserDataOnlineGift
{
    /// The next gift, by position.
    public int idOnlineGiftCurent;
    /// Seconds of play.
    public int timeInGameFromLastReceive;
}
