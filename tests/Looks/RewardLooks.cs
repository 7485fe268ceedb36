/*
 * Shows the items of one offer on a plain backdrop, as a row of parts or as the card that explains
 * one of them, bringing up the services before either is filled.
 */
using Content;

/// <summary>What offers show, and what a press tells about it.</summary>
static class RewardLooks
{
    /// <summary>
    /// The order counts: Parts fills its row in this order, and Info explains the item at index 2,
    /// the 20 lanterns.
    /// </summary>
    static readonly Item[] Offer = [new(TypeResources.Resources, (int)TypeResourcesValue.Soul, 1500), new(TypeResources.Hero, 3, 1), new(TypeResources.Resources, (int)TypeResourcesValue.Lantern, 20)];

    [Look("reward-parts")]
    static Headless Parts()
    {
        var game = Show.Interface(() => [KitLooks.Block(0, 0, 1280, 720, 0x20306a), Content.Kit.Row(40, [.. Offer.Select(_ => Rewards.Part(out var _))])]);
        SceneLoadData.BringUpServices();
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
}
