/*
 * Reads the dress table of a land or raid into one StageDress for each row. Dress turns the zone
 * numbers and trap words into fields, and has Scene gather things, obstacles, weather and light
 * under one object. Placed, Zone and Number read the notation inside the cells. An empty cell for
 * things, field, air, hour or traps adds nothing.
 */
using System.Globalization;

namespace Content;

/// <summary>The looks of each stage, from the tables that `src/Balance` writes. There zones count from 1.</summary>
static class StageDresses
{
    /// <summary>`stages` is the name of a land or raid, such as "Map1".</summary>
    public static List<StageDress> Of(Land land, string stages) =>
        CSVReader.ReadRows(Assets.Get<TextAsset>($"Spawns/{stages}/Dresses")!, row => Dress(row, land));

    static StageDress Dress(TableRow row, Land land)
    {
        var dress = new StageDress
        {
            sides = row.Text("sides"),
            skyTurns = Zone(row.Int("sky")),
            lampsOut = Zone(row.Int("dark")),
            lampsBack = Zone(row.Int("light")),
            without = row.Text("without"),
            scene = Scene(land, row.Text("things"), row.Text("air"), row.Text("hour"), row.Text("field")),
        };
        // An empty cell splits into one empty word, which the pattern turns away. "3 Name 2.5"
        // sets traps to 2 and names a trap with its time; "3" alone leaves trap and trapTime at
        // their defaults.
        if (row.Text("traps").Split(' ') is [not "" and var from, .. var which])
        {
            dress.traps = Zone(int.Parse(from));
            if (which is [var trap, var seconds]) (dress.trap, dress.trapTime) = (Assets.Get<SceneObject>("Trap/" + trap), Number(seconds));
        }
        return dress;
    }

    /// <summary>What stands beside the road and lies on it, and what is in the air.</summary>
    static SceneObject Scene(Land land, string things, string air, string hour, string field)
    {
        var scene = new SceneObject("Stage");
        foreach (var (name, place) in Placed(things)) scene.Add(Land.Thing(name, Number(place)));
        foreach (var (name, place) in Placed(field))
        {
            // Each plus at the end raises the first difficulty by one: "12.5++" stands at 12.5
            // from Normal + 2 on.
            var x = place.TrimEnd('+');
            var first = TypeLevelMap.Normal + (place.Length - x.Length);
            scene.Add(Obstacles.Named(name).At(Number(x), Land.Ground).With(new FromDifficulty { first = first }));
        }
        if (Weather.Named(air) is { } weather) scene.Add(weather);
        // A hex colour without prefix and a strength, such as "ff8800 0.3".
        if (hour.Split(' ') is [var colour, var strength])
            scene.Add(land.Hour(Colour.Mix(Colour.White, Colour.Of(int.Parse(colour, NumberStyles.HexNumber)), Number(strength))));
        return scene;
    }

    /// <summary>
    /// "a 3 10; b 7" gives (a, 3), (a, 10), (b, 7). Without Trim, the space after a semicolon would
    /// become an empty name.
    /// </summary>
    static IEnumerable<(string Name, string Place)> Placed(string things) =>
        from thing in things.Split(';', StringSplitOptions.RemoveEmptyEntries)
        let words = thing.Trim().Split(' ')
        from place in words.Skip(1)
        select (words[0], place);

    static int Zone(int number) => number == 0 ? StageDress.Never : number - 1;

    /// <summary>
    /// The invariant culture keeps "2.5" the same on systems that write a decimal comma.
    /// </summary>
    static float Number(string text) => float.Parse(text, CultureInfo.InvariantCulture);
}
