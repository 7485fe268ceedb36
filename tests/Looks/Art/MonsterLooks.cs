/// <summary>
/// The monsters of a land on their road, and below them what announces their blows.
/// Each file in Monsters has lines "LAND FIGURE CLIP …".
/// </summary>
static class MonsterLooks
{
    const float Ground = -2.75f;
    const int RowsAPicture = 5;

    [Look("monsters-1")]
    static Image DuskRoad() => Land(1);

    [Look("monsters-2")]
    static Image MoonWood() => Land(2);

    [Look("monsters-3")]
    static Image SourFen() => Land(3);

    [Look("monsters-4")]
    static Image EmberCanyon() => Land(4);

    [Look("monsters-5")]
    static Image FrostPass() => Land(5);

    [Look("monsters-6")]
    static Image NightCitadel() => Land(6);

    [Look("monsters-7")]
    static Image Raids() => Land(7);

    static Image Land(int land)
    {
        var rows = Directory.GetFiles(Path.Combine(AppContext.BaseDirectory, "Monsters")).Order()
            .SelectMany(File.ReadAllLines).Where(line => line.StartsWith($"{land} ")).Select(line => line[2..]).ToArray();
        if (rows.Length == 0) throw new InvalidOperationException($"No monster of land {land} is listed.");
        var names = rows.Select(row => row.Split(' ')[0]).Distinct().ToList();
        var sheet = new List<Image>();
        while (names.Count > 0) sheet.Add(OnTheRoad(land, names));
        return Sheet.Of([.. sheet, .. rows.Chunk(RowsAPicture).Select(some => FigureLooks.Strips(some, 9))], 1);
    }

    /// <summary>As many side by side as there is room for, and a hero to measure them by.</summary>
    static Image OnTheRoad(int land, List<string> names)
    {
        using var game = Show.Scene(() => Stage.Build("Road", [.. Behind(land), .. SideBySide(names)], []));
        foreach (var figure in Scenes.FindAll<Figure>()) figure.Play(0, "idle", loop: true);
        return game.Application.Told().Capture(2560, 1440);
    }

    /// <summary>The dusk road, as long as the land has none of its own.</summary>
    static SceneObject[] Behind(int land) =>
        MapLooks.Backdrop(Assets.Get<Atlas>($"Maps/Map{land}/5-ground") == null ? 1 : land, 530);

    static IEnumerable<SceneObject> SideBySide(List<string> names)
    {
        yield return Fighter("hero0").At(-7, Ground);
        for (var left = -6f; names.Count > 0; names.RemoveAt(0))
        {
            var (from, to) = FigureLooks.Extent(Assets.Get<Rig>("Figures/" + names[0])!);
            if (left + (to - from).X / 100 > 8 && left > -6) break;
            var monster = Fighter(names[0]).At(left + to.X / 100, Ground);
            monster.Turn = new(0, 180, 0);
            yield return monster;
            left += (to - from).X / 100 + 0.2f;
        }
    }

    static SceneObject Fighter(string name) => new SceneObject(name).With(new Figure { Art = "Figures/" + name });
}
