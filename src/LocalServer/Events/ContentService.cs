namespace LocalServer;

/// <summary>Sends the content of the live events and the settings, as they come with the game.</summary>
sealed class ContentService : Service
{
    public override void Open(Server server)
    {
        server.On(Routes.DynamicDataFile, Document);
        server.On(Routes.DynamicData, Document);
    }

    static string Document() => UtilityGame.CompressString(Records.Write(DynamicDataLoader.Shipped));
}
