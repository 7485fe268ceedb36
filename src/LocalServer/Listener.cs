using System.Net;
using System.Net.Sockets;
using System.Web;

namespace LocalServer;

/// <summary>
/// The built-in server behind a socket. Only programs on this machine that know the key can reach it.
/// It works on a thread of its own. Each request is a frame of a game that nobody plays.
/// </summary>
public sealed class Listener : IDisposable
{
    const int PortsToTry = 20, LongestForm = 16 * 1024 * 1024;
    static readonly TimeSpan Farewell = TimeSpan.FromSeconds(2);

    readonly HttpListener http = OnFreePort();

    readonly Thread thread;
    volatile bool ending;

    /// <summary>Keeps its records in the host's file, or only in memory when another server uses that. The host's clock counts, too.</summary>
    public Listener(Host host)
    {
        Access = Secrets.For(http.Prefixes.First().TrimEnd('/'));
        thread = new(() => Serve(host)) { Name = "local server", IsBackground = true };
        thread.Start();
    }

    /// <summary>The address and the passwords that the game needs.</summary>
    public Config Access { get; }

    public void Dispose()
    {
        ending = true;
        http.Close();
        thread.Join(Farewell);
    }

    /// <summary>Tries several ports, as another program may take a free one first.</summary>
    public static HttpListener OnFreePort()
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
                // Mostly the game has ended before it got the answer.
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

    /// <summary>The next request. Nothing when the server ends.</summary>
    HttpListenerContext? Next()
    {
        while (!ending)
            try
            {
                return http.GetContext();
            }
            catch (Exception error) when (error is HttpListenerException or InvalidOperationException)
            {
                // The server ends, or this request has failed.
            }
        return null;
    }

    void Answer(HttpListenerContext call, Application game)
    {
        if (!call.Request.IsLocal || call.Request.Headers[Config.KeyHeader] != Access.Key || call.Request.ContentLength64 > LongestForm)
        {
            call.Response.StatusCode = (int)HttpStatusCode.Forbidden;
            // Without this the server would wait for the rest of the refused request.
            call.Response.KeepAlive = false;
            call.Response.Close();
            return;
        }
        var answer = Server.Now.Tell(call.Request.Url!.AbsolutePath, new(Fields(call.Request)));
        // The game gets its answer only when the change was written.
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
