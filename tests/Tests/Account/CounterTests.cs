/// <summary>
/// Feeds battles, kills and spent money to GameCounter and compares its all-time totals with the
/// quest credits that listeners receive. Tests that call Return fetch the counter or account again
/// afterwards, so they check what was kept and not what they still held.
/// </summary>
public class CounterTests
{
    [Fact]
    public void Kills_count_for_the_player_but_not_on_trial()
    {
        using var player = new Player();
        var (counter, quests) = (GameCounter.Instance, new List<QuestCredit>());
        player.Hub.questManager!.Credited.Add(quests.Add);
        // The kills below arrive as events, so the counter has to listen before the first is
        // posted.
        counter.RegisterListener();
        var scores = ObjectDataManager.Instance.listEnemiesScore;
        foreach (var id in new[] { 2, 4, 2 }) player.Hub.PostEvent(EventID.KillEnemy, new EnemyController { id = id });
        player.Hub.PostEvent(EventID.KillEnemy, new EnemyController { id = 6, isBoss = true });
        player.Hub.PostEvent(EventID.KillEnemy, new EnemyController { id = 9, dontCountDie = true });
        player.Hub.isTryingHero = true;
        player.Hub.PostEvent(EventID.KillEnemy, new EnemyController { id = 9 });
        player.Hub.isTryingHero = false;

        player.Return();
        var all = GameCounter.Instance.allTimeCounterData;
        Assert.Equal([("2", 2), ("4", 1), ("6", 1)], all.killedEnemies.Select(kill => (kill.enemyId, kill.number)));
        // The boss with id 6 counts three times its score; the kills with id 9 add nothing, one
        // being marked dontCountDie and the other made on trial.
        Assert.Equal(2 * scores[2] + scores[4] + 3 * scores[6], all.score);
        // The boss is in the totals but brings no quest credit.
        Assert.Equal([2, 4, 2], quests.Select(credit => credit.Target));
    }

    [Fact]
    public void Counters_of_earlier_versions_add_up()
    {
        using var game = Headless.Start();
        // FullRecord numbers each record from 1, so both have equal values and each added field
        // ends at exactly double.
        var (sum, other) = (new UserAchievementData(), (AllTimeCounterData)FullRecord.Make(typeof(AllTimeCounterData)));
        sum.allTimeCounterData = (AllTimeCounterData)FullRecord.Make(typeof(AllTimeCounterData));
        sum.AddCounter(other);
        // Fields that stayed equal were not added and drop out here; nine must remain, each with
        // the ratio 2. A new counter that is added up changes that number.
        var grown = FullRecord.Values(other).Zip(FullRecord.Values(sum.allTimeCounterData)).Where(pair => !pair.First.Equals(pair.Second));
        Assert.Equal(Enumerable.Repeat(2m, 9), grown.Select(pair => Convert.ToDecimal(pair.Second) / Convert.ToDecimal(pair.First)));
    }

    [Fact]
    public void Money_has_counted_when_others_hear_of_it_and_ends_the_offer_for_newcomers()
    {
        using var player = new Player();
        var heard = 0f;
        // The value is read inside the event, so 4.99 proves that the sum was raised before it was
        // posted.
        EventDispatcher.Instance.When(EventID.SpendMoney, () => heard = player.Device.accumulateSpendLocal);
        Assert.True(player.Hub.dataAccount!.firstpurchaseData.IsShow);
        GameCounter.Instance.AddSpendLocalMoney(4.99f);
        player.Return();
        Assert.Equal((4.99f, 4.99f, false), (heard, player.Device.accumulateSpendLocal, player.Hub.dataAccount!.firstpurchaseData.IsShow));
    }

    /// <summary>
    /// The counts are won/fought battles for PVE, then PVP, then PVP with a bet. Ladder counts as
    /// PVP, and a bet of 5 fills the third pair only in PVPMode.
    /// </summary>
    [Theory]
    [InlineData(TypeMode.PVEMode, 0, "1/1 0/0 0/0", "PlayPVE 6")]
    [InlineData(TypeMode.Ladder, 0, "0/0 1/1 0/0", "PlayPVPOrLadder 1, PlayPVP 1, WinPVP 1, WinPVPNew 1")]
    [InlineData(TypeMode.PVPMode, 5, "0/0 1/1 1/1", "PlayPVPOrLadder 1, PlayPVP 1, WinPVP 1, WinPVPNew 1")]
    [InlineData(TypeMode.RaidMode, 5, "0/0 0/0 0/0", "")]
    public void A_won_battle_counts_where_it_was_fought(TypeMode mode, int bet, string counts, string credits)
    {
        using var player = new Player();
        var quests = new List<string>();
        player.Hub.questManager!.Credited.Add(credit => quests.Add($"{credit.Type} {credit.Value}"));
        GameCounter.Instance.AddPassBattle(1, mode, bet, 0);
        GameCounter.Instance.AddWinBattle(1, mode, bet, 0, 6);
        var all = GameCounter.Instance.allTimeCounterData;
        Assert.Equal(counts, $"{all.winBattleCount}/{all.passBattleCount} {all.winPVPBattleCount}/{all.passPVPBattleCount} {all.winPVPBattleInBetCount}/{all.passPVPBattleInBetCount}");
        Assert.Equal(credits, string.Join(", ", quests));
    }
}
