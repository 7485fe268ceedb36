using Balance;

// Writes the long design tables from the few numbers in this project: dotnet run --project src/Balance
const string folder = "src/Content/Tables";
if (args.Length > 0 || !Directory.Exists(folder))
{
    Console.Error.WriteLine($"Run this from the top of the repository, where {folder} is. It takes no options: the numbers stand in the files of src/Balance.");
    return 1;
}
try { LongTables.Write(folder); }
catch (ArgumentException wrong)
{
    Console.Error.WriteLine(wrong.Message);
    return 1;
}
return 0;
