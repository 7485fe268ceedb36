/*
 * Shows the tab of one day and counts down to its opening. The window calls Init on each opening,
 * which draws the tab and, for a locked day, registers a countdown that unlocks it at zero. Later
 * changes of quests redraw it through an event.
 */
namespace Game;

/// <summary>The tab of a day: how far its quests are, or how long until it opens.</summary>
public sealed class UINewJourneyPage : Component
{
    public int indexPage;
    public Button button = null!;
    public Toggle imgChoose = null!;

    /// <summary>`txtProcess` says how many quests are done, or when the page opens.</summary>
    public Label txtDay = null!, txtProcess = null!;

    public SceneObject imgLocked = null!, imgNoti = null!;
    public Colour textPlain, textChosen;

    static UserNewJourneyData Journey => Hub.dataAccount!.dataEventNewJourney;

    /// <summary>
    /// Relies on the keys of the pages following one another in the enum: page 3 has the value of
    /// page 0 plus 3.
    /// </summary>
    KeyCountTime Key => KeyCountTime.Event_New_Journey_Page_0 + indexPage;

    protected override void OnCreated() => this.When(EventID.UpdateQuestProcess, () =>
    {
        if (Shown) ShowViewPage();
    });

    public void Init()
    {
        txtDay.Text = Localize.Text("gift_day", indexPage + 1);
        ShowViewPage();
        if (Journey.IsOpen(indexPage) || !UtilityGame.haveTimeServer) return;
        var opens = Journey.timeEventPages[indexPage].EndTime;
        SceneMainMenu.Instance.controlsTimes.RegisterOrOverrideTime(
            Key, new(TypeCountTime.Server_GMT_0, opens, CountDown, timeRepeatCall: 1), isCallInit: true, id: 0);
    }

    void CountDown(TimeSpan left)
    {
        txtProcess.Text = TimeText.Left(left);
        if (left > TimeSpan.Zero) return;
        // Pages are opened before the redraw, because ShowViewPage reads the lock from the saved
        // journey.
        Hub.questManager!.OpenJourneyPages();
        // A countdown that went on would write its time over the quest count.
        SceneMainMenu.Instance.controlsTimes.ClearCount(Key, id: 0);
        ShowViewPage();
    }

    public void ShowViewPage()
    {
        var open = Journey.IsOpen(indexPage);
        imgLocked.On = !open;
        button.On = open || Hub.isTest;
        imgNoti.On = NewJourneyManager.IsClaimQuest(indexPage);
        // On a locked tab the label belongs to the countdown.
        if (!open) return;
        // States without a quest count on neither side: six states, one of them without, and two
        // others complete give 2 and 5.
        var quests = Journey.QuestsOf(indexPage).Where(static state => state.Quest != null).ToArray();
        txtProcess.Text = UtilityGame.Format(
            Localize.Text("quest_completed_new_journey"), quests.Count(static state => state.IsComplete), quests.Length);
    }

    public void ShowImgChoose(bool chosen)
    {
        imgChoose.Value = chosen;
        txtDay.Colour = txtProcess.Colour = chosen ? textChosen : textPlain;
    }

    /// <summary>
    /// The window answers this event by marking the tabs and showing the day's quests.
    /// </summary>
    public void OnClick() => this.PostEvent(EventID.ChangeNewJourneyPage, indexPage);
}
