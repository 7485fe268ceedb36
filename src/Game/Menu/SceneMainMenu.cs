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

    /// <summary>All but the windows. Without a hero it stays away.</summary>
    public SceneObject? face;

    public ShowUiHalloween? uiHalloweenControl;
    public ShowUiNoel? uiNoelControl;

    bool isChangeScene;

    protected override void OnCreated()
    {
        base.OnCreated();
        if (!this.IsAlive()) return;
        controlsUI.controllerPanel.Home = BacktoSceneSelectCharacter;
        this.When(EventID.EscapeButton, BackButton);
        PopupManager.Instance.isQuiet = static () => !IsNull && Instance.controlsUI.IsQuiet;
        PopupManager.Instance.NotificationClosed.Add(this, () => controlsUI.controllerPanel.ShowCurrentPanel());
        if (face == null || !(face.On = Hub.currentDataPlayer != null)) return;
        controlsUI.controlUIBg.SetLayerBg(0);
        Init();
    }

    void Init()
    {
        this.When(EventID.ChangeStamina, CheckStamina);
        foreach (var change in (EventID[])[EventID.ChangeGold, EventID.ChangeSoul, EventID.ChangeSkip, EventID.ChangeStamina])
            this.PostEvent(change);
        controlsTimes.Init();
        MapLevelManager.Instance.SetMapProcess();
    }

    /// <summary>Popups wait while the player arrives. He may be gone again before that.</summary>
    protected override void OnDestroyed() => PopupManager.Instance?.Object.On = true;

    /// <summary>When all others are ready to hear what comes of it.</summary>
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
            EventChange,
            CheckWinRaidMode,
            CheckStamina,
            Hub.TrySetPremiumUser,
            Hub.RemoveAllCompletedInvestment,
            controlsUI.UpdateInfoSkillInvalid,
            controlsUI.PayInterruptedRun,
            TakeWaitingGifts,
            () => Every(FirstLook, LookEach, UpdateTutorials),
            () => Every(1, 1, UpdateStamina),
            () => Every(1, 1, EnterNewDay, real: true),
            Hub.controlUpdatePlayerData.InvokeUpdateDataPlayer,
            controlNotification.Init);
    }

    /// <summary>What needs the day: offers, gifts and events begin here.</summary>
    void OnTimeKnown() => InOrder(
        () => Hub.dataCreatePlayer!.SetFirstTimeEnterGame(),
        Hub.managerFeatureMain.CheckNewDay,
        ManagerFeatureMain.InitTimeFreeChest,
        Hub.TrySetPremiumUser,
        ControlShowButtonMain.TryShowButtonNewJourney,
        controlsUI.OfferGifts,
        controlsUI.OfferSavings,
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
        var ledger = ResourcesUtil.Instance;
        if (ledger.GetResourcePumpkin != prize) return;
        ledger.SubResource(TypeResources.Resources, (int)TypeResourcesValue.Pumpkin, prize, "fixbug", "sub_pumkin");
        ledger.AddResource(TypeResources.Resources, (int)TypeResourcesValue.Soul, prize, "fixbug", "add_soul", isBuy: false);
    }
}
