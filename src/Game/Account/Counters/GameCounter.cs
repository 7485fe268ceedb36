/*
 * Gives the rest of the game its all-time counters and adds up the kills in them. While a hero is
 * on trial each read of the counters makes an empty set, so changes to it are lost.
 */
namespace Game;

/// <summary>Counts what the player does, for quests, achievements, rankings and offers.</summary>
public partial class GameCounter : SingletonMonoDontDestroy<GameCounter>
{
    public readonly CountTimeOnlineGame countTimeInGame = new();

    public void Init()
    {
        if (countTimeInGame.Object == null) Object.With(countTimeInGame);
        countTimeInGame.Init();
    }

    /// <summary>What a hero on trial does is forgotten.</summary>
    public AllTimeCounterData allTimeCounterData => Hub.isTryingHero ? new() : Hub.dataAccount!.achievementData.allTimeCounterData;
    public void SaveAllTimeCounterData() => Hub.SaveDataAccount();

    public int GetAllTimeKilledMonstersCount() =>
        (int)Math.Min(allTimeCounterData.killedEnemies.Sum(enemy => (long)enemy.number), int.MaxValue);

    /// <summary>
    /// Counts entries, not kills: two entries with 10 and 5 kills give 2.
    /// </summary>
    public int GetAllTimeTypeKilledMonsterCount() => allTimeCounterData.killedEnemies.Count;

    static void Raise<T>(Dictionary<T, int> counts, T key, int amount) where T : notnull =>
        counts[key] = ValueChecking.CheckedAdd(counts.GetValueOrDefault(key), amount);
}
