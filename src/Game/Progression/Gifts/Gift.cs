using static Game.TypeResources;

namespace Game;

/// <summary>Hands out what the player gets for coming, staying and coming back.</summary>
public static class Gift
{
    /// <summary>A key to the best chest, for a player who has the companion already.</summary>
    static readonly Item InsteadOfCompanion = new(KeyItem, 4, 1);

    /// <summary>The gift as this player gets it. Potions go to the modes that have a stock of them.</summary>
    public static ItemGroup Of(params IEnumerable<Item> rewards) => new()
    {
        allItem = [.. rewards.Where(item => item.type != PowerUp).Select(For)],
        pu = rewards.Where(item => item.type == PowerUp).Sum(item => item.value),
    };

    public static Item For(Item reward) =>
        reward.type == PetSupport && Hub.dataCreatePlayer!.ownedPetSupport.Contains(reward.id)
            ? new(InsteadOfCompanion)
            : reward;

    /// <summary>
    /// Hands out the gift and marks it as taken, in one save. False while it can't be granted: then it still waits.
    /// </summary>
    public static bool Take(ItemGroup gift, string source, string sourceId, Action mark)
    {
        if (!Ledger.ReceiveItem(gift, source, sourceId, isBuy: false)) return false;
        mark();
        return true;
    }

    /// <summary>Shows what the player has got, over the window that gave it.</summary>
    /// <param name="seen">Runs when he has seen it.</param>
    public static void Tell(ItemGroup gift, string title, Action? seen = null, IReadOnlyList<OtherReward>? besides = null)
    {
        var told = new ItemDataPost(
            gift, Localize.Text(title), UtilityGame.NotificationRecieved, isKeepParent: true, isShowSkinOfAllHero: true, besides: besides);
        if (seen == null) Hub.PostEvent(EventID.ReceiveItemData, told);
        else Menu.rewardItems?.Open(told, seen);
    }
}
