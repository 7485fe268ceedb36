/*
 * Holds an account's totals and records, and counts kills by enemy. `GameCounter` changes the
 * battle counts, the best rank and combo, and the souls spent from outside; only kills have
 * methods here. Reading and adding kills both go through `Find`, so an enemy gets a single
 * `KilledEnemyCounter`, made when it is first added. The `Short` texts pair brief keys with field
 * names, so whoever renames a field must change its pair too.
 */
namespace Game;

/// <summary>What the player has done since the account began.</summary>
[Short("""
    se=sawEnemies lke=killedEnemies pbc=passBattleCount wbc=winBattleCount ppbc=passPVPBattleCount wpbc=winPVPBattleCount
    pbb=passPVPBattleInBetCount wpbb=winPVPBattleInBetCount s=score ss=spenedSoul ct=createTime he=highestElo tptm=totalPlayedTimeMinutes
    jba=joinedBattesArena hc=highestCombo hw=highestWinstreak bpr=bestPVPRank wbt=winBetTimes psb=passSurvivalBattleCount
    wsb=winSurvivalBattleCount
    """, Stay = "Of older saves: isConvert.")]
public sealed class AllTimeCounterData
{
    /// <summary>
    /// Both records improve downwards, so they start high enough for a first result to beat them.
    /// `TrySaveBestPVPRank` ignores a rank of 1,000,000 or above.
    /// </summary>
    const int NoRank = 1_000_000, SlowestBet = 360;

    public bool isConvert;
    public List<int> sawEnemies = [];
    /// <summary>By enemy, in the order of the first kill.</summary>
    public List<KilledEnemyCounter> killedEnemies = [];
    public long spenedSoul;
    public int passBattleCount, winBattleCount;
    public int passPVPBattleCount, winPVPBattleCount;
    public int passPVPBattleInBetCount, winPVPBattleInBetCount;
    /// <summary>Lower is better.</summary>
    public int bestPVPRank = NoRank;
    /// <summary>Seconds of the shortest arena win.</summary>
    public int winBetTimes = SlowestBet;
    public int highestWinstreak, highestCombo;
    public int joinedBattesArena;
    public int totalPlayedTimeMinutes;
    public TimeInGame createTime = new(Clock.Local);
    public int highestElo;
    public int passSurvivalBattleCount, winSurvivalBattleCount;
    /// <summary>What each map has dropped in this run.</summary>
    [NonSerialized] public List<List<int>> allGroupDroppedItemMap = [];
    public long score;

    /// <summary>
    /// 10 fought and 7 won gives 3. A battle already counted as fought but not yet as won shows up
    /// here as lost.
    /// </summary>
    public int LosePVPBattleInBetCount => passPVPBattleInBetCount - winPVPBattleInBetCount;

    /// <summary>
    /// An enemy without a counter gives 0, and asking adds none.
    /// </summary>
    public int GetKilledEnemy(string enemyId) => Find(enemyId)?.number ?? 0;

    /// <summary>
    /// Adding 3 and then 2 for the same new enemy makes one counter with 3, which `Add` then raises
    /// by 2.
    /// </summary>
    public void AddKilledEnemy(string enemyId, int amount)
    {
        if (Find(enemyId) is { } counter) counter.Add(amount);
        else killedEnemies.Add(new(enemyId, amount));
    }

    KilledEnemyCounter? Find(string enemyId)
    {
        foreach (var counter in killedEnemies)
            if (counter.enemyId == enemyId) return counter;
        return null;
    }
}

[Short("id=enemyId n=number")]
public sealed class KilledEnemyCounter
{
    public string enemyId = "";
    public int number;

    KilledEnemyCounter() { }

    public KilledEnemyCounter(string enemyId, int number) => (this.enemyId, this.number) = (enemyId, number);

    public void Add(int delta) => number = ValueChecking.CheckedAdd(number, delta);
}
