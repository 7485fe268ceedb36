using static Game.TypeResources;

namespace Game;

public partial class ItemAccessories
{
    /// <summary>What selling all of it gives: gold, or event coins while it is Christmas.</summary>
    public int GetGoldSell(TypeResources kind) => kind switch
    {
        Accessory => Worth(kind, level + 1),
        Recipes => Worth(kind, 1),
        _ when UtilityGame.IsItemInventory(kind) => Worth(kind, count),
        _ => 0,
    };

    int Worth(TypeResources kind, long times)
    {
        var gold = AccessoriesHelper.GetItemData(kind, idItem)!.priceSell.value * times;
        return (int)Math.Min(Hub.IsEndNoelEvent ? gold : gold / UtilityGame.RATE_GOLD_TO_EVENT_COIN, int.MaxValue);
    }
}
