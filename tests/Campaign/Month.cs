/// <summary>
/// A player who comes for twenty minutes each evening, and follows the dots: what each day brings him.
/// He misses some days, sits up over a midnight, and sets his clock back.
/// </summary>
sealed class Month : IDisposable
{
    const int StagesEachEvening = 9, StagesEach = UtilityGame.MAX_STAGE_IN_MAP, MinutesEachEvening = 20;

    /// <summary>Days of the month on which he does something else.</summary>
    static readonly int[] Away = [5, 12, 13, 14, 20], OverMidnight = [9], ClockSetBack = [16];

    /// <summary>
    /// Started by the initializer, so it runs before the body of the constructor loads the first
    /// scene.
    /// </summary>
    readonly Headless game = Headless.Start(1, [.. GameContent.Sources]);
    readonly Income income = new();
    /// <summary>
    /// Stages won on the road through all difficulties, without those of Hunt. It is also the index
    /// of the next one: were there 90 stages, 15 to a land, 100 would mean the second difficulty,
    /// map 0, stage 10.
    /// </summary>
    int won;

    /// <summary>
    /// Days are lived only as the lines are read, one after another in the same game. The sums come
    /// last, when income has seen all days, and the game is disposed when the reading ends.
    /// </summary>
    public static IEnumerable<string> Lines(int days)
    {
        using var month = new Month();
        yield return Income.Title;
        for (var day = 1; day <= days; day++) yield return month.Day(day);
        yield return "";
        foreach (var line in month.income.Sums()) yield return line;
    }

    Month()
    {
        Begin();
        Preferences.Set(UtilityGame.FirstTime, UtilityGame.TRUE);
        GameManager.Instance.CreateHero(0, "Alden");
        EnterMenu();
    }

    string Day(int day)
    {
        // Comes before the test for days away, so that such a day begins afresh in the books as
        // well.
        income.BeginDay();
        if (Away.Contains(day))
        {
            game.Later(TimeSpan.FromDays(1));
            return $"{day,3}  away";
        }
        // After a restart the services have to be brought up and followed again, and the player
        // selected, before the evening can begin.
        game.Restart();
        Begin();
        EnterMenu();
        var evening = new Evening(game);
        evening.TakeAll();
        for (var stage = 0; stage < StagesEachEvening; stage++, won++)
            Fight(UtilityGame.listTypeMap[won / Stages], won % Stages / StagesEach, won % StagesEach);
        Hunt();
        EnterMenu();
        evening.OpenChest();
        evening.Stay(MinutesEachEvening);
        var note = "";
        if (OverMidnight.Contains(day)) note = Over(evening, "over midnight", TimeSpan.FromHours(12));
        if (ClockSetBack.Contains(day)) note = Over(evening, "clock set back", TimeSpan.FromDays(-2));
        var twice = Twice(evening);
        // Over has already spent twelve hours on a day with a midnight, so twelve more make it
        // whole. Setting the clock back is undone within Over, so a full day follows there.
        game.Later(OverMidnight.Contains(day) ? TimeSpan.FromHours(12) : TimeSpan.FromDays(1));
        // The last stage won is one before the next: after nine victories on the first evening
        // index 8 is named.
        var place = $"{UtilityGame.listTypeMap[(won - 1) / Stages]} {Purse.Name((won - 1) % Stages)}";
        return $"{day,3}  {place,-14} {GameManager.Instance.HeroLv.Lv + 1,5}  {income.Day()}  {note}{twice}{evening.Untrue()}";
    }

    /// <summary>What the other calendar brings is told apart.</summary>
    string Over(Evening evening, string name, TimeSpan time)
    {
        // Emptied first, so that Paid names only what comes after the clock has moved.
        income.Payers.Clear();
        game.Later(time);
        EnterMenu();
        evening.TakeAll();
        // Only a clock that was set back is put right here. Time that went forward stays spent.
        if (time < TimeSpan.Zero) game.Later(-time);
        EnterMenu();
        return $"{name}: {Paid}; ";
    }

