/// <summary>What the game does by itself each second.</summary>
public class GameClockTests
{
    [Fact]
    public void Minutes_of_play_count()
    {
        using var player = Player.InMenu();
        SceneLoadData.StartClock();
        var minutes = 0;
        player.Hub.questManager!.Credited.Add(credit => minutes += credit.Type == QuestType.OnlineNormal ? credit.Value : 0);
        // One second more than a minute, so that the full minute has surely passed.
        player.Game.Run(61);
        Assert.Equal(1, minutes);
    }

    /// <summary>As a new day does, which brings the events along.</summary>
    [Fact]
    public void Who_is_called_may_bring_others()
    {
        using var player = Player.InMenu();
        SceneLoadData.StartClock();
        var (clock, calls) = (GameCounter.Instance.countTimeInGame, 0);
        // The second listener is registered while the clock is calling the first, so the clock
        // must bear a change to its listeners during a round.
        clock.RegisterListener(100, new(1, () => clock.RegisterListener(101, new(1, () => calls++))));
        player.Game.Run(4);
        Assert.InRange(calls, 2, 4);
    }

    class Watch { [Ticks] public int seconds; }

    [Fact]
    public void A_killed_game_loses_a_minute_of_what_ticks_at_most()
    {
        using var player = Player.InMenu();
        SceneLoadData.StartClock();
        Preferences.Keep<Watch>("watch").seconds = 5;
        player.Game.Run(61);
        player.Game.Kill();
        // None of the 61 seconds is in what is read after the kill, only the 5 that was set.
        Assert.Equal(5, Preferences.Keep<Watch>("watch").seconds);
    }

    /// <summary>A server that is silent, or answers nonsense, is asked less and less; once it has told, never again.</summary>
    [Fact]
    public void The_server_is_asked_for_the_version_until_it_tells()
    {
        using var player = Player.InMenu();
        var (asked, forced) = (0, -5);
        // The answer is in place before the clock starts. It reads forced at each call, so the
        // later change to 10100 reaches it.
        Web.Answer(Routes.Version.Path, _ =>
        {
            asked++;
            return Reply.Of(Records.Write(new VersionRequiredData { er = Answer.Good, fv = forced, cv = 10300 }));
        });
        SceneLoadData.StartClock();
        player.Game.Run(40);
        // Far fewer questions than seconds; -5 is refused although the reply is marked good, so
        // nothing is stored yet.
        Assert.InRange(asked, 3, 5);
        Assert.False(Preferences.Has("Key_Force_Update_Ver"));
        forced = 10100;
        player.Game.Run(60);
        var last = asked;
        player.Game.Run(70);
        // The count stands still for the last 70 seconds, because the valid answer came before
        // them.
        Assert.Equal((last, 10100, 10300), (asked, Preferences.Whole("Key_Force_Update_Ver"), Preferences.Whole("Key_Should_Update_Ver")));
    }
}
