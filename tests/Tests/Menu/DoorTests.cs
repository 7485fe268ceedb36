/*
 * Drives the side windows of the main menu by keys and checks which one is open. Start builds a
 * game with plain windows for three doors and the mail, makes a hero and loads the menu; each test
 * then sends keys and reads Navigator. Next goes round Update, Skill, Shop and back to Update, and
 * Previous starts from Shop.
 */
using static Game.TypeWindowInMainMenu;

/// <summary>The doors stay while one of their windows is open.</summary>
public class DoorTests
{
    sealed class Window : AnimatorPanel;

    static Headless Start()
    {
        var game = Headless.Start(1, [new Inline(
            ("UI/Update", () => Kit.SideWindow(new Window(), "gear")),
            ("UI/Skill", () => Kit.SideWindow(new Window(), "skills")),
            ("UI/Shop", () => Kit.SideWindow(new Window(), "shop")),
            ("UI/Mail", () => Kit.Window(new Window(), "shop", 400, 300))), .. GameContent.Sources]);
        SceneLoadData.BringUpServices();
        Player.GiftsOpen(false);
        // The hero must exist and be chosen before the menu is loaded.
        Hub.CreateHero(0, "Alden");
        Hub.SelectPlayerStartGame(0);
        game.Load("mainMenu");
        game.Run(1);
        return game;
    }

    /// <summary>E and Q turn to the next door and back, x goes back.</summary>
    [Theory]
    [InlineData("Next", Update)]
    [InlineData("Next Next", TypeWindowInMainMenu.Skill)]
    [InlineData("Next Next Next Next", Update)]
    [InlineData("Previous", Shop)]
    [InlineData("Next Next Next Previous", TypeWindowInMainMenu.Skill)]
    [InlineData("Next Next Next x", None)]
    [InlineData("Next Next Next Next Next Next x Next x", None)]
    public void Keys_go_from_door_to_door(string keys, TypeWindowInMainMenu open)
    {
        using var game = Start();
        foreach (var key in keys.Split(' ')) game.Keys(key);
        game.Run(0.5);
        var menu = SceneMainMenu.Instance;
        Assert.Equal(open, Navigator.currentWindow);
        // While a door is open the unlock button is gone and the figure stands further left, at
        // -5.5 instead of -2.5; both must return on closing.
        Assert.Equal(open == None, Scenes.Find<UnlockButtonControl>() != null);
        Assert.Equal(open == None ? -2.5f : -5.5f, menu.mainMenuController.MyController!.Object.Place.X, 0.01f);
    }

    [Fact]
    public void Whatever_opens_over_a_page_leads_back_to_it()
    {
        using var game = Start();
        game.Keys("Next");
        // One x must close the mail alone and leave the page under it open.
        Navigator.OpenPopupAndKeepParent(Mail);
        game.Keys("x");
        Assert.Equal(Update, Navigator.currentWindow);
    }
}
