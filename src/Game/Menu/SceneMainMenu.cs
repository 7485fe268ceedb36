using static Game.Steps;

namespace Game;

/// <summary>The root of the main menu: what happens when the player comes here, in order.</summary>
public sealed partial class SceneMainMenu : SingletonMono<SceneMainMenu>
{
    public NameScene preScene = NameScene.SelectCharacter;
    public ControlUIMainMenu controlsUI = null!;
    public CountToTimeController controlsTimes = null!;
    public UIResourceControl controlResource = null!;
    public ControlUINotifications controlNotification = null!;

    /// <summary>The menu's interface without its windows. Hidden while no hero is chosen.</summary>
    public SceneObject? face;

    public ShowUiHalloween? uiHalloweenControl;
    public ShowUiNoel? uiNoelControl;

    bool isChangeScene;

    protected override void OnCreated()
    {
        base.OnCreated();
        if (!this.IsAlive()) return;
        Navigator.Home = BacktoSceneSelectCharacter;
        Battle.isPowerUpVideo = false;
        this.When(EventID.EscapeButton, BackButton);
        PopupManager.Instance.isQuiet = static () => !IsNull && Instance.controlsUI.IsQuiet;
        PopupManager.Instance.NotificationClosed.Add(this, () => Navigator.ShowCurrentPanel());
        if (face == null || !(face.On = Hub.currentDataPlayer != null)) return;
        controlsUI.controlUIBg.SetLayerBg(0);
        Init();
    }

    void Init()
    {
        this.When(EventID.ChangeStamina, CheckStamina);
        this.When(EventID.ChangeStamina, RemindOfStamina);
        foreach (var change in (EventID[])[EventID.ChangeGold, EventID.ChangeSoul, EventID.ChangeSkip, EventID.ChangeStamina])
            this.PostEvent(change);
        controlsTimes.Init();
        MapLevelManager.Instance.SetMapProcess();
    }

    /// <summary>Popups are hidden while the player arrives. If he leaves before they are back, they come back here.</summary>
    protected override void OnDestroyed() => PopupManager.Instance?.Object.On = true;

    /// <summary>Runs last, so that all others hear its events.</summary>
    [Order(1)]
    protected override void OnStarted()
    {
        if (face is not { On: true }) return;
        InOrder(
            UtilityGame.UnPauseGame,
            controlsUI.TurnOffLoading,
            InitPlayer,
            AskForTime,
            ChangePumpkins,
            PaidFight.Forget,
            EventChange,
            CheckWinRaidMode,
            CheckStamina,
            Hub.TrySetPremiumUser,
            Hub.RemoveAllCompletedInvestment,
            controlsUI.UpdateInfoSkillInvalid,
            controlsUI.PayInterruptedRun,
            AwaitedGift.Take,
            TakeWaitingGifts,
            AdvertisementManager.Instance.GetOfferwallCredits,
            SetLockIos,
            () => Every(FirstLook, LookEach, UpdateTutorials),
            () => Every(1, 1, UpdateStamina),
            () => Every(1, 1, EnterNewDay, real: true),
            Hub.controlUpdatePlayerData.InvokeUpdateDataPlayer,
            controlNotification.Init);
    }

    /// <summary>Offers, gifts and events begin here, as they need the server's time.</summary>
    void OnTimeKnown() => InOrder(
        () => Hub.dataCreatePlayer!.SetFirstTimeEnterGame(),
        ManagerFeatureMain.InitTimeFreeChest,
        Hub.managerFeatureMain.CheckNewDay,
        () => Moments.Correct(Today.Now),
        Hub.TrySetPremiumUser,
        ControlShowButtonMain.TryShowButtonNewJourney,
        controlsUI.OfferGifts,
        controlsUI.TryShowInvestmentDaily,
        () => Hub.dataAccount!.userTrackingData.LastDayPlay = Today.Now,
        () => Hub.CheckGift(),
        controlsUI.BeginOffers,
        AdsManager.Instance.Init,
        GetEventTime,
        ServerManager.Instance.ModuleFriend.AskForNews,
        controlNotification.UpdateUINoti);

    /// <summary>An old festival paid its winners in pumpkins. They were meant to be gems.</summary>
    static void ChangePumpkins()
    {
        const int prize = 20000;
        var ledger = Ledger;
        if (ledger.GetResourcePumpkin != prize) return;
        ledger.SubResource(TypeResources.Resources, (int)TypeResourcesValue.Pumpkin, prize, "fixbug", "sub_pumkin");
        ledger.AddResource(TypeResources.Resources, (int)TypeResourcesValue.Soul, prize, "fixbug", "add_soul", isBuy: false);
    }
}
