namespace Game;

/// <summary>Counts what the player does, for quests, achievements, rankings and offers.</summary>
public partial class GameCounter : SingletonMonoDontDestroy<GameCounter>
{
    public readonly CountTimeOnlineGame countTimeInGame = new();

    static GameManager Hub => GameManager.Instance;

    public void Init()
    {
        if (countTimeInGame.Object == null) Object.With(countTimeInGame);
        countTimeInGame.Init();
    }

    /// <summary>What a hero on trial does is forgotten.</summary>
    public AllTimeCounterData allTimeCounterData => Hub.isTryingHero ? new() : Hub.dataAccount!.achievementData.allTimeCounterData;

    public void SaveAllTimeCounterData() => Hub.SaveDataAccount();

    /// <summary>Each battle calls this: the event bus is a new one in each scene. Without an account nobody counts.</summary>
    public void RegisterListener()
    {
        if (Hub.dataAccount == null) return;
        this.When<EnemyController>(EventID.KillEnemy, CountEnemyDie);
        this.When<EnemyController>(EventID.SawEnemy, AddSawEnemy);
    }

    static void Raise<T>(Dictionary<T, int> counts, T key, int amount) where T : notnull =>
        counts[key] = ValueChecking.CheckedAdd(counts.GetValueOrDefault(key), amount);
}
