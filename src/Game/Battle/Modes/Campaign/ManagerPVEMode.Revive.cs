using static Game.TypeResourcesValue;

namespace Game;

/// <summary>Standing up again, after a death or when the time has run out: once for a video, else for gems.</summary>
public partial class ManagerPVEMode
{
    /// <summary>In gems: the first revive of a battle, the second and so on.</summary>
    static readonly System.Collections.Immutable.ImmutableArray<int> gemNeedRevive = [100, 200, 500, 1000, 1500];

    int currentNumReviveVideo, currentNumReviveGem;

    /// <summary>Members may stand up more often. Who becomes one during the battle, as he buys gems for it, can from the next one on.</summary>
    int totalNumReviveGem;

    bool canReviveByGem => currentNumReviveGem > 0;

    bool canReviveByVideo => currentNumReviveVideo == 0 && AdsManager.Instance.HaveAds();

    /// <summary>The fallen hasn't lost yet.</summary>
    bool CanStandUp => currentNumReviveGem > 0 || canReviveByVideo;

    public override bool IsLost => base.IsLost && !CanStandUp;

    int PriceRevive => gemNeedRevive[Math.Clamp(totalNumReviveGem - currentNumReviveGem, 0, gemNeedRevive.Length - 1)];

    bool IsTimeOut => typeGameOver == TypeGameOver.TimeOver;

    void ShowContinue()
    {
        if (controlUI?.controlUIContinue is not { } dialog)
        {
            ShowLoseGame();
            return;
        }
        var isMember = Hub.dataCreatePlayer!.lastPremiumUser != TypePremiumUser.None;
        var (left, total) = isMember ? (currentNumReviveGem, totalNumReviveGem) : (0, 0);
        dialog.Open();
        var ask = Localize.Text(IsTimeOut ? "revive_time_over" : "revive_game_over");
        dialog.Init(ask, canReviveByGem, canReviveByVideo, PriceRevive, left, total, IsTimeOut);
    }

    public override void RevivePlayer()
    {
        var price = PriceRevive;
        if (!Ledger.Has(Soul, price))
        {
            BuySoulRevival();
            return;
        }
        currentNumReviveGem--;
        Revive(price);
    }

    public override void ReviveVideo()
    {
        currentNumReviveVideo++;
        Revive(0);
    }

    void Revive(int price)
    {
        UtilityGame.UnPauseGame();
        var back = ObjectDataManager.Instance.dataReviveValue.TimeBack(this, IsTimeOut);
        TotalTimePlay -= back;
        // Who fell late has time to fight, but wins no star by it. Time that he buys is good for stars all the same.
        (timeTo2Star, timeTo3Star) = IsTimeOut ? (Stage.time2Star, Stage.time3Star) : (timeTo2Star + back, timeTo3Star + back);
        if (IsTimeOut) RevivePlayerTimeOver(price);
        else RevivePlayerGameOver(price);
        isFinishGame = canBackToMenu = isLost = false;
        typeGameOver = TypeGameOver.HealthOver;
        HideHurt();
        ShowTime();
        // He may have become a member while he was asked.
        if (Hub.IsActiveAutoMode) controlUI?.EnableAutoMode();
        WinIfAllFell();
    }

    /// <summary>The dialog comes back when the shop closes.</summary>
    void BuySoulRevival()
    {
        PopupManager.Instance.UpdateBuyItems(Hub.deltaSoul, UtilityGame.NotificationRevival, TypeTabShop.Soul);
        PopupManager.Instance.OpenBuyItems(ShowContinue);
    }

    public override void NoRevive() => ShowLoseGame();
}
