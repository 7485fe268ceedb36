/*
 * Draws reward pieces on a plain block, without a menu or a battle around them. Each look first
 * builds its interface, then brings up the services, and only then finds the components in the
 * scene and fills them with items. A few frames at the end let the result settle before the game
 * is handed back to be drawn. Parts and Info share one sample offer, while Icons has a longer list
 * of its own.
 */
using Content;

/// <summary>What offers show, and what a press tells about it.</summary>
static class RewardLooks
{
    /// <summary>
    /// Info takes the third item by its index, the 20 lanterns, so a change of order here changes
    /// that picture.
    /// </summary>
    static readonly Item[] Offer = [new(TypeResources.Resources, (int)TypeResourcesValue.Soul, 1500), new(TypeResources.Hero, 3, 1), new(TypeResources.Resources, (int)TypeResourcesValue.Lantern, 20)];

    [Look("reward-parts")]
    static Headless Parts()
    {
        var game = Show.Interface(() => [KitLooks.Block(0, 0, 1280, 720, 0x20306a), Content.Kit.Row(40, [.. Offer.Select(_ => Rewards.Part(out var _))])]);
        SceneLoadData.BringUpServices();
        // Parts and items are paired by position. The row was built with one part for each item of
        // the offer, so neither side runs short; Zip would silently drop a surplus.
        foreach (var (part, item) in Scenes.FindAll<ElementEndGame>().Zip(Offer)) part.FillData(0, item);
        game.Frames(3);
        return game;
    }

    [Look("reward-info")]
    static Headless Info()
    {
        var game = Show.Interface(() => [KitLooks.Block(0, 0, 1280, 720, 0x20306a), Assets.Get<SceneObject>("UI/GamePlay/PopupInfoItemEndGame")!]);
        SceneLoadData.BringUpServices();
        Scenes.Find<PopupInfoItemEndGame>()!.ShowInfoItemCoin(Offer[2]);
        game.Frames(40);
        return game;
    }

    /// <summary>Rewards as the menu shows them: few in the middle, many from the left.</summary>
    [Look("reward-icons")]
    static Headless Icons()
    {
        Item[] all =
        [
            new(TypeResources.Resources, (int)TypeResourcesValue.Gold, 12345), new(TypeResources.Resources, (int)TypeResourcesValue.Soul, 50), new(TypeResources.Hero, 1, 1),
            new(TypeResources.Resources, (int)TypeResourcesValue.Lantern, 20), new(TypeResources.Resources, (int)TypeResourcesValue.Stamina, 10), new(TypeResources.Random, 0, 1), new(TypeResources.Recipes, -3, 1),
        ];
        var game = Show.Interface(() => [KitLooks.Block(0, 0, 1280, 720, 0x20306a), Rewards.Icons(out _, 560).At(0, 120), Rewards.Icons(out _, 560).At(0, -120)]);
        SceneLoadData.BringUpServices();
        var lists = Scenes.FindAll<UIShowItemsData>();
        // The first list gets three of the seven items and the second gets all of them, which
        // shows both ways of laying out.
        lists[0].GenerateItems(new() { allItem = [.. all.Take(3)] });
        lists[1].GenerateItems(new() { allItem = [.. all] });
        game.Frames(3);
        return game;
    }
}
