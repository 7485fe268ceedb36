/// <summary>Fights that the player watches: duels and teams.</summary>
public class TeamFightTests
{
    /// <summary>
    /// Each read casts the current manager anew, so after a switch of sides it gives the new
    /// battle. It throws while a battle of another mode is running.
    /// </summary>
    static ManagerFullTeamBattleMode Teams => (ManagerFullTeamBattleMode)ManagerModeBase.Instance;
    static ControlUITeamBattle Screen => (ControlUITeamBattle)Teams.controlUI!;

    /// <summary>
    /// Kinds and names both count from 0: Team("A", 3) gives heroes 0, 1 and 2, called A0, A1 and
    /// A2. The tests tell by these names who is fighting.
    /// </summary>
    static List<DataPlayerInGamePlay> Team(string name, int heroes) =>
        [.. Enumerable.Range(0, heroes).Select(hero => HeroFight.Hero(hero, 30, $"{name}{hero}"))];

    /// <summary>
    /// The fight goes to the caller, who has to dispose it.
    /// </summary>
    static HeroFight Begin(int own, int others)
    {
        var fight = new HeroFight();
        fight.BeginTeams(Team("A", own), Team("B", others));
        return fight;
    }

    /// <summary>
    /// Takes the health away directly, so that a hero falls at a chosen moment without anyone
    /// striking him.
    /// </summary>
    static void Kill(PlayerController hero) => hero.stat.health.Minus(1e9f);

    static void Next(HeroFight fight)
    {
        fight.Game.Run(4.1);
        fight.Arrive();
    }

    [Fact]
    public void The_winner_stays_weary_for_the_next_one()
    {
        using var fight = Begin(3, 2);
        fight.Game.Run(1);
        var winner = HeroFight.Own;
        Kill(HeroFight.Other);
        // Set after the kill, so that any healing on the way to the next fight would show up as
        // more than half.
        winner.stat.health.SetPercent(0.5f);
        fight.Game.Run(1);
        Assert.False(winner.isControl);
        Next(fight);
        // The winner is compared as an object: he has to be the same controller, not a new one
        // built from the same data. Only the slot of the other team moves on.
        Assert.Equal((winner, "B1", 0, 1), (HeroFight.Own, HeroFight.Other.nameChar, Teams.curSlotTeam1, Teams.curSlotTeam2));
        // He may already have lost up to a tenth of his maximum to B1, but must not have gained
        // anything.
        Assert.InRange(winner.stat.health.GetPercent(), 0.4f, 0.5f);
        Assert.Single(Teams.listEnemies);
        // B1 is the last of two, so this kill ends the whole battle and opens the result.
        Kill(HeroFight.Other);
        Assert.True(Screen.PanelOverTeamBattle.IsOpen);
        fight.Game.Frames(2);
        Assert.Equal(0, Clock.Scale);
    }

    /// <summary>What the watched hero loses while both only stand there: to the first opponent, and to the next.</summary>
    static (float First, float Next) Lost(int? wearer)
    {
        using var fight = new HeroFight();
        var others = Team("B", 2);
        // The treasure is looked up by its property, not by a fixed id, and has to be in place
        // before BeginTeams. With null, both opponents go without.
        if (wearer is { } place)
            others[place].al = [ObjectDataManager.Instance.accessoriesData.listAccessoriesData.Find(static treasure =>
                treasure.listIdsPropertype.Exists(static id => AccessoriesHelper.GetPropertyData(id).statType == StatType.HealthToDamageLoop))!.id, 0];
        fight.BeginTeams(Team("A", 1), others);
        var first = Stand();
        Kill(HeroFight.Other);
        Next(fight);
        return (first, Stand());

        // Neither hero plays by himself here, so no blows blur the loss. Own and Other are read
        // again at each call, since the second one meets a new opponent.
        float Stand()
        {
            HeroFight.Own.autoController.SetAutoPlayer(false);
            HeroFight.Other.autoController.SetAutoPlayer(false);
            var before = HeroFight.Own.stat.health.Hp;
            fight.Game.Run(10);
            return before - HeroFight.Own.stat.health.Hp;
        }
    }

