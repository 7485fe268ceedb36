namespace Game;

/// <summary>The menu asks which events run, and shows the way to them while there are any.</summary>
public sealed partial class SceneMainMenu
{
    const float UntilContent = 1;

    void GetEventTime()
    {
        LimitedEvents.Now.CheckContent();
        if (ServerManager.Instance.ModuleEvent.playable == null)
        {
            After(UntilContent, GetEventTime, real: true);
            return;
        }
        ServerManager.Instance.ModuleEvent.GetCurrentEvent(code =>
        {
            if (this.IsAlive()) CheckLimitedEvent(code);
        });
    }

    void CheckLimitedEvent(int errorCode)
    {
        if (errorCode != Answer.Good) return;
        Hub.managerFeatureMain.CheckNewEventData();
        foreach (var running in LimitedEvents.Now.Running)
        {
            var (countdown, id) = EventCountdowns.Of(running.Kind);
            controlsTimes.RegisterOrOverrideTime(countdown,
                new(TypeCountTime.Server_GMT_0, Today.Now + running.Left, _ => TryShowEventButtons(), timeRepeatCall: 1),
                isCallInit: true, id);
        }
        TryShowEventButtons();
        Dress();
    }

    /// <summary>The menu wears one dress at a time. While both feasts run, it is that of the winter.</summary>
    void Dress()
    {
        var isWinter = LimitedEvents.Now.IsHere(LimitedEventType.Noel);
        uiNoelControl?.EnableEvent(isWinter);
        uiHalloweenControl?.EnableEvent(!isWinter && LimitedEvents.Now.IsHere(LimitedEventType.Halloween));
    }

    void TryShowEventButtons()
    {
        TryShowLimitedEventButton();
        ControlShowButtonMain.TryShowButtonLimitedShop();
        foreach (var feast in LimitedEvents.Now.All.Where(static row => row.IsFeast))
            controlsUI.controlPanelRight.ShowFor(feast.Window, FirstUse.HasCome($"{feast.Window}", HasTimeForFeasts) ? feast.Left : default);
    }

    /// <summary>A newcomer's first day has the Journey. Feasts wait until he can play for their coins, or has sold something for some.</summary>
    static bool HasTimeForFeasts() =>
        !FirstUse.IsFirstDay || ModeManager.Instance.CanUnlockSurvivalMode || Ledger.GetResourceEventCoin > 0;

    /// <summary>
    /// The button counts down to the end that comes first. New players don't see it on their first day, which has the Journey.
    /// After that it comes when a guest has a gift for them, or when they have won the first stages.
    /// </summary>
    void TryShowLimitedEventButton()
    {
        const TypeWindowInMainMenu window = TypeWindowInMainMenu.LimitedEvent;
        var guests = LimitedEvents.Now.HereIn(window).ToList();
        var isShown = FirstUse.HasCome($"{window}",
            () => !FirstUse.IsFirstDay && (FirstUse.KnowsTheRoad() || guests.Exists(static guest => guest.HasGift(Hub.dataAccount!))));
        controlsUI.controlPanelRight.ShowFor(window, isShown ? guests.Select(static guest => guest.Left).DefaultIfEmpty().Min() : default);
    }

    /// <summary>The puppet show may have ended during the fight.</summary>
    void OpenPuppetShow()
    {
        if (!PuppetShow.Row.IsHere) return;
        Open(TypeWindowInMainMenu.LimitedEvent);
        controlsUI.controlUILimitedEvent?.OnClickTab(PuppetShow.Row.Kind);
    }
}
