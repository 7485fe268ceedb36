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

    /// <summary>It was taken: there is one a battle.</summary>
    public virtual void CloseGift()
    {
        isClaimGift = true;
        controlUI?.controlUIWinLose.btnGift?.On = false;
    }

    /// <summary>While he is in battle, a hero keeps his experience himself. False when the gift is something else.</summary>
    public bool AddExpToHero(Item gift)
    {
        if (gift is not { type: TypeResources.Resources, id: (int)TypeResourcesValue.EXP } || mController == null) return false;
        mController.Level.ModifyExp(gift.value);
        SaveDataPlayerInGamePlay();
        return true;
    }

    /// <summary>Who had to see one gets something for it, and the next scene tells him.</summary>
    protected virtual void ShowInterstitialAds()
    {
        if (!AdsManager.Instance.ShowInterstialAds()) return;
        PopupManager.Instance.isNotiReceiveSoulAds = true;
        GameManager.Instance.dataAccount!.userTrackingData.InterstitialAdsWatch++;
        ResourcesUtil.Instance.AddResource(
            new(TypeResourcesValue.Soul, InterstitialSouls), ItemSources.InterstitialAdsReward, SourceId, isBuy: false);
    }
}
