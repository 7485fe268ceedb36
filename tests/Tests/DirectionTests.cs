using System.Runtime.CompilerServices;
using System.Text.RegularExpressions;

/// <summary>Features that others can do without aren't known by them: they hear through the event bus, a list or the handover.</summary>
public partial class DirectionTests
{
    static readonly string[] Features = ["Arena", "Events", "Social", "Store"];

    /// <summary>Where features enter themselves.</summary>
    static readonly string[] Lists =
    [
        "Account/Records/DataAccount.cs",
        "Account/Records/DataCreatePlayer.cs",
        "Core/Start/SceneLoadData.Services.cs",
        "Menu/ControlUIMainMenu.Windows.cs",
    ];

    /// <summary>Known by others today. It gets shorter, not longer.</summary>
    static readonly string[] Exceptions =
    [
        "ManagerFeatureMain", "TimeEvent",
        "SaveCloudManager", "SavedCopy",
        "ControlUIBuyItems", "ControlUiBuyTurn", "IAPManager", "PurchaseCharacter", "PurchaseHeroData",
        "DataRandomAccessory", "FindMatchingData", "OpponentFightScore",
    ];

    [Fact]
    public void Nobody_refers_to_a_feature_but_through_a_list()
    {
        var files = Directory.EnumerateFiles(Root(), "*.cs", SearchOption.AllDirectories)
            .ToDictionary(file => Path.GetRelativePath(Root(), file).Replace('\\', '/'), file => Words(File.ReadAllText(file)));
        // A class with parts in several folders belongs to none of them.
        var features = files
            .SelectMany(file => Declared().Matches(file.Value).Select(type => (Name: type.Groups[1].Value, Folder: Folder(file.Key))))
            .GroupBy(type => type.Name, type => type.Folder)
            .Where(type => type.Distinct().Count() == 1 && Features.Contains(type.First()))
            .Select(type => type.Key).ToHashSet();
        Assert.Subset(features, Exceptions.ToHashSet());
        Assert.Empty(
            from file in files
            where !Features.Contains(Folder(file.Key)) && !Lists.Contains(file.Key)
            from name in Names().Matches(file.Value).Select(word => word.Value).Distinct()
            where features.Contains(name) && !Exceptions.Contains(name)
            select $"{file.Key} refers to {name}");
    }

    static string Folder(string file) => file.Split('/')[0];

    /// <summary>Without remarks and texts.</summary>
    static string Words(string code) => Silent().Replace(code, "");

    static string Root([CallerFilePath] string file = "") => Path.Combine(Path.GetDirectoryName(file)!, "../../src/Game");

    [GeneratedRegex(@"//.*|""[^""\n]*""")]
    private static partial Regex Silent();

    [GeneratedRegex(@"^(?:[a-z]+ )*(?:class|struct|enum|interface|record(?: struct)?) (\w+)", RegexOptions.Multiline)]
    private static partial Regex Declared();

    [GeneratedRegex(@"\b[A-Z]\w+")]
    private static partial Regex Names();
}
