namespace Game;

/// <summary>Turns for each premium tier, and prizes for who uses them.</summary>
public sealed class ControlTabLimitedEventWheel : ControlTabLimitedEventSteps
{
    /// <summary>From the lowest tier on.</summary>
    public ItemFreeTurn[] tiers = [];

    public override void Refresh()
    {
        base.Refresh();
        ShowTiers();
    }

    public override void ShowItem()
    {
        base.ShowItem();
        ShowTiers();
    }

    void ShowTiers()
    {
        for (var tier = 0; tier < tiers.Length; tier++) tiers[tier].UpdateUI((TypePremiumUser)tier, (WheelKeeper)guest);
    }

    public void Claim(TypePremiumUser tier) => Tell(((WheelKeeperOfTiers)guest).Take(tier));
}

/// <summary>What a tier gets.</summary>
public sealed class ItemFreeTurn : Component
{
    public Label lbType = null!, lbValue = null!;

    /// <summary>Around the player's own tier, and on what was taken.</summary>
    public SceneObject sprSelected = null!, objTick = null!;

    /// <summary>Takes what this tier gets, where each has its own.</summary>
    public Button? buttonClaim;
    public ControlTabLimitedEventWheel page = null!;

    TypePremiumUser tier;

    public void OnClaim() => page.Claim(tier);

    public void UpdateUI(TypePremiumUser tier, WheelKeeper keeper)
    {
        this.tier = tier;
        lbType.Text = UtilityGame.GetLocalizeMember(tier);
        lbValue.Text = $"{keeper.Gifts.FreeTurns(tier)}";
        sprSelected.On = Hub.GetMaxPremiumUser() == tier;
        objTick.On = keeper.IsTierTaken(tier);
        buttonClaim?.On = keeper.IsTierReady(tier);
    }
}
