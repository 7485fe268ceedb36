/// <summary>An evening in the arena.</summary>
static class ArenaLooks
{
    [Look("arena-hub")]
    static Headless Hub()
    {
        var game = Start();
        Navigator.OpenPopupAndCloseParent(TypeWindowInMainMenu.ArenaMode);
        game.Run(1);
        return game;
    }

    [Look("arena")]
    static Headless Board() => Enter(1280);

    [Look("arena-rules")]
    static Headless Rules()
    {
        var game = Enter(1280);
        Menu.controlUIPvpMainMenu!.RuleOnClick();
        game.Run(1);
        return game;
    }

    [Look("arena-gate")]
    static Headless Gate()
    {
        var game = Enter(1280);
        // Nobody knows yet where the server is.
        Config.Instance = null;
        Menu.controlUIPvpMainMenu!.OnClickFind();
        game.Run(1.5);
        return game;
    }

    [Look("arena-versus")]
    static Headless Versus() => Meet(1280);

    /// <summary>
    /// Meet sets the screen to this width, and the capture has to ask for the same one.
    /// </summary>
    [Look("arena-versus-wide")]
    static Image VersusWide() => Meet(1680).Application.Told().Capture(1680, 720);

    /// <summary>Neither bet can grow.</summary>
    [Look("arena-bets")]
    static Headless Bets()
    {
        var game = Meet(1280);
        // The money has to be there before the loop, which raises the gold bet until its button
        // goes off.
        Ledger.AddResource(TypeResources.Resources, (int)TypeResourcesValue.Gold, 1_000_000);
        var versus = Menu.controlUIPvpMainMenu!.controlVs;
        while (versus.btnAddBetGold.On) versus.AddBetGold();
        versus.AddBetSoul();
        game.Run(0.2);
        return game;
    }

    /// <summary>Who has no gold left for his bet.</summary>
    [Look("arena-shop")]
    static Headless Shop()
    {
        var game = Meet(1280);
        Menu.controlUIPvpMainMenu!.OpenShop();
        game.Run(1);
        return game;
    }

    /// <summary>The gate opens, and both run in.</summary>
    [Look("arena-meeting")]
    static Image Meeting()
    {
        var game = Enter(1280);
        Menu.controlUIPvpMainMenu!.OnClickFind();
        game.Run(0.3);
        return game.Strip(8, 0.15);
    }

    [Look("arena-prizes")]
    static Headless Prizes()
    {
        var game = Enter(1280);
        Menu.controlUIPvpMainMenu!.RewardPVPOnClick();
        game.Run(1);
        return game;
    }

    /// <summary>
    /// The session is changed after Start has updated the player's data and before the panel is
    /// calculated, so the panel meets the changed number. Enter would calculate the panel too
    /// early, which is why this look does it by itself.
    /// </summary>
    [Look("arena-week")]
    static Headless Week()
    {
        var game = Start();
        GameManager.Instance.currentDataPlayer!.sessionPVP = 1;
        Menu.controlUIPvpMainMenu!.CalculatorPanelPvpMainMenu();
        game.Run(4);
        return game;
    }

    /// <summary>
    /// Goes on from Enter: looks for an opponent, gives the meeting three seconds, and raises the
    /// gold bet once, so the looks built on it begin with a bet already placed.
    /// </summary>
    static Headless Meet(int width)
    {
        var game = Enter(width);
        Menu.controlUIPvpMainMenu!.OnClickFind();
        game.Run(3);
        Menu.controlUIPvpMainMenu.controlVs.AddBetGold();
        game.Run(0.5);
        return game;
    }

    static Headless Enter(int width)
    {
        var game = Start();
        // The width is set before the panel is calculated, so it opens at that size. The height
        // stays 720: 1280 makes 16:9, 1680 makes 21:9.
        Screen.Size = new(width, 720);
        Menu.controlUIPvpMainMenu!.CalculatorPanelPvpMainMenu();
        game.Run(3);
        return game;
    }

    /// <summary>
    /// FriendLooks starts from here too. The player is logged in and has his level and name before
    /// the old data are cleared and the new ones made, so that the update finds them.
    /// </summary>
    public static Headless Start()
    {
        var game = MainMenuLooks.Start(stages: 45);
        var hub = GameManager.Instance;
        (hub.dataCreatePlayer!.isLoggedGoogle, hub.dataCreatePlayer.idGoogle) = (true, "4711");
        hub.HeroLv.SetLevel(34);
        hub.currentDataPlayer!.lastLevelShow = 35;
        hub.currentDataPlayer.namePVP = "Traveller";
        hub.controlUpdatePlayerData.ClearOldData();
        hub.controlUpdatePlayerData.CheckAndUpdatePlayerData();
        game.Run(1);
        return game;
    }
}
