namespace Game;

/// <summary>Lets testers, and whoever runs the server, put heroes into two teams that fight each other.</summary>
public sealed class ControlUIDuelModeAdmin : AnimatorPanel
{
    const int APage = 30;

    public TextBox nameSearch = null!;

    /// <summary>How many of all heroes are listed, or why there are none.</summary>
    public Label txtResult = null!;

    public DravikWrapContentInfo searchResultContainer = null!;
    public AdminTeam containerTeamBlue = null!, containerTeamRed = null!;
    public Button buttonFight = null!, buttonResults = null!;

    /// <summary>Covers the teams while it is open.</summary>
    public ControlShowResultAdmin results = null!;

    /// <summary>Follows the finger while a hero is dragged.</summary>
    public InfoRowDuelModeAdminDragDrop held = null!;

    readonly DravikWrap<InfoRowDuelModeAdminDragDrop> rows = new();
    List<DataPlayerInGamePlay> found = [];
    string nameInput = "";
    int currentPage, countTotal, question;
    bool waitingResult;

    AdminTeam[] Teams => [containerTeamBlue, containerTeamRed];

    protected override void OnCreated()
    {
        rows.onInitializeItem = (row, _, entry) => row.SetDataInGame(Free.ElementAtOrDefault(-entry), this);
        nameSearch.Entered.Add(this, Search);
        Show();
    }

    protected override void OnOpen()
    {
        buttonResults.On = DataResultDuelAdmin.All.Count > 0;
        ShowResults(false);
        nameSearch.Focus();
    }

    public void OnClickResults() => ShowResults(!results.Object.On);

    void ShowResults(bool on)
    {
        results.Object.On = on;
        foreach (var team in Teams) team.Object.On = !on;
    }

    /// <summary>The heroes that were found and are in no team.</summary>
    List<DataPlayerInGamePlay> Free => found.FindAll(hero => !alreadyInContainer(hero.id));

    public bool alreadyInContainer(string id) => Array.Exists(Teams, team => team.heroes.Exists(hero => hero.id == id));

    void Show()
    {
        searchResultContainer.minIndex = 1 - Math.Max(1, Free.Count);
        rows.StartWrap(searchResultContainer);
        foreach (var team in Teams) team.Show(this);
        buttonFight.On = Array.TrueForAll(Teams, static team => team.heroes.Count > 0);
    }

    public void Search()
    {
        nameInput = nameSearch.Value.Trim();
        if (!UtilityGame.IsNameValid(nameInput))
        {
            txtResult.Text = Localize.Text("opponent_name_rule");
            return;
        }
        currentPage = countTotal = 0;
        Ask(0);
    }

    public void Next()
    {
        if (!waitingResult && currentPage < countTotal / APage) Ask(currentPage + 1);
    }

    public void Back()
    {
        if (!waitingResult && currentPage > 0) Ask(currentPage - 1);
    }

    /// <summary>Asks for a page. Answers to earlier questions are dropped.</summary>
    void Ask(int page)
    {
        var (asked, me) = (++question, Hub.currentDataPlayer!.GetPVPId());
        waitingResult = true;
        ServerManager.Instance.ModuleFriend.GetListByName(me, nameInput, page, (code, total, heroes) =>
        {
            if (asked == question) Answered(code, page, total, heroes);
        });
    }

    void Answered(ErrorCode code, int page, int total, List<DataPlayerInGamePlay> heroes)
    {
        waitingResult = false;
        if (code != ErrorCode.Success)
        {
            txtResult.Text = Localize.Text("no_opponent_found");
            return;
        }
        (currentPage, found) = (page, heroes);
        // Behind the last page the server tells no total.
        if (page == 0 || heroes.Count > 0) countTotal = total;
        txtResult.Text = $"{heroes.Count + page * APage}/{countTotal}";
        Show();
        rows.ResetScroll();
    }

    /// <summary>Puts a hero into a team. One who is in a team already leaves it instead, wherever he is dropped.</summary>
    public void Move(DataPlayerInGamePlay hero, AdminTeam? team)
    {
        if (alreadyInContainer(hero.id)) Array.ForEach(Teams, its => its.heroes.RemoveAll(member => member.id == hero.id));
        else team?.Take(hero);
        ShowResults(false);
        Show();
    }

    public void Drop(DataPlayerInGamePlay hero, Vector2 place) =>
        Move(hero, Array.Find(Teams, team => TapArea.Under(place).Exists(area => area.Object == team.Object)));

    /// <summary>Both teams fight in their order.</summary>
    public void OnClickBtnFight()
    {
        if (containerTeamBlue.heroes.Count == 0 || containerTeamRed.heroes.Count == 0) return;
        var battle = DataSceneManager.Instance;
        battle.SaveDataFullTeamBattle([.. containerTeamBlue.heroes], [.. containerTeamRed.heroes]);
        battle.mapId = Dice.Between(0, ManagerMapPVP.Count);
        ModeManager.Instance.CurrentModePlay = TypeMode.AutoFullTeamBattle;
        SceneController.Instance.LoadScence(NameScene.gameplayAutoMode, true);
    }
}

/// <summary>A team with five places.</summary>
public sealed class AdminTeam : Component
{
    public InfoRowDuelModeAdminDragDrop[] rows = [];
    internal readonly List<DataPlayerInGamePlay> heroes = [];

    public void Take(DataPlayerInGamePlay hero)
    {
        if (heroes.Count < rows.Length) heroes.Add(hero);
    }

    public void Show(ControlUIDuelModeAdmin control)
    {
        for (var i = 0; i < rows.Length; i++) rows[i].SetDataInGame(heroes.ElementAtOrDefault(i), control);
    }
}
