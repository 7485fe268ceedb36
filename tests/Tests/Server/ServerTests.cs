/// <summary>What needs the server's word waits for it.</summary>
public class ServerTests
{
    static ControlUINotification Notice => PopupManager.Instance.controlNotification;

    /// <summary>
    /// Counts the answers; it starts at 0, as each test has its own instance.
    /// </summary>
    int done;

    void Check(Component asker) => ServerManager.Instance.CheckServer(asker, () => done++);

    [Fact]
    public void Of_several_questions_one_is_answered_and_not_at_once()
    {
        using var player = Player.InMenu();
        Check(SceneMainMenu.Instance);
        // Asked while the first question is still open: the two together bring one answer. The
        // third, after that answer, brings its own.
        Check(SceneMainMenu.Instance);
        Assert.Equal(0, done);
        player.Game.Frames(3);
        Assert.Equal(1, done);
        Assert.False(PopupManager.Instance.controlUIWaiting.IsOpen);
        Check(SceneMainMenu.Instance);
        player.Game.Frames(3);
        Assert.Equal(2, done);
    }

    [Fact]
    public void Who_has_left_the_screen_gets_no_answer()
    {
        using var player = Player.InMenu();
        Check(SceneMainMenu.Instance);
        // Loading the menu anew takes the asker away, and its answer with it. Five frames are more
        // than the three in which an answer comes elsewhere.
        player.Game.Load("mainMenu");
        player.Game.Frames(5);
        Assert.Equal(0, done);
        // Instance is now the new menu's, so this question is answered.
        Check(SceneMainMenu.Instance);
        player.Game.Frames(3);
        Assert.Equal(1, done);
    }

    /// <summary>Whatever comes instead of the time.</summary>
    [Theory]
    [InlineData("")]
    [InlineData("<html>Welcome to the hotel's network</html>")]
    [InlineData("""{"er":401,"ti":"20260105120000"}""")]
    public void Without_the_servers_word_the_player_is_told(string reply)
    {
        using var player = Player.InMenu();
        // The last of the replies holds a readable time, but its code isn't 200, so it mustn't
        // count either.
        Web.Answer(Routes.Time.Path, Reply.Of(reply));
        Check(SceneMainMenu.Instance);
        player.Game.Frames(3);
        Assert.Equal((0, Localize.Text("internet_required")), (done, Notice.txtDes.Text));
    }
}
