/// <summary>What the game does by itself each second.</summary>
public class GameClockTests
{
    /// <summary>Minutes of play count in every scene, and are kept without touching what is being changed.</summary>
    [Fact]
    public void The_clock_saves_each_minute_but_never_half_a_change()
    {
        using var player = Player.InMenu();
        GameCounter.Instance.Init();
        var minutes = 0;
        player.Hub.questManager!.Credited.Add(credit => minutes += credit.Type == QuestType.OnlineNormal ? credit.Value : 0);
        player.Device.countVideoMainInDay = 3;
        using (SaveGuard.Hold())
        {
            player.Game.Run(61);
            Assert.False(UtilityGame.isUtilitySave);
        }
        Assert.Equal(1, minutes);
        player.Game.Frames(1);
        player.ReturnKilled();
        Assert.Equal(3, player.Device.countVideoMainInDay);
    }

    /// <summary>A server that is silent, or answers nonsense, is asked less and less; once it has told, never again.</summary>
    [Fact]
    public void The_server_is_asked_for_the_version_until_it_tells()
    {
        using var player = Player.InMenu();
        var (asked, forced) = (0, -5);
        Web.Answer(Routes.Version.Path, _ =>
        {
            asked++;
            return Reply.Of(Records.Write(new VersionRequiredData { er = Answer.Good, fv = forced, cv = 10300 }));
        });
        GameCounter.Instance.Init();
        player.Game.Run(40);
        Assert.InRange(asked, 3, 5);
        Assert.False(Preferences.Has("Key_Force_Update_Ver"));
        forced = 10100;
        player.Game.Run(60);
        var last = asked;
        player.Game.Run(70);
        Assert.Equal((last, 10100, 10300), (asked, Preferences.Whole("Key_Force_Update_Ver"), Preferences.Whole("Key_Should_Update_Ver")));
    }
}
