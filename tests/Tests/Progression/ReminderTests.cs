/*
 * Moves the game's clock forward and reads in the log whether each reminder was shown or expired.
 * The constructor and Start set up a manager that keeps its reminders in a temporary file, and a
 * second Start on that file plays a restart of the program. Later moves the time and Run gives the
 * manager the frames to notice it, so a test needs both, in that order. Host.LiesAside says that
 * the player works in another window, and EnterMenu brings him to where a waiting reminder can be
 * read.
 */
using StandIns;

/// <summary>Reminders reach who is away, and leave in peace who plays.</summary>
public sealed class ReminderTests : IDisposable
{
    const string Stamina = "reminder_stamina", Gift = "reminder_gift";

    readonly Player player = Player.InMenu();
    readonly string file = Path.GetTempFileName();
    readonly List<string> log = [];

    public ReminderTests()
    {
        // Three days back, because on his first day a player is told nothing.
        GameCounter.Instance.FirstPlayTime = Clock.Local.AddDays(-3);
        Start();
    }

    public void Dispose()
    {
        // The game ends before its file is deleted.
        player.Dispose();
        File.Delete(file);
    }

    static NotificationManager Reminders => NotificationManager.Instance;
    static Host Host => Application.Current.Host;

    /// <summary>As the program does it, before the first frame.</summary>
    void Start()
    {
        Log.Written.Add(entry => log.Add(entry.Text));
        // Reminders looks up the instance at each use, so the next line doesn't hold on to the
        // destroyed one. The file is handed over before any frame runs.
        Reminders.Object.Destroy();
        Reminders.manager = new LocalReminders(file);
        player.Game.Run(2);
    }

    /// <summary>
    /// The space after the name matters: without it "reminder_offer" would also count the lines of
    /// "reminder_offer_ends". A line that doesn't say expired counts as shown, and the order is
    /// that of the log.
    /// </summary>
    string[] Ends(string text) => [.. log.Where(line => line.StartsWith($"The reminder {text} ")).Select(static line => line.Contains("expired") ? "expired" : "shown")];

    [Fact]
    public void What_was_missed_while_the_game_was_closed_comes_no_more()
    {
        // Two and a half days miss two daily gifts, hence two that expired and none shown below.
        player.Game.Later(TimeSpan.FromDays(2.5));
        player.Return();
        player.Hub.SelectPlayerStartGame(0);
        player.EnterMenu();
        Start();
        Assert.Equal(["expired", "expired"], Ends(Gift));
        Assert.Equal(8, Reminders.scheduled.Count);
    }

    /// <summary>Who plays sees the gift anyway. Who has left a window open, or a fight, reads it in the menu.</summary>
    [Theory]
    [InlineData("the menu")]
    [InlineData("the shop")]
    [InlineData("a fight")]
    public void Only_who_works_in_another_window_is_called_back(string left)
    {
        // A day and a half brings one gift, which expires because he is playing.
        player.Game.Later(TimeSpan.FromDays(1.5));
        player.Game.Run(5);
        Assert.Equal(["expired"], Ends(Gift));
        player.EnterMenu();
        if (left == "the shop") Navigator.OpenPopupAndCloseParent(TypeWindowInMainMenu.Shop);
        if (left == "a fight") player.Game.Load("gameplayPVEMode");
        Host.LiesAside = true;
        player.Game.Later(TimeSpan.FromDays(1));
        player.Game.Run(5);
        // Still the one from before: the second gift is due but waits, neither shown nor expired,
        // while he is away.
        Assert.Equal(["expired"], Ends(Gift));
        Host.LiesAside = false;
        player.Game.Run(5);
        // Back in the menu he is told at once. From the shop or the fight nothing may come until
        // he enters the menu.
        if (left != "the menu")
        {
            Assert.Equal(["expired"], Ends(Gift));
            player.EnterMenu();
            player.Game.Run(5);
        }
        Assert.Equal(["expired", "shown"], Ends(Gift));
    }

    /// <summary>Whoever was called, and has taken the reminder back before he could read it, is left in peace again.</summary>
    [Fact]
    public void A_call_ends_with_its_reminder()
    {
        // Some stamina has to be missing, or there would be no time until it is full.
        player.Hub.SubStatmina(6, "", "");
        player.Game.Run(1);
        // The open shop keeps the stamina reminder waiting after he returns, which leaves time to
        // take it back.
        Navigator.OpenPopupAndCloseParent(TypeWindowInMainMenu.Shop);
        Host.LiesAside = true;
        player.Game.Later(player.Hub.TimeToFullStamina);
        player.Game.Run(3);
        Host.LiesAside = false;
        player.Hub.IsEnableNotiFullStamina = false;
        Reminders.FollowSettings();
        player.Game.Run(3);
        player.EnterMenu();
        // The gift that comes now must expire as for anyone who plays; had the call outlived its
        // reminder, it would be shown.
        player.Game.Later(TimeSpan.FromDays(1.5));
        player.Game.Run(5);
        Assert.Equal(["expired"], Ends(Gift));
    }

