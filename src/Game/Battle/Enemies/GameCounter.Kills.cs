/*
 * Keeps the tally of the monsters killed and seen. Once RegisterListener has run, the battle's
 * events lead to CountEnemyDie and AddSawEnemy. Kills of bosses and others alike end in
 * AddKilledBoss, which raises the run's count, the all-time count and the score.
 */
using System.Globalization;

namespace Game;

public partial class GameCounter
{
    /// <summary>In this run, by the monster's id.</summary>
    public readonly Dictionary<string, int> dailyKilledEnemies = [];

    /// <summary>Each battle calls this: the event bus is a new one in each scene. Without an account nobody counts.</summary>
    public void RegisterListener()
    {
        if (Hub.dataAccount == null) return;
        this.When<EnemyController>(EventID.KillEnemy, CountEnemyDie);
        this.When<EnemyController>(EventID.SawEnemy, AddSawEnemy);
    }

    public void CountEnemyDie(EnemyController? monster)
    {
        if (Hub.isTryingHero || monster == null || monster.dontCountDie) return;
        if (monster.isBoss) AddKilledBoss(Text(monster.id), 1, monster.GetScore());
        else AddKilledMonster(monster.id, 1, monster.GetScore());
    }

    public void AddKilledBoss(string bossId, int amount, int score)
    {
        Raise(dailyKilledEnemies, bossId, amount);
        allTimeCounterData.AddKilledEnemy(bossId, amount);
        AddScores(score, 1);
    }

    public void AddKilledMonster(int idMonster, int amount, int score)
    {
        // The shared counting goes through the boss method; only the quest report is added here,
        // so a boss counted by CountEnemyDie tells Deeds nothing.
        AddKilledBoss(Text(idMonster), amount, score);
        Deeds.Tell(QuestType.KillMonster, amount, idMonster);
    }

    public void AddSawEnemy(EnemyController? monster)
    {
        if (monster != null && !allTimeCounterData.sawEnemies.Contains(monster.id)) allTimeCounterData.sawEnemies.Add(monster.id);
    }

    /// <summary>
    /// The score is widened to long before it is multiplied, so the product can't overflow an int.
    /// </summary>
    public void AddScores(int score, int enemyCount) =>
        allTimeCounterData.score = ValueChecking.CheckedAdd(allTimeCounterData.score, (long)score * enemyCount);

    static string Text(int id) => id.ToString(CultureInfo.InvariantCulture);
}
