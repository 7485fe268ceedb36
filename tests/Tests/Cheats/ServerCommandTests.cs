/// <summary>What a developer types goes to the local server, and only from where it may.</summary>
public sealed class ServerCommandTests : IDisposable
{
    readonly Headless game = Headless.Start(1, [.. GameContent.Sources]);
    readonly List<string> log;

    /// <summary>
    /// Every test starts with both conditions for an order to the server fulfilled: a developer's
    /// build and a password. Tests that need it otherwise change them afterwards.
    /// </summary>
    public ServerCommandTests()
    {
        SceneLoadData.BringUpServices();
        game.Application.Host.ForDevelopers = true;
        Config.Instance!.AdminPassword = "lamp oil";
        log = game.Listen();
    }

    public void Dispose() => game.Dispose();

    /// <summary>
    /// Runs three frames after each line, so that an answer can arrive before the next line is
    /// typed. Only the newest line of the log comes back: with several lines, the earlier answers
    /// are passed over. It fails when nothing has been logged yet.
    /// </summary>
    string Type(params ReadOnlySpan<string> lines)
    {
        foreach (var line in lines)
        {
            Commands.Run(line);
            game.Frames(3);
        }
        return log[^1];
    }

    /// <summary>Each order, and what the game hears from then on.</summary>
    [Theory]
    [InlineData("SendUpdateVersion Android 1.4.0", "GetVersion", "Info: Version: 1.4.0 (Success)")]
    [InlineData("SendUpdateRewarded Ten gems!", "GetRewarded", "Info: Rewarded: Ten gems! (Success)")]
    [InlineData("SendSetTimeArena 20260104000000 20260106000000", "GetTimeEnd", "Info: Time End: 20260104000000, 20260106000000, 20260105120000")]
    [InlineData("SetLockIos true", "GetLockIos", "Info: GetLockIos: 1")]
    [InlineData("SendSetLock true", "GetTimeEnd", "Info: Time End: Maintain")]
    public void An_order_holds_until_the_database_is_reset(string order, string question, string answer)
    {
        // The answer before the order is kept, and the reset must bring back exactly that,
        // whatever the server begins with.
        var before = Type(question);
        // The order waits for a yes, which is a line of its own; the question after it shows what
        // the order did.
        Assert.Equal(answer, Type(order, "yes", question));
        Assert.Equal(before, Type("SendResetDB", "yes", question));
    }

    /// <summary>
    /// A country that has a rate is answered with number and currency, an unknown one with the name
    /// of the error.
    /// </summary>
    [Theory]
    [InlineData("SendGetExchangeRate DE", "Info: ExchangeRate: 0.92 EUR")]
    [InlineData("SendGetExchangeRate XX", "Info: ExchangeRate: Normal_Error")]
    [InlineData("SendUpdateConfigFromDB", "Info: UpdateConfig: True (Success)")]
    public void It_answers_what_a_real_server_would(string question, string answer) => Assert.Equal(answer, Type(question));

    [Fact]
    public void Its_log_becomes_a_file()
    {
        var folder = Directory.CreateTempSubdirectory("duskroad").FullName;
        // Without a home folder there is no place to write to, and the answer says so.
        Assert.Equal("Info: WriteLog: False (Normal_Error)", Type("SendWriteLog"));
        // The log lands beside the home folder, not in it: with copies as the home, server.txt is
        // read from the folder above.
        Config.Instance!.HomeFolder = Path.Combine(folder, "copies");
        Log.Warning("The lamp smokes.");
        Assert.Equal("Info: WriteLog: True (Success)", Type("GetTime", "SendWriteLog"));
        Assert.Contains("Warning: The lamp smokes.", File.ReadAllText(Path.Combine(folder, "server.txt")));
        Directory.Delete(folder, recursive: true);
    }

    [Fact]
    public void A_used_gift_code_can_be_freed()
    {
        // Both codes are used up, but only one is freed, so the last check shows that the other
        // stays used. Typing sunset finds SUNSET: upper and lower case make no difference.
        StandIns.PracticeCodes.StandForServer();
        UsedCodes.Add("SUNSET");
        UsedCodes.Add("ACORN");
        Assert.Equal("Info: GiftCode: Normal_Error", Type("CheckGiftCode sunset"));
        Assert.Equal("Info: GiftCode: Success", Type("UnlockGiftCode sunset", "CheckGiftCode SUNSET"));
        Assert.Equal("Info: GiftCode: Normal_Error", Type("CheckGiftCode ACORN"));
    }

    [Fact]
    public void It_is_asked_for_its_time_until_that_is_enough()
    {
        // After the second order the number in front of the time must lie between 5 and 9. Five
        // more frames may then add no line, which shows that the asking has come to an end.
        Type("RequestTime");
        game.Frames(5);
        Type("RequestTime");
        var asked = log.Count;
        Assert.Matches("^Info: [5-9]-20260105120000$", log[^1]);
        game.Frames(5);
        Assert.Equal(asked, log.Count);
    }

    [Theory]
    [InlineData("league0", "Info: Hero: Pip Puddle, level 1")]
    [InlineData("nobody", "Info: Hero: Server_User_Not_Exist")]
    public void Any_hero_can_be_looked_up(string id, string answer) => Assert.Equal(answer, Type("GetDataBattlebyId " + id));

