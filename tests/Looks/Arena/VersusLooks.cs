/// <summary>Fights of heroes as players see them.</summary>
static class VersusLooks
{
    const int Width = 1680;

    [Look("versus")]
    static Image Fight() => Seen(TypeMode.PVPMode, 0, 3, _ => { });

    /// <summary>Six pairs in the same gear, two of them twins: each moment has to tell who is who, and who is ahead.</summary>
    [Look("versus-pairs")]
    static Image Pairs() => Sheet.Of([.. new[] { (0, 0), (1, 5), (2, 4), (3, 0), (5, 5), (4, 3) }
        .Select((pair, i) =>
        {
            // i gives each fight its arena and its moment: the fifth pair, i = 4, is in arena 0
            // again and seen after 16 s.
            using var fight = new HeroFight(TypeMode.AutoDuelMode, pair.Item1, pair.Item2, arena: i % 4);
            fight.Game.Run(12 + i);
            return fight.Game.Application.Told().Capture(960, 540);
        })], 2);

    [Look("versus-ready")]
    static Image Ready()
    {
        using var fight = new HeroFight();
        // Enter here, where Seen uses Begin: the six pictures show the time from 0.4 to 2.4 s
        // after it.
        fight.Enter(TypeMode.PVPMode, HeroFight.Hero(4, 30), HeroFight.Hero(5, 33, "Rival"), 3);
        return Sheet.Of([.. Enumerable.Range(0, 6).Select(_ =>
        {
            fight.Game.Run(0.4);
            return fight.Game.Application.Told().Capture(640, 360);
        })], 2);
    }

    [Look("versus-wide")]
    static Image Wide()
    {
        using var fight = new HeroFight(TypeMode.PVPMode, 5, 1, arena: 1);
        // Seen switches automatic play on through the hub; here and in Strip the own hero is told
        // directly.
        HeroFight.Own.autoController.SetAutoPlayer(true);
        fight.Game.Run(10);
        Screen.Size = new(Width, 720);
        // The screen grows only after the fight has run, and two frames let the game draw itself
        // at the new width before the capture.
        fight.Game.Frames(2);
        return fight.Game.Application.Told().Capture(Width, 720);
    }

    [Look("versus-no-exit")]
    static Image CantExit() => Seen(TypeMode.PVPMode, 2, 4, fight =>
    {
        HeroFight.Battle.PostEvent(EventID.EscapeButton);
        fight.Game.Frames(5);
    });

    [Look("versus-won")]
    static Image Won() => Ended(TypeMode.PVPMode, isWon: true);

    [Look("versus-lost")]
    static Image Lost() => Ended(TypeMode.PVPMode, isWon: false);

    /// <summary>Old gear, a bet, and an opponent with jewels: all that a defeat can tell.</summary>
    [Look("versus-lesson")]
    static Image Lesson()
    {
        using var fight = new HeroFight();
        // Gear, name, bet and money are all settled before Begin, so that the fight starts with
        // them; then it is lost at once.
        var (own, other) = (HeroFight.Hero(2, 30, "Wandering Wim"), HeroFight.Hero(4, 32, "Captain Cobble"));
        (own.w, own.a, own.r, own.v, other.al) = (18, 18, 20, 20, [4, 2, 1, 2, 7, 1]);
        Hub.currentDataPlayer!.namePVP = own.n;
        (DataSceneManager.Instance.goldBet, DataSceneManager.Instance.soulBet) = (200, 5);
        Ledger.AddResource(TypeResources.Resources, (int)TypeResourcesValue.Gold, 1000);
        Ledger.AddResource(TypeResources.Resources, (int)TypeResourcesValue.Soul, 1000);
        fight.Begin(TypeMode.PVPMode, own, other);
        // isEnemy tells whose hero has fallen, so false is the player's defeat.
        HeroFight.Battle.GameOver(isEnemy: false);
        fight.Game.Run(8);
        return fight.Game.Application.Told().Capture(1280, 720);
    }

    /// <summary>
    /// The result has had its eight seconds when the key comes, because Ended calls this action
    /// last.
    /// </summary>
    [Look("versus-lost-keys")]
    static Image LostByKeys() => Ended(TypeMode.PVPMode, isWon: false, fight =>
    {
        Controls.Tap(Controls.Right);
        fight.Game.Run(1);
    });

    [Look("ladder-won")]
    static Image LadderWon() => OnLadder(isWon: true, wins: 6);

    [Look("ladder-climbed")]
    static Image LadderClimbed() => OnLadder(isWon: true, wins: 19);

    [Look("ladder-lost")]
    static Image LadderLost() => OnLadder(isWon: false, wins: 16);

    [Look("duel-won")]
    static Image DuelWon() => Ended(TypeMode.AutoDuelMode, isWon: true);

    [Look("duel-lost")]
    static Image DuelLost() => Ended(TypeMode.AutoDuelMode, isWon: false);

    [Look("event-hero-won")]
    static Image EventWon() => Ended(TypeMode.AutoEventRaid, isWon: true);

