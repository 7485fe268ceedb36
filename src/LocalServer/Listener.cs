using System.Net;
using System.Net.Sockets;
using System.Web;

namespace LocalServer;

/// <summary>
/// The server behind a socket that only this machine reaches, and of it only who knows the key.
/// It works on a thread of its own: each question is a frame of a game that nobody plays.
/// </summary>
public sealed class Listener : IDisposable
{
    const int PortsToTry = 20, LongestForm = 16 * 1024 * 1024;
    static readonly TimeSpan Farewell = TimeSpan.FromSeconds(2);

    readonly HttpListener http = Open();

    readonly Thread thread;
    volatile bool ending;

    /// <summary>Keeps its records in the host's file; in memory only where another server has it. The time is the host's, too.</summary>
    public Listener(Host host)
    {
        Access = Secrets.For(http.Prefixes.First().TrimEnd('/'));
        thread = new(() => Serve(host)) { Name = "local server", IsBackground = true };
        thread.Start();
    }

    /// <summary>What the game has to know.</summary>
    public Config Access { get; }

    public void Dispose()
    {
        ending = true;
        http.Close();
        thread.Join(Farewell);
    }

    /// <summary>Another program may take a free port first.</summary>
    static HttpListener Open()
    {
        for (var tries = 1; ; tries++)
        {
            var listener = new HttpListener();
            listener.Prefixes.Add($"http://localhost:{FreePort()}/");
            try
            {
                listener.Start();
                return listener;
            }
            catch (HttpListenerException) when (tries < PortsToTry)
            {
                listener.Close();
            }
        }
    }

    static int FreePort()
    {
        using var probe = new TcpListener(IPAddress.Loopback, 0);
        probe.Start();
        return ((IPEndPoint)probe.LocalEndpoint).Port;
    }

    void Serve(Host host)
    {
        using var game = Begin(host);
        Config.Instance = Access;
        game.Log.Output = Console.Error.WriteLine;
        while (Next() is { } call)
            try
            {
                Answer(call, game);
            }
            catch (Exception error)
            {
                // Mostly whoever asked has gone.
                Log.Warning($"A question went without an answer: {error.Message}");
                call.Response.Abort();
            }
    }

    static Application Begin(Host host)
    {
        try
        {
            return new(host);
        }
        catch (Exception error)
        {
            Console.Error.WriteLine($"The local server remembers nothing this time: {error.Message}");
            return new(new Host { Content = host.Content });
        }
    }

    /// <summary>Nothing when the server ends.</summary>
    HttpListenerContext? Next()
    {
        while (!ending)
            try
            {
                return http.GetContext();
            }
            catch (Exception error) when (error is HttpListenerException or InvalidOperationException)
            {
                // It ends, or one call has failed.
            }
        return null;
    }

    void Answer(HttpListenerContext call, Application game)
    {
        if (!call.Request.IsLocal || call.Request.Headers[Config.KeyHeader] != Access.Key || call.Request.ContentLength64 > LongestForm)
        {
            call.Response.StatusCode = (int)HttpStatusCode.Forbidden;
            // Otherwise it would wait for the rest of what it doesn't want.
            call.Response.KeepAlive = false;
            call.Response.Close();
            return;
        }
        var answer = Server.Now.Tell(call.Request.Url!.AbsolutePath, new(Fields(call.Request)));
        // What was told is on its way to the disk before the game hears of it.
        game.Step();
        call.Response.ContentType = "application/json";
        call.Response.Close(answer, willBlock: true);
    }

    static IEnumerable<KeyValuePair<string, string>> Fields(HttpListenerRequest request)
    {
        var form = HttpUtility.ParseQueryString(new StreamReader(request.InputStream).ReadToEnd());
        return form.AllKeys.OfType<string>().Select(name => new KeyValuePair<string, string>(name, form[name] ?? ""));
    }
}