    /// <summary>The menu hands him the gift before a quiet moment comes.</summary>
    [Fact]
    public void Who_has_taken_his_gift_is_not_told_of_it()
    {
        player.Game.Load("gameplayPVEMode");
        Host.LiesAside = true;
        // He is away in a fight, so the gifts that fall due are held back, not expired, and
        // nothing is in the log yet.
        player.Game.Later(TimeSpan.FromDays(2.5));
        player.Game.Run(3);
        Host.LiesAside = false;
        player.EnterMenu();
        // He takes the gift before the menu has run long enough to speak of it; the ten seconds
        // after that give it every chance.
        Navigator.OpenPopupAndCloseParent(TypeWindowInMainMenu.Event);
        player.Game.Press("Take it");
        player.EnterMenu();
        player.Game.Run(10);
        Assert.Empty(Ends(Gift));
    }

    /// <summary>Unless he doesn't want it, has spent it again before the menu could say so, or plays for the first day.</summary>
    [Theory]
    [InlineData(true, false, false, 1)]
    [InlineData(false, false, false, 0)]
    [InlineData(true, true, false, 0)]
    [InlineData(true, false, true, 0)]
    public void Full_stamina_is_told_in_the_menu(bool isWanted, bool spendsAgain, bool isNew, int told)
    {
        if (isNew) GameCounter.Instance.FirstPlayTime = Clock.Local;
        player.Hub.IsEnableNotiFullStamina = isWanted;
        player.Hub.SubStatmina(6, "", "");
        // Read before the clock moves, as it is the time still missing at this moment.
        var wait = player.Hub.TimeToFullStamina;
        player.Game.Run(1);
        // An open notice keeps the menu from telling him, so there is time to spend the stamina
        // again before it closes.
        if (spendsAgain) PopupManager.Instance.OpenNotification("");
        player.Game.Later(wait);
        player.Game.Run(3);
        // Makes sure that the stamina was really full, so that a count of 0 can't come from too
        // short a wait.
        Assert.True(player.Hub.IsFullStamina());
        if (spendsAgain) player.Hub.SubStatmina(6, "", "");
        PopupManager.Instance.CloseNotificationPopUp(isImidiate: true);
        player.Game.Run(5);
        Assert.Equal(told, Ends(Stamina).Length);
    }

    [Fact]
    public void What_the_settings_switch_off_is_taken_back_at_once()
    {
        player.Hub.SubStatmina(6, "", "");
        Navigator.OpenPopupAndCloseParent(TypeWindowInMainMenu.Setting);
        player.Game.Run(1);
        Assert.Contains(Reminders.scheduled, static reminder => reminder.Text == Stamina);
        // No frame runs between the switch and the check, so the reminder must go within the click
        // itself.
        Menu.controlUISetting!.btnNotiFullStamina!.Flip();
        Assert.DoesNotContain(Reminders.scheduled, static reminder => reminder.Text == Stamina);
    }

    /// <summary>The costumes come two weeks after his first start, even while he is looking at the menu.</summary>
    [Fact]
    public void Offers_are_told_when_they_begin_and_before_they_end()
    {
        // None opens by itself now.
        Preferences.Set("OfferOpenedByItself", UtilityGame.ConvertTimeToString(Today.Now));
        var way = Menu.controlPanelRight.buttons[TypeWindowInMainMenu.LimitedOffer].Object;
        // The first start lies two weeks back less 20 seconds, so the offers are closed now and
        // begin within the 30 seconds run below.
        player.Hub.dataCreatePlayer!.firstTimeEnterGame = new(Today.Now.AddDays(-14).AddSeconds(20));
        Menu.BeginOffers();
        Assert.False(way.On);
        player.Game.Run(30);
        Assert.True(way.On);
        Assert.Equal(["shown"], Ends("reminder_offer"));

        Navigator.OpenPopupAndCloseParent(TypeWindowInMainMenu.LimitedOffer);
        player.EnterMenu();
        // After 44 hours it is too early for the last call; with the 1.5 below, 45.5 in all, it is
        // due.
        player.Game.Later(TimeSpan.FromHours(44));
        player.Game.Run(5);
        Assert.Empty(Ends("reminder_offer_ends"));
        player.Game.Later(TimeSpan.FromHours(1.5));
        player.Game.Run(5);
        // Other reminders are set anew meanwhile.
        player.Hub.SubStatmina(6, "", "");
        // Setting other reminders anew must not bring this one a second time, so exactly one is
        // expected.
        player.Game.Run(10);
        Assert.Equal(["shown"], Ends("reminder_offer_ends"));
    }
}
