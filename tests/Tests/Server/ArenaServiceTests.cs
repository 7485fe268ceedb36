/// <summary>The arena's week as the local server counts it.</summary>
public sealed class ArenaServiceTests : IDisposable
{
    const string Id = "47110";
    const int Last = 200;

    readonly Player player = Player.InMenu(level: 40);

    public void Dispose() => player.Dispose();

    static ServerManager Server => ServerManager.Instance;

    T Ask<T>(Action<Action<T>> question)
    {
        List<T> answers = [];
        question(answers.Add);
        player.Game.RunUntil(() => answers.Count > 0, 10);
        return answers[0];
    }

    int LastRank() => Ask<int>(told => Server.GetLastRank(Id, (_, rank) => told(rank)));
    FindMatchingData Opponent() => Ask<FindMatchingData>(told => Server.FindMatching(Id, (_, foe) => told(foe!)));

    void Tell(int points, int fights, int wins, int level = 39, int allTime = 1000) => Ask<int>(told => Server.SendEndBattle(new()
    {
        id = Id,
        na = "Tester",
        lel = allTime,
        wel = points,
        bc = fights,
        bw = wins,
        dt = Packed.Write(new DataPlayerInGamePlay { id = Id, n = "Tester", l = level }),
    }, (code, _) => told(code), isNoti: false));

    /// <summary>Also when the answer gets lost on its way, and for who comes back after weeks.</summary>
    [Fact]
    public void Each_week_is_ranked_once()
    {
        Tell(1400, 60, 40);
        player.Game.Later(TimeSpan.FromDays(14));
        var rank = LastRank();
        Assert.InRange(rank, 1, 30);
        Assert.Equal(rank, LastRank());
        player.Game.Later(TimeSpan.FromDays(7));
        Assert.Equal(Last, LastRank());

        Tell(980, 4, 1);
        player.Game.Later(TimeSpan.FromDays(7));
        // He fights on before anybody has told him how the last week went.
        Tell(1700, 60, 50);
        Assert.InRange(LastRank(), rank + 1, Last - 1);
    }

    /// <summary>With the points that all begin with he would seem to rise by a defeat.</summary>
    [Fact]
    public void Who_has_not_fought_has_no_place_on_the_board()
    {
        Tell(1000, 0, 0);
        Assert.Equal(-1, Place());
        Tell(1020, 1, 1);
        var place = Place();
        Assert.InRange(place, 0, Last);
        Tell(1005, 2, 1);
        Assert.InRange(Place(), place, Last);
        player.Game.Later(TimeSpan.FromDays(7));
        Assert.Equal(-1, Place());

        int Place()
        {
            // The game keeps an answer for a while.
            player.Game.Run(31);
            return Ask<LeaderBoardData>(told => Server.GetLeaderBoard(Id, board => told(board!))).rk;
        }
    }

    /// <summary>He would stand in the new week with all that he has won in the old one.</summary>
    [Fact]
    public void A_fight_over_midnight_belongs_to_the_week_in_which_it_began()
    {
        Tell(1580, 60, 40);
        player.Game.Later(TimeSpan.FromDays(7));
        Tell(1600, 61, 41);
        Assert.Equal(0, LastRank());
        player.Game.Later(TimeSpan.FromDays(7));
        Assert.Equal(Last, LastRank());
    }

    /// <summary>The arena's window stood open over Sunday night.</summary>
    [Fact]
    public void A_first_fight_counts_for_the_week_in_which_he_came()
    {
        Ask<int>(Server.GetSessionInPVP);
        player.Game.Later(TimeSpan.FromDays(7));
        Tell(1020, 1, 1);
        Assert.InRange(LastRank(), 1, Last - 1);
    }

    [Fact]
    public void Who_wins_meets_stronger_heroes_and_nobody_twice_in_a_row()
    {
        Tell(1000, 0, 0);
        List<FindMatchingData> met = [.. Enumerable.Range(0, 6).Select(_ => Opponent())];
        Assert.Equal(6, met.Select(foe => foe.na).Distinct().Count());
        Assert.All(met, foe => Assert.InRange(foe.lv, 39 - 10, 39 - 6));
        Tell(1200, 10, 10);
        Assert.InRange(Opponent().lv, 39 + 1, 39 + 3);
        Tell(1100, 16, 10);
        Assert.InRange(Opponent().lv, 39 - 11, 39 - 9);
    }

    /// <summary>A hero of level 500 with the gear and skills of 200 lost to the weakest of the league for ever.</summary>
    [Fact]
    public void Who_loses_to_the_weakest_too_meets_heroes_with_less_gear_until_he_wins()
    {
        Assert.Equal(1, ShareAfter(fights: 8, wins: 0));
        Assert.InRange(ShareAfter(fights: 13, wins: 0), 0.4, 0.7);
        Assert.InRange(ShareAfter(fights: 60, wins: 0), 0.1, 0.3);
        Assert.Equal(1, ShareAfter(fights: 80, wins: 20));

        double ShareAfter(int fights, int wins)
        {
            Tell(1000, fights, wins, level: 499);
            var rival = Packed.Read<DataPlayerInGamePlay>(Opponent().dt)!;
            return (double)rival.w / rival.l;
        }
    }

    /// <summary>The further an opponent is behind, the lower is the highest bet. At 100 points nothing would be left of it.</summary>
    [Fact]
    public void Who_loses_to_the_weakest_can_still_bet()
    {
        Tell(1000, fights: 60, wins: 0);
        var rules = ObjectDataManager.Instance.managerPvpData;
        Assert.InRange(rules.goldDefault - (1000 - Opponent().el) * rules.stepGold, 2000, 4000);
    }

    [Fact]
    public void Below_level_100_nobody_meets_a_hero_from_beyond_it()
    {
        Tell(1300, 15, 15, level: 97);
        for (var i = 0; i < 10; i++) Assert.InRange(Opponent().lv, 90, 99);
    }

    /// <summary>He is at level 1 again, and the arena knew him from his last fight.</summary>
    [Fact]
    public void A_reborn_hero_meets_his_new_equals()
    {
        Tell(1000, 1, 1, level: 499);
        var reborn = Records.Write(new DataPlayerInGamePlay { id = Id, n = "Tester", l = 139 });
        Ask<int>(told => Server.ModuleLadder.UpdateDataPlayer(reborn, told));
        Assert.InRange(Opponent().lv, 139 - 30, 139);
    }

    /// <summary>Each point that he is ahead takes 100 gold off the highest bet: soon none would be left.</summary>
    [Fact]
    public void Opponents_have_fought_for_as_long_as_he_has()
    {
        Tell(1100, 14, 9, allTime: 3000);
        for (var i = 0; i < 10; i++) Assert.InRange(Opponent().el, 2950, 3050);
    }
}
