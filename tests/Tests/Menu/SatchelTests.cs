/*
 * Checks which buttons the right bar of the main menu shows, what is left to the satchel, and how
 * the satchel leads to a window and back. Start brings up the services, creates and selects a
 * hero, loads the menu and then turns the bar's buttons off. A test turns on the buttons it needs
 * before it lays out the shelf or opens the satchel, because the result depends on which are on at
 * that moment. Bar reads the panel through SceneMainMenu.Instance, so it can be used only once the
 * menu is loaded.
 */
using Content;
using static Game.TypeWindowInMainMenu;

/// <summary>However much there is to do, the right bar stays short.</summary>
public class SatchelTests
{
    static ControlUIPanelRight Bar => SceneMainMenu.Instance.controlsUI.controlPanelRight;

    /// <summary>
    /// The services must be up before a hero is created, and the hero selected before the menu
    /// loads. The caller disposes of the game.
    /// </summary>
    static Headless Start()
    {
        var game = Headless.Start(1, [.. GameContent.Sources, new AllWindows()]);
        SceneLoadData.BringUpServices();
        Hub.CreateHero(0, "Alden");
        Hub.SelectPlayerStartGame(0);
        game.Load("mainMenu");
        game.Run(0.5);
        // Whatever the menu has turned on by itself goes off here, after its first half second, so
        // that a test sees only the buttons it chose.
        foreach (var button in Bar.buttons.Values) button.Object.On = false;
        return game;
    }

    /// <summary>
    /// Looks the dictionary up backwards, from button to key. First throws for a button that isn't
    /// among the values, which is why the satchel's own tile is told apart before this is called.
    /// </summary>
    static string Name(ButtonWithNotification button) => Bar.buttons.First(entry => entry.Value == button).Key.ToString();

    /// <summary>Each with the hours that are left of it.</summary>
    [Theory]
    [InlineData("", "")]
    [InlineData("Costume Rebirth", "Costume Rebirth")]
    [InlineData("Costume Rebirth Event LimitedEvent:9 LimitedShop:2 Facebook", "Event Costume Rebirth Facebook LimitedEvent LimitedShop")]
    [InlineData("Costume Rebirth Accessories LimitedEvent:9 LimitedShop:2 Event NewJourneyPopup:150", "Event NewJourneyPopup Accessories LimitedShop LimitedEvent 2 more")]
    [InlineData("Costume Rebirth Event LimitedEvent:9 LimitedShop:2 Facebook StarterPackage:5", "Event LimitedShop StarterPackage LimitedEvent Costume 2 more")]
    [InlineData("Costume Rebirth Event NoelEvent:440 LimitedShop:2 Facebook LimitedEvent:9", "Event NoelEvent LimitedShop LimitedEvent Costume 2 more")]
    public void What_ends_soonest_stands_in_the_bar(string features, string shown)
    {
        using var game = Start();
        foreach (var feature in features.Split(' ', StringSplitOptions.RemoveEmptyEntries))
        {
            // "LimitedEvent:9" becomes the window and 9 hours, while "Costume" has no colon and
            // gets 0. The hours reach only buttons that can show a time.
            var (window, hours) = feature.Split(':') is [var name, var time] ? (Enum.Parse<TypeWindowInMainMenu>(name), int.Parse(time)) : (Enum.Parse<TypeWindowInMainMenu>(feature), 0);
            var button = Bar.buttons[window];
            button.Object.On = true;
            if (button is ButtonWithNotificationAndTime timed) timed.ShowRemaining(TimeSpan.FromHours(hours));
        }
        Bar.shelf.LayOut();
        // The order of the children is the order in the expected string, and the satchel
        // contributes its count text instead of a name. In the fourth row seven features are on:
        // five are named, and Costume and Rebirth make up "2 more". The third row has six, and all
        // of them fit without a satchel.
        var tiles = Bar.shelf.bar.Children.Where(tile => tile.On).Select(tile => tile.Get<ButtonWithNotification>()!)
            .Select(button => button == Bar.shelf.satchel ? Bar.shelf.count.Text : Name(button));
        Assert.Equal(shown, string.Join(' ', tiles));
    }

    [Fact]
    public void The_satchel_shows_all_and_leads_there()
    {
        using var game = Start();
        // Three buttons that end up in two groups of the satchel. The dots are set before it
        // opens, on the first two only, and the tiles must repeat them in the same order.
        foreach (var window in (TypeWindowInMainMenu[])[Costume, Rebirth, NoelEvent]) Bar.buttons[window].Object.On = true;
        Bar.buttons[Rebirth].notification.On = true;
        Bar.buttons[Costume].notification.On = true;
        Bar.OpenSatchel();
        game.Frames(5);
        var satchel = Scenes.Find<ControlUISatchel>()!;
        var tiles = satchel.Object.AllBelow<SatchelTile>();
        Assert.Equal([Costume, Rebirth, NoelEvent], tiles.Select(tile => tile.window));
        Assert.Equal([true, true, false], tiles.Select(tile => tile.dot.On));
        Assert.Equal(2, satchel.groups.Count(group => group.Object.On));
        // The second tile is Rebirth, and the same tile must have the focus again after the way
        // back.
        tiles[1].Press();
        game.Frames(2);
        Assert.Equal(Rebirth, Navigator.currentWindow);
        Assert.False(satchel.IsOpened, "its edges look out behind the window");
        game.AwaitKeys();
        Controls.Tap(Controls.Back);
        game.Run(1);
        Assert.Equal(Satchel, Navigator.currentWindow);
        Assert.True(satchel.IsOpened);
        Assert.Equal(tiles[1].Get<TapArea>(), Focus.Leading?.Target);
    }

    /// <summary>Their cards show no minutes either, as their heroes fight alone anyway.</summary>
    [Fact]
    public void Members_are_promised_no_minutes_of_automatic_play()
    {
        using var game = Start();
        Hub.isActiveAutoMode = true;
        Bar.buttons[AdsRewardMain].Object.On = true;
        Bar.OpenSatchel();
        game.Run(1);
        // The expected text goes through Localize, so the check doesn't depend on the wording.
        // Only AdsRewardMain is on, and auto mode was set before the satchel opened.
        Assert.Equal(Localize.Text("postcard_brings"), Scenes.Find<ControlUISatchel>()!.about.Text);
    }
}
