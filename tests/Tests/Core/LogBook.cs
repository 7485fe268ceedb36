static class LogBook
{
    /// <summary>All that the game writes down from now on.</summary>
    public static List<string> Listen(this Headless game)
    {
        var lines = new List<string>();
        game.Application.Log.Output += lines.Add;
        return lines;
    }

    /// <summary>What a command of the developer console answers.</summary>
    public static string Order(this Headless game, string command)
    {
        var log = game.Listen();
        Commands.Run(command);
        return log[^1]["Info: ".Length..];
    }
}