    /// <summary>
    /// Asks to join the arena as player 10 and gives back the code of the answer. It stays 0 if
    /// none comes within three frames.
    /// </summary>
    int Join()
    {
        var code = 0;
        ServerManager.Instance.CheckValidJoinPVP("10", "Tester", told => code = told);
        game.Frames(3);
        return code;
    }

    /// <summary>Also for those who never look into the arena.</summary>
    [Fact]
    public void Whoever_gets_in_knows_that_the_server_is_back()
    {
        Type("SendSetLock true", "yes");
        // This only sends the question; the frames in Join let its answer arrive. After the lock
        // is lifted it isn't asked again, so the answer to joining must clear the mark by itself.
        // Join stands first in the pair because the mark is read after it.
        ServerManager.Instance.GetTimeArena();
        Assert.Equal(((int)ErrorCode.Maintain, true), (Join(), ServerManager.Instance.isMaintain));
        Type("SendSetLock false", "yes");
        Assert.Equal((Answer.Good, false), (Join(), ServerManager.Instance.isMaintain));
    }

    [Fact]
    public void Who_is_banned_stays_out()
    {
        // A no drops the waiting order, and so does any other command in between, here GetTime.
        // The yes that follows then has nothing to confirm, and the player still gets in.
        // Unbanning, further down, needs no yes.
        Type("SendBanUser 10", "no", "yes");
        Type("SendBanUser 10", "GetTime", "yes");
        Assert.Equal(Answer.Good, Join());
        Assert.Equal("Info: BanUser: True (Success)", Type("SendBanUser 10", "yes"));
        Assert.Equal((int)ErrorCode.Normal_Error, Join());
        Type("SendUnbanUser 10");
        Assert.Equal(Answer.Good, Join());
        Assert.True(Hub.IsAdmin);
    }

    /// <summary>A player's build sends nothing at all, whoever asks.</summary>
    [Theory]
    [InlineData(false, "lamp oil")]
    [InlineData(true, "")]
    public void Without_a_developers_build_or_a_password_nothing_is_sent(bool forDevelopers, string password)
    {
        // Every admin route counts its calls and would answer with success, so an order that
        // slipped through would show in the count and in the code.
        var sent = 0;
        foreach (var route in Routes.All.Where(route => route.ForAdmin))
            Web.Answer(route.Path, _ =>
            {
                sent++;
                return Reply.Of("""{"er":200}""");
            });
        game.Application.Host.ForDevelopers = forDevelopers;
        Config.Instance!.AdminPassword = password;
        Assert.Contains(Config.AdminVariable, Type("SendResetDB", "yes"));
        var code = 0;
        // Goes past the console, straight to the server manager: the refusal must hold there too.
        // Joining afterwards must not make anybody an admin either.
        ServerManager.Instance.Ask(Routes.ResetDatabase, (told, _) => code = told);
        ServerManager.Instance.CheckValidJoinPVP("10", "Tester", static _ => { });
        game.Frames(3);
        Assert.Equal((Answer.Disconnected, 0, false), (code, sent, Hub.IsAdmin));
    }

    /// <summary>Neither the password of the game nor none at all opens them.</summary>
    [Fact]
    public void The_server_wants_the_password_for_each_order()
    {
        var config = Config.Instance!;
        // Tried are no password, the mere beginning of the right one, and the one that the game
        // itself uses.
        foreach (var password in (string[])["", "lamp", config.Secrets.PasswordServer])
            Assert.All(Routes.All.Where(route => route.ForAdmin && IsKnown(route)), route =>
                Assert.Contains("501", Tell(route, password)));
        // If none is set, an empty one would be equal to it; that must not open the door.
        config.AdminPassword = "";
        Assert.Contains("501", Tell(Routes.ResetDatabase, ""));

        static string Tell(Route route, string password) =>
            System.Text.Encoding.UTF8.GetString(LocalServer.Server.Now.Tell(route.Path, new([new("pa", password)])));
        // Sends the order with the right password, so it is really carried out. Routes that the
        // local server answers with 404 are left out.
        bool IsKnown(Route route) => !Tell(route, config.AdminPassword).Contains("404");
    }

    /// <summary>What somebody made up sends is what real heroes send: the server takes it.</summary>
    [Fact]
    public void Made_up_fighters_fill_the_arena()
    {
        // The end of a range isn't drawn, so ranges of one step leave a single value: level 20,
        // 100 fights and 50 percent, which makes 50 won. The ratings may fall on several values,
        // but must come out as multiples of five.
        var kind = new TestServer.DataBot
        {
            eloLifeTime = new(1203, 1211), eloWeek = new(1000, 1000), w = new(1, 2), a = new(1, 2), r = new(1, 2), v = new(1, 2),
            lv = new(20, 21), bc = new(100, 101), wr = new(50, 51),
        };
        var fighter = TestServer.Fighter(kind, "7");
        Assert.Equal("100 fights, 50 won: 0.5, level 20", $"{fighter.bc} fights, {fighter.bw} won: {fighter.wr}, level {fighter.lv}");
        Assert.InRange(fighter.bs, 0, 49);
        Assert.Equal((0, 0), (fighter.lel % 5, fighter.wel % 5));

        Type("PushUserData", "yes");
        // Long enough for three rounds of 400: eight lots of 50 at 10 each make 80, a step is
        // added for each of the 400, and 5 more are left over. Three times 400 gives the 1200 in
        // the answer.
        game.Run(3 * (400 / 50 * 10 + 400 * Clock.Step) + 5);
        Assert.Equal("Info: 1200 taken, 0 refused", log[^1]);
    }
}
