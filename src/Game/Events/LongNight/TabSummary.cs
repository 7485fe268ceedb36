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
        labelTimeEvent.Text = $"[i]{Day(time.timeStart)} - {Day(time.timeEnd)}";
        ShowNights();
    }

    /// <summary>Another night may have begun.</summary>
    public override void Refresh() => ShowNights();

    void ShowNights()
    {
        var come = Time?.DayOf(Today.Now) ?? -1;
        for (var night = 0; night < nights.Count; night++) nights[night].Value = night <= come;
    }

    static string Day(string time) => Writing.Day(UtilityGame.ConvertStringTime(time), "dd/MM/yyyy");

    public void EventShopOnclick() => Menu.controlNoel!.controlUiTab.Focus(UiTabNoel.Shop);
}
