namespace Game;

/// <summary>Shows how long the event lasts, with a lamp for each night, and leads to the stall.</summary>
public sealed class TabSummary : BaseTabContent
{
    public Label labelTimeEvent = null!;
    public List<Toggle> nights = [];

    static TimeEvent? Time => Hub.dataAccount!.dataEventNoel.timeEvent;

    public override void Init()
    {
        if (!LimitedEvents.Now.IsHere(LimitedEventType.Noel) || Time is not { } time) return;
        // What ends at midnight isn't there on the next day.
        labelTimeEvent.Text = $"[i]{Day(UtilityGame.ConvertStringTime(time.timeStart))} - {Day(time.EndTime.AddSeconds(-1))}";
        ShowNights();
    }

    /// <summary>Another night may have begun.</summary>
    public override void Refresh() => ShowNights();

    void ShowNights()
    {
        var come = Time?.DayOf(Today.Now) ?? -1;
        for (var night = 0; night < nights.Count; night++) nights[night].Value = night <= come;
    }

    static string Day(DateTime time) => Writing.Day(time, "dd/MM/yyyy");

    public void EventShopOnclick() => Menu.controlNoel!.controlUiTab.Focus(UiTabNoel.Shop);
}
