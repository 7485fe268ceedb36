namespace Game;

public sealed class TutorialPlaySurvival : MenuLesson
{
    const int FromLevel = 9;

    protected override bool IsKnown => IsOldHand || Hub.currentDataPlayer!.isPlayedServival;

    protected override bool IsDue => Level >= FromLevel && ModeManager.Instance.CanUnlockSurvivalMode;
}

/// <summary>A stage that was won with all stars can be skipped.</summary>
public sealed class TutorialSkipBattle : MenuLesson
{
    /// <summary>Known once tickets were used: the player has fewer than he began with.</summary>
    protected override bool IsKnown => Ledger.GetResourceSkip < ObjectDataManager.Instance.dataCreatePlayer.skip;

    public override TypeWindowInMainMenu Window => TypeWindowInMainMenu.MapRequest;

    /// <summary>A second hero comes to stages that the first one knows by heart, and wants to fight.</summary>
    static bool IsJustHired => Level == 0 && Hub.dataCreatePlayer!.listPlayerCreated.Count > 1;

    protected override bool IsDue => Ledger.Has(TypeResourcesValue.Skip, 1) && !IsJustHired;
}

public sealed class TutorialShop : MenuLesson
{
    protected override bool IsKnown =>
        GameCounter.Instance.spentMoneyCounter.SpentMoney > 0 || Hub.dataCreatePlayer!.accumulateSpendLocal > 0;

    public override TypeWindowInMainMenu Window => TypeWindowInMainMenu.Shop;

    protected override bool IsDue => true;
}

/// <summary>A video pays a prize, now and then.</summary>
public sealed class TutorialClickAds : MenuLesson
{
    protected override bool IsKnown =>
        Hub.dataAccount!.rewardAdsMain is { countVideoMainInDay: > 0 } or { countVideoBonus: > 0 } || Hub.dataAccount.dataAds.countAds > 0;

    protected override bool IsDue =>
        Hub is { isNeedWatchAds: true, cdGift: false }
        && Menu.controlPanelRight.buttons.GetValueOrDefault(TypeWindowInMainMenu.AdsRewardMain) is { Object.On: true };
}
