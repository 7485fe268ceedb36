namespace Game;

/// <summary>The six heroes, by id.</summary>
[Table("Player/HeroCollection")]
public sealed class HeroCollection : ITable
{
    public Hero[] ListHero { get; private set; } = [];

    /// <summary>An unknown id is said in the log and gives the first hero.</summary>
    public Hero GetHero(int id)
    {
        if (id < ListHero.Length) return ListHero[id];
        Log.Error($"Hero id is not exist: {id}");
        return ListHero[0];
    }

    void ITable.Load(TableTexts texts)
    {
        ListHero = [.. CSVReader.Read(texts.Main).Select(row => row.Record<Hero>())];
        for (var id = 0; id < ListHero.Length; id++) ListHero[id].Load(texts[$"Skills{id}"], texts[$"Levels{id}"]);
    }
}
