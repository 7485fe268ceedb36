using System.Globalization;

namespace Content;

/// <summary>What each stage of a land looks like, as `src/Balance/Roads.cs` has it. There zones count from 1.</summary>
static class StageDresses
{
    public static List<StageDress> Raid => [new() { lampsOut = 0, traps = 1 }];

    public static List<StageDress> Campaign(int map) => CSVReader.ReadRows(Table(map), Dress);

    /// <summary>What stands beside the road, and what is in the air, on one stage each.</summary>
    public static List<SceneObject> Scenes(Land land, int map) => CSVReader.ReadRows(Table(map), row =>
    {
        var scene = new SceneObject("Stage");
        foreach (var thing in row.Text("things").Split(';', StringSplitOptions.RemoveEmptyEntries))
            if (thing.Trim().Split(' ') is [var name, .. var places])
                foreach (var place in places) scene.Add(land.Thing(name, Number(place)));
        if (row.Text("hour").Split(' ') is [var colour, var strength])
            scene.Add(land.Veil(int.Parse(colour, NumberStyles.HexNumber), Number(strength)));
        if (Weather.Named(row.Text("air")) is { } air) scene.Add(air);
        return scene;
    });

    static TextAsset Table(int map) => Assets.Get<TextAsset>($"Spawns/Map{map}/Dresses")!;

    static StageDress Dress(TableRow row)
    {
        var dress = new StageDress
        {
            sides = row.Text("sides"), without = row.Text("without"), skyTurns = Zone(row.Int("sky")), lampsOut = Zone(row.Int("dark")), lampsBack = Zone(row.Int("light")),
        };
        if (row.Text("traps").Split(' ') is [not "", ..] traps)
        {
            dress.traps = Zone(int.Parse(traps[0]));
            if (traps.Length > 1) dress.trap = Assets.Get<SceneObject>("Trap/" + traps[1]);
            if (traps.Length > 2) dress.trapTime = Number(traps[2]);
        }
        return dress;
    }

    static int Zone(int number) => number == 0 ? StageDress.Never : number - 1;

    static float Number(string text) => float.Parse(text, CultureInfo.InvariantCulture);
}
