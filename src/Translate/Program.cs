using Translate;

// Marks the lines of a language that were translated, and names the others: dotnet run --project src/Translate German [key …]
// Keys are lines that are right as they are, though they look like English or their English text has changed.
// Without a language it changes nothing, and names all that keeps a release waiting.
const string folder = "src/Content/Languages";
if (!Directory.Exists(folder) || args.Length > 0 && !(Enum.TryParse<LanguageType>(args[0], out _) && Directory.Exists(Path.Combine(folder, args[0]))))
{
    Console.Error.WriteLine($"Usage, from the top of the repository: dotnet run --project src/Translate [German [key …]]. The language is a folder below {folder}.");
    return 2;
}
var open = args is [var language, .. var right] ? Translation.Mark(folder, language, right) : Translation.Open(folder).ToList();
foreach (var line in open) Console.WriteLine(line);
return open.Count == 0 ? 0 : 1;
