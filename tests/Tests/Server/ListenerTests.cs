/*
 * Runs the server behind a real socket and asks it over HTTP through the game's own ServerManager.
 * A test opens a Listener, puts its Access, with address and key, into Config.Instance, and then
 * calls Ask, which runs the game until the answer has come. Config.Instance is shared, so it has
 * to be set again for each further server. The saves lie in one temporary folder for each test,
 * and servers opened with the same name use the same file there.
 */
using System.Net;
using System.Net.Sockets;
using System.Text;
using LocalServer;

/// <summary>The server behind a real socket.</summary>
public sealed class ListenerTests : IDisposable
{
    /// <summary>
    /// xUnit makes a new instance for each test, so no test finds another's saves.
    /// </summary>
    readonly string folder = Directory.CreateTempSubdirectory("duskroad").FullName;
    readonly Application game = new(new Host { HasNetwork = true, Content = GameContent.Sources });

    public void Dispose()
    {
        game.Dispose();
        Directory.Delete(folder, recursive: true);
    }

    Listener Open(string name = "server") => new(new Host { Content = GameContent.Sources, SaveFile = Path.Combine(folder, name) });

    (int Code, T? Answer) Ask<T>(Route<T> route, params ReadOnlySpan<(string, string)> form) where T : Answer
    {
        (int, T?)? told = null;
        // The whole pair is nullable, so that "nothing told yet" differs from a code that comes
        // with a null answer, as after a broken connection.
        ServerManager.Instance.Ask(route, (code, answer) => told = (code, answer), form);
        RealTime.Until(game, () => told != null);
        return told!.Value;
    }

    /// <summary>
    /// The form in which a snapshot carries a hero in dt: the record as text, then compressed.
    /// </summary>
    static string Packed(string id) => StringCompressor.CompressString(Records.Write(new DataPlayerInGamePlay { id = id, n = "Tester", l = 20 }));

    [Fact]
    public void What_was_told_is_there_after_the_next_start()
    {
        using (var server = Open())
        {
            Config.Instance = server.Access;
            Assert.Equal(DateTime.UtcNow, UtilityGame.ConvertStringTime(Ask(Routes.Time).Answer!.ti), TimeSpan.FromMinutes(5));
            // Player 10 is unknown at first, so the later good answers can only come from what
            // this test sends and the save keeps.
            Assert.Equal((int)ErrorCode.Server_User_Not_Exist, Ask(Routes.LadderMembers, ("id", "10")).Code);
            Assert.Equal(Answer.Good, Ask(Routes.LadderSnapshot, ("dt", Packed("10"))).Code);
            Assert.Equal((int)ErrorCode.Normal_Error, Ask(Routes.GiftCode).Code);
            // As a kill would leave it.
            File.Copy(Path.Combine(folder, "server"), Path.Combine(folder, "killed"));
        }
        // The first server is closed by now, but Config.Instance still points to it.
        Assert.Equal(Answer.Disconnected, Ask(Routes.Time).Code);
        using var next = Open();
        // Each start makes a new key, so a game that kept the old Access wouldn't be heard.
        Assert.NotEqual(Config.Instance.Key, next.Access.Key);
        Config.Instance = next.Access;
        Assert.Equal(Answer.Good, Ask(Routes.LadderMembers, ("id", "10")).Code);
        // This file was copied while the first server was still open. It shows that the save is
        // written before the server closes.
        using var killed = Open("killed");
        Config.Instance = killed.Access;
        Assert.Equal(Answer.Good, Ask(Routes.LadderMembers, ("id", "10")).Code);
    }

    /// <summary>No copy is told as kept that isn't; the one from before stays, and once there is room again all goes on.</summary>
    [Fact]
    public void A_full_disk_keeps_no_copy_and_says_so()
    {
        const string Full = "/dev/full";
        // Linux has this device, and every write to it fails for want of space. Elsewhere the test
        // ends here and checks nothing.
        if (!File.Exists(Full)) return;
        using var server = Open();
        Config.Instance = server.Access;
        Config.Instance.HomeFolder = Path.Combine(folder, "copies");
        (int, BackupResult?) Keep(string data, int known) => Ask(Routes.Backup, ("id", "10"), ("dt", data), ("vd", $"{known}"));
        var (_, first) = Keep("first", 0);
        // This has to match the name under which the server writes a new copy for id 10. The link
        // there leads the writing to the full device, while the finished copy beside it stays
        // untouched.
        var next = Path.Combine(folder, "copies", "duskroad-10.copy.next");
        File.CreateSymbolicLink(next, Full);
        Assert.Equal((int)ErrorCode.Server_Normal_Error, Keep("second", first!.vd).Item1);
        Assert.Equal(("first", first.vd), (Ask(Routes.Restore, ("id", "10")).Answer!.dt, Ask(Routes.Restore, ("id", "10")).Answer!.vd));
        File.Delete(next);
        // The refused copy hasn't moved the version on: first.vd is still the one to name, and the
        // third copy is taken.
        Assert.Equal(Answer.Good, Keep("third", first.vd).Item1);
    }

