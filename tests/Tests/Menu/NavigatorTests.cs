/*
 * Tests how Navigator opens, replaces, hides and closes the windows of the main menu, and where
 * the back key leads from them. Start loads the menu with four simple windows, Go plays a script
 * of steps on it, and Open puts the outcome into one line for comparison. The last test takes a
 * Player instead. Navigator is static, so a game must be running before any of these helpers is
 * used.
 */
using static Game.TypeWindowInMainMenu;

/// <summary>The ways between the windows of the main menu.</summary>
public class NavigatorTests
{
    /// <summary>
    /// Notes what Navigator does with it: Filled counts the openings, Refused the back keys that
    /// reach it while Busy forbids closing.
    /// </summary>
    sealed class Page : AnimatorPanel
    {
        public bool Busy;
        public int Refused, Filled;

        public override bool CanClose => !Busy;
        public override void ProcessBackButton() => Refused++;
        protected override void OnOpen() => Filled++;
    }

    /// <summary>
    /// Has another base than Page, so the rows with Credit show that the ways hold for this kind of
    /// panel too.
    /// </summary>
    sealed class Still : StaticPanel;

    static Headless Start()
    {
        var game = Headless.Start(1, [new Inline(
            ("UI/Shop", () => Kit.Window(new Page(), "Shop", 400, 300)),
            ("UI/Mail", () => Kit.Window(new Page(), "Mail", 400, 300)),
            ("UI/Skill", () => Kit.Window(new Page(), "Skills", 400, 300)),
            ("UI/Credit", () => Kit.Window(new Still(), "Credits", 400, 300))), .. GameContent.Sources]);
        // The value is not needed, but the access is: it asks for the popup manager before the
        // menu loads.
        _ = PopupManager.Instance;
        game.Load("mainMenu");
        return game;
    }

    /// <summary>
    /// Works for windows built as Page; Credit is a Still and cannot be asked for here.
    /// </summary>
    static Page Window(TypeWindowInMainMenu type) => Navigator.GetPanelControl<Page>(type)!;

    /// <summary>What is open, with the present one first.</summary>
    static string Open()
    {
        // False sorts before true, so the present window comes first and the others follow in the
        // order of the enum. If the present one is hidden, its name stands before the colon and is
        // missing after it.
        var open = Navigator.allController.Where(entry => entry.Value.IsOpened).Select(entry => entry.Key).OrderBy(type => type != Navigator.currentWindow).ThenBy(type => type);
        return $"{Navigator.currentWindow}: {string.Join(" ", open)}";
    }

    /// <summary>+ over the present window, > in its place, ! in the place of all; &lt; goes back, 0 closes all.</summary>
    static void Go(Headless game, string way)
    {
        foreach (var step in way.Split(' ', StringSplitOptions.RemoveEmptyEntries))
        {
            // Steps of one character, back and close all, carry no window.
            var type = step.Length > 1 ? Enum.Parse<TypeWindowInMainMenu>(step[1..]) : None;
            switch (step[0])
            {
                case '+': Navigator.OpenPopupAndKeepParent(type); break;
                case '>': Navigator.OpenPopupAndCloseParent(type); break;
                case '!': Navigator.OpenPopupAndCloseAllParentBefore(type); break;
                case '<':
                    // A window that has just come does not hear keys at once, so the press waits
                    // until it does.
                    game.AwaitKeys();
                    Controls.Tap(Controls.Back);
                    break;
                case '0': Navigator.CloseToNonePopup(); break;
            }
            game.Frames(20);
        }
    }

