/// <summary>The windows that every scene may open.</summary>
static class PopupLooks
{
    /// <summary>
    /// Starts a game of its own, loads the loading scene and gives it 140 frames before the popup
    /// manager is used. The callback then opens one window, which gets 40 frames to settle.
    /// </summary>
    static Headless Open(Action<PopupManager> open)
    {
        var game = Headless.Start(1, [.. GameContent.Sources]);
        game.Load(nameof(NameScene.loadingMenu));
        game.Frames(140);
        open(PopupManager.Instance);
        game.Frames(40);
        return game;
    }

    /// <summary>
    /// Shared by both turn looks, which may be drawn in parallel; its two callbacks do nothing, so
    /// neither look changes anything through them.
    /// </summary>
    static readonly TurnSale Turns = new(new(TypeResourcesValue.Soul, 50), 1, 9999, static _ => { }, "look", static () => { });

    [Look("buy-turn")]
    static Headless BuyTurn() => Open(popups =>
    {
        popups.OpenBuyTurn(Turns);
        // The popup is reached through the manager only after OpenBuyTurn, and two increments show
        // it with a changed amount.
        popups.popupBuyTurn!.Inc();
        popups.popupBuyTurn.Inc();
    });

    [Look("buy-turn-video")]
    static Headless BuyTurnByVideo() => Open(static popups => popups.OpenBuyTurnHaveAds(Turns));

    [Look("buy-items")]
    static Headless BuyItems() => Open(popups => popups.OpenBuyItems(TypeResources.Resources, (int)TypeResourcesValue.Soul, 100));

    [Look("info")]
    static Headless Info() => Open(popups =>
    {
        popups.UpdateInfo(Localize.Text("notification_skip_battle_info"), Localize.Text("notification_skip_pve"), 50);
        popups.OpenInfo();
    });

    [Look("big-info")]
    static Headless BigInfo() => Open(popups =>
    {
        // Joins tip_0 to tip_9 with line breaks, ten texts in all, which gives the big window a
        // long body to hold.
        var rules = string.Join("\n", Enumerable.Range(0, 10).Select(tip => Localize.Text($"tip_{tip}")));
        popups.UpdateBigInfo(Localize.Text("guide"), rules, 19);
        popups.OpenBigInfo();
    });

    [Look("welcome")]
    static Headless Welcome() => Open(_ => Scenes.Find<ControlUILoadingScene>()!.OpenWellComePopUp());
}
