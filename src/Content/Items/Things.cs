using static Content.Kit;

namespace Content;

/// <summary>Cells for things of the bags, wherever they are shown.</summary>
static class Things
{
    /// <summary>A cell that shows anything of a bag: `thing.Init(item)`. Set `onSelect` to hear of presses.</summary>
    public static SceneObject Thing(out ItemInventoryUI thing, float size = SlotSize)
    {
        var slot = Slot(out var cell, size);
        thing = new()
        {
            btn = cell.Button,
            icon = cell.Icon,
            frame = cell.Frame,
            txtCount = cell.Count,
            outLine = cell.Chosen,
            tickSell = Image("tick", size * 0.6f),
            ready = cell.Dot,
        };
        cell.Button.Clicked.Add(thing.OnClickItem);
        slot.Add(Image(out thing.iconAccessory, "", size * 0.5f, size * 0.5f).At(size * 0.2f, size * 0.2f));
        thing.equipped = Portrait(out thing.wearer, size * 0.38f).At(size * -0.3f, size * 0.3f);
        slot.Add(thing.equipped);
        slot.Add(thing.tickSell);
        return slot.With(thing);
    }

    /// <summary>An empty place, which may be locked.</summary>
    public static SceneObject Place(out ItemSlotInventoryUI place)
    {
        place = new() { lockIcon = Image("lock", 40) };
        return new SceneObject("Place",
            EmptySlot(),
            place.lockIcon,
            Text(out place.txtUnlock, "", TextStyle.Small, width: SlotSize - 10, height: 52)).With(place);
    }
}
