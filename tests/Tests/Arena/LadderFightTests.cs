/*
 * Checks what the end of a ladder fight does to points, wins, turns, the stored copy of the group
 * and the way out of the scene. Begin stores a copy of the group, sets what the server will answer
 * and starts the fight; End finishes it for one side and lets the consequences run. The tests then
 * read the ledger, the record and the preferences, which the game has written by itself. One test
 * puts a FightServer of its own in place, to follow a win through the cache and the server.
 */
using static Game.TypeResourcesValue;

/// <summary>What a fight on the ladder changes.</summary>
public class LadderFightTests
{
    /// <summary>
    /// The group before the fight: three wins, "First" already beaten and an "x" that a win has to
    /// leave alone.
    /// </summary>
    const string Group = """{"ldtu":[],"pdt":{"wi":3},"ldid":["First"],"lbid":["x"]}""";

    static ManagerLadderMode Battle => (ManagerLadderMode)ManagerModeBase.Instance;
    static DataPlayer Record => Hub.currentDataPlayer!;
    static List<int> Weeks => Hub.dataAccount!.dataEventLadder.winLadder;
    static string Key => UtilityGame.KeyGroupLadder + Hub.selectedSlotId;

    /// <summary>
    /// Text that opens with a brace is packed as the game would store it; anything else goes in
    /// raw. So "damaged" can't even be unpacked, while the cut-off JSON unpacks well and fails when
    /// it is read.
    /// </summary>
    static HeroFight Begin(string group = Group, int code = Answer.Good, int season = 0)
    {
        var fight = new HeroFight { Server = { Code = code, Season = season } };
        // The key holds the chosen slot, so it is asked for after HeroFight has started the game,
        // and the copy has to lie there before the fight begins.
        Preferences.Set(Key, group.StartsWith('{') ? StringCompressor.CompressString(group) : group);
        fight.Begin(TypeMode.Ladder, HeroFight.Hero(0, 30), HeroFight.Hero(0, 30, "Rival"));
        return fight;
    }

    /// <summary>
    /// The flag names the side that is beaten, so a win passes true. The half second afterwards
    /// leaves time for the answer of the server and what it sets off.
    /// </summary>
    static void End(HeroFight fight, bool isWin)
    {
        Battle.GameOver(isEnemy: isWin);
        fight.Game.RunUntil(() => Battle.canBackToMenu, 10);
        fight.Game.Run(0.5);
    }

    [Fact]
    public void A_win_pays_five_points_and_stands_in_the_copy_of_the_group()
    {
        using var fight = Begin();
        // The last entry stands at 50 and has to be 50 after the win as well. An empty list gets a
        // first entry of 1, as the test with unreadable copies shows.
        Weeks.AddRange([7, 50]);
        End(fight, isWin: true);
        Assert.Equal(5, Ledger.GetResourceLadderPoint);
        var group = Packed.Read<AllDataGroupMem>(Preferences.Text(Key))!;
        Assert.Equal((4, "First Rival", "x"), (group.pdt.wi, string.Join(' ', group.ldid), group.lbid.Single()));
        Assert.Equal([7, 50], Weeks);
        Assert.Equal(["ladder Rival"], fight.Server.Told);
        Assert.False(PopupManager.Instance.controlUIWaiting.IsOpen);
    }

