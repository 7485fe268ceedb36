namespace Game;

/// <summary>In the weeks of its keeper each turn counts, and the next prize for that stands beside the wheel.</summary>
public sealed partial class ControlUILuckyPrizeWheel
{
    /// <summary>One of them is there: the prize, or what luck does.</summary>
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

    /// <summary>He may leave while the player stands here.</summary>
    void ShowTimeEvent()
    {
        if (timeEvent.On != Week.IsHere) ShowExtra();
        if (timeEvent.On) lbTimeEvent.Text = TimeText.Left(Week.Left);
    }

    /// <summary>To its keeper, who hands it out.</summary>
    public void OnClickExtra()
    {
        if (IsSpinning) return;
        Menu.limitedEvent?.OpenInstead(window => window.OnClickTab(Week.Kind));
    }
}
