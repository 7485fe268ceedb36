using Content;

/// Counts in three records at once, a step each frame, and tells each number once it is saved.
static class Victim
{
    static GameManager Hub => GameManager.Instance;

    public static void Play(string file)
    {
        using var game = new Application(new Host { Content = GameContent.Sources, SaveFile = file });
        game.Log.Output += line => Console.WriteLine("log " + line);
        Hub.Init();
        if (Hub.dataCreatePlayer!.listPlayerCreated.Count == 0) FullAccount.Make();
        Hub.SelectPlayerStartGame(0);
        Console.WriteLine($"found {Found()}");
        for (var number = Count(0) + 1; ; number++)
        {
            Hub.dataCreatePlayer.timeAutoTotal = number;
            Hub.dataAccount!.userTrackingData.SessionPlay = number;
            Hub.currentDataPlayer!.skipTime = number;
            ResourcesUtil.Instance.AddResource(TypeResources.Resources, (int)TypeResourcesValue.Gold, 1, save: true);
            game.Step();
            Console.WriteLine($"saved {number}");
        }
    }

    static int Count(int record) => record switch
    {
        0 => Hub.dataCreatePlayer!.timeAutoTotal,
        1 => Hub.dataAccount!.userTrackingData.SessionPlay,
        _ => Hub.currentDataPlayer!.skipTime,
    };

    /// The number, or all three when the records don't agree.
    static string Found() =>
        Count(0) == Count(1) && Count(1) == Count(2) ? $"{Count(0)}" : $"{Count(0)}/{Count(1)}/{Count(2)}";
}
