static class LogBook
{
    /// <summary>All that the game writes down from now on.</summary>
    public static List<string> Listen(this Headless game)
    {
        var lines = new List<string>();
        game.Application.Log.Output += lines.Add;
        return lines;
    }
}
