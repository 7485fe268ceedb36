/*
 * Guards saved data against changes of the code that would lose it. One test fills today's records
 * from every kept file, writes them again and looks for values that did not come back. Another
 * writes the files of the running version into a folder named after it, and a third searches the
 * sources for saved records that the list lacks. All three rest on SavedRecords, and the first two
 * on Types, which finds the class for each name. Enumerations are kept beside the records as a
 * list of names and numbers.
 */
using System.Reflection;
using System.Runtime.CompilerServices;
using System.Text.Json;
using System.Text.Json.Nodes;
using System.Text.RegularExpressions;

/// <summary>
/// Records as each released version wrote them, every field filled.
/// They are on players' disks: no kept file ever changes.
/// </summary>
public partial class KeptSaveTests
{
    /// <summary>In saves, in those of the server that comes along, and in the files beside them.</summary>
    static readonly string[] SavedRecords =
    [
        nameof(DataCreatePlayer), nameof(DataPlayer), nameof(DataAccount), nameof(DataDailyLocal),
        nameof(DailyCounterData), nameof(AllSlotDailyCounterData), nameof(AllTimeCounterData), nameof(AllTimeAllSlotCounterData),
        nameof(SpentMoneyCounter), nameof(BuyItemPremiumUserData), nameof(TimeInGame), nameof(AchievementPrefData),
        nameof(EventWheelCounterData), nameof(BotDataLadder), nameof(DataChange), nameof(Outbox), nameof(ItemGroup),
        nameof(FacebookCacheReward), "SaveDataRewarded", nameof(AwaitedGift),
        "AdminBook", "ArenaBook", "BackupBook", "DuelBook", "EventBook", "LadderBook", "RankingBook", "LastTime", "Repeats", "Reached",
        "Backup", nameof(HeroesBefore), nameof(AllDataSaving), nameof(ShortDataOthers), "Profile",
        .. Found(FeatureRecord()).Except(["T"]),
    ];

    /// <summary>Copies name their fields shorter.</summary>
    static readonly string[] Copied = [nameof(DataCreatePlayer), nameof(DataPlayer), nameof(DataAccount)];

    /// <summary>Keys are made from the names of their members.</summary>
    static readonly Type[] SavedNames = [typeof(TypeWindowInMainMenu), typeof(TypeLuckyPrize)];

    /// <summary>Their numbers are saved as plain numbers, besides those that records name.</summary>
    static readonly Type[] SavedNumbers =
        [typeof(LimitedEventType), typeof(TypeResources), typeof(TypeResourcesValue), typeof(TypeLevelMap), typeof(QuestType), typeof(AchievementType)];

    /// <summary>
    /// A file such as DataPlayer.copy.json holds the short form of DataPlayer; Names.json holds no
    /// record but the enumeration members, so it is read on a path of its own.
    /// </summary>
    const string Copy = ".copy", Names = "Names";

    static readonly JsonSerializerOptions Indented = new() { WriteIndented = true };

    /// <summary>
    /// Classes are found by their bare name, so two of the same name in these assemblies would make
    /// ToDictionary throw. Static fields are filled in the order they stand in: SavedRecords must
    /// stay above this one.
    /// </summary>
    static readonly Dictionary<string, Type> Types =
        ((Assembly[])[typeof(GameManager).Assembly, typeof(LocalServer.Server).Assembly, typeof(StandIns.LocalProfile).Assembly])
        .SelectMany(part => part.GetTypes()).Where(type => SavedRecords.Contains(type.Name)).ToDictionary(type => type.Name);

    [Fact]
    public void No_field_that_was_ever_saved_is_lost()
    {
        using var player = new Player(heroes: 0);
        foreach (var file in Directory.GetFiles(Here(), "*.json", SearchOption.AllDirectories))
        {
            var (kept, name) = (File.ReadAllText(file), Path.GetFileNameWithoutExtension(file));
            if (name == Names)
            {
                // Only names that are gone count; new ones may come. As many entries end with
                // their number, a renumbered member counts as gone too.
                Assert.Empty(JsonNode.Parse(kept)!.AsArray().Select(known => (string)known!).Except(AllNames()));
                continue;
            }
            // The kind must be the one the file was written with, both for filling and for writing
            // again, since the two name their fields differently.
            var kind = name.EndsWith(Copy) ? RecordKind.Short : RecordKind.Full;
            Assert.True(Types.TryGetValue(name.Replace(Copy, ""), out var type), $"{file} was saved by a class that is gone.");
            var record = Activator.CreateInstance(type, nonPublic: true)!;
            Assert.True(Records.TryFill(record, kept, kind), file);
            // A renamed or dropped field is still in the kept text but not in the text written
            // anew, and is reported by its path.
            Assert.Empty(Lost(JsonNode.Parse(kept), JsonNode.Parse(Records.Write(record, kind)), name));
        }
    }

