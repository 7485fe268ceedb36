namespace Game;

/// <summary>The offer for who has never bought anything.</summary>
public sealed class UserFirstPurchaseData : StateEventAndFeature
{
    public bool wasClaim;

    public bool IsShow { get => !wasClaim; set => wasClaim = !value; }
}
