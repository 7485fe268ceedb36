/*
 * Draws charts of the design tables, of the worth of skills and of played campaigns. Each look
 * gathers its rows of numbers, makes them into charts and passes these to Draw, which places them
 * on one picture, three across and two down. The curves come from the game's own tables and from
 * simulated play, so a change in the tables shows here without further work.
 */
using SkiaSharp;

/// <summary>How the numbers of the design tables grow: look at them after every change there.</summary>
static class GrowthLooks
{
    const int Width = 1280, Height = 720, Across = 3, Down = 2;
    const uint Red = 0xff7a5c, Green = 0x7ed08a, Gold = 0xffe88c, Blue = 0x8fd8ff;

    [Look("growth")]
    static Image Growth()
    {
        using var game = Headless.Start(1, [.. GameContent.Sources]);
        var data = ObjectDataManager.Instance;
        var (heroes, gear, journey) = (data.GetHero(0).ListDataLevel, data.equipmentCollection.ListEquipmentDataLevel, new Journey());
        // A gear row without a price keeps the last one before it, so prices 100, 0, 0, 250 are
        // drawn as 100, 100, 100, 250. The first row needs a price above zero, or Last finds
        // nothing and throws.
        Chart[] charts =
        [
            new Chart("Hero and weapon", "level", byFactor: true)
                .Line("health", Green, heroes.Select(row => (double)row.HpMax)).Line("attack", Red, heroes.Select(row => (double)row.Attack))
                .Line("weapon", Gold, gear.Select(row => (double)row.Attack)),
            new Chart("Needed for the next level", "level", byFactor: true)
                .Line("experience", Blue, heroes.Select(row => (double)row.NextExp))
                .Line("gold for gear", Gold, gear.Select((row, i) => (double)gear.Take(i + 1).Last(row => row.PriceGold > 0).PriceGold)),
            new Chart("Hero level on the way", "stage").Line("shown level", Blue, journey.Levels),
            new Chart("Blows it takes", "stage").Line("to fell a walker", Red, journey.BlowsToWin).Line("to fell the hero", Green, journey.BlowsToLose),
            new Chart("Gold left after buying gear", "stage", byFactor: true).Line("gold", Gold, journey.Gold),
            new Chart("The first two hours", "stage").Line("shown level", Blue, journey.Levels.Take(49)),
        ];

        return Draw(charts);
    }

    /// <summary>What a skill does that a hero has raised as far as he may, in plain blows.</summary>
    [Look("skill-worth")]
    static Image Skills()
    {
        using var game = Headless.Start(1, [.. GameContent.Sources]);
        SceneLoadData.BringUpServices();
        return Draw([.. Enumerable.Range(0, UtilityGame.MAX_HERO).Select(hero =>
        {
            // Each level holds the worth of several skills, of which only the weakest and the
            // strongest are drawn. The flat line at two is a measure for the eye.
            var levels = SkillWorth.Of(hero);
            return new Chart($"{ObjectDataManager.Instance.GetHero(hero).Name}: skills in plain blows", "level", byFactor: true)
                .Line("weakest", Red, levels.Select(skills => (double)skills.Min())).Line("strongest", Green, levels.Select(skills => (double)skills.Max()))
                .Line("two", Gold, levels.Select(_ => 2.0));
        })]);
    }

    /// <summary>Land 1 as a hero goes through it by himself, on each difficulty.</summary>
    [Look("campaign")]
    static Image Campaign()
    {
        // One colour for each difficulty, taken by index; a sixth difficulty would need a sixth
        // colour.
        uint[] colours = [Green, Blue, Gold, Red, 0xffd59aff];
        // ToList plays the roads once and keeps them, since six charts read the same results. The
        // four tries are the four in "Lost of four", where falls and timeouts are added up.
        var roads = UtilityGame.listTypeMap.Select(difficulty => Playthrough.Of(hero: 0, difficulty, firstLand: 1, lastLand: 1, tries: 4)).ToList();
        return Draw(
        [
            Curves("Seconds", stage => stage.Seconds), Curves("Health, %", stage => stage.Health * 100), Curves("Lost of four", stage => stage.Falls + stage.TimeOuts),
            Curves("Lowest, %", stage => stage.LeastHealth * 100), Curves("Stars", stage => stage.Stars), Curves("Hero level", stage => stage.Level),
        ]);

        Chart Curves(string title, Func<StageResult, double> value)
        {
            var chart = new Chart(title, "stage");
            // The roads were made from listTypeMap in its order, so one index serves for name,
            // colour and results.
            for (var i = 0; i < roads.Count; i++) chart.Line($"{UtilityGame.listTypeMap[i]}", colours[i], roads[i].Select(value));
            return chart;
        }
    }

    static Image Draw(Chart[] charts)
    {
        using var surface = SKSurface.Create(new SKImageInfo(Width, Height));
        surface.Canvas.Clear(new(0xff0e1638));
        // Whole numbers, from left to right: chart 4 starts at 426, 360. There is room for six, as
        // chart 6 would start at y = 720, below the picture.
        for (var i = 0; i < charts.Length; i++)
            charts[i].Draw(surface.Canvas, SKRect.Create(i % Across * Width / Across, i / Across * Height / Down, Width / Across, Height / Down));
        return new(surface.Snapshot());
    }
}
