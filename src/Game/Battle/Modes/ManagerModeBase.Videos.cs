namespace Game;

/// <summary>What videos have to do with a battle: a gift for one at the end, and some that come by themselves.</summary>
public partial class ManagerModeBase
{
    /// <summary>Real seconds after the result.</summary>
    protected const float UntilInterstitial = 1;

    const int InterstitialSouls = 5;

    /// <summary>Seconds of a lost fight that has a gift: otherwise falling at once, again and again, would pay best.</summary>
    const int RealFight = 30;

    /// <summary>The gift is one of these. Without any there is none.</summary>
    public List<ItemRangeAndRate> Gifts => isWinGame || SecondsFought >= RealFight ? GiftsHere : [];

    protected virtual List<ItemRangeAndRate> GiftsHere => [];
    protected virtual int SecondsFought => totalTimeInGame;

    public void OnClickGift()
    {
        if (!isLockChange && !isClaimGift) controlUI?.ShowPopupBonus(Gifts, SourceId);
    }

    /// <summary>The gift was taken; there is only one in a battle. The keys go back to the way on.</summary>
    public virtual void CloseGift()
    {
        isClaimGift = true;
        if (controlUI?.controlUIWinLose.btnGift is not { } gift) return;
        gift.On = false;
        Focus.Leave(gift);
    }

    /// <summary>Experience goes to the hero on the field, whose own level is the one that is saved. False when that isn't the player's hero.</summary>
    public bool AddExpToHero(long exp)
    {
        if (!IsOwnHero || mController == null) return false;
        mController.Level.ModifyExp(exp);
        SaveDataPlayerInGamePlay();
        return true;
    }

    /// <summary>Nothing lies over the result, and the player isn't on his way out.</summary>
    bool IsResultInFront =>
        !isLockChange
        && PopupManager.Instance is { controlUIWaiting.IsOpen: false } popups && popups.IsAllPopupClose()
        && Navigator.currentWindow == TypeWindowInMainMenu.None
        && TutorialUiManager.Instance is not { isPlaying: true }
        && !Scenes.FindAll<PopupInfoItemEndGame>().Exists(static info => info.panel.IsOpen)
        && !Scenes.FindAll<BattleWindow>().Exists(static window => window is { IsOpened: true } and not ControlUIDialogWinLose);

    /// <summary>Gold for who sees no videos.</summary>
    public void AddResourceNoAds() =>
        Ledger.AddResource(new(TypeResourcesValue.Gold, ObjectDataManager.Instance.goldNoAds), ItemSources.GoldNoAds, SourceId, isBuy: false);

    /// <summary>A video that comes by itself pays some gems, and the menu says so.</summary>
    protected virtual void ShowInterstitialAds()
    {
        if (!IsResultInFront || !AdsManager.Instance.ShowInterstialAds()) return;
        PopupManager.Instance.isNotiReceiveSoulAds = true;
        Hub.dataAccount!.userTrackingData.InterstitialAdsWatch++;
        Ledger.AddResource(
            new(TypeResourcesValue.Soul, InterstitialSouls), ItemSources.InterstitialAdsReward, SourceId, isBuy: false);
    }
}
