using System.Reflection;
using System.Runtime.CompilerServices;
using System.Text.RegularExpressions;

/// <summary>What nothing calls goes, or docs/waiting.md says what it is kept for.</summary>
public class UnusedTests
{
    const string Page = "../../docs/waiting.md", Program = "../../src/Desktop";

    /// <summary>All that calls the rules of the game, but the program itself, whose sources are read. Tests don't count: they would keep alive what nobody needs.</summary>
    static readonly string[] Callers = ["Game", "Content", "StandIns", "LocalServer", "Balance", "Translate", "Practice", "Campaign", "Listen", "Crashes"];

    [Fact]
    public void What_nothing_calls_says_what_it_waits_for()
    {
        var called = Callers.SelectMany(static name => CodeMap.Calls(Assembly.Load(name))).ToHashSet();
        var program = string.Join('\n', Directory.EnumerateFiles(Path.Combine(Here(), Program), "*.cs").Select(File.ReadAllText));
        var unused =
            from type in typeof(GameManager).Assembly.GetTypes()
            where !type.Name.Contains('<')
            from method in type.GetMethods(BindingFlags.DeclaredOnly | BindingFlags.Instance | BindingFlags.Static | BindingFlags.Public)
            // Setters are called by whoever reads records; commands, dots and events are found by their attributes.
            where !method.IsVirtual && !Regex.IsMatch(method.Name, "^(set_|op_|Deconstruct$)|<")
            let name = method.Name.Replace("get_", "", StringComparison.Ordinal)
            where !IsNamed(type, name) && !IsFound(method) && !IsFound(type.GetProperty(name, BindingFlags.DeclaredOnly | BindingFlags.Instance | BindingFlags.Static | BindingFlags.Public))
            where !called.Contains((type, method.Name)) && !Regex.IsMatch(program, $@"\.{name}\b")
            select $"{type.Name.Split('`')[0]}.{name}";
        var waiting = Regex.Matches(File.ReadAllText(Path.Combine(Here(), Page)), @"`(\w+\.\w+)`").Select(static member => member.Groups[1].Value);
        string[] these = [.. unused.Distinct()], those = [.. waiting];
        Assert.True(!these.Except(those).Any(), $"Nothing calls these. Delete them, or say in docs/waiting.md what they wait for: {string.Join(", ", these.Except(those))}");
        Assert.True(!those.Except(these).Any(), $"These are gone or in use, and wait no longer. Strike them from docs/waiting.md: {string.Join(", ", those.Except(these))}");
    }

    /// <summary>Copies of records list what they take.</summary>
    static bool IsNamed(Type type, string member) => type.CustomAttributes
        .SelectMany(static mark => mark.ConstructorArguments).Any(value => value.Value is string list && Regex.IsMatch(list, $@"\b{member}\b"));

    static bool IsFound(MemberInfo? member) => member?.CustomAttributes.Any(static mark =>
        mark.AttributeType.Assembly == typeof(GameManager).Assembly || mark.AttributeType.Assembly == typeof(Component).Assembly) == true;

    static string Here([CallerFilePath] string here = "") => Path.GetDirectoryName(here)!;
}