    /// <summary>Fails once for a new version, record or field, whose files it writes; they are committed with it.</summary>
    [Fact]
    public void This_version_keeps_what_it_saves()
    {
        using var player = new Player(heroes: 0);
        // The folder takes the first three parts of the version, so a new version starts with an
        // empty one and all its files are young.
        var folder = Directory.CreateDirectory(Path.Combine(Here(), typeof(GameManager).Assembly.GetName().Version!.ToString(3))).FullName;
        List<string> young = [];
        foreach (var name in SavedRecords) Keep(name, () => Records.Write(FullRecord.Make(Types[name])));
        foreach (var name in Copied) Keep(name + Copy, () => Records.Write(FullRecord.Make(Types[name]), RecordKind.Short));
        Keep(Names, () => JsonSerializer.Serialize(AllNames()));
        // The files are already written when this fails, so the next run finds them and nothing is
        // young.
        Assert.True(young.Count == 0, $"""
            New in saves: {string.Join(", ", young)}.
            Nothing is wrong. This test has just written them to {folder}, and passes from now on: commit these files along with your change.
            """);

        void Keep(string name, Func<string> write)
        {
            var (file, now) = (Path.Combine(folder, name + ".json"), JsonNode.Parse(write())!);
            // A file is replaced only when today's record has a member or an item more than it.
            // Other values, or something missing, leave it as it is: {"a":1} stays beside {"a":2},
            // but gives way to {"a":1,"b":0}. What went missing is for the test above to find.
            if (File.Exists(file) && !IsYounger(now, JsonNode.Parse(File.ReadAllText(file)))) return;
            File.WriteAllText(file, now.ToJsonString(Indented) + "\n");
            young.Add(name);
        }
    }

    /// <summary>Whatever the code reads back from the save is in the list above.</summary>
    [Fact]
    public void Every_saved_record_is_kept() => Assert.Empty(
        Found(SavedRead()).Except([.. SavedRecords, "T"]));

    /// <summary>The records that the code names so.</summary>
    static IEnumerable<string> Found(Regex read) =>
        Directory.EnumerateFiles(Path.Combine(Here(), "../../../src"), "*.cs", SearchOption.AllDirectories)
            .Where(file => !file.Contains("/obj/"))
            .SelectMany(file => read.Matches(File.ReadAllText(file)))
            .Select(found => found.Groups["name"].Value).Distinct().Order();

    /// <summary>It has something that was not there when this version's file was written.</summary>
    static bool IsYounger(JsonNode? now, JsonNode? kept) => now switch
    {
        JsonObject fields => kept is not JsonObject known || fields.Any(field => !known.ContainsKey(field.Key) || IsYounger(field.Value, known[field.Key])),
        JsonArray items => kept is not JsonArray known || items.Count > known.Count || items.Index().Any(item => IsYounger(item.Item, known[item.Index])),
        _ => false,
    };

    /// <summary>
    /// Members of SavedNames are listed as Type.Member, since their numbers don't matter to the
    /// save; the others as Type.Member = number. Sorting by ordinal type name gives the same list
    /// on every machine.
    /// </summary>
    static IEnumerable<string> AllNames() =>
        SavedNames.SelectMany(type => Enum.GetNames(type).Select(name => $"{type.Name}.{name}")).Concat(
            from type in SavedNumbers.Concat(Types.Values.SelectMany(record => Numbered(record, []))).Distinct().OrderBy(static type => type.Name, StringComparer.Ordinal)
            from name in Enum.GetNames(type)
            select $"{type.Name}.{name} = {Convert.ToInt64(Enum.Parse(type, name))}");

    /// <summary>The enumerations in a record, and in all that it holds.</summary>
    static IEnumerable<Type> Numbered(Type record, HashSet<Type> seen)
    {
        if (record.IsEnum) return [record];
        // Arrays and generic types count for what they hold: a list for its items, a dictionary
        // for its keys and values.
        if (record.IsArray) return Numbered(record.GetElementType()!, seen);
        if (record.IsGenericType) return record.GetGenericArguments().SelectMany(part => Numbered(part, seen));
        // A type met before gives nothing more, which ends the walk when records hold each other.
        if (record.Namespace?.StartsWith("System") != false || !seen.Add(record)) return [];
        // Fields that are not serialized never reach a save, so their enumerations are left out.
        return record.GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic)
            .Where(static field => field.GetCustomAttribute<NonSerializedAttribute>() == null).SelectMany(field => Numbered(field.FieldType, seen)).ToList();
    }

    /// <summary>
    /// Walks the kept text and looks up each value at the same place in the new one. With
    /// {"b":[2,3]} kept and {"b":[2]} now, the result is "X.b[1]" for a record X. What only the new
    /// text has is not looked at, and a kept null equals a missing member.
    /// </summary>
    static IEnumerable<string> Lost(JsonNode? kept, JsonNode? now, string place) => kept switch
    {
        JsonObject fields => fields.SelectMany(field => Lost(field.Value, (now as JsonObject)?[field.Key], $"{place}.{field.Key}")),
        JsonArray items => items.SelectMany((item, i) => Lost(item, (now as JsonArray)?.ElementAtOrDefault(i), $"{place}[{i}]")),
        _ => JsonNode.DeepEquals(kept, now) ? [] : [place],
    };

    /// <summary>
    /// The compiler fills in the path of this source file, so the folder lies in the source tree
    /// and not beside the built tests. Call it without an argument, and from this file; moving the
    /// file moves the folder, and the way to src in Found with it.
    /// </summary>
    static string Here([CallerFilePath] string file = "") => Path.Combine(Path.GetDirectoryName(file)!, "../Saves");

    /// <summary>
    /// The three ways in which the code reads a saved record. A fourth way needs a branch here, or
    /// its records go unnoticed. The T that the callers leave out is the type parameter of generic
    /// code.
    /// </summary>
    [GeneratedRegex(@"Preferences\.Keep<(?<name>\w+)>|Book<(?<name>\w+)>\.Page|TryRead<(?<name>\w+)>\(Preferences")]
    private static partial Regex SavedRead();

    /// <summary>
    /// Records found by this join SavedRecords by themselves, so a new one needs no entry by hand.
    /// </summary>
    [GeneratedRegex(@"[aA]ccount!?\.Of<(?<name>\w+)>\(\)")]
    private static partial Regex FeatureRecord();
}
