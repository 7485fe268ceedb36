namespace Game;

/// The gifts for new players.
public sealed class UserPlayGiftData : StateEventAndFeature
{
    /// The next gift, by position.
    public int currentGift;
}
