/*
 * Builds the icons that show goods, from a single reward to scrolling lists, and the windows that
 * describe one. Each list builds just one example icon and hands it, with its grid, to a
 * UIShowItemsData. The overloads of Icon and Small end in one method each, so a change there
 * reaches all their callers. The two info windows likewise share Info and differ only in their
 * owner.
 */
using static Content.Kit;

namespace Content;

/// <summary>Builds icons of goods for offers, gifts and results.</summary>
public static class Rewards
{
    /// <summary>
    /// Info makes this many stars at once; a higher rarity would have no star to light.
    /// </summary>
    const int Rarities = 7;

    [Template("UI/GamePlay/PopupInfoItemEndGame")]
    static SceneObject InBattle()
    {
        // The out argument writes straight into the window's field, so info is set before Window
        // receives its owner.
        var window = new PopupInfoItemEndGame();
        return Info(window, out window.info);
    }

    [Template("UI/PopupInfoItem")]
    static SceneObject InMenu()
    {
        var window = new PopupInfoItem();
        return Info(window, out window.info);
    }

    /// <summary>
    /// T must be both a Component and an IWindow, which lets the two owners share one layout.
    /// </summary>
    static SceneObject Info<T>(T owner, out ItemInfo info) where T : Component, IWindow
    {
        info = new() { stars = [.. Enumerable.Range(0, Rarities).Select(_ => Image("star_full", 28))] };
        // The group is kept apart from its stars, so that it can be reached as a whole.
        info.starGroup = Beside(2, info.stars);
        var ribbon = Ribbon(out info.nameLabel);
        return Window(owner, ribbon, 560, 340,
            Well(140, 140, Image(out info.icon, "", 100)).At(-180, 20),
            Text(out info.rarity, "", TextStyle.Caption, width: 160, height: 26).At(-180, -72),
            info.starGroup.At(-180, -104),
            Text(out info.descriptions, "", TextStyle.Body, Left, 320, 120).At(-86, 34),
            Text(out info.statText, "", TextStyle.Gain, Left, 320, 90).At(-86, -80)).With(info);
    }

    /// <summary>Rewards side by side; more than fit scroll.</summary>
    public static SceneObject Icons(out UIShowItemsData items, float width)
    {
        // Names are SlotSize + 24 wide, so this leaves 6 between two neighbours.
        const float apart = SlotSize + 30;
        var first = Icon(out var example);
        var grid = new Grid { CellWidth = apart };
        var cells = Scroll(out var area, width, SlotSize + 60, sideways: true, new SceneObject("Cells", first).At(0, 18).With(grid));
        // The slot's middle is 18 up, and the lowered name ends SlotSize / 2 + 48 below it. That
        // is SlotSize / 2 + 30 under the area's middle, just its lower edge, so a longer name or a
        // lower place would be cut.
        LowerName(example);
        items = new() { exampleItem = example, itemsGrid = grid, scrollItem = area };
        return cells.With(items);
    }

    /// <summary>The corners around a chosen thing would cover its name.</summary>
    public static void LowerName(ItemGiftCode icon) => icon.txtName.Object.Place -= new Vector3(0, 8, 0);

    /// <summary>A reward in the menu.</summary>
    public static SceneObject Icon(out ItemGiftCode icon) => Icon(icon = new());

    /// <summary>A reward whose icon has rules of its own.</summary>
    public static SceneObject Icon(ItemGiftCode icon)
    {
        const float name = 40, height = SlotSize + name;
        (icon.widthMax, icon.heightMax, icon.widthMaxSkinOrHero, icon.heightMaxSkinOrHero) = (74, 74, 84, 84);
        var face = Sheet("slot_back", SlotSize, SlotSize,
            Image(out icon.glow, "rays", SlotSize * 1.2f),
            Image("slot_back", SlotSize),
            Image(out icon.frame, "slot_frame", SlotSize),
            Image(out icon.sprItem, "", 74),
            Image(out icon.spriteAccessory, "", 36).At(28, 28),
            Text(out icon.txtValue, "", TextStyle.Count, Right).At(SlotSize / 2 - 9, 15 - SlotSize / 2),
            Text(out icon.txtName, "", TextStyle.Caption.Sized(16), width: SlotSize + 24, height: name - 2).At(0, -(height + 2) / 2));
        // Aligned to the top, a short name stays close under the slot instead of sinking to the
        // middle of its space.
        icon.txtName.Align = new(0.5f, 1);
        icon.face = Tappable(face, icon.OnClick);
        // The box covers slot and name, but its pivot is the middle of the slot. For a slot of 100
        // the height is 140 and the pivot 90 / 140, about 0.64 from below. Places and scaling thus
        // go by the slot, not by the name.
        var box = new Widget { Width = SlotSize, Height = height, Pivot = new(0.5f, (SlotSize / 2 + name) / height) };
        return new SceneObject("Reward", icon.face).With(box, icon, new AnimationSlotController { face = icon.face, isCalled = true });
    }

