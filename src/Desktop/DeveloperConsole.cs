namespace Desktop;

/// <summary>Commands are typed into the terminal that the program was started from. Players' builds have none.</summary>
static class DeveloperConsole
{
    public static void Open(Application game)
    {
        if (!game.Host.ForDevelopers) return;
        new Thread(() =>
        {
            while (Console.ReadLine() is { } line) game.Post(() => Commands.Run(line));
        }) { IsBackground = true }.Start();
    }
}