    /// <summary>Killed, and back again: all is taken already.</summary>
    string Twice(Evening evening)
    {
        game.Frames(1);
        game.Kill();
        Begin();
        EnterMenu();
        // Emptied after the menu has been entered, so only what TakeAll brings now counts as paid
        // again.
        income.Payers.Clear();
        evening.TakeAll();
        return income.Payers.Count == 0 ? "" : $"PAID AGAIN: {Paid}; ";
    }

    string Paid => income.Payers.Count == 0 ? "nothing more" : string.Join(", ", income.Payers);

    /// <summary>
    /// Follow comes after the services are up, and is repeated after each restart or kill.
    /// </summary>
    void Begin()
    {
        game.Load("loadingMenu");
        SceneLoadData.BringUpServices();
        income.Follow();
    }

    void EnterMenu()
    {
        GameManager.Instance.SelectPlayerStartGame(0);
        game.Load("mainMenu");
        game.Run(4);
    }

    /// <summary>
    /// Stages of one difficulty, counted from the maps at each use, so the services have to be up.
    /// </summary>
    static int Stages => MapLevelManager.Instance.listAllMap.Sum(map => map.listMapState.Count);

    /// <summary>He goes where the monsters live that today's quest asks for.</summary>
    static void Hunt()
    {
        const int most = 3;
        var hunt = GameManager.Instance.questManager!.UserDataQuest(DailyQuestType.Normal).allQuestState[0];
        // When no stage is found for the monster, he doesn't hunt this evening.
        if (ObjectDataManager.Instance.GetMapAndStageNerarestContainMonster(hunt.target) is not { } place) return;
        // Completion is asked before each fight, so a finished quest costs no stamina, and an
        // unfinished one ends after three fights.
        for (var fight = 0; fight < most && !hunt.IsComplete; fight++) Fight(TypeLevelMap.Normal, place.Item1, place.Item2);
    }

    /// <summary>A victory with three stars, and all that counts it.</summary>
    static void Fight(TypeLevelMap difficulty, int map, int stage)
    {
        // Nothing is played here. Stamina, dead monsters, the finished stage, the pay and the
        // victory are booked with the services one by one.
        var (ledger, counter, campaign) = (ResourcesUtil.Instance, GameCounter.Instance, MapLevelManager.Instance);
        var level = campaign.GetDataStageRaw(map, stage);
        var factors = Journey.Factors(difficulty);
        var (gold, experience) = Journey.Pay(level);
        ledger.SubResource(TypeResources.Resources, (int)TypeResourcesValue.Stamina, level.stamina, ItemSources.PlayPVE, "", save: true);
        foreach (var entry in level.ListDataSpawnEnemy.SelectMany(zone => zone.dataSpawnPoint).SelectMany(turn => turn.dataEnemyOfTurn))
            for (var monster = 0; monster < entry.randNumEnemy.X; monster++) counter.CountEnemyDie(new EnemyController { id = entry.idE });
        campaign.DoneLevelStateGame(difficulty, map, stage, 3, 60, 60, (int)(gold * factors.gold), (int)(experience * factors.exp));
        Earn(TypeResourcesValue.Gold, gold * factors.gold);
        Earn(TypeResourcesValue.EXP, experience * factors.exp);
        counter.AddPassBattle(1, TypeMode.PVEMode, 0, 0);
        counter.AddWinBattle(1, TypeMode.PVEMode, 0, 0, (stage + 1) * (map + 1));

        // The cast cuts off fractions: 12.9 gold are booked as 12.
        void Earn(TypeResourcesValue currency, double amount) => ledger.AddResource(
            TypeResources.Resources, (int)currency, (long)amount, ItemSources.EndPVE, "", isSave: true, isBuy: false);
    }

    public void Dispose() => game.Dispose();
}
