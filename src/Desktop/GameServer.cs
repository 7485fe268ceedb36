/*
 * Sets Config.Instance, which says where the game's requests go. Open takes one of two ways: a
 * named server is entered at once, while otherwise a background task builds a Listener and posts
 * the change of Config to the game. Until that posted step runs, Config.Instance stays as it was.
 */
using Game;
using LocalServer;

namespace Desktop;

/// <summary>Connects the game with the server of the player's choice, or starts the built-in one in the background.</summary>
sealed class GameServer(Options options) : IDisposable
{
    const string Region = "DUSKROAD_REGION_SERVER";
    const string Password = "DUSKROAD_SERVER_PASSWORD", HeaderPassword = "DUSKROAD_SERVER_HEADER_PASSWORD", SaveName = "server", Copies = "copies";

    Task<Listener?>? opening;

    public void Open(Application game)
    {
        if (options.Server == "") opening = Task.Run(() => OpenOwn(game));
        else
        {
            Config.Instance = Config.On(options.Server.TrimEnd('/'));
            Config.Instance.Secrets = new(Setting(Password), Setting(HeaderPassword));
            Config.Instance.RegionHost = Setting(Region).TrimEnd('/');
        }
    }

    /// <summary>Nothing when no socket can be opened. Then the game answers its own requests.</summary>
    Listener? OpenOwn(Application game)
    {
        try
        {
            var listener = new Listener(new Host { Content = game.Host.Content, SaveFile = Path.Combine(options.Data, SaveName) });
            // Posted, as this runs on a worker thread while the game reads Config.Instance.
            game.Post(() => Open(listener.Access));
            return listener;
        }
        catch (Exception error)
        {
            Log.Warning($"The game answers its own questions: {error.Message}");
            game.Post(() =>
            {
                // Has to come first, as the next line takes Config.Instance for granted.
                InPlace.Open();
                Open(Config.Instance!);
            });
            return null;
        }
    }

    void Open(Config access)
    {
        (access.HomeFolder, access.CopyFolder) = (Path.Combine(options.Data, Copies), TravelFolder.Chosen);
        Config.Instance = access;
        StandIns.PracticeCodes.StandForServer();
    }

    static string Setting(string name) => Environment.GetEnvironmentVariable(name) ?? "";

    /// <summary>
    /// Result blocks until OpenOwn has ended. It is null after a failure, and opening is null with
    /// a named server; both are passed over.
    /// </summary>
    public void Dispose() => opening?.Result?.Dispose();
}
