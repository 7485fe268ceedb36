/// <summary>A stage that is known by heart.</summary>
static class SkipLooks
{
    /// <summary>Before the first skip, after ten, and with nothing left for today.</summary>
    [Look("skip-battle")]
    static Image Skips() => Sheet.Of([Skip(2), Skip(5, 1), Skip(7, 1, 1, 1, 1, 1), Skip(14, 10)], 2);

    static Image Skip(int stage, params int[] orders)
    {
        var game = MainMenuLooks.Start(20);
        // A stock of 50 covers the largest order here, which is 10.
        Ledger.AddResource(TypeResources.Resources, (int)TypeResourcesValue.Skip, 50);
        var menu = SceneMainMenu.Instance.controlsUI;
        Navigator.OpenPopupAndCloseParent(TypeWindowInMainMenu.MapSelect);
        menu.controlMapLevel!.LoadMap(0);
        menu.controlMapLevel!.itemLevel[stage].ClickStart();
        game.Frames(30);
        menu.controlRequestMap!.SkipButtonOnClick();
        game.Frames(40);
        var window = menu.controlUISkipBattle!;
        // The pattern fits a single order above 5, so only Skip(14, 10). The limit is raised for
        // it before SkipExecute; five orders of 1 keep to the usual limit. With no orders the
        // window stays as it opened.
        if (orders is [> 5]) window.stage.maxSkip = 20;
        foreach (var order in orders) window.SkipExecute(order);
        game.Run(0.2);
        return game.CaptureAndEnd(1280, 720);
    }
}
