using System.Collections.Immutable;

namespace Game;

/// <summary>The rewards of a group, side by side.</summary>
public sealed class UIShowItemsData : Component
{
    /// <summary>In a row of rewards health comes last.</summary>
    static readonly ImmutableArray<string> PowerUps = ["power_up_tangdame", "power_up_tanggiap", "power_up_tocdodanh", "power_up_tangmau"];

    /// <summary>What the others are made of; it stays hidden.</summary>
    public ItemGiftCode exampleItem = null!;
    public Grid itemsGrid = null!;
    public ScrollArea? scrollItem;

    /// <summary>Fewer stand in the middle of the view.</summary>
    public int fillsTheView = 5;

    /// <summary>Hears of each icon and its place.</summary>
    public Action<ItemGiftCode, int>? actionFill;

    [Stored] readonly List<ItemGiftCode> listItems = [];
    int indexCurrent;

    protected override void OnCreated() => exampleItem.Object.On = false;

    /// <summary>Those in use.</summary>
    public IEnumerable<ItemGiftCode> Icons => listItems.Take(indexCurrent);

    /// <param name="box">What a surprise among them may hold.</param>
    public void GenerateItems(ItemGroup itemGroup, ItemRandomBoxDataPost? box = null, IReadOnlyList<OtherReward>? besides = null)
    {
        foreach (var item in listItems) item.Object.On = false;
        indexCurrent = 0;
        foreach (var item in itemGroup.allItem)
            Fill(icon =>
            {
                if (item.type == TypeResources.Random && box != null) icon.SetItem(box);
                else icon.SetItem(item, false, 0);
            });
        if (itemGroup.pu > 0)
            foreach (var potion in PowerUps) Fill(icon => icon.SetInfo(potion, "power_up", itemGroup.pu));
        foreach (var other in besides ?? []) Fill(icon => icon.SetInfo(other.Picture, other.Name, other.Amount));
        scrollItem?.Centred = indexCurrent < fillsTheView;
        itemsGrid.On = true;
        scrollItem?.ToStart();
    }

    void Fill(Action<ItemGiftCode> show)
    {
        if (indexCurrent == listItems.Count) listItems.Add(SceneObject.Make(exampleItem, itemsGrid.Object));
        var icon = listItems[indexCurrent];
        icon.Get<AnimationSlotController>()?.Stand();
        show(icon);
        actionFill?.Invoke(icon, indexCurrent);
        indexCurrent++;
    }

    /// <summary>They appear one after the other. Answers how long that takes.</summary>
    public float Reveal(float startDelay, float deltaDelay, float size = 1)
    {
        var time = startDelay;
        foreach (var icon in Icons.OrderBy(icon => icon.Object.Index))
        {
            icon.Get<AnimationSlotController>()!.RunAnimation(time, size);
            time += deltaDelay;
        }
        return time;
    }
}
