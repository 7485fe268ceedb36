namespace Game;

/// <summary>The page of an event for a wheel: free coins for each tier of members, and rewards for many turns.</summary>
public sealed class ControlTabLimitedEventWheel : ControlTabLimitedEventSteps
{
    /// <summary>The tiers, the lowest first.</summary>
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

/// <summary>The coins of one tier.</summary>
public sealed class ItemFreeTurn : Component
{
    public Label lbType = null!, lbValue = null!;

    /// <summary>Marks the player's own tier, and coins that were taken.</summary>
    public SceneObject sprSelected = null!, objTick = null!;

    /// <summary>Takes the coins of this tier. Missing where all are taken at once.</summary>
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
        objTick.On = keeper.ClaimedFreeTurn(tier);
        buttonClaim?.On = keeper.IsTierReady(tier);
    }
}
