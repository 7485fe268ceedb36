using Balance;

// Writes the long design tables from the few numbers in this project: dotnet run --project src/Balance
const string folder = "src/Content/Tables";
if (!Directory.Exists(folder))
{
    Console.Error.WriteLine($"There is no {folder} here; run this from the top of the repository.");
    return 1;
}
LongTables.Write(folder);
return 0;
