/// <summary>Who plays more than he has to: a stage again after every second one, and at the end of each day raids and survival.</summary>
public sealed partial class Journey
{
    const int StepsForwards = 2, StagesADay = 10;

    /// <summary>As long as heroes who play themselves stand in survival, as `--stands` tells: those of level 15, and so many seconds more for each e times the level.</summary>
    const int StandsAtFirst = 190, StandsMore = 120, FirstStand = 15, LongestStand = 900;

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

    public static int Stands(int level, int longest) => (int)Math.Min(StandsAtFirst + StandsMore * Math.Log(Math.Max(level / (double)FirstStand, 1)), longest);

    /// <summary>What a run brings a hero of this shown level, who gives up after so many seconds.</summary>
    public static (double Gold, double Experience) Survival(int level, int longest)
    {
        var (seconds, gold, experience) = (Stands(level, longest), 0.0, 0.0);
        var steps = Data.upgrademonsterbytimesurvivalData.upgradeMonsterByTimeSurvival;
        foreach (var kind in Data.listSurvivalEnemies)
        {
            var grown = new EnemySurvivalData(kind.id);
            for (var second = 1; second <= seconds; second++)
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