    /// <summary>A smaller reward, whose number stays as large.</summary>
    public static SceneObject Smaller(ItemGiftCode icon, float scale)
    {
        var reward = Icon(icon);
        reward.Scale = new(scale);
        // Dividing by the scale undoes the shrinking: at 0.5 a text gets at least twice the
        // smallest size, and so appears no smaller than that. Larger texts keep their size and
        // shrink with the icon.
        foreach (var text in (Label[])[icon.txtValue, icon.txtName]) text.Size = Math.Max(text.Size, TextStyle.Smallest / scale);
        return reward;
    }

    /// <summary>Small icons without names, side by side.</summary>
    public static SceneObject Small(out UIShowItemsData items, float size) =>
        Small(out items, size, new() { CellWidth = size + 2, Pivot = new(1, 0.5f) });

    /// <summary>The same, one below the other.</summary>
    public static SceneObject Below(out UIShowItemsData items, float size) =>
        Small(out items, size, new() { PerLine = 1, CellWidth = size, CellHeight = size + 4 });

    /// <summary>The same, two in a row.</summary>
    public static SceneObject Pairs(out UIShowItemsData items, float size) =>
        Small(out items, size, new() { PerLine = 2, CellWidth = size + 4, CellHeight = size + 4, Pivot = new(0.5f, 0.5f) });

    /// <summary>
    /// The grid alone sets the three public variants apart. Each call needs a new one, since it
    /// becomes a component of the list.
    /// </summary>
    static SceneObject Small(out UIShowItemsData items, float size, Grid grid)
    {
        // The casts cut off fractions: a size of 44 gives 33 for things and 39 for skins and
        // heroes.
        var (thing, someone) = ((int)(size * 0.76f), (int)(size * 0.9f));
        var icon = new ItemGiftCode { widthMax = thing, heightMax = thing, widthMaxSkinOrHero = someone, heightMaxSkinOrHero = someone };
        icon.face = Sheet("slot_back", size, size,
            Image(out icon.frame, "slot_frame", size),
            Image(out icon.sprItem, "", thing),
            Text(out icon.txtValue, "", TextStyle.Count.Sized(15), Right, size - 6, 20).At(size / 2 - 4, 10 - size / 2),
            Text(out icon.txtName, "", TextStyle.Count));
        // The name label is still made, so that txtName is set, but it is hidden.
        icon.txtName.Object.On = false;
        items = new() { exampleItem = icon, itemsGrid = grid };
        var reward = new SceneObject("Reward", icon.face).With(new Widget { Width = size, Height = size }, icon);
        return new SceneObject("Rewards", reward).With(new Panel(), grid, items);
    }

    /// <summary>One of the goods in an offer.</summary>
    public static SceneObject Part(out ElementEndGame part)
    {
        // One view serves the picture, the texts and the tap, and the part refers to it; both end
        // up on the same object.
        var view = new ItemviewEndGameBase();
        part = new() { itemView = view };
        var face = Tappable(Sheet("slot_back", 138, 138, Image(out view.sprItem, "", 90)), view.OnClick);
        part.buttonTry = Button("try_hero", part.OnClickTry, width: 130, height: 52).At(0, -112);
        return new SceneObject("Part",
            Sheet("slot_chosen", 152, 152).Into(out part.specialBorder),
            face,
            Sheet("slot_frame", 138, 138).Into(out part.itemBox),
            Image(out view.spriteAccessory, "", 44).At(38, 38),
            Text(out view.txtValue, "", TextStyle.Count.Sized(26), Right).At(54, -44),
            Text(out view.txtName, "", TextStyle.Caption, width: 170, height: 26).At(0, 92),
            part.buttonTry).With(new Widget { Width = 170, Height = 260 }, view, part);
    }
}
