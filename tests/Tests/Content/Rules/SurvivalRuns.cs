/// <summary>A survival run fills up, grows harder without end, and pays more the longer it lasts.</summary>
class SurvivalRuns : ContentRule
{
    const int LastFirstSpawn = 300, Tiers = 7;

    public override IEnumerable<string> Breaches()
    {
        var (kinds, prize, mechanic) = (Data.listSurvivalEnemies, Data.survivalPrize, Data.dataSurvivalMechanic);
        var upgrades = Data.upgrademonsterbytimesurvivalData.upgradeMonsterByTimeSurvival;
        var difficulties = Data.diffsurvivallevelData.listDataDifficultSurvivalLevel;
        var (last, most) = (prize.For(prize.maxTime), prize.For(prize.maxTime + 1));
        return
        [
            .. Unless(kinds.Count is >= 8 and <= 12 && kinds.Exists(kind => kind.firstSpawn == 0),
                "nobody comes at the beginning, or too few kinds at all"),
            .. kinds.SelectMany(Check),
            .. Unless(mechanic is { enemyOverNumber: > 10, rateDropSoul: > 0 and < 1, rateSpecialMonster: > 0 and < 1 },
                "its chances or its limit make no sense"),
            .. Unless(Data.survivalPlayCondition.staminaCost > 0, "a run costs nothing"),
            .. Unless(prize.minTime < prize.maxTime && prize.stepTime > 0, "the prize has no steps"),
            .. Unless(most.X >= last.X && most.Y >= last.Y, "who stands longest gets less"),
            .. Unless(upgrades.Count > 0 && upgrades.Zip(upgrades.Skip(1))
                    .All(pair => pair.First.time < pair.Second.time && pair.First.multiStats <= pair.Second.multiStats),
                "monsters don't grow with time"),
            .. Unless(difficulties.Select(step => step.time).Order().SequenceEqual(difficulties.Select(step => step.time)),
                "its difficulties don't rise"),
            .. Unless(Data.premiumUserDatas.Count == Tiers
                    && Data.premiumUserDatas.TrueForAll(tier => tier is { turnSurvivalPrice: > 0, priceTurn: > 0 }),
                "a premium tier has no price for turns"),
        ];
    }

    static IEnumerable<string> Check(SurvivalEnemy kind)
    {
        int[] steps =
        [
            kind.spawnFrequency,
            kind.numberMonster,
            kind.timeIncreaseLevel,
            kind.timeIncreaseAtk,
            kind.timeIncreaseDef,
            kind.timeIncreaseHp,
            kind.timeIncreaseGold,
            kind.timeIncreaseExp,
        ];
        return
        [
            .. Unless(Data.dataLevelConfigPVE.ContainsKey(kind.id) && !Data.enemycollectionData.listBossCollection.Contains(kind.id),
                $"monster {kind.id} is a boss, or nobody"),
            .. Unless(kind.firstSpawn <= LastFirstSpawn, $"monster {kind.id} comes too late"),
            .. Unless(Array.TrueForAll(steps, step => step > 0), $"monster {kind.id} has a step of 0"),
        ];
    }
}
