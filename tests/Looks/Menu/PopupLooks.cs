/// <summary>The windows that every scene may open.</summary>
static class PopupLooks
{
    static Headless Open(Action<PopupManager> open)
    {
        var game = Headless.Start(1, [.. GameContent.Sources]);
        game.Load(nameof(NameScene.loadingMenu));
        game.Frames(140);
        open(PopupManager.Instance);
        game.Frames(40);
        return game;
    }

    static void SellTurns(Action<TypeResources, int, int, int, int, Action<int>, string> open) =>
        open(TypeResources.Resources, (int)TypeResourcesValue.Soul, 50, 1, 9999, _ => { }, "look");

    [Look("buy-turn")]
    static Headless BuyTurn() => Open(popups =>
    {
        SellTurns(popups.OpenBuyTurn);
        popups.popupBuyTurn!.Inc();
        popups.popupBuyTurn.Inc();
    });

    [Look("buy-turn-video")]
    static Headless BuyTurnByVideo() => Open(popups => SellTurns(popups.OpenBuyTurnHaveAds));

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
        var rules = string.Join("\n", Enumerable.Range(0, 10).Select(tip => Localize.Text($"tip_{tip}")));
        popups.UpdateBigInfo(Localize.Text("guide"), rules, 19);
        popups.OpenBigInfo();
    });

    [Look("welcome")]
    static Headless Welcome() => Open(_ => Scenes.Find<ControlUILoadingScene>()!.OpenWellComePopUp());
}
