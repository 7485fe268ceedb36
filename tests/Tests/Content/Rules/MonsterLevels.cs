/// <summary>Each monster has a name, a score, a template and all its levels.</summary>
class MonsterLevels : ContentRule
{
    const int Levels = 101;

    public override IEnumerable<string> Breaches() =>
    [
        .. Unless(Data.listEnemiesName.Count == Data.listEnemiesScore.Count && Data.listEnemiesName.Count == Data.dataLevelConfigPVE.Count, "names, scores and level tables differ in number"),
        .. Unless(Data.listEnemiesName.Distinct().Count() == Data.listEnemiesName.Count, "two monsters have one name"),
        .. Unless(Data.listEnemiesScore.TrueForAll(score => score > 0), "a monster has no score"),
        .. Unless(Balance.Monsters.Names.SequenceEqual(Data.listEnemiesName), "src/Balance/Monsters.cs names other monsters than Data/EnemiesNameData"),
        .. Data.listEnemiesName.Where((_, id) => Data.GetEnemy(id).Object == null).Select(name => $"{name} has no template where the game looks for it"),
        .. Data.dataLevelConfigPVE.Values.SelectMany(monster => monster.dataState.SelectMany(state => Check(state.dataLevel)).Select(breach => $"{monster.Name}: {breach}")),
    ];

    static IEnumerable<string> Check(List<DataLevel> levels) =>
    [
        .. Unless(levels.Count == Levels, $"{levels.Count} levels instead of {Levels}"),
        .. Unless(levels.TrueForAll(row => row is { HpMax: > 0, Attack: > 0, Speed: > 0, SpeedAttack: > 0, NextExp: > 0 }), "a level lacks something"),
        .. Unless(levels.TrueForAll(row => row.coinDrop.X <= row.coinDrop.Y), "coins run downwards: write both ends"),
    ];
}
