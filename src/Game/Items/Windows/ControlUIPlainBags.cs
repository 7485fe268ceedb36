namespace Game;

/// <summary>
/// The bags in their plainest form: all that is in them at once. A press on a jewel leaves only what it could be combined with, the next
/// one brings the others back.
/// </summary>
public sealed class ControlUIPlainBags : AnimatorPanel
{
    const int LockedShown = 4;

    public GridAccessoriesController jewels = null!;
    public GridRecipeController recipes = null!;
    public GridMaterialController materials = null!;
    public GridSlotInventoryController places = null!;

    bool isNarrow;

    protected override void OnOpen()
    {
        jewels.onSelect = Choose;
        isNarrow = false;
        jewels.LoadAccessories(ignorMaxlevel: false);
        recipes.LoadItem();
        materials.LoadItem();
        var free = Math.Max(0, Bag.Accessories.Capacity - Bag.Accessories.Taken);
        places.LoadItem(free + Math.Min(LockedShown, Bag.Locked), free);
    }

    void Choose(ItemInventoryUI jewel)
    {
        isNarrow = !isNarrow;
        if (isNarrow) jewels.LoadAccessoriesBuyType(jewel, [jewel], ignorMaxlevel: false);
        else jewels.LoadAccessories(ignorMaxlevel: false);
    }
}
