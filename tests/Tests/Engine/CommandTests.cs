/// <summary>
/// Runs typed lines through Commands.Run and compares what the game logs. Harness and Window offer
/// methods marked as commands, yet stand in no scene, so the lines must work without them. A posted
/// line is run by the next frame, which is why the tests step frames before reading the log.
/// </summary>
public class CommandTests
{
    enum Ban { Off, On }

    class Harness : Component
    {
        int calls;

        [Command]
        string BanPlayer(int id, Ban ban, string reason = "none") => $"{id} {ban} ({reason}), call {++calls}";

        /// <summary>
        /// Has no yield, so it throws at the call itself and not at a first step.
        /// </summary>
        [Command]
        static IEnumerator<Wait> FillArena() => throw new InvalidOperationException("no arena");
    }

    class Window : Component
    {
        /// <summary>
        /// Stays null here, so OnFrame would throw if it ever ran; the test's log of just one line
        /// shows that it doesn't.
        /// </summary>
        public SceneObject frame = null!;

        [Command]
        string AddCoins(int coins) => $"+{coins}";

        protected override void OnFrame(float dt) => frame.On = true;
    }

    /// <summary>
    /// Case and extra spaces don't matter, and the last text parameter takes all remaining words.
    /// Too few words give the usage, with optional parameters in square brackets.
    /// </summary>
    [Theory]
    [InlineData("BanPlayer 7 on", "Info: 7 On (none), call 1")]
    [InlineData(" banplayer  7 off rude words ", "Info: 7 Off (rude words), call 1")]
    [InlineData("BanPlayer 7", "Info: BanPlayer <id> <ban> [reason]")]
    [InlineData("BanPlayer you on", "Exception: FormatException")]
    [InlineData("FillArena", "Exception: InvalidOperationException: no arena")]
    [InlineData("help", "Info: Commands:\n")]
    [InlineData("", "")]
    public void A_line_calls_a_method(string line, string answer)
    {
        using var game = Inline.Scene();
        game.Expect("Exception");
        var log = game.Listen();
        game.Application.Post(() => Commands.Run(line));
        Assert.Empty(log);
        game.Frames(1);
        Assert.StartsWith(answer, string.Join('|', log));
    }

    /// <summary>Somebody asks for gold in a fight, where the menu's bar isn't.</summary>
    [Fact]
    public void A_window_that_isnt_there_answers_and_leaves_nothing_behind()
    {
        using var game = Inline.Scene();
        var log = game.Listen();
        game.Application.Post(() => Commands.Run("AddCoins 5"));
        game.Frames(3);
        Assert.Equal(["Info: +5"], log);
        // Hidden ones are searched too, so a window merely switched off would be found.
        Assert.Empty(Scenes.FindAll<Window>(hidden: true));
    }
}
