/// <summary>
/// A level past the last row would drop a hero to the first one,
/// and the bars of the creation window end where the first row may.
/// </summary>
class HeroLevels : ContentRule
{
    const int Heroes = 6, Levels = 500;

    public override IEnumerable<string> Breaches() =>
    [
        .. Unless(Data.heroCollection.ListHero.Length == Heroes, $"there are not {Heroes} heroes"),
        .. Data.heroCollection.ListHero.SelectMany(hero => Check(hero.Name, hero.ListDataLevel)),
    ];

    static IEnumerable<string> Check(string hero, List<DataLevel> levels) =>
    [
        .. Unless(levels.Count == Levels, $"{hero} has {levels.Count} levels instead of {Levels}"),
        .. Unless(levels.TrueForAll(row => row.NextExp > 0), $"{hero} has a level that needs no experience"),
        .. Unless(levels.Zip(levels.Skip(1)).All(rows => rows.Second.power > rows.First.power), $"{hero} gains nothing at some level"),
        .. Unless(levels[0] is { Attack: <= 80, Def: <= 35, HpMax: <= 1000, SpeedAttack: <= 2, Speed: <= 10 },
            $"{hero} begins beyond the bars"),
    ];
}
