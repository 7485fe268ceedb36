using System.Diagnostics;

/// <summary>Starts this program again, as the game that something happens to.</summary>
static class Games
{
    public static Process Start(params string[] arguments) =>
        Process.Start(new ProcessStartInfo(Path.Combine(AppContext.BaseDirectory, "Crashes"), arguments)
        {
            RedirectStandardOutput = true,
            // The killed can't remove the pipes that the runtime opens for debuggers.
            Environment = { ["DOTNET_EnableDiagnostics"] = "0" },
        })!;

    /// <summary>What it says behind this word; its log is for who reads along. Nothing when it has ended.</summary>
    public static string? Hear(this Process game, string word)
    {
        while (game.StandardOutput.ReadLine() is { } line)
            if (line.StartsWith(word, StringComparison.Ordinal)) return line[word.Length..].TrimStart();
            else if (line.StartsWith("log", StringComparison.Ordinal)) Console.WriteLine(line);
        return null;
    }

    /// <summary>With a place for saved games that is gone afterwards.</summary>
    public static int InFolder(Func<string, int> run)
    {
        var folder = Directory.CreateTempSubdirectory("crashes");
        try
        {
            return run(folder.FullName);
        }
        finally
        {
            folder.Delete(recursive: true);
        }
    }
}
