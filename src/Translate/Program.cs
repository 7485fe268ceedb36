using Translate;

// Marks the lines of a language that were translated, and names the others: dotnet run --project src/Translate German [key …]
// Keys are lines that are right as they are, though they look like English or their English text has changed.
const string folder = "src/Content/Languages";
if (args is not [var language, .. var right] || !Enum.TryParse<LanguageType>(language, out _) || !Directory.Exists(Path.Combine(folder, language)))
{
    Console.Error.WriteLine($"Usage, from the top of the repository: dotnet run --project src/Translate German [key …]. The language is a folder below {folder}.");
    return 1;
}
var open = Translation.Mark(folder, language, right);
foreach (var line in open) Console.WriteLine(line);
return open.Count == 0 ? 0 : 1;