    /// <summary>The file first, and the script when there was none.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    public void The_content_of_events_comes_the_same_way(int failed)
    {
        var loader = DynamicDataLoader.Instance;
        loader.numberLoadDynamicFail = failed;
        loader.LoadServerData();
        using var server = Open();
        Config.Instance = server.Access;
        RealTime.Until(game, () => loader.IsReady);
        // The counter goes up by one although the content arrives: 0 becomes 1, and 1 becomes 2.
        Assert.Equal((true, failed + 1), (loader.IsReady, loader.numberLoadDynamicFail));
    }

    /// <summary>A game that asks before there is a server waits for it.</summary>
    [Fact]
    public void Whoever_asks_too_early_is_answered_all_the_same()
    {
        var code = 0;
        ServerManager.Instance.Ask(Routes.Time, (told, _) => code = told);
        // These steps pass with no server opened by this test; the question has to outlast them.
        for (var i = 0; i < 10; i++) game.Step();
        using var server = Open();
        Config.Instance = server.Access;
        RealTime.Until(game, () => code != 0);
        Assert.Equal(Answer.Good, code);
    }

    [Fact]
    public async Task Without_the_key_nobody_is_heard()
    {
        using var server = Open();
        // A plain client instead of ServerManager, so that the key is sent only once the test adds
        // it.
        using var stranger = new HttpClient();
        var address = server.Access.PvpHost + Routes.Time.Path;
        Assert.Equal(HttpStatusCode.Forbidden, (await stranger.GetAsync(address, TestContext.Current.CancellationToken)).StatusCode);
        stranger.DefaultRequestHeaders.Add(Config.KeyHeader, server.Access.Key);
        Assert.Equal(HttpStatusCode.OK, (await stranger.GetAsync(address, TestContext.Current.CancellationToken)).StatusCode);
    }

    [Fact]
    public void Orders_take_the_password_for_them()
    {
        game.Host.ForDevelopers = true;
        using var server = Open();
        server.Access.AdminPassword = "lamp oil";
        // A separate Config, not server.Access itself: with one object on both sides, changing the
        // game's password would change the server's, and the wrong one would fit.
        Config.Instance = Config.On(server.Access.PvpHost);
        Config.Instance.Key = server.Access.Key;
        Config.Instance.AdminPassword = "lamp";
        Assert.Equal((int)ErrorCode.Server_Error_Pass, Ask(Routes.LockServer, ("lock", "True")).Code);
        // The refused order has locked nothing. After the right password the same question gets
        // Maintain.
        Assert.Equal(Answer.Good, Ask(Routes.ArenaTime).Code);
        Config.Instance.AdminPassword = "lamp oil";
        Assert.Equal(Answer.Good, Ask(Routes.LockServer, ("lock", "True")).Code);
        Assert.Equal((int)ErrorCode.Maintain, Ask(Routes.ArenaTime).Code);
    }

    /// <summary>Two games at once, a file that can't be written, one that is no save.</summary>
    [Fact]
    public void It_answers_whatever_became_of_its_file()
    {
        // "file" is an ordinary file, so no save can be made at "file/server" below it.
        File.WriteAllText(Path.Combine(folder, "file"), "");
        File.WriteAllText(Path.Combine(folder, "damaged"), "no save at all");
        // Stays open through the loop, so the first round has two servers on the same save.
        using var first = Open();
        foreach (var name in (string[])["server", "file/server", "damaged"])
        {
            using var server = Open(name);
            Config.Instance = server.Access;
            Assert.Equal(Answer.Good, Ask(Routes.LadderSnapshot, ("dt", Packed("10"))).Code);
            Assert.Equal(Answer.Good, Ask(Routes.LadderMembers, ("id", "10")).Code);
        }
    }

    /// <summary>A server that accepts the question and then hangs up.</summary>
    [Fact]
    public void Half_an_answer_is_none()
    {
        // Port 0 lets the system choose a free one, which is read back below for the address.
        using var socket = new TcpListener(IPAddress.Loopback, 0);
        socket.Start();
        var hangUp = new Thread(() =>
        {
            using var call = socket.AcceptTcpClient();
            _ = call.GetStream().ReadByte();
            // The header promises 100 bytes and only 20 follow. Then the using closes the call, so
            // the text ends in the middle of the time.
            call.GetStream().Write(Encoding.ASCII.GetBytes("HTTP/1.1 200 OK\r\nContent-Length: 100\r\n\r\n{\"er\":200,\"ti\":\"2026"));
        });
        hangUp.Start();
        Config.Instance = Config.On($"http://localhost:{((IPEndPoint)socket.LocalEndpoint).Port}");
        Assert.Equal((Answer.Disconnected, null), Ask(Routes.Time));
    }

    /// <summary>Secrets go to other machines only over https, and without a cipher password the protected header stays at home.</summary>
    [Fact]
    public void Nothing_leaves_that_others_could_read()
    {
        Config.Instance = Config.On("http://example.com");
        Assert.Equal(Answer.Disconnected, Ask(Routes.Time).Code);
        using var server = Open();
        Config.Instance = server.Access;
        server.Access.Secrets = new("", "short");
        var code = 0;
        ServerManager.Instance.AskProtected(Routes.LadderResult, "", (told, _) => code = told);
        // One step is enough for this answer, as nothing has to travel.
        game.Step();
        Assert.Equal(Answer.Disconnected, code);
    }
}