    [Look("duel-reborn")]
    static Image Reborn()
    {
        using var fight = new HeroFight();
        var (own, other) = (HeroFight.Hero(2, 30), HeroFight.Hero(4, 30, "Rival"));
        (own.lr, other.lr) = (1, 5);
        fight.Begin(TypeMode.AutoDuelMode, own, other);
        HeroFight.Battle.GameOver(isEnemy: true);
        fight.Game.Run(8);
        return fight.Game.Application.Told().Capture(1280, 720);
    }

    [Look("event-hero-lost")]
    static Image EventLost() => Ended(TypeMode.AutoEventRaid, isWon: false);

    /// <summary>
    /// Goes through Seen and not Ended, as it sets neither name nor streak. The prize can be
    /// claimed only once the result window is there, so the eight seconds come first.
    /// </summary>
    [Look("event-hero-paid")]
    static Image EventPaid() => Seen(TypeMode.AutoEventRaid, 2, 4, fight =>
    {
        HeroFight.Battle.GameOver(isEnemy: true);
        fight.Game.Run(8);
        Scenes.Find<ControlUIWinLoseRaidBotEvent>()!.Claim();
        fight.Game.Run(1);
    });

    [Look("teams")]
    static Image Teams() => InTeams(_ => { });

    [Look("teams-hero")]
    static Image TeamsHero() => InTeams(fight =>
    {
        Scenes.Find<ControlUITeamBattle>()!.team2.Object.Below<TeamCard>()!.OnClick();
        fight.Game.Run(1);
    });

    [Look("teams-over")]
    static Image TeamsOver() => InTeams(fight =>
    {
        HeroFight.Battle.PostEvent(EventID.EscapeButton);
        fight.Game.Run(1);
    });

    [Look("versus-strip")]
    static Image Strip() => Strip(TypeMode.PVPMode, 0, 4, 2);

    [Look("duel-strip")]
    static Image Duel() => Strip(TypeMode.AutoDuelMode, 1, 5, 3);

    /// <summary>
    /// Fights for six seconds, lets the action change things, and takes a single picture. Nothing
    /// runs after the action, so it has to give its own effects the time to show. The automatic
    /// flags are set before Begin, so that the fight starts with them.
    /// </summary>
    static Image Seen(TypeMode mode, int own, int other, Action<HeroFight> then)
    {
        using var fight = new HeroFight();
        Hub.isActiveAutoMode = Hub.isActivedAutoPVP = true;
        fight.Begin(mode, HeroFight.Hero(own, 30), HeroFight.Hero(other, 30, "Rival"));
        fight.Game.Run(6);
        then(fight);
        return fight.Game.Application.Told().Capture(1280, 720);
    }

    /// <summary>
    /// The group is stored under the key of the chosen slot before the fight ends, so that the
    /// ending can read the wins given here. The looks differ in these: 6 and 19 with a victory, 16
    /// with a defeat.
    /// </summary>
    static Image OnLadder(bool isWon, int wins) => Seen(TypeMode.Ladder, 2, 4, fight =>
    {
        var group = new AllDataGroupMem { pdt = new() { rk = 1, wi = wins } };
        Preferences.Set(UtilityGame.KeyGroupLadder + Hub.selectedSlotId, Packed.Write(group));
        HeroFight.Battle.GameOver(isEnemy: isWon);
        fight.Game.Run(8);
    });

    /// <summary>
    /// Name and streak are set before GameOver, so that the ending can use them. isWon goes in as
    /// isEnemy, because the player wins when the enemy falls. The optional action follows after the
    /// eight seconds of the ending.
    /// </summary>
    static Image Ended(TypeMode mode, bool isWon, Action<HeroFight>? then = null) => Seen(mode, 2, 4, fight =>
    {
        Hub.currentDataPlayer!.namePVP = "Traveller";
        Hub.currentDataPlayer.battleStreak = 4;
        HeroFight.Battle.GameOver(isEnemy: isWon);
        fight.Game.Run(8);
        then?.Invoke(fight);
    });

    static Image InTeams(Action<HeroFight> then)
    {
        using var fight = new HeroFight();
        fight.BeginTeams(
            [.. Enumerable.Range(0, 4).Select(hero => HeroFight.Hero(hero, 30 + hero, $"Friend {hero}"))],
            [HeroFight.Hero(5, 40, "Captain Long"), HeroFight.Hero(4, 38, "Mate")]);
        // Four against two. Slots count from 0, so the wait lasts until the second friend is in,
        // at most 200 s; then his fight gets nine seconds.
        fight.Game.RunUntil(() => ((ManagerFullTeamBattleMode)HeroFight.Battle).curSlotTeam1 == 1, 200);
        fight.Game.Run(9);
        then(fight);
        return fight.Game.Application.Told().Capture(1280, 720);
    }

    /// <summary>
    /// Twenty-four pictures 1.7 s apart cover 40.8 s of the fight.
    /// </summary>
    static Image Strip(TypeMode mode, int own, int other, int arena)
    {
        using var fight = new HeroFight(mode, own, other, arena: arena);
        HeroFight.Own.autoController.SetAutoPlayer(true);
        return Sheet.Of([.. Enumerable.Range(0, 24).Select(_ =>
        {
            fight.Game.Run(1.7);
            return fight.Game.Application.Told().Capture(480, 270);
        })], 4);
    }
}
