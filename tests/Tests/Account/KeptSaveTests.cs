using System.Runtime.CompilerServices;
using System.Text.Json;
using System.Text.Json.Nodes;

/// <summary>
/// Records as each released version wrote them, every field filled.
/// They are on players' disks: no kept file ever changes.
/// </summary>
public class KeptSaveTests
{
    static readonly Type[] SavedRecords =
    [
        typeof(DataCreatePlayer),
        typeof(DataPlayer),
        typeof(DataAccount),
        typeof(DailyCounterData),
        typeof(AllSlotDailyCounterData),
        typeof(AllTimeAllSlotCounterData),
        typeof(SpentMoneyCounter),
        typeof(BuyItemPremiumUserData),
        typeof(TimeInGame),
    ];

    static readonly JsonSerializerOptions Indented = new() { WriteIndented = true };

    [Fact]
    public void No_field_that_was_ever_saved_is_lost()
    {
        using var player = new Player(heroes: 0);
        foreach (var version in Directory.GetDirectories(Here()))
            foreach (var type in SavedRecords)
            {
                var file = Path.Combine(version, type.Name + ".json");
                if (!File.Exists(file)) continue;
                var (kept, record) = (File.ReadAllText(file), Activator.CreateInstance(type, nonPublic: true)!);
                Assert.True(Records.TryFill(record, kept));
                Assert.Empty(Lost(JsonNode.Parse(kept), JsonNode.Parse(Records.Write(record)), type.Name));
            }
    }

    /// <summary>A new version writes its own files at its first test; they are committed with it.</summary>
    [Fact]
    public void This_version_keeps_what_it_saves()
    {
        using var player = new Player(heroes: 0);
        var folder = Directory.CreateDirectory(Path.Combine(Here(), typeof(GameManager).Assembly.GetName().Version!.ToString(3))).FullName;
        Assert.All(SavedRecords, type =>
        {
            var file = Path.Combine(folder, type.Name + ".json");
            if (File.Exists(file)) return;
            File.WriteAllText(file, JsonNode.Parse(Records.Write(FullRecord.Make(type)))!.ToJsonString(Indented) + "\n");
            Assert.Fail($"{file} is new: commit it.");
        });
    }

    static IEnumerable<string> Lost(JsonNode? kept, JsonNode? now, string place) => kept switch
    {
        JsonObject fields => fields.SelectMany(field => Lost(field.Value, (now as JsonObject)?[field.Key], $"{place}.{field.Key}")),
        JsonArray items => items.SelectMany((item, i) => Lost(item, (now as JsonArray)?.ElementAtOrDefault(i), $"{place}[{i}]")),
        _ => JsonNode.DeepEquals(kept, now) ? [] : [place],
    };

    static string Here([CallerFilePath] string file = "") => Path.Combine(Path.GetDirectoryName(file)!, "../Saves");
}
