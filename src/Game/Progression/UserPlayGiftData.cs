namespace Game;

/// <summary>The gifts for new players.</summary>
[Short("st=state cg=currentGift")]
public sealed class UserPlayGiftData : StateEventAndFeature
{
    /// <summary>The next gift, by position.</summary>
    public int currentGift;
}
