namespace Game;

/// <summary>The offer for who has never bought anything.</summary>
[Short("st=state wc=wasClaim")]
public sealed class UserFirstPurchaseData : StateEventAndFeature
{
    public bool wasClaim;

    public bool IsShow { get => !wasClaim; set => wasClaim = !value; }
}