    [Fact]
    public void Nobody_suffers_from_the_treasure_of_whom_he_has_beaten()
    {
        var (worn, bare) = (Lost(wearer: 0), Lost(wearer: null));
        // Shows first that the treasure does harm at all. Without this the next line would also
        // hold for a treasure that does nothing.
        Assert.True(worn.First > bare.First);
        Assert.Equal(bare.Next, worn.Next, 1f);
    }

    [Fact]
    public void Who_stays_suffers_from_the_treasure_of_whoever_comes_next() =>
        Assert.True(Lost(wearer: 1).Next > Lost(wearer: null).Next);

    [Fact]
    public void A_press_on_a_card_tells_how_that_hero_is_built()
    {
        using var fight = new HeroFight();
        var (own, others) = (Team("A", 3), Team("B", 2));
        others[1].lr = 2;
        fight.BeginTeams(own, others);
        fight.Game.Press("A1");
        fight.Game.Run(0.5);
        var told = Scenes.Find<ControlUIFightData>()!;
        Assert.Null(Aura());
        Assert.Equal((true, "A1", false), (told.IsOpened, told.txtName.Text, told.buttonFight.Object.On));
        // The first press only closes the panel, and the battle goes on. Once the panel has been
        // closed by its own Close, the next press reaches the battle and ends it.
        Back(fight);
        Assert.Equal((false, false), (told.IsOpened, Teams.isGameFinished));
        fight.Game.Press("B1");
        fight.Game.Run(0.5);
        Assert.NotNull(Aura());
        told.Close();
        Assert.False(told.IsOpened);
        Back(fight);
        Assert.True(Teams.isGameFinished);

        // Searched anew at each call, because the panel shows another hero after each press. It
        // gives null where there is no such child.
        SceneObject? Aura() => told.playerView.Object.Parent!.Child("Rebirth2");
    }

    static void Back(HeroFight fight)
    {
        Controls.Tap(Controls.Back);
        fight.Game.Run(0.5);
    }

    /// <summary>
    /// Both fall before a single frame has run, so both slots have to move from 0 to 1 in the same
    /// change.
    /// </summary>
    [Fact]
    public void Both_may_fall_at_once()
    {
        using var fight = Begin(2, 2);
        Kill(HeroFight.Other);
        Kill(HeroFight.Own);
        Next(fight);
        Assert.Equal(("A1", "B1", 1, 1), (HeroFight.Own.nameChar, HeroFight.Other.nameChar, Teams.curSlotTeam1, Teams.curSlotTeam2));
        Assert.True(HeroFight.Own.isControl && HeroFight.Other.isControl);
    }

    [Fact]
    public void Who_falls_while_the_next_one_comes_is_followed_too()
    {
        using var fight = Begin(3, 2);
        Kill(HeroFight.Other);
        fight.Game.Run(4.5);
        // A0 falls after B0 has been followed but before anyone waited for the arrival. B1 must
        // stay in his place while A1 comes.
        Kill(HeroFight.Own);
        fight.Game.Run(6);
        Assert.Equal(("A1", "B1", true), (HeroFight.Own.nameChar, HeroFight.Other.nameChar, HeroFight.Own.isControl));
    }

    [Fact]
    public void Time_takes_both_and_the_next_have_half_of_it()
    {
        using var fight = Begin(2, 3);
        HeroFight.Own.autoController.SetAutoPlayer(false);
        HeroFight.Other.autoController.SetAutoPlayer(false);
        // With nobody striking, only time can end this pair. The wait of 181 covers a full 180,
        // twice the 90 that is found for the next pair.
        fight.Game.RunUntil(() => Teams.curSlotTeam1 == 1, 181);
        Assert.Equal(90, Teams.TotalTimePlay);
        fight.Game.Run(1);
        fight.Arrive();
        Assert.Equal(("A1", "B1"), (HeroFight.Own.nameChar, HeroFight.Other.nameChar));
    }

