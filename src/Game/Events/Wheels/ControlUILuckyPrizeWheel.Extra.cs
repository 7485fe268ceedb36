namespace Game;

/// <summary>During the event for this wheel its next reward is shown beside it.</summary>
public sealed partial class ControlUILuckyPrizeWheel
{
    /// <summary>One of these is shown: the next reward, or what luck does.</summary>
    public SceneObject extra = null!, luck = null!;
    public Label extraTask = null!, extraProgressText = null!, lbTimeEvent = null!;
    public Bar extraProgress = null!;
    public UIShowItemsData extraReward = null!;
    public SceneObject timeEvent = null!;

    LiveEvent Week => LimitedEvents.Now.All.First(row => row.Kind == (type == TypeLuckyPrize.Royal
        ? LimitedEventType.EventSuperWheel
        : LimitedEventType.EventWheel));

    void ShowExtra()
    {
        var week = Week;
        var step = week.IsHere ? ((WheelKeeper)week.Steps!).Next : null;
        extra.On = step != null;
        luck.On = step == null;
        timeEvent.On = week.IsHere;
        if (step == null) return;
        extraTask.Text = step.IsReady
            ? Localize.Text("wheel_prize_waits")
            : Localize.Text("wheel_turns_left", step.Needed - step.Done);
        extraProgress.Value = Math.Min(1, (float)step.Done / step.Needed);
        extraProgressText.Text = $"{step.Done}/{step.Needed}";
        extraReward.GenerateItems(step.Rewards);
    }

    /// <summary>The event may end while the window is open.</summary>
    void ShowTimeEvent()
    {
        if (timeEvent.On != Week.IsHere) ShowExtra();
        if (timeEvent.On) lbTimeEvent.Text = TimeText.Left(Week.Left);
    }

    /// <summary>Leads to the event, where the reward can be taken.</summary>
    public void OnClickExtra()
    {
        if (IsSpinning) return;
        Menu.controlUILimitedEvent?.OpenInstead(window => window.OnClickTab(Week.Kind));
    }
}
