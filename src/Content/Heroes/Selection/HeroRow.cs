/*
 * Builds the scrolling row of heroes and the template for its slots. Build gives ControlSlotPlayer
 * the scroll area, the grid and the template that Slot registers under the same path. The place
 * for a new hero is the grid's first child and calls ShowCreate on the camp.
 */
using static Content.Kit;

namespace Content;

/// <summary>The player's heroes side by side, and a place for the next one.</summary>
static class HeroRow
{
    const float Gap = 2;

    /// <summary>The room beside the row, for the button into battle.</summary>
    const float Beside = 324;

    [Template("UI/Heroes/Slot")]
    static SceneObject Slot()
    {
        var slot = new ItemSlotPlayer { colorUnEquip = Colour.Of(0xb8b4cc) };
        var banner = Banner.Of(out slot.banner, out slot.avata, out slot.widget);
        banner.Add(Banner.Line(out slot.namePlayer, -23, TextStyle.Caption.Sized(18)));
        banner.Add(Banner.Line(out slot.level, -43, TextStyle.Count.Sized(18).In(0xffe88c)));
        banner.Add(Banner.Line(out slot.nameRebirth, 58, TextStyle.Count.Sized(18).In(0xffd95e)));
        banner.Add(slot.eventlabel = Image("emblem_horseshoe", 34).At(34, 34));
        // The button exists only after Banner.Of has set slot.widget, so the click is joined here.
        slot.widget.Clicked.Add(slot.ButtonEquip);
        return banner.Named("Slot").With(slot);
    }

    public static SceneObject Build(SelectCharacterManager camp)
    {
        var fresh = Tappable(Sheet("panel_dark", Banner.Width * 0.84f, Banner.Height * 0.8f,
            Image("add", 42).At(0, 12),
            Text("new_hero", TextStyle.Caption.Sized(17), width: 84, height: 24).At(0, -30)), camp.ShowCreate).ByKey(Camp.New);
        // One cell more than the most slots keeps the heroes and the New place in a single line.
        var grid = new Grid { PerLine = UtilityGame.MAX_NUMBER_SLOT + 1, CellWidth = Banner.Width + Gap, CellHeight = Banner.Height };
        var row = Scroll(out var area, UtilityGame.MAX_NUMBER_SLOT * Banner.Width, Banner.Height + 8, sideways: true,
            new SceneObject("Heroes", fresh.Named("New")).With(grid));
        // The anchor below stretches the row with the screen, so the list inside has to follow its
        // width.
        area.Object.With(new AsWide { Around = row.Get<Widget>()! });
        // The row is 324 narrower than the screen and shifted left by half of that, 162, so the
        // free room is all on the right.
        return row.With(
            new Anchor { ToScreen = true, Side = new(0.5f, 0), Shift = new(-Beside / 2, 86), Stretch = new(1, 0), Extra = new(-Beside, 0) },
            new ControlSlotPlayer { scroll = area, conten = grid, itemTemplate = Assets.Get<SceneObject>("UI/Heroes/Slot")! });
    }
}
