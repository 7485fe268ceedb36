namespace Game;

/// <summary>Lets a fallen hero stand up again, for gems or a video.</summary>
public class ControlUIContinue : BattleWindow
{
    /// <summary>Says with how much health he rises; in its place stands that the time is up.</summary>
    public Label notification = null!;

    /// <summary>What the clock gives back. If the time ran out, stars and best time go by it.</summary>
    public Label txtClock = null!;

    public Label txtGem = null!, txtNumReviveVip = null!;

    /// <summary>What gems and a video bring: he stands up, or has more time.</summary>
    public Label txtBought = null!, txtWatched = null!;

    public SceneObject btnGem = null!, btnCancel = null!, btnWatchVideo = null!, btnX = null!;

    /// <summary>Falls on the hero.</summary>
    public SceneObject light = null!;

    /// <summary>Only when the time ran out.</summary>
    public SceneObject groupTimeOut = null!;

    public int gem;

    /// <param name="curRevive">Revives that a premium member has left; 0 shows none.</param>
    public void Init(string noti, bool continueByGem, bool continueByVideo, int gem, int curRevive, int totalRevive, bool isTimeOut)
    {
        this.gem = gem;
        btnGem.On = continueByGem;
        btnWatchVideo.On = btnX.On = continueByVideo;
        btnCancel.On = !continueByVideo;
        txtGem.Text = Currencies.Amount(TypeResourcesValue.Soul, gem);
        txtGem.Colour = Price.ColourOf(TypeResourcesValue.Soul, gem);
        txtNumReviveVip.Object.Parent!.On = curRevive != 0;
        if (curRevive != 0 && totalRevive != 0) txtNumReviveVip.Text = UtilityGame.Format("{0}/{1}", curRevive, totalRevive);
        var seconds = ObjectDataManager.Instance.dataReviveValue.TimeBack(ManagerModeBase.Instance, isTimeOut);
        var more = $"+{TimeText.Short(seconds)}";
        txtClock.Text = isTimeOut ? Localize.Text("revive_clock", TimeText.Short(seconds)) : seconds > 0 ? $":best_time: {more}" : "";
        txtBought.Text = txtWatched.Text = isTimeOut ? more : Localize.Text("revive");
        groupTimeOut.On = isTimeOut;
        notification.Text = noti;
        notification.Object.On = !isTimeOut;
        ShineOnHero();
        Focus.GoTo((continueByVideo ? btnWatchVideo : btnCancel).Get<Button>()!);
    }

    void ShineOnHero()
    {
        if (ManagerStateCamera.IsNull || ManagerModeBase.Instance.mController is not { } hero) return;
        var place = ManagerStateCamera.Instance.Get<Camera>()!.ToScreen(hero.Object.ScenePlace);
        light.Place = new Vector3(place, 0) - light.Parent!.Place;
    }

    /// <summary>Asks first, as each price in gems does: his hands may still fight. Who lacks some is led to them.</summary>
    public void AskForGems()
    {
        if (Ledger.Has(TypeResourcesValue.Soul, gem)) Purchase.Ask(notification.Text, new(TypeResourcesValue.Soul, gem), OnClickGem);
        else OnClickGem();
    }

    public void OnClickGem()
    {
        Close();
        ManagerModeBase.Instance.RevivePlayer();
    }

    /// <summary>A video that isn't seen to its end leaves the choice open.</summary>
    public void OnClickVideo() =>
        AdsManager.Instance.ShowRewardedAds(AdsPlacement.ADS_REVIVE, $"{ItemSources.BonusAdsEndGame}{TypeMode.PVEMode}", Revive);

    void Revive()
    {
        // The player may have given up meanwhile, and the battle is settled.
        if (!this.IsAlive() || !panel.IsOpen) return;
        ManagerModeBase.Instance.ReviveVideo();
        Close();
    }

    /// <summary>Also by the back key. It counts once.</summary>
    public void OnClickCancel()
    {
        if (!panel.IsOpen) return;
        Close();
        ManagerModeBase.Instance.NoRevive();
    }
}
