/*
 * Checks that a chest, the smith and the table for two stop holding the player even when their
 * animation never reports that it has ended. A test opens the page, swaps the window's motion for
 * one from Forgetful, starts the action by keys and hands IsFreed a condition that is true while
 * the player is held. The swap has to come before the keys, or the real motion would play.
 */
using static Game.TypeResources;
using static InMenu;

/// <summary>Windows that keep the player while something moves. Here it moves, and then forgets to let him go.</summary>
public class FreeingTests
{
    const int Jewel = 7;

    static T Find<T>() where T : Component => Scenes.Find<T>()!;

    static Motion Forgetful(SceneObject on)
    {
        var motion = new Motion([.. ((string[])["open", "craft", "combine_success", "combine_fail"]).Select(state => new MotionState(state, 1))]);
        on.With(motion);
        return motion;
    }

    [Fact]
    public void A_chest_lets_the_player_go()
    {
        using var player = With(new Item(KeyItem, 0, 1));
        player.Jewels(() => Menu.controlAccessory!.OnClickTabChest());
        var window = Menu.openChestOpenUI!;
        window.openChest.motion = Forgetful(window.openChest.Object);
        player.Game.Keys("!");
        IsFreed(player, () => !window.CanClose);
        player.Game.Keys("!");
        Assert.False(window.IsOpened);
    }

    [Fact]
    public void The_smith_lets_the_player_go()
    {
        using var player = With(new(Recipes, Jewel, 1), new(Resources, Gold, 1_000_000));
        // Exactly the required count of each material, so that the first Enter finds a recipe that
        // can be made.
        foreach (var material in AccessoriesHelper.GetRecipesData(Jewel).materialsRequired) player.Ledger.AddResource(Materials, material.idMat, material.count);
        player.Jewels(() => Menu.controlAccessory!.OnClickTabCraft());
        var smith = Find<CraftAccessoriesController>();
        smith.anim = Forgetful(smith.Object);
        player.Game.Keys("! ! !");
        IsFreed(player, () => !smith.popupClaim.btnClaim.Object.On);
    }

    [Fact]
    public void The_table_for_two_lets_the_player_go()
    {
        using var player = With(new(Accessory, Jewel, 2), new(Resources, Gold, 1_000_000));
        player.Jewels(() => Menu.controlAccessory!.OnClickTabCombine());
        var table = Find<CombineAccessoryController>();
        table.anim = Forgetful(table.Object);
        player.Game.Keys("! ! ! !");
        IsFreed(player, () => table.block.On);
    }

    /// <summary>
    /// The condition is a function because it is read twice: still true after 1.2 seconds, false
    /// after 1.7.
    /// </summary>
    static void IsFreed(Player player, Func<bool> isKept)
    {
        player.Game.Run(1.2);
        Assert.True(isKept());
        player.Game.Run(0.5);
        Assert.False(isKept());
    }
}
