/*
 * Plays whole weeks of arena fights and checks the account's books against the rules. Line runs
 * one week for each try in parallel and folds the results into one line of text. Play sets up a
 * game, a server, an account and a hero, then lets the server find a foe for each round and fights
 * him. The account has to be registered, paid and wearing its jewels before the snapshot and the
 * first balance are taken, because every round and the final sum rest on these two.
 */
using LocalServer;

/// <summary>
/// Weeks in the arena against the local league: both heroes play by themselves.
/// Each tenth fight is torn off, and paid in the menu.
/// </summary>
public static class ArenaWeek
{
    const int Fights = 25, Bet = 1000, BetweenKills = 10;

    sealed record Result(int Won, int Fought, double Distance, bool AddsUp);

    /// <summary>
    /// Needs at least one try, as the share of wins is divided by the fights. That share is cut to
    /// a whole percent, and torn fights are not in it.
    /// </summary>
    public static string Line(int level, int tries)
    {
        List<Result> weeks = [.. Enumerable.Range(0, tries).AsParallel().Select(luck => Play(level, luck))];
        var (won, fought) = (weeks.Sum(week => week.Won), weeks.Sum(week => week.Fought));
        return $"level {level}: {fought} fights, won {100 * won / fought} %, "
            + $"against heroes of {weeks.Average(week => week.Distance):+0.0;-0.0} levels; "
            + $"points and gold add up in {weeks.Count(week => week.AddsUp)} of {weeks.Count} weeks";
    }

    static Result Play(int level, int luck)
    {
        var own = luck % UtilityGame.MAX_HERO;
        var journey = Journey.Of(own);
        using var fight = new HeroFight(luck);
        FightServer.Instance = new FightServer();
        InPlace.Open();
        fight.Game.Load("mainMenu");
        journey.LoadoutAt(level).Enter(own);
        var hub = Hub;
        var hero = hub.currentDataPlayer!;
        (hub.dataCreatePlayer!.isLoggedGoogle, hub.dataCreatePlayer.idGoogle, hero.namePVP) = (true, "4711", "Tester");
        hub.controlUpdatePlayerData.CheckAndUpdatePlayerData();
        // 25 bets of 1000 are 25,000 gold, enough even if each fight is lost.
        Ledger.AddResource(TypeResources.Resources, (int)TypeResourcesValue.Gold, Fights * Bet);
        fight.Game.Run(1);
        // The balance is read after the gift and before the first bet, so that only the fights can
        // change it.
        var (gold, distance, killed) = (Ledger.GetResourceGold, 0, 0);
        Jewels.PutOn();
        var snapshot = hub.GetDataPlayerInGamePlay();
        for (var round = 0; round < Fights; round++)
        {
            FindMatchingData? foe = null;
            ServerManager.Instance.FindMatching(hero.GetPVPId(), (_, found) => foe = found);
            // The foe arrives through a callback, so the game must run until it has come.
            fight.Game.RunUntil(() => foe != null, 5);
            distance += foe!.lv - hero.Level;
            (DataSceneManager.Instance.goldBet, DataSceneManager.Instance.soulBet) = (Bet, 0);
            fight.Begin(TypeMode.PVPMode, snapshot, Packed.Read<DataPlayerInGamePlay>(foe.dt)!, round % ManagerMapPVP.Count);
            // With 25 fights these are rounds 9 and 19, so 23 are fought out.
            if (round % BetweenKills == BetweenKills - 1)
            {
                killed++;
                fight.Game.Load("mainMenu");
                fight.Game.Run(1);
                SceneMainMenu.Instance.controlsUI.controlUIPvpMainMenu!.OnClickFind();
                continue;
            }
            fight.FightOut();
            // Torn fights don't raise BattleCount. In round 10, with one killed, it has to pass 9:
            // nine earlier fights and this one.
            fight.Game.RunUntil(() => hero.BattleCount > round - killed, 20);
            fight.Game.Run(1);
        }
        var rules = ObjectDataManager.Instance.managerPvpData;
        var paid = (int)(hub.dataCreatePlayer.RatioBetLose * Bet);
        // A torn fight costs as much as a lost one. With 15 won, 8 lost and 2 torn, the points
        // should be 1000 plus 15 times eloWin less 10 times eloLose, and the gold moves by the
        // same counts.
        var addsUp = hero.EloWeek == 1000 + hero.battleWin * rules.eloWin - (hero.battleLose + killed) * rules.eloLose
            && Ledger.GetResourceGold == gold + hero.battleWin * Bet - (hero.battleLose + killed) * paid;
        return new(hero.battleWin, hero.BattleCount, (double)distance / Fights, addsUp);
    }
}
