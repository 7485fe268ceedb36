using static Game.TypeResources;

namespace Game;

/// <summary>A cell for each entry, all at once: for short lists. `ThingList` shows long ones.</summary>
public abstract class PlainGrid<T> : Component where T : Component
{
    /// <summary>The first cell; the others are copies of it.</summary>
    public T example = null!;
    public Grid grid = null!;

    T[] itemsUI = [];

    protected override void OnCreated() => itemsUI = [example];

    protected void Load<TEntry>(IReadOnlyList<TEntry> entries, Action<T, TEntry> init)
    {
        GrowingList.Fill(ref itemsUI, entries, init);
        grid.LayOut();
    }
}

public sealed class GridAccessoriesController : PlainGrid<ItemInventoryUI>
{
    public ScrollArea scrollView = null!;
    public Action<ItemInventoryUI>? onSelect;

    /// <param name="ignorMaxlevel">Leaves out those that can't grow any more.</param>
    public void LoadAccessories(bool ignorMaxlevel) => Load(jewel => !ignorMaxlevel || CanGrow(jewel));

    /// <summary>Only what `item` could be combined with: others of its kind that nobody wears.</summary>
    public void LoadAccessoriesBuyType(ItemInventoryUI item, ItemInventoryUI[] itemDeActive, bool ignorMaxlevel)
    {
        var (kind, left) = (item.item!.idItem, itemDeActive.Select(static cell => cell.item).ToList());
        Load(jewel => jewel.idItem == kind && WornJewels.WearerOf(jewel) < 0 && !left.Contains(jewel) && (!ignorMaxlevel || CanGrow(jewel)));
        scrollView.ToStart();
    }

    void Load(Predicate<ItemAccessories> which) => Load(Ledger.GetItems(Accessory).FindAll(which), (cell, jewel) =>
    {
        cell.Init(jewel);
        cell.onSelect = onSelect;
    });

    static bool CanGrow(ItemAccessories jewel) => AccessoriesHelper.GetAccessoryData(jewel.idItem).CanGrow(jewel.level);
}

public sealed class GridMaterialController : PlainGrid<ItemInventoryUI>
{
    public void LoadItem() => Load(Ledger.GetItems(Materials), static (cell, item) => cell.Init(item));
}

public sealed class GridRecipeController : PlainGrid<ItemInventoryUI>
{
    public void LoadItem() => Load(Ledger.GetItems(Recipes), static (cell, item) => cell.Init(item));
}

/// <summary>Places that are free, and some that aren't yet.</summary>
public sealed class GridSlotInventoryController : PlainGrid<ItemSlotInventoryUI>
{
    public void LoadItem(int total, int unlock) => Load([.. Enumerable.Range(0, total)], (cell, place) =>
    {
        if (place < unlock) cell.Unlock();
        else if (place == unlock) cell.Lock(Bag.LevelOfNext);
        else cell.Lock();
    });
}
