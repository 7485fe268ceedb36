// Sends heroes out to play by themselves, and tells what came of it: dotnet run -c Release --project tests/Campaign -- --help
if (args is [ServerProcess.Command, var file])
{
    ServerProcess.Serve(file);
    return 0;
}
if (args is ["--help"])
{
    Console.WriteLine(Options.Help);
    return 0;
}
try
{
    var options = Options.Read(args);
    foreach (var line in options.Outing.Lines(options)) Console.WriteLine(line);
    return 0;
}
catch (WrongOptionException wrong)
{
    Console.Error.WriteLine($"{wrong.Message}\n\n{Options.Help}");
    return 1;
}
