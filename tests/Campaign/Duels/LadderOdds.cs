/// <summary>How often a hero with usual gear and jewels wins on the ladder: the higher his rank, the stronger those whom he meets.</summary>
static class LadderOdds
{
    /// <summary>Of those whom he meets, the first, the second and the last third; of each some.</summary>
    const int Parts = 3, Between = 4;

    /// <summary>Wins that surely lift him.</summary>
    const int Enough = 40;

    /// <summary>
    /// Must go up, because the climb ends at the last one. The ranks between are climbed through
    /// without fights.
    /// </summary>
    static readonly IReadOnlyList<int> Ranks = [0, 2, 4, 6];

    sealed record Fight(int Rank, int Part, bool IsWon);

    public static IEnumerable<string> Lines(int level, int tries)
    {
        // Each luck is a climb of its own from the start of the ladder, and each hero gets the
        // same number of them.
        List<Fight> fights = [.. Enumerable.Range(0, tries * UtilityGame.MAX_HERO).AsParallel().SelectMany(luck => Climb(level, luck))];
        foreach (var rank in fights.GroupBy(fight => fight.Rank).OrderBy(rank => rank.Key))
            yield return $"level {level}, rank {rank.Key}: {Share(rank)} % won; of the first, second and last third "
                + string.Join(", ", rank.GroupBy(fight => fight.Part).OrderBy(part => part.Key).Select(Share));
    }

    static int Share(IEnumerable<Fight> fights) => (int)(100 * fights.Average(fight => fight.IsWon ? 1 : 0));

    /// <summary>
    /// Goes up season by season: look at the group, fight some of it if the rank is one of Ranks,
    /// report enough wins to rise, and let the season pass. The fights only give the odds; how they
    /// end has no effect on the climb.
    /// </summary>
    static List<Fight> Climb(int level, int luck)
    {
        var own = luck % UtilityGame.MAX_HERO;
        var loadout = Journey.Of(own).LoadoutAt(level);
        using var fight = new HeroFight(luck);
        LocalServer.InPlace.Open();
        fight.Game.Load("mainMenu");
        loadout.Enter(own);
        Jewels.PutOn();
        var (hub, ladder) = (Hub, ServerManager.Instance.ModuleLadder);
        (hub.dataCreatePlayer!.isLoggedGoogle, hub.dataCreatePlayer.idGoogle, hub.currentDataPlayer!.namePVP) = (true, "4711", "Tester");
        hub.controlUpdatePlayerData.CheckAndUpdatePlayerData();
        fight.Game.Run(0.5);
        // Taken once, after the jewels are on, so the hero stays equally strong at each rank.
        var hero = hub.GetDataPlayerInGamePlay();
        List<Fight> fights = [];
        while (true)
        {
            var group = Meet(fight.Game, hero.id);
            // Every fourth place is fought, beginning at the luck's remainder: luck 5 takes places
            // 1, 5, 9 and so on. Four lucks in a row thus cover the whole group.
            if (Ranks.Contains(group.pdt.rk))
                for (var place = luck % Between; place < group.ldtu.Count; place += Between)
                {
                    fight.Begin(TypeMode.PVPMode, hero, group.ldtu[place].dt, place % ManagerMapPVP.Count);
                    fight.FightOut();
                    // In a group of 30, places 0 to 9 are part 0, 10 to 19 part 1 and 20 to 29
                    // part 2.
                    fights.Add(new(group.pdt.rk, place * Parts / group.ldtu.Count, HeroFight.Other.isDead));
                }
            // The only way out of the loop. It stands before the wins are reported, as the last
            // rank needs no further climb.
            if (group.pdt.rk == Ranks[^1]) return fights;
            // These wins are reported without a fight. Where the rank names no number, 40 are
            // taken, or the whole group if it is smaller.
            foreach (var beaten in group.ldtu.Take(ObjectDataManager.Instance.rankladderData.WinsAfter(group.pdt.rk) ?? Enough))
                ladder.UpdateWinLose(Records.Write(new WinLoseUpdate { id = hero.id, did = beaten.dtl.id }), _ => { });
            fight.Game.Run(0.5);
            fight.Game.Later(TimeSpan.FromDays(3));
        }
    }

    /// <summary>
    /// Drops what is remembered of the group and the strangers before it asks, so that the answer
    /// is for the present season. The answer comes by callback while the game runs.
    /// </summary>
    static AllDataGroupMem Meet(Headless game, string id)
    {
        AllDataGroupMem? group = null;
        ServerModuleLadder.ForgetGroup();
        ServerModuleLadder.ForgetStrangers();
        ServerManager.Instance.ModuleLadder.GetGroupData(id, 1, (_, told) => group = told);
        game.RunUntil(() => group != null, 5);
        return group!;
    }
}
