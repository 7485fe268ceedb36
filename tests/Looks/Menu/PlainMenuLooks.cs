/// <summary>The menu in its plainest form.</summary>
static class PlainMenuLooks
{
    [Look("plain-menu-skill")]
    static Headless Skills() => Enter("skill");

    [Look("plain-menu-upgrade")]
    static Headless Hero() => Enter("upgrade");

    [Look("plain-menu-setting")]
    static Headless Player() => Enter("setting");

    [Look("plain-menu-card")]
    static Headless Card()
    {
        var game = Enter("shop");
        // Works on the shop page that Enter has selected and given half a second, so it has to
        // come after it.
        Scenes.Find<ControlUIPlainMenu>()!.AboutSurvival();
        game.Run(0.5);
        return game;
    }

    /// <summary>
    /// Opens the plain menu over the started main menu and selects a page by name. The controller's
    /// Instance must exist before Select, hence the wait in between.
    /// </summary>
    static Headless Enter(string page)
    {
        var game = MainMenuLooks.Start(stages: 11);
        Developer.Open("UI/PlainMenu");
        game.Run(0.5);
        UiMainMenuController.Instance.controller.Select(page);
        game.Run(0.5);
        return game;
    }
}
