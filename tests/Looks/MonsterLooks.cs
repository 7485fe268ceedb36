/// The monsters of a land on their road, and below them what announces their blows.
/// Each file in Monsters has lines "LAND FIGURE CLIP …".
static class MonsterLooks
{
    const float Ground = -2.75f;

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

    static Image Land(int land)
    {
        var rows = Directory.GetFiles(Path.Combine(AppContext.BaseDirectory, "Monsters")).Order()
            .SelectMany(File.ReadAllLines).Where(line => line.StartsWith($"{land} ")).Select(line => line[2..]).ToArray();
        if (rows.Length == 0) throw new InvalidOperationException($"No monster of land {land} is listed.");
        return Sheet.Of([OnTheRoad(land, [.. rows.Select(row => row.Split(' ')[0]).Distinct()]), FigureLooks.Strips(rows, 9)], 1);
    }

    /// Side by side, each with the room that it needs, and a hero to measure them by.
    static Image OnTheRoad(int land, string[] names)
    {
        using var game = Show.Scene(() => Stage.Build("Road", [.. Behind(land), .. Beside(["hero0", .. names])], []));
        foreach (var figure in Scenes.FindAll<Figure>()) figure.Play(0, "idle", loop: true);
        return game.Application.Capture(2560, 1440);
    }

    static SceneObject[] Behind(int land) =>
        Assets.Get<Atlas>($"Maps/Map{land}/1-sky") == null ? [] : MapLooks.Backdrop(land, 530);

    static IEnumerable<SceneObject> Beside(string[] names)
    {
        var rooms = names.Select(name => MathF.Sqrt(Assets.Get<Rig>("Figures/" + name)!.Reach)).ToArray();
        var (x, unit) = (-7.8f, 15.6f / rooms.Sum());
        for (var i = 0; i < names.Length; x += rooms[i++] * unit)
            yield return new SceneObject(names[i]) { Turn = new(0, i == 0 ? 0 : 180, 0) }.At(x + rooms[i] * unit / 2, Ground).With(new Figure { Art = "Figures/" + names[i] });
    }
}
