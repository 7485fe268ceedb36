/// <summary>
/// Has the table rules write into a fresh temporary folder and compares each file, line by line,
/// with the one of the same relative path under Tables. The names are gathered into an array before
/// the folder is deleted, and only then asserted.
/// </summary>
public class LongTableTests
{
    /// <summary>What is changed by hand would be lost at the next run of src/Balance.</summary>
    [Fact]
    public void Long_tables_are_those_that_their_rules_write()
    {
        var folder = Directory.CreateTempSubdirectory("tables").FullName;
        Balance.LongTables.Write(folder);
        string[] differing =
        [
            .. from file in Directory.EnumerateFiles(folder, "*", SearchOption.AllDirectories)
               let name = Path.GetRelativePath(folder, file)
               let kept = Path.Combine(AppContext.BaseDirectory, "Tables", name)
               where !File.Exists(kept) || !File.ReadAllLines(file).SequenceEqual(File.ReadAllLines(kept))
               select name,
        ];
        Directory.Delete(folder, recursive: true);
        Assert.True(differing.Length == 0, $"run src/Balance for {string.Join(", ", differing)}");
    }
}
