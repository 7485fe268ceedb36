using static Game.TypeWindowInMainMenu;

/// <summary>The way to a stage: the map of a land, and what a stage asks.</summary>
static class CampaignLooks
{
    [Look("campaign-map-new")]
    static Headless New() => Map(0);

    [Look("campaign-map")]
    static Headless Usual() => Map(11);

    /// <summary>The other lands, one below the other.</summary>
    [Look("campaign-lands")]
    static Image Lands() => Sheet.Of([.. Enumerable.Range(1, 5).Select(land =>
    {
        using var game = Map(15 * land + 7);
        return game.Capture();
    })], 1);

    [Look("stage-request")]
    static Headless Request() => Stage(11, 11);

    static Headless Map(int stages)
    {
        var game = MainMenuLooks.Start(stages);
        SceneMainMenu.Instance.controlsUI.controllerPanel.OpenPopupAndCloseParent(MapSelect);
        game.Frames(40);
        return game;
    }

    static Headless Stage(int stages, int stage)
    {
        var game = Map(stages);
        SceneMainMenu.Instance.controlsUI.controlMapLevel!.itemLevel[stage].ClickStart();
        game.Frames(40);
        return game;
    }
}