    /// <summary>The game's own copy, and what the server says when that is old.</summary>
    [Fact]
    public void Whoever_is_beaten_stays_beaten()
    {
        using var fight = new HeroFight();
        FightServer.Instance = new FightServer();
        // The start screen has loaded the account by then.
        fight.Game.Run(1);
        Hub.SelectPlayerStartGame(0);
        (Hub.dataCreatePlayer!.isLoggedGoogle, Hub.dataCreatePlayer.idGoogle) = (true, "4711");
        Record.namePVP = "Tester";
        Hub.controlUpdatePlayerData.UpdatePlayerData();
        fight.Game.Frames(2);
        // The rival is the first of the group the server gives out, so the win can be looked for
        // in the same group afterwards.
        var rival = Group().ldtu[0].dt;
        fight.Begin(TypeMode.Ladder, HeroFight.Hero(0, 30), rival);
        End(fight, isWin: true);
        Check();
        // Makes the game's copy too old, so the second Check gets its group from the server. Both
        // must tell the same.
        fight.Game.Later(TimeSpan.FromSeconds(ServerModuleLadder.TIME_CACHE_GROUP));
        Check();

        // The beaten rival is listed once, counts as one win and has moved to the end of the
        // group. The var pattern matches whatever comes and just gives the result a name.
        void Check() => Assert.Equal((rival.id, 1, rival.id), Group() is var group ? (group.ldid.Single(), group.pdt.wi, group.ldtu[^1].dt.id) : default);

        AllDataGroupMem Group()
        {
            AllDataGroupMem? told = null;
            // The answer comes through a callback some frames later, so the frames have to run
            // before the group can be returned.
            ServerManager.Instance.ModuleLadder.GetGroupData(Record.GetPVPId(), 1, (_, group) => told = group);
            fight.Game.Frames(3);
            return told!;
        }
    }

    [Theory]
    [InlineData("")]
    [InlineData("damaged")]
    [InlineData("""{"ldid":[""")]
    public void A_copy_that_cannot_be_read_stays_and_the_win_counts(string group)
    {
        // The stored text must stay as it was to the letter, since a new copy would drop what the
        // old one held.
        using var fight = Begin(group);
        var before = Preferences.Text(Key);
        End(fight, isWin: true);
        Assert.Equal((before, 1), (Preferences.Text(Key), Weeks.Single()));
    }

    /// <summary>The points are the player's whatever the server says, and the win when it says nothing: it will hear of it.</summary>
    [Theory]
    [InlineData(true, 999, 5, 1, false)]
    [InlineData(true, 401, 5, 0, true)]
    [InlineData(true, 502, 5, 0, true)]
    [InlineData(false, 999, 2, 0, true)]
    [InlineData(false, Answer.Good, 2, 0, true)]
    public void Bad_news_from_the_server_leads_home(bool isWin, int code, int points, int wins, bool leaves)
    {
        using var fight = Begin(code: code, season: 8);
        End(fight, isWin);
        Assert.Equal((points, wins, true), (Ledger.GetResourceLadderPoint, Weeks.Count, PopupManager.Instance.IsNotificationOpening()));
        PopupManager.Instance.CloseNotificationPopUp(false);
        fight.Game.Run(3);
        Assert.Equal(leaves, Scenes.Current != nameof(NameScene.gameplayPVPMode));
    }

    [Fact]
    public void Another_try_takes_one_turn_and_meets_the_same_hero()
    {
        using var fight = Begin();
        (Record.numTurnBattleLadder, Record.numTurnBattleLadderBuyOnSeason) = (0, 2);
        End(fight, isWin: false);
        var last = Battle;
        last.Retry();
        // The second call stands for a double click. Of two turns one must be left, so the first
        // call has to lock out the next.
        last.Retry();
        // The old manager is of the same type, so the wait has to ask for another instance, not
        // just for a ladder fight.
        fight.Game.RunUntil(() => ManagerModeBase.Instance is ManagerLadderMode next && next != last, 10);
        fight.Arrive();
        Assert.Equal((1, "Rival", true), (Record.NumberTurnLadderAvailable, Battle.dataEnemy.id, Record.isPlayedLadder));
        // Without a turn the retry is refused: the count stays at 0 and the manager isn't locked,
        // so the player can still leave by another way.
        Record.numTurnBattleLadderBuyOnSeason = 0;
        End(fight, isWin: false);
        Battle.Retry();
        fight.Game.Run(3);
        Assert.Equal((0, false), (Record.NumberTurnLadderAvailable, Battle.isLockChange));
    }
}
