/// <summary>Duels with anybody.</summary>
static class FriendLooks
{
    static ControlUIMainMenu Menu => SceneMainMenu.Instance.controlsUI;
    /// <summary>
    /// Looked up anew at each use, since each look starts its own game. It can be relied on only
    /// once Enter has opened the window.
    /// </summary>
    static ControlUIDuelMode Duels => (ControlUIDuelMode)Navigator.GetPanelPopup(TypeWindowInMainMenu.DuelMode)!;

    [Look("duels-new")]
    static Headless New() => Enter();

    [Look("duels")]
    static Headless Usual()
    {
        var game = Known();
        Search(game, "lamp");
        return game;
    }

    [Look("duels-many")]
    static Headless Many()
    {
        var game = Known();
        var all = LocalServer.Member.All.Take(30).Select(member => LocalServer.Fighter.Facing(member, 34)).ToList();
        // The prepared answer must be in place before the search asks. It brings 30 fighters but
        // counts 65 in ct, more than the answer itself holds.
        Web.Answer(Routes.DuelSearch.Path, Reply.Of(Records.Write(new SearchResult { er = Answer.Good, ct = 65, dt = Packed.Write(all) })));
        Search(game, "Everybody");
        return game;
    }

    [Look("duels-scores")]
    static Headless Scores()
    {
        var game = Known();
        Duels.ResultOnClick();
        game.Run(1);
        return game;
    }

    [Look("duels-admin")]
    static Headless Admin()
    {
        var game = Enter();
        Navigator.OpenPopupAndCloseParent(TypeWindowInMainMenu.DuelModeAdmin);
        game.Run(1);
        var teams = Scenes.Find<ControlUIDuelModeAdmin>()!;
        foreach (var (name, red) in ((string, int)[])[("bert", 0), ("grand", 1), ("lamp", 2)])
        {
            teams.nameSearch.Value = name;
            teams.Search();
            game.Run(1);
            // The first row found joins blue, further ones red, so the number is how many reds a
            // name may give: "bert" one blue, "grand" one blue and one red, "lamp" one blue and
            // two reds. Rows are looked up again in each round, as a joined one may no longer be
            // in the list; when none is found, nothing happens.
            for (var i = 0; i < red + 1; i++)
                if (Scenes.FindAll<InfoRowDuelModeAdminDragDrop>().Find(static row => row.Object.Above<DravikWrapContentInfo>() != null) is { } row)
                    if (i == 0) row.JoinBlue();
                    else row.JoinRed();
        }
        game.Run(0.5);
        return game;
    }

    /// <summary>After some fights of teams.</summary>
    [Look("duels-results")]
    static Headless Results()
    {
        var game = Admin();
        (string Name, int Hero)[] who = [("Granite Bertha", 1), ("Lamp Leopold", 0), ("Old Lamplight", 5), ("Wolfgang", 3), ("Lady Moss", 2)];
        DataPlayerInGamePlay[] fighters = [.. who.Select(static (one, place) => new DataPlayerInGamePlay { id = $"{place}", n = one.Name, h = one.Hero, l = 20 + 7 * place })];
        for (var i = 0; i < 30; i++)
        {
            // Blue goes round the first three, red round the last two, so each of the six pairs
            // meets five times. Blue wins when i % 7 is below 3, which is 14 of the 30 fights.
            var (blue, red) = (fighters[i % 3], fighters[3 + i % 2]);
            DataResultDuelAdmin.Of(blue, red).score.AddWin(i % 7 < 3 ? blue.id : red.id);
        }
        Scenes.Find<ControlUIDuelModeAdmin>()!.OnClickResults();
        game.Run(0.5);
        return game;
    }

    [Look("fighter")]
    static Headless Fighter()
    {
        var game = Known();
        Duels.showFriendFollower.First!.Object.Get<FriendInfoRow>()!.OnClick();
        game.Run(1);
        return game;
    }

    [Look("fighter-skill")]
    static Headless Skill()
    {
        var game = Fighter();
        Menu.fightDataView!.spriteSkills[1].OnClick();
        game.Run(1);
        return game;
    }

    /// <summary>The second page of what the player has done.</summary>
    [Look("record-arena")]
    static Headless Record()
    {
        // Needs the arena's player but not the duel window, so it starts there and not through
        // Enter.
        var game = ArenaLooks.Start();
        GameCounter.Instance.allTimeCounterData.winPVPBattleCount = 12;
        Navigator.OpenPopupAndCloseParent(TypeWindowInMainMenu.PersonalRecord);
        game.Run(1);
        Menu.controlPersonalRecord!.Next();
        game.Run(0.5);
        return game;
    }

    static Headless Known()
    {
        var game = Enter();
        Hub.dataAccount!.duelMode.listFollower = ["league193", "league64", "league101"];
        // Two wins and a defeat against league64, a defeat against league193, and a win against
        // league12, who isn't followed.
        foreach (var (other, isWin) in ((string, bool)[])[("league193", false), ("league64", true), ("league64", true), ("league64", false), ("league12", true)])
            ServerManager.Instance.ModuleFriend.UpdateResultToServer(other, isWin);
        game.Run(0.5);
        // The followers were written straight into the account, past the window; the event tells
        // it of them.
        Duels.PostEvent(EventID.FollowFriend);
        game.Run(1);
        return game;
    }

    static void Search(Headless game, string name)
    {
        Duels.nameSearch.Value = name;
        Duels.Search();
        game.Run(1);
    }

    static Headless Enter()
    {
        var game = ArenaLooks.Start();
        Navigator.OpenPopupAndCloseParent(TypeWindowInMainMenu.ArenaMode);
        game.Run(1);
        Menu.controlUIArenaMode!.PlayAutoMode();
        game.Run(4);
        return game;
    }
}
