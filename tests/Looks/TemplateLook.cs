using Content;

/// <summary>Any template by its path, in the main menu. A guest's page is shown by its host.</summary>
static class TemplateLook
{
    const int Settled = 50;
    const string Guests = "UI/LimitedEvent/";

    public static IEnumerable<string> Paths => Templates.Of(typeof(Developer).Assembly).Paths;

    public static bool Is(string path) => Paths.Contains(path);

    public static Headless Draw(string path)
    {
        if (path.StartsWith(Guests)) return MarketLooks.Visit(Enum.Parse<LimitedEventType>(path[Guests.Length..]));
        var game = MainMenuLooks.Start(stages: 11);
        Developer.Open(path);
        game.Frames(path.StartsWith("Effect/") ? 6 : Settled);
        return game;
    }
}
