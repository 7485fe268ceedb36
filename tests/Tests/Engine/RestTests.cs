/// <summary>Hands that are busy with something else choose nothing in a window that opens by itself.</summary>
public class RestTests
{
    static Headless Start()
    {
        // "blow" stands outside both windows, as a button of the game itself. The Window starts
        // switched off and opens later.
        var game = Face.Show(
            Key("blow", 300, 0),
            new SceneObject("Menu", Key("open", 0, 200)).With(new Widget(), new Focus()),
            new SceneObject("Window", Key("yes", 0, 0)) { On = false }.With(new Widget(), new Reveal(), new Focus()));
        Face.Find<Button>("Menu/open").Clicked.Add(Open);
        // Longer than the second of waiting, so the Menu itself already listens to keys.
        game.Run(2);
        return game;
    }

    static SceneObject Key(string name, float x, float y)
    {
        var button = new Button();
        // Pressed buttons leave their names in the list of the running application, where the
        // tests look for "yes".
        button.Clicked.Add(() => Application.State<List<string>>().Add(name));
        return Face.Box(name, x, y, 100, 40).With(button);
    }

    static void Open() => Face.Find("Window").On = true;

    static void Click(Headless game, string button) => game.Tap(Face.Find<Widget>(button));

    static void Press(Headless game)
    {
        Controls.Tap(Controls.Confirm);
        game.Frames(2);
    }

    /// <summary>Keys wait for a second, but not where the player has asked for the window.</summary>
    [Theory]
    [InlineData("by itself", 0, false)]
    [InlineData("by itself", 0.9, false)]
    [InlineData("by itself", 1.1, true)]
    [InlineData("by a press", 0, true)]
    [InlineData("by a press that took a moment", 0, true)]
    [InlineData("by going back", 0, true)]
    public void Keys_wait_where_nobody_asked(string opens, double after, bool isHeard)
    {
        using var game = Start();
        switch (opens)
        {
            case "by a press": Press(game); break;
            // The press opens the Window at once, so it is closed again and reopened after 0.3
            // seconds, like one that needed time to load.
            case "by a press that took a moment":
                Press(game);
                Face.Find("Window").On = false;
                game.Run(0.3);
                Open();
                break;
            case "by going back":
                // Going back doesn't open anything here, so the Window is opened by hand one frame
                // later, while the press is still fresh.
                Controls.Tap(Controls.Back);
                game.Frames(1);
                Open();
                break;
            default: Open(); break;
        }
        game.Run(after);
        // Confirms in the Window. The times of 0.9 and 1.1 lie on either side of the second of
        // waiting.
        Press(game);
        Assert.Equal(isHeard, Told.Lines().Contains("yes", StringComparison.Ordinal));
    }

    /// <summary>Who only reads may click at once; who was just striking with the mouse may not.</summary>
    [Theory]
    [InlineData(false, 0.2, true)]
    [InlineData(true, 0.2, false)]
    [InlineData(true, 1.1, true)]
    public void The_mouse_waits_after_a_blow(bool strikes, double after, bool isHeard)
    {
        using var game = Start();
        // Without the Menu, the blow is the one click before the Window opens.
        Face.Find("Menu").On = false;
        if (strikes) Click(game, "blow");
        Open();
        // After a blow 0.2 seconds are too short and 1.1 are enough, while without one 0.2 will
        // do.
        game.Run(after);
        Click(game, "Window/yes");
        Assert.Equal(isHeard, Told.Lines().Contains("yes", StringComparison.Ordinal));
    }
}
