namespace Game;

/// The offer for who has never bought anything.
public sealed class UserFirstPurchaseData : StateEventAndFeature
{
    public bool wasClaim;

    public bool IsShow { get => !wasClaim; set => wasClaim = !value; }
}
