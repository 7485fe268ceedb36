/// <summary>The thief of a land has fallen.</summary>
static class LandEndLooks
{
    [Look("land-end")]
    static Headless First() => End(0);

    [Look("land-end-last")]
    static Headless Last() => End(5);

    [Look("land-end-hard")]
    static Headless Hard() => End(2, TypeLevelMap.Hard);

    [Look("land-end-hell")]
    static Headless Hell() => End(5, TypeLevelMap.Hell);

    /// <summary>
    /// The lands are played in parallel, and AsOrdered still lays them out from 0 to 5.
    /// </summary>
    [Look("land-ends")]
    static Image All() => Sheet.Of([.. Enumerable.Range(0, 6).AsParallel().AsOrdered().Select(land => End(land).CaptureAndEnd(1280, 720))], 2);

    /// <summary>How the light comes back.</summary>
    [Look("land-end-course")]
    static Image Course() => End(0, seconds: 0.1f).Strip(12, 0.42, 3);

    [Look("land-end-keys")]
    static Headless ByKeys()
    {
        var game = End(1);
        Controls.Tap(Controls.Left);
        game.Frames(30);
        return game;
    }

    [Look("land-end-tall")]
    static Image Tall() => MainMenuLooks.Shape(End(3), 960);

    [Look("land-end-wide")]
    static Image Wide() => MainMenuLooks.Shape(End(3), 1680);

    /// <summary>
    /// The window gets 5 seconds unless told otherwise. Course passes 0.1, so that its strip starts
    /// while the light is still on its way.
    /// </summary>
    static Headless End(int land, TypeLevelMap difficulty = TypeLevelMap.Normal, float seconds = 5)
    {
        var game = CampaignStage.Enter(land, 14);
        // The roads up to and including the asked difficulty are filled before the window shows.
        // Land 2 gives stages 0 to 44 on each of them; number 31 is land 2, stage 1. Numbers 3,
        // 10, 17 and so on get a 2 instead of a 3, so the results are mixed.
        foreach (var road in UtilityGame.listTypeMap.Where(road => road <= difficulty))
            for (var stage = 0; stage < 15 * (land + 1); stage++)
                MapLevelManager.Instance.DoneLevelStateGame(road, stage / 15, stage % 15, stage % 7 == 3 ? 2 : 3, 60, 60, 0, 0);
        PopupManager.Instance.GetPoup<LandEnd>(PopupType.LandEnd)!.Show(difficulty, land);
        game.Run(seconds);
        return game;
    }
}
