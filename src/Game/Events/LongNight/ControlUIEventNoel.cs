using static Game.UiTabNoel;

namespace Game;

/// <summary>The Long Night: eight pages, and coins that are worth something until it ends.</summary>
public sealed class ControlUIEventNoel : AnimatorPanel
{
    const int TestCoins = 1000;

    public ControlTabNoel controlUiTab = null!;
    public Label eventCointCount = null!, timeTextRemainingOnPanel = null!;

    /// <summary>Gives testers some coins.</summary>
    public Button moreCoins = null!;

    /// <summary>A turn of the wheel is shown: the window can't be closed before its end.</summary>
    public bool isSpinning;

    static LiveEvent Row => LimitedEvents.Now.All.First(static row => row.Kind == LimitedEventType.Noel);

    public override bool CanClose => !isSpinning;

    /// <summary>A key may turn the page in the frame in which the window opens.</summary>
    protected override void OnCreated() => controlUiTab.Init();

    protected override void OnStarted() => Init();

    void Init()
    {
        this.When(EventID.ChangeEventCoin, FillEventCoin);
        foreach (var change in (EventID[])[EventID.SpendMoney, EventID.UpdateNotiEvent, EventID.UpdateNotiEventNoel])
            this.When(change, TryShowNoti);
        moreCoins.Object.On = Hub.isTest;
        FillEventCoin();
        TryShowNoti();
    }

    public override void Open()
    {
        isSpinning = false;
        if (IsOpened) return;
        base.Open();
        controlUiTab.Refresh();
    }

    public override void Close()
    {
        if (CanClose) base.Close();
    }

    protected override void OnOpen()
    {
        base.OnOpen();
        Hub.managerFeatureMain.See(Row.Seen);
        this.PostEvent(EventID.UpdateNotiEvent);
        Cancel(CountDown);
        Every(0, 1, CountDown);
    }

    protected override void OnClose()
    {
        base.OnClose();
        TryShowNoti();
    }

    void CountDown()
    {
        // The dot of the chest would tell a key before the light stands.
        if (CanClose) TryShowNoti();
        if (!IsOpened) Cancel(CountDown);
        else if (Row.IsHere) timeTextRemainingOnPanel.Text = TimeText.Left(Row.Left);
        // The prize of the last turn may still be shown over the window.
        else if (CanClose && Navigator.currentWindow == TypeWindowInMainMenu.NoelEvent) Navigator.CloseToNonePopup();
    }

    void TryShowNoti()
    {
        controlUiTab.TrySetNotifacation(Quest, LongNight.HasQuest);
        controlUiTab.TrySetNotifacation(Bank, LongNight.HasInterest);
        controlUiTab.TrySetNotifacation(Chest, LongNight.HasKey);
        controlUiTab.TrySetNotifacation(AccumulateSpend, LongNight.Spending.HasGift);
    }

    public void FillEventCoin() => eventCointCount.Text = UtilityGame.ConvertKMT(Ledger.GetResourceEventCoin);

    public void CheatEventCoin()
    {
        if (!Hub.isTest) return;
        Ledger.AddResource(
            TypeResources.Resources, (int)TypeResourcesValue.EventCoin, TestCoins, ItemSources.Test, "", isBuy: false);
        FillEventCoin();
    }
}
