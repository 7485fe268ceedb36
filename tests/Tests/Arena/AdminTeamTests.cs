using static Game.TypeWindowInMainMenu;

/// <summary>Whoever looks after the server lets anybody fight anybody.</summary>
public sealed class AdminTeamTests : IDisposable
{
    const int Level = 20;

    readonly Player player = Player.InMenu(Level);
    readonly ControlUIDuelModeAdmin admin;

    public AdminTeamTests()
    {
        player.Hero.namePVP = "Tester";
        player.Hub.isTest = true;
        Navigator.OpenPopupAndKeepParent(DuelMode);
        player.Game.Run(1);
        player.Game.Press("Teams");
        player.Game.Run(1);
        admin = Scenes.Find<ControlUIDuelModeAdmin>()!;
    }

    public void Dispose() => player.Dispose();

    InfoRowDuelModeAdminDragDrop[] Found => Rows(admin.searchResultContainer.Object);
    static InfoRowDuelModeAdminDragDrop[] Rows(SceneObject list) => [.. list.AllBelow<InfoRowDuelModeAdminDragDrop>().Where(row => row.Shown)];
    static string Names(SceneObject list) => string.Join(", ", Rows(list).Select(row => row.nameHero.Text));
    string Teams => $"{Names(admin.containerTeamBlue.Object)} : {Names(admin.containerTeamRed.Object)}";

    void Search(string name)
    {
        admin.nameSearch.Value = name;
        admin.Search();
        player.Game.Run(0.5);
    }

    void Drag(InfoRowDuelModeAdminDragDrop row, SceneObject to)
    {
        var (from, goal) = (Middle(row.Object), Middle(to));
        player.Game.Drag(from, (from.X + 30, from.Y), goal);
    }

    static (float X, float Y) Middle(SceneObject piece)
    {
        var (low, high) = piece.Get<Widget>()!.BoxIn(Scenes.Root.Child("Interface")!);
        return ((low.X + high.X) / 2, (low.Y + high.Y) / 2);
    }

    [Fact]
    public void Heroes_are_dragged_into_teams_and_out_again()
    {
        var (blue, red) = (admin.containerTeamBlue.Object, admin.containerTeamRed.Object);
        Search("lamp");
        Assert.Equal("Lazy Lamp, Lamp Leopold, Old Lamplight, The Lamplighter", Names(admin.searchResultContainer.Object));
        Drag(Found[1], blue);
        Drag(Found[0], blue);
        Drag(Found[0], red);
        Assert.Equal("Lamp Leopold, Lazy Lamp : Old Lamplight", Teams);
        Search("lamp");
        Assert.Equal(("The Lamplighter", "4/4"), (Names(admin.searchResultContainer.Object), admin.txtResult.Text));

        // Nobody changes sides on the way, and a place beside the teams is none.
        Drag(Rows(blue)[0], red);
        Drag(Found[^1], admin.txtResult.Object);
        Assert.Equal("Lazy Lamp : Old Lamplight", Teams);
        Assert.Equal("Lamp Leopold, The Lamplighter", Names(admin.searchResultContainer.Object));
        Assert.False(admin.held.Object.On);
    }

    [Fact]
    public void Five_a_side_fight_in_the_order_in_which_they_came()
    {
        admin.OnClickBtnFight();
        Search("lady");
        Found[0].JoinRed();
        admin.OnClickBtnFight();
        player.Game.Run(1);
        Assert.Equal("mainMenu", Scenes.Current);
        Search("king");
        foreach (var name in (string[])["lamp", "bert", "moss"])
        {
            Search(name);
            while (Found.Length > 0 && Rows(admin.containerTeamBlue.Object).Length < 5) Found[0].JoinBlue();
        }
        var blue = Names(admin.containerTeamBlue.Object);
        Search("granite");
        Found[0].JoinBlue();
        Assert.Equal((blue, 1), (Names(admin.containerTeamBlue.Object), Found.Length));
        player.Game.Press("Fight");
        player.Game.RunUntil(() => ManagerModeBase.Instance is ManagerFullTeamBattleMode, 30);
        var battle = (ManagerFullTeamBattleMode)ManagerModeBase.Instance;
        Assert.Equal(blue, string.Join(", ", battle.listDataTeam1.Select(hero => hero.n)));
        Assert.Single(battle.listDataTeam2);
    }

    [Fact]
    public void A_finger_along_the_line_below_the_list_turns_its_pages()
    {
        List<string> asked = [];
        Web.Answer(Routes.DuelSearch.Path, request =>
        {
            asked.Add(request.Form!.Single(field => field.Key == "pg").Value);
            return Reply.Of(Records.Write(new SearchResult { er = Answer.Good, ct = 65, dt = Packed.Write(new List<DataPlayerInGamePlay> { new() { id = "1", n = "Twin" } }) }));
        });
        Search("twin");
        var (x, y) = Middle(admin.txtResult.Object);
        foreach (var way in (int[])[-100, -30, 100])
        {
            player.Game.Drag((x - way / 2, y), (x, y), (x + way / 2, y));
            player.Game.Run(0.2);
        }
        Assert.Equal("0 1 0", string.Join(' ', asked));
    }

    /// <summary>Pages that can be asked for, and what the last one says.</summary>
    [Theory]
    [InlineData(65, "30/65 60/65 65/65 65/65")]
    [InlineData(60, "30/60 60/60 60/60 60/60")]
    public void Thirty_stand_on_a_page(int total, string told)
    {
        List<string> asked = [], said = [];
        Web.Answer(Routes.DuelSearch.Path, request =>
        {
            var page = int.Parse(request.Form!.Single(field => field.Key == "pg").Value);
            asked.Add($"{page}");
            var heroes = Enumerable.Range(page * 30, Math.Clamp(total - page * 30, 0, 30)).Select(id => new DataPlayerInGamePlay { id = $"{id}", n = "Twin" });
            return Reply.Of(Records.Write(new SearchResult { er = Answer.Good, ct = total, dt = Packed.Write(heroes.ToList()) }));
        });
        Search("twi");
        Assert.Equal("At least four letters, please.", admin.txtResult.Text);
        Search("twin");
        for (var i = 0; i < 4; i++)
        {
            said.Add(admin.txtResult.Text);
            admin.Next();
            admin.Next();
            player.Game.Run(0.2);
        }
        Assert.Equal(("0 1 2", told), (string.Join(' ', asked), string.Join(' ', said)));
    }

    [Fact]
    public void Players_see_no_way_there()
    {
        player.Hub.isTest = false;
        Navigator.OpenPopupAndCloseParent(DuelMode);
        player.Game.Run(1);
        Assert.False(Scenes.Find<ControlUIDuelMode>()!.buttonAdmin.On);
    }
}
