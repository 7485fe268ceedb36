/// <summary>Who plays more than he has to: a stage again after every second one, and at the end of each day raids and survival.</summary>
public sealed partial class Journey
{
    const int StepsForwards = 2, StagesADay = 10;

    const int LongestStand = 900;

    /// <summary>As long as heroes who play themselves stand in survival, as `--stands` tells. They don't fell who comes in the last seconds.</summary>
    static readonly (int Level, int Seconds)[] Stood =
        [(6, 142), (10, 171), (30, 220), (60, 269), (100, 292), (150, 327), (250, 367), (400, 400), (500, 425)];
    const int Last = 15;

    /// <summary>The free turns of the hardest raids that ask for no higher level, then survival.</summary>
    void EndDay()
    {
        foreach (var raid in MapLevelManager.Instance.listRaidMap)
            if (raid.listMapState.FindLast(stage => stage.levelRequier <= level + 1) is { } stage)
                for (var turn = 0; turn < UtilityGame.FreeTurnRaid; turn++)
                {
                    foreach (var item in stage.reward.Where(item => item.type == TypeResources.Resources))
                        if (item.id == (int)TypeResourcesValue.Gold) Earn(item.value);
                        else experience += item.value;
                    Fell(stage);
                }
        Survive();
        Grow();
    }

    void Survive()
    {
        if (level + 1 < ModeManager.Instance.RequireLevelToUnlockSurvival) return;
        var (wonGold, wonExperience) = Survival(level + 1, LongestStand);
        experience += wonExperience;
        Earn(wonGold);
    }

    public static int Stands(int level, int longest)
    {
        var next = Math.Clamp(Stood.Count(it => it.Level <= level), 1, Stood.Length - 1);
        var (from, to) = (Stood[next - 1], Stood[next]);
        var way = Math.Clamp(Math.Log((double)level / from.Level) / Math.Log((double)to.Level / from.Level), 0, 1);
        return (int)Math.Min(from.Seconds + way * (to.Seconds - from.Seconds), longest);
    }

    /// <summary>What a run brings a hero of this shown level, who gives up after so many seconds.</summary>
    public static (double Gold, double Experience) Survival(int level, int longest)
    {
        var (seconds, gold, experience) = (Stands(level, longest), 0.0, 0.0);
        var steps = Data.upgrademonsterbytimesurvivalData.upgradeMonsterByTimeSurvival;
        foreach (var kind in Data.listSurvivalEnemies)
        {
            var grown = new EnemySurvivalData(kind.id);
            for (var second = 1; second <= seconds - Last; second++)
            {
                if (!grown.Update(kind, 1)) continue;
                var (monster, more) = (Rows(kind.id)[grown.level], steps.FindLast(step => step.time <= second)!.multiPrize);
                experience += kind.numberMonster * (monster.NextExp * more + grown.exp);
                gold += kind.numberMonster * (Coins(monster) * more + grown.gold);
            }
        }
        return (gold + Data.survivalPrize.For(seconds).X, experience);
    }
}
