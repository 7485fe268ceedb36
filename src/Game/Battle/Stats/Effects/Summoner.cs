namespace Game;

/// <summary>Calls an ally in a beat, who fights for a while.</summary>
public sealed class Summoner(PlayerController hero) : IItemEffect
{
    /// <summary>The ally's, and its item's.</summary>
    public int Level;

    /// <summary>Seconds that it stays, and from one to the next; 0 is never.</summary>
    public float Duration, TimeSpawn;

    void IItemEffect.Begin()
    {
        if (TimeSpawn > 0) hero.stat.Holder.Every(TimeSpawn, TimeSpawn, Call);
    }

    void Call()
    {
        if (hero.isPlaying) ManagerSpawnEnemyBase.controls?.SpawnSummoner(hero.isEnemy);
    }
}