    /// <summary>
    /// A replaced window is closed but remembered. After "+Shop +Mail !Skill" Skill alone is open,
    /// the first way back opens Mail alone, and the second opens Shop. A window that is already
    /// present is not stacked again, so after four calls for Shop one step back leaves none.
    /// </summary>
    [Theory]
    [InlineData("+Shop", "Shop: Shop")]
    [InlineData("+Shop +Mail", "Mail: Mail Shop")]
    [InlineData("+Shop +Mail <", "Shop: Shop")]
    [InlineData("+Shop +Mail < <", "None: ")]
    [InlineData("+Shop >Mail", "Mail: Mail")]
    [InlineData("+Shop >Mail <", "Shop: Shop")]
    [InlineData("+Shop +Mail !Skill", "Skill: Skill")]
    [InlineData("+Shop +Mail !Skill <", "Mail: Mail")]
    [InlineData("+Shop +Mail !Skill < <", "Shop: Shop")]
    [InlineData("+Shop +Mail +Shop", "Shop: Shop Mail")]
    [InlineData("+Shop +Mail +Shop < <", "Shop: Shop")]
    [InlineData("+Shop +Mail +Shop 0", "None: ")]
    [InlineData("+Shop >Ladder < +Mail", "Mail: Mail Shop")]
    [InlineData("+Shop >Ladder < +Mail < <", "None: ")]
    [InlineData("+Shop +Shop >Shop !Shop <", "None: ")]
    [InlineData("+Shop +Credit", "Credit: Credit Shop")]
    [InlineData("+Shop +Credit <", "Shop: Shop")]
    [InlineData("+Shop >Credit <", "Shop: Shop")]
    public void Every_way_leads_back(string way, string after)
    {
        using var game = Start();
        Go(game, way);
        Assert.Equal(after, Open());
    }

    [Fact]
    public void What_was_to_happen_on_return_happens_once()
    {
        using var game = Start();
        var heard = "";
        Navigator.OpenPopupAndKeepParent(Shop, () => heard += "shop ");
        Navigator.OpenPopupAndCloseParent(Mail, () => heard += "mail ");
        // An action belongs to the window it was given with and runs when the player comes back to
        // that window. Closing Skill returns to Mail, and closing Mail returns to Shop.
        Go(game, "+Skill <");
        Assert.Equal("mail ", heard);
        Go(game, "<");
        Assert.Equal("mail shop ", heard);
        // Shop was closed for Mail and had to open again, while Mail stayed open beneath Skill and
        // was filled once.
        Assert.Equal((2, 1), (Window(Shop).Filled, Window(Mail).Filled));
    }

    [Fact]
    public void A_busy_window_stays()
    {
        using var game = Start();
        Go(game, "+Shop");
        Window(Shop).Busy = true;
        Go(game, "<");
        Assert.Equal(("Shop: Shop", 1), (Open(), Window(Shop).Refused));
    }

    [Fact]
    public void A_window_that_is_still_to_come_changes_nothing()
    {
        using var game = Start();
        Go(game, "+Shop >Achievement");
        Assert.Equal(("Shop: Shop", true), (Open(), PopupManager.Instance.IsNotificationOpening()));
        // A notice answers instead of the window, and Shop must not be entered as having come from
        // anywhere. The way back then closes the notice and leaves Shop open.
        Assert.Equal(None, Window(Shop).originPanelType);
        Go(game, "<");
        Assert.Equal("Shop: Shop", Open());
    }

    [Fact]
    public void A_hidden_window_is_back_after_the_notice()
    {
        using var game = Start();
        Go(game, "+Shop");
        Navigator.HideCurrentPanel();
        PopupManager.Instance.OpenNotification("Read this");
        // Hidden, Shop is still the present window but does not count as open.
        Assert.Equal("Shop: ", Open());
        Go(game, "<");
        Assert.Equal("Shop: Shop", Open());
    }

    [Fact]
    public void A_window_that_was_destroyed_is_made_anew()
    {
        using var game = Start();
        Go(game, "+Shop");
        var first = Window(Shop);
        // Must be set before the window closes, as it decides what closing does with it.
        first.isCanDestroyOnClose = true;
        Go(game, "<");
        first.ClearObject();
        Go(game, "+Shop");
        Assert.NotSame(first, Window(Shop));
        Assert.Equal("Shop: Shop", Open());
    }

    [Fact]
    public void Without_a_window_the_back_key_leaves_for_the_camp()
    {
        using var player = new Player();
        Controls.Tap(Controls.Back);
        // The wait is itself the check: the camp has to be the current scene within 30 seconds.
        player.Game.RunUntil(() => Scenes.Current == nameof(NameScene.SelectCharacter), 30);
    }
}
