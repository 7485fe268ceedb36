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
            scene = Scene(land, row.Text("things"), row.Text("air"), row.Text("hour")),
        };
        if (row.Text("traps").Split(' ') is [not "" and var from, .. var which])
        {
            dress.traps = Zone(int.Parse(from));
            if (which is [var trap, var seconds]) (dress.trap, dress.trapTime) = (Assets.Get<SceneObject>("Trap/" + trap), Number(seconds));
        }
        return dress;
    }

    /// <summary>What stands beside the road, and what is in the air.</summary>
    static SceneObject Scene(Land land, string things, string air, string hour)
    {
        var scene = new SceneObject("Stage");
        foreach (var thing in things.Split(';', StringSplitOptions.RemoveEmptyEntries))
            if (thing.Trim().Split(' ') is [var name, .. var places])
                foreach (var place in places) scene.Add(Land.Thing(name, Number(place)));
        if (Weather.Named(air) is { } weather) scene.Add(weather);
        if (hour.Split(' ') is [var colour, var strength])
            scene.Add(land.Hour(Colour.Mix(Colour.White, Colour.Of(int.Parse(colour, NumberStyles.HexNumber)), Number(strength))));
        return scene;
    }

    static int Zone(int number) => number == 0 ? StageDress.Never : number - 1;

    static float Number(string text) => float.Parse(text, CultureInfo.InvariantCulture);
}
