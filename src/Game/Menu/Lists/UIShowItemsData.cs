namespace Game;

/// <summary>The rewards of a group, side by side.</summary>
public sealed class UIShowItemsData : Component
{
    const int FillsTheView = 5;

    /// <summary>What the others are made of; it stays hidden.</summary>
    public ItemGiftCode exampleItem = null!;
    public Grid itemsGrid = null!;
    public ScrollArea? scrollItem;

    /// <summary>Hears of each icon and its place.</summary>
    public Action<ItemGiftCode, int>? actionFill;

    readonly List<ItemGiftCode> listItems = [];

    protected override void OnCreated() => exampleItem.Object.On = false;

    public void GenerateItems(ItemGroup itemGroup)
    {
        foreach (var item in listItems) item.Object.On = false;
        for (var i = 0; i < itemGroup.allItem.Count; i++)
        {
            if (i == listItems.Count) listItems.Add(SceneObject.Make(exampleItem, itemsGrid.Object));
            listItems[i].SetItem(itemGroup.allItem[i], false, 0);
            actionFill?.Invoke(listItems[i], i);
        }
        scrollItem?.Centred = itemGroup.allItem.Count < FillsTheView;
        itemsGrid.On = true;
        scrollItem?.ToStart();
    }
}
