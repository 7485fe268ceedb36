namespace Game;

/// <summary>The journey of the first days: a road with chests, and a page of quests for each day.</summary>
public sealed class NewJourneyManager : AnimatorPanel
{
    public Label txtTimeEnd = null!;

    /// <summary>By day.</summary>
    public UINewJourneyPage[] uiNewJourneyPages = [];

    public ControlUINewJourneyQuest controlUiNewJourneyQuest = null!;
    public ControlUINewJourneyAccumulate controlUiNewJourneyAccumulate = null!;

    /// <summary>-1 until the window was first opened.</summary>
    int indexPageCurrent = -1;

    static UserNewJourneyData Journey => Hub.dataAccount!.dataEventNewJourney;

    protected override void OnCreated() => this.When<int>(EventID.ChangeNewJourneyPage, ClickPage);

    protected override void OnOpen()
    {
        ShowTimeNewJourneyEvent();
        Hub.managerFeatureMain.See(static today => ref today.wasNotiEventNewJourney);
        foreach (var page in uiNewJourneyPages) page.Init();
        ClickPage(indexPageCurrent < 0 ? FirstPage : indexPageCurrent);
    }

    /// <summary>The first page where something can be claimed, else the newest one.</summary>
    static int FirstPage
    {
        get
        {
            var open = Enumerable.Range(0, UserNewJourneyData.Pages).Where(Journey.IsOpen).ToList();
            return open.FirstOrDefault(IsClaimQuest, open[^1]);
        }
    }

    public static bool IsClaimQuest(int page) => Journey.IsOpen(page) && Journey.QuestsOf(page).Any(static state => state.IsClaimable);

    public void ClickPage(int index)
    {
        indexPageCurrent = index;
        foreach (var page in uiNewJourneyPages) page.ShowImgChoose(page.indexPage == index);
        controlUiNewJourneyQuest.indexPage = index;
        controlUiNewJourneyQuest.ViewQuests();
        controlUiNewJourneyQuest.LeadKeys();
    }

    /// <summary>Where the keys go when all of a page is taken: to a chest that can be opened, to another day, or to this day's tab.</summary>
    public Button NextWay =>
        Array.Find(controlUiNewJourneyAccumulate.controlUiNewJourneyChests, static chest => chest.IsReady)?.button
        ?? uiNewJourneyPages[Enumerable.Range(0, UserNewJourneyData.Pages).FirstOrDefault(IsClaimQuest, indexPageCurrent)].button;

    void ShowTimeNewJourneyEvent()
    {
        if (!UtilityGame.haveTimeServer) return;
        SceneMainMenu.Instance.controlsTimes.RegisterOrOverrideTime(KeyCountTime.Event_New_Journey,
            new(TypeCountTime.Server_GMT_0, Journey.timeEvent.EndTime, ShowTimeLeft, timeRepeatCall: 1), isCallInit: true, id: 1);
    }

    /// <summary>The window closes with the journey. What was left in it is handed over, and told with the daily gift.</summary>
    void ShowTimeLeft(TimeSpan left)
    {
        txtTimeEnd.Text = TimeText.EndsIn(left);
        if (left <= TimeSpan.Zero && IsOpened && Navigator.currentWindow == windowType) Close();
    }

    public void Rule() => Menu.OpenInfoPopup(
        Localize.Text("a_new_journey"), Localize.Text("a_new_journey_rule"), spacY: 19);
}

/// <summary>The quests of the chosen day.</summary>
public sealed class ControlUINewJourneyQuest : QuestCards
{
    public NewJourneyManager journey = null!;
    public int indexPage;

    protected override Button Rest => journey.NextWay;

    protected override IEnumerable<UserQuestState> Quests => Hub.dataAccount!.dataEventNewJourney.QuestsOf(indexPage);
}
