/*
 * Shows the pages of the winter stall where coins and keys are spent: the wheel, the chest and the
 * shop. LongNightLooks.Open brings the game to a page with its coins already given, and the looks
 * here add what they lack, press a button and let some seconds pass. Later looks build on earlier
 * ones, so a change to Wheel, WinterChest or Stall shows in those too.
 */
using static Game.UiTabNoel;

/// <summary>What the coins of the Long Night are good for.</summary>
static class WinterStallLooks
{
    [Look("winter-wheel")]
    static Headless Wheel() => LongNightLooks.Open(Spin);

    [Look("winter-wheel-turns")]
    static Headless Turns() => Turn(1.5);

    [Look("winter-wheel-prize")]
    static Headless Prize() => Turn(7);

    static Headless Turn(double seconds)
    {
        var game = Wheel();
        Scenes.Find<TabSpin>()!.OnClickSpin();
        game.Run(seconds);
        return game;
    }

    [Look("winter-chest")]
    static Headless WinterChest()
    {
        var game = LongNightLooks.Open(Chest);
        Ledger.AddResource(TypeResources.KeyItem, LongNight.Key, 12);
        // The keys came after the page was opened, so it has to be told to count them again.
        Scenes.Find<TabChest>()!.Refresh();
        game.Run(0.5);
        return game;
    }

    [Look("winter-chest-open")]
    static Headless Opened()
    {
        var game = WinterChest();
        Scenes.Find<TabChest>()!.OpenMulti();
        game.Run(4);
        return game;
    }

    [Look("winter-stall")]
    static Headless Stall() => LongNightLooks.Open(Shop);

    /// <summary>A costume for somebody else.</summary>
    [Look("winter-stall-asks")]
    static Headless StallAsks()
    {
        var game = Stall();
        Ledger.AddResource(TypeResources.Resources, (int)TypeResourcesValue.EventCoin, 1000);
        // The thousand coins come on top of the 460 from Open. The first row that sells a skin is
        // clicked; if none does, the look fails here.
        Scenes.FindAll<ItemUIShopEvent>().Find(static row => row.goods.Reward.type == TypeResources.Skin)!.OnClickBuyItem();
        game.Run(1);
        return game;
    }

    /// <summary>He owns what nobody can have twice.</summary>
    [Look("winter-stall-later")]
    static Headless StallLater()
    {
        // It starts at the wheel on purpose: the shop is focused only when the pet, the skin and
        // the three purchases are entered.
        var game = Wheel();
        Hub.SetPetSupportOwned(8);
        Hub.SetSkinOwned(1, 7);
        for (var times = 0; times < 3; times++) WinterGoods.AddNoelShopItemBuyTime(7);
        SceneMainMenu.Instance.controlsUI.controlNoel!.controlUiTab.Focus(Shop);
        game.Run(1);
        return game;
    }
}
