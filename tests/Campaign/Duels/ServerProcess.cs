using System.Diagnostics;
using System.Globalization;
using LocalServer;

/// <summary>The server that comes with the game, in a process of its own that can be killed. Only who has started it can move its clock.</summary>
sealed class ServerProcess : IDisposable
{
    public const string Command = "serve";

    readonly Process process;

    /// <summary>How the game reaches it.</summary>
    public readonly Config Access;

    public ServerProcess(string file, DateTime now)
    {
        process = Process.Start(new ProcessStartInfo(Path.Combine(AppContext.BaseDirectory, "Campaign"), [Command, file])
        {
            RedirectStandardInput = true,
            RedirectStandardOutput = true,
            // The killed can't remove the pipes that the runtime opens for debuggers.
            Environment = { ["DOTNET_EnableDiagnostics"] = "0" },
        })!;
        SetClock(now);
        Access = Config.On(Read());
        Access.Key = Read();
        Access.Secrets = new(Read(), Read());
    }

    string Read() => process.StandardOutput.ReadLine() ?? throw new InvalidOperationException("The server has ended.");

    /// <summary>Comes back when the server has it.</summary>
    public void SetClock(DateTime now)
    {
        process.StandardInput.WriteLine(now.Ticks);
        process.StandardInput.Flush();
        Read();
    }

    public bool IsRunning => !process.HasExited;

    public void Kill()
    {
        process.Kill();
        process.WaitForExit();
    }

    public void Dispose()
    {
        if (IsRunning) Kill();
        process.Dispose();
    }

    /// <summary>In the process itself. It ends with whoever has started it.</summary>
    public static void Serve(string file)
    {
        var host = new MovedHost { Content = GameContent.Sources, SaveFile = file };
        TakeTime(host);
        using var server = new Listener(host);
        var access = server.Access;
        foreach (var word in (string[])[access.PvpHost, access.Key, access.Secrets.PasswordServer, access.Secrets.PasswordCrypt])
            Console.WriteLine(word);
        while (TakeTime(host)) { }
    }

    static bool TakeTime(MovedHost host)
    {
        if (!long.TryParse(Console.ReadLine(), CultureInfo.InvariantCulture, out var ticks)) return false;
        host.Ahead = new DateTime(ticks, DateTimeKind.Utc) - DateTime.UtcNow;
        Console.WriteLine("taken");
        return true;
    }

    sealed class MovedHost : Host
    {
        public TimeSpan Ahead;

        public override DateTime Utc => DateTime.UtcNow + Ahead;
    }
}
