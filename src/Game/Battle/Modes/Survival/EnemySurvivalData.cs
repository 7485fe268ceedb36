/*
 * Turns the seconds of a run into level, bonuses and spawn moments for one row of the monster
 * table. ManagerSurvivalMode keeps one object per row and calls Update each second; a true answer
 * makes it queue that row's monsters. When a run goes on from an earlier one, GoTo comes first,
 * once and on a fresh object, because it adds to the values it finds.
 */
namespace Game;

/// <summary>How far one kind of monster has grown in this run.</summary>
public sealed class EnemySurvivalData(int id)
{
    const int MostLevel = 9;

    public readonly int id = id;
    public int level = 1;

    /// <summary>What each has beyond its level.</summary>
    public int atk, def, hp, gold, exp;

    /// <summary>The first ones have come.</summary>
    public bool isFirstSpawn;

    /// <summary>The latest one is a strengthened one.</summary>
    public bool isSpecial;

    int countTimeLevel, countTimeAtk, countTimeDef, countTimeHp, countTimeGold, countTimeExp, countTimeSpawn;

    /// <summary>Time passes. True when the next ones come.</summary>
    public bool Update(SurvivalEnemy kind, int delta)
    {
        Grow(ref atk, ref countTimeAtk, kind.timeIncreaseAtk, kind.atkIncrease, delta);
        Grow(ref def, ref countTimeDef, kind.timeIncreaseDef, kind.defIncrease, delta);
        Grow(ref hp, ref countTimeHp, kind.timeIncreaseHp, kind.hpIncrease, delta);
        Grow(ref gold, ref countTimeGold, kind.timeIncreaseGold, kind.goldIncrease, delta);
        Grow(ref exp, ref countTimeExp, kind.timeIncreaseExp, kind.expIncrease, delta);
        var comes = IsTime(ref countTimeSpawn, isFirstSpawn ? kind.spawnFrequency : kind.firstSpawn, delta);
        isFirstSpawn |= comes;
        // The flag is set just above, so the second of the first spawn already counts towards the
        // next level.
        if (isFirstSpawn && IsTime(ref countTimeLevel, kind.timeIncreaseLevel, delta))
            level = level >= MostLevel ? MostLevel : level + kind.levelIncrease;
        return comes;
    }

    static void Grow(ref int value, ref int count, int interval, int step, int delta)
    {
        if (IsTime(ref count, interval, delta)) value += step;
    }

    static bool IsTime(ref int count, int interval, int delta)
    {
        count += delta;
        if (count < interval) return false;
        // Keeps what is left over, so that no time is lost: a count of 7 with an interval of 5
        // leaves 2.
        count -= interval;
        return true;
    }

    /// <summary>As it would be after so many seconds.</summary>
    public void GoTo(SurvivalEnemy kind, int time)
    {
        atk += Steps(time, kind.timeIncreaseAtk) * kind.atkIncrease;
        def += Steps(time, kind.timeIncreaseDef) * kind.defIncrease;
        hp += Steps(time, kind.timeIncreaseHp) * kind.hpIncrease;
        gold += Steps(time, kind.timeIncreaseGold) * kind.goldIncrease;
        exp += Steps(time, kind.timeIncreaseExp) * kind.expIncrease;
        // At 100 seconds, with a first spawn at 40 and a level every 20, three steps have passed.
        // Before the first spawn the steps can be negative, so the clamp holds level 1.
        level = Math.Clamp(level + Steps(time - kind.firstSpawn, kind.timeIncreaseLevel) * kind.levelIncrease, 1, MostLevel);
        // Past the first spawn the counter is already full, so the next Update brings monsters at
        // once; before it, only the remaining wait is left.
        countTimeSpawn = Math.Min(time, kind.firstSpawn);
    }

    static int Steps(int time, int interval) => interval > 0 ? time / interval : 0;
}
