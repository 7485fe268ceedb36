namespace Desktop;

/// <summary>Reads commands from the terminal. Players' builds don't have it.</summary>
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
