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

    /// <summary>Winter comes before pumpkins.</summary>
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
        foreach (var feast in LimitedEvents.Now.All)
            if (feast.IsFeast) controlsUI.controlPanelRight.ShowFor(feast.Window, feast.Left);
    }

    /// <summary>
    /// It tells the time of the one that ends first. A newcomer sees it as soon as somebody has a gift for him, but not on his first day:
    /// that one has the Journey, and the second has news of its own.
    /// </summary>
    void TryShowLimitedEventButton()
    {
        const TypeWindowInMainMenu window = TypeWindowInMainMenu.LimitedEvent;
        var guests = LimitedEvents.Now.HereIn(window).ToList();
        var isShown = FirstUse.HasCome($"{window}",
            () => !FirstUse.IsFirstDay && (FirstUse.KnowsTheRoad() || guests.Exists(static guest => guest.HasGift(Hub.dataAccount!))));
        controlsUI.controlPanelRight.ShowFor(window, isShown ? guests.Select(static guest => guest.Left).DefaultIfEmpty().Min() : default);
    }

    /// <summary>The fool may have left while his puppet was fought.</summary>
    void OpenPuppetShow()
    {
        if (!PuppetShow.Row.IsHere) return;
        Open(TypeWindowInMainMenu.LimitedEvent);
        controlsUI.limitedEvent?.OnClickTab(PuppetShow.Row.Kind);
    }
}
