/// A player's way through the campaign, each stage once in about 2.5 minutes, with gear bought as soon as it may be.
sealed class Journey
{
    /// <summary>
    /// Monsters is how many are beaten in one stage; it multiplies both their experience and their
    /// coins.
    /// </summary>
    const int Stages = 90, Monsters = 27;
    /// <summary>
    /// Rewards grow by 5 % a stage: stage 10 gives 60 * 1.05^10, about 98 experience. Monsters gain
    /// three levels in four stages, so the last stage, 89, reads row 66 and the table must reach
    /// that far.
    /// </summary>
    const double StageExperience = 60, StageGold = 300, StageGrowth = 1.05, MonsterLevelsAStage = 0.75;
    const int Hero = 0, Monster = 0;

    public readonly List<double> Levels = [], BlowsToWin = [], BlowsToLose = [], Gold = [];

    public Journey()
    {
        var data = ObjectDataManager.Instance;
        var monsters = data.dataLevelConfigPVE[Monster].dataState[0].dataLevel;
        // Level and gear are rows counted from zero; Levels records the level plus one.
        var (level, experience, gold, gear) = (0, 0.0, (double)data.dataCreatePlayer.gold, 0);
        for (var stage = 0; stage < Stages; stage++)
        {
            var monster = monsters[(int)(stage * MonsterLevelsAStage)];
            var (hero, worn) = (data.GetHeroDataLevel(Hero, level), data.equipmentCollection.GetDataLevel(gear));
            Levels.Add(level + 1);
            // Strength is noted before this stage's rewards are added. Blows stay fractions: an
            // attack of 100 against a defence of 150 leaves 100 * (1 - 150 / 352.5), about 57.
            BlowsToWin.Add(monster.HpMax / After(hero.Attack + worn.Attack, monster.Def));
            BlowsToLose.Add((hero.HpMax + worn.Hp) / After(monster.Attack, hero.Def + worn.Defend));

            experience += StageExperience * Math.Pow(StageGrowth, stage) + Monsters * monster.NextExp;
            while (experience > data.GetHeroDataLevel(Hero, level).NextExp) experience -= data.GetHeroDataLevel(Hero, level++).NextExp;
            gold += StageGold * Math.Pow(StageGrowth, stage) + Monsters * (monster.coinDrop.X + monster.coinDrop.Y) / 2;
            // Gear is bought row by row until the purse is too light, and its row never passes the
            // hero's level. What is left over is carried to the next stage.
            for (; gear < level && Price(gear) <= gold; gear++) gold -= Price(gear);
            // Only the record is raised to at least 1; the purse itself keeps its true value.
            Gold.Add(Math.Max(gold, 1));
        }

        double Price(int row) => 4 * data.equipmentCollection.GetDataLevel(row).PriceGold;
    }

    /// What defence leaves of a blow.
    static double After(double attack, double defence) => attack * (1 - defence / (1.35 * defence + 150));
}