    [Fact]
    public void Teams_fight_until_one_is_used_up_and_may_change_sides()
    {
        using var fight = Begin(4, 4);
        var log = fight.Game.Listen();
        fight.Game.RunUntil(() => Screen.PanelOverTeamBattle.IsOpen, 600);
        // Slots count from 0, so 4 means that all four are used up. The exclusive or fails if both
        // teams are, or neither.
        Assert.True(Teams.curSlotTeam1 == 4 ^ Teams.curSlotTeam2 == 4);
        Assert.Empty(log);
        Screen.OnClickSwitch();
        // The old manager is of the same type but finished, so waiting for the type alone would
        // return at once.
        fight.Game.RunUntil(() => ManagerModeBase.Instance is ManagerFullTeamBattleMode { isGameFinished: false }, 10);
        fight.Arrive();
        Assert.Equal(("B0", "A0"), (HeroFight.Own.nameChar, HeroFight.Other.nameChar));
    }

    /// <summary>Pair by pair, whichever side each is on. No server hears of it.</summary>
    [Fact]
    public void What_teams_have_won_is_kept_until_the_game_ends()
    {
        using var fight = Begin(2, 2);
        Kill(HeroFight.Other);
        Next(fight);
        Kill(HeroFight.Other);
        Assert.Equal("A0 1:0 B0, A0 1:0 B1", Results());
        Screen.OnClickSwitch();
        fight.Game.RunUntil(() => ManagerModeBase.Instance is ManagerFullTeamBattleMode { isGameFinished: false }, 10);
        fight.Arrive();
        // After the switch A0 stands on the other side. His fall gives B0 a win and the fall of B0
        // gives A0 another, which turns 1:0 into 2:1.
        Kill(HeroFight.Other);
        Kill(HeroFight.Own);
        Next(fight);
        // Time is up for B1 and A1 before either has won, so their pair is listed with 0:0.
        Teams.TotalTimePlay = 1000;
        fight.Game.Run(2);
        Assert.Equal("A0 2:1 B0, A0 1:0 B1, B1 0:0 A1", Results());
        Assert.Empty(fight.Server.Told);

        static string Results() => string.Join(", ", DataResultDuelAdmin.All.Select(static pair =>
            $"{pair.player1.n} {pair.score.win_1}:{pair.score.win_2} {pair.player2.n}"));
    }

    /// <summary>The record may have the friend first. Of strangers nothing is told.</summary>
    [Theory]
    [InlineData("", "Rival", true, "3 2", "duel Rival True")]
    [InlineData("", "Rival", false, "2 3", "duel Rival False")]
    [InlineData("Stranger", "Rival", true, "3 2", "")]
    public void A_duel_adds_to_the_score_between_two(string own, string other, bool isWin, string score, string told)
    {
        // The record starts at 2:2 with the friend as id_1, so a win of the player has to raise
        // win_2. The screen shows him first nevertheless: "3 2".
        using var fight = new HeroFight { Server = { Score = new() { id_f = "1", id_1 = other, id_2 = own, win_1 = 2, win_2 = 2 } } };
        var (me, friend) = (HeroFight.Hero(0, 30), HeroFight.Hero(1, 30, "Rival"));
        (me.id, friend.id) = (own, other);
        fight.Begin(TypeMode.AutoDuelMode, me, friend);
        // True for isEnemy means that the other side has lost, so the player wins.
        HeroFight.Battle.GameOver(isEnemy: isWin);
        fight.Game.RunUntil(() => HeroFight.Battle.canBackToMenu, 10);
        var result = ((ControlUIPVP)HeroFight.Battle.controlUI!).controlWinLoseAutoMode!;
        Assert.Equal((score, told), ($"{result.me.result.Text} {result.friend.result.Text}", string.Join(", ", fight.Server.Told)));
    }
}
