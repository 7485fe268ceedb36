/*
 * Console commands that look up a smith's table and do nothing when none fits. Making and
 * combining end in the tables' own Show, so their results appear as after a purchase.
 */
namespace Game;

/// <summary>For the developer console: what players never do at the smith's.</summary>
public sealed partial class CraftAccessoriesController
{
    [TesterCommand("makes what the smith's table shows, without price and materials")]
    static void ConsumeRecipe()
    {
        if (Scenes.Find<CraftAccessoriesController>() is { currentItem: { } recipe } table && Smith.ConsumeRecipe(recipe) is { } jewel)
            table.Show(jewel);
    }
}

/// <summary>The same where two jewels become one.</summary>
public sealed partial class CombineAccessoryController
{
    /// <summary>
    /// Counts only in the roll of JewelPair.Join: rate 0.5 with a share of 0.2 works up to 0.7,
    /// while the label keeps showing 0.5.
    /// </summary>
    float rateWatchVideo;

    [Command("combines the chosen pair for gold, after a question in a window of its own")]
    static void AskToCombine()
    {
        // Yes leads straight to Join, which still checks the table and takes the gold.
        if (Scenes.Find<CombineAccessoryController>() is { Pair: { Lost: not null } pair } table)
            Menu.controlNotificationCombine?.Init(Question(pair), () => table.Join(pair, pair.Price(TypeResourcesValue.Gold)), null, null, null);
    }

    [TesterCommand("lets combining work more often, by this share, until the menu is left")]
    static void RateWatchVideo(float share)
    {
        if (Scenes.Find<CombineAccessoryController>(hidden: true) is { } table) table.rateWatchVideo = share;
    }
}
