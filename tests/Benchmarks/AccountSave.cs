using Content;

/// <summary>A frame of battle for a player of many weeks: a monster dies, gold and experience come in, and all is saved.</summary>
static class AccountSave
{
    const int WarmUp = 200, Frames = 1000;

    public static double Milliseconds() => Median(Frame);

    /// <summary>Each frame looks through all records, though nothing has changed.</summary>
    public static double Unchanged() => Median(static game => game.Preferences.Flush());

    static double Median(Action<Application> frame)
    {
        var folder = Directory.CreateTempSubdirectory("account");
        try
        {
            using var game = new Application(new Host { Content = GameContent.Sources, SaveFile = Path.Combine(folder.FullName, "save") });
            FullAccount.Make();
            // The hub hears of experience from the first scene on.
            Scenes.Load(nameof(NameScene.loadingScene));
            game.Step();
            // At the pace of a real game, so that the compiler keeps up.
            for (var i = 0; i < WarmUp; i++)
            {
                frame(game);
                Thread.Sleep(10);
            }
            return global::Median.Of(Frames, () => frame(game));
        }
        finally
        {
            folder.Delete(recursive: true);
        }
    }

    static void Frame(Application game)
    {
        GameCounter.Instance.AddKilledMonster(7, 1, 20);
        Ledger.AddResource(TypeResources.Resources, (int)TypeResourcesValue.Gold, 12);
        Ledger.AddResource(TypeResources.Resources, (int)TypeResourcesValue.EXP, 3);
        game.Preferences.Flush();
    }
}
