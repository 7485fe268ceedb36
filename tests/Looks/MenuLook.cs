using Content;
using static Content.Kit;

/// A full screen from the kit: what a window of the menu looks like.
static class MenuLook
{
    const float Width = 860, Height = 474;

    static readonly (string Icon, int Colour, string Count)[] Items =
    [
        ("sword", 0xff6400, "+9"), ("bow", 0xa642ff, "+6"), ("staff", 0xff3535, "+7"), ("sword", 0xfcff42, "+4"), ("bow", 0x3176ff, "+3"),
        ("staff", 0x3176ff, "+2"), ("sword", 0x00ff37, "+2"), ("bow", 0x00ff37, "+1"), ("staff", 0xffffff, ""), ("sword", 0xffffff, ""),
    ];

    [Look("menu")]
    static Headless Menu()
    {
        var game = Show.Scene(() => Stage.Build("Menu", MapLooks.Backdrop(1, 5), [Hero(1.5f).At(-416, -240), Top(), Sides(), Equipment(), Foot()]));
        game.Frames(30);
        return game;
    }

    /// On a wide screen the edges move out.
    [Look("menu-wide")]
    static Image Wide()
    {
        var game = Menu();
        Screen.Size = new(1600, 720);
        game.Frames(2);
        return game.CaptureAndEnd(1600, 720);
    }

    static SceneObject Top()
    {
        var plate = Sheet("plate", 250, 68,
            Portrait(Hero(0.66f).At(-2, -114), 86).At(-123, -4),
            Text("Wanderer", TextStyle.Body.Sized(21), Left).At(-73, 14),
            Text("24", TextStyle.Body.Sized(21).In(0xffd95e), Right).At(111, 14),
            Bar(out var experience, Fill.Gold, 188, 24).At(17, -12)).AtScreen(0, 1, 175, -46);
        experience.Value = 0.66f;
        var gear = IconButton("gear", null).AtScreen(1, 1, -47, -43);
        return new SceneObject("Top",
            Sheet("top_shade", 1280, 130).With(new Anchor { ToScreen = true, Side = new(0.5f, 1), Shift = new(0, -65), Stretch = new(1, 0) }),
            plate,
            Purse("stamina", "18 / 20", 178, 713), Purse("ticket", "5", 124, 544), Purse("coin", "128,450", 178, 375), Purse("soul", "1,320", 178, 179),
            gear);
    }

    static SceneObject Hero(float size) =>
        new SceneObject("Hero") { Scale = new(size) }.With(new Figure { Art = "Figures/hero0", Clip = "idle", Loop = true });

    static SceneObject Purse(string icon, string amount, float width, float fromRight)
    {
        var purse = Kit.Purse(out var label, icon, null, width).AtScreen(1, 1, -fromRight, -44);
        label.Text = amount;
        return purse;
    }

    static SceneObject Sides()
    {
        var column = Column(22, SideButton(out var quests, "scroll", "Quests", null), SideButton(out var daily, "chest", "Daily", null), SideButton(out _, "key", "Events", null));
        quests.On = daily.On = true;
        return column.AtScreen(0, 0.5f, 58, 100);
    }

    static SceneObject Equipment()
    {
        string[] kinds = ["Weapons", "Armour", "Jewels", "Supplies"];
        var tabs = kinds.Select((kind, i) =>
        {
            var tab = Tab(out var chosen, kind, null);
            chosen.Value = i == 0;
            return tab;
        }).ToArray();
        var bag = new Bag();
        var window = Window(bag, "Equipment", Width, Height,
            Row(6, tabs).At(-137, 165),
            Well(552, 360, Cells(out var grid, out _, 540, 348, 5)).At(-134, -37),
            Details().At(284, 30),
            Button("Equip", null, Tone.Green, 252, 62).At(284, -122),
            PriceButton(out var price, "Forge", "soul", null, width: 164, height: 62).At(240, -188),
            Button("Sell", null, Tone.Red, 84, 62).At(368, -188));
        for (var i = 0; i < 20; i++) grid.Object.Add(Place(i));
        price.Text = "40";
        bag.panel.anim!.Object.On = true;
        return window.At(182, -1);
    }

    sealed class Bag : AnimatorPanel;

    static SceneObject Place(int i)
    {
        if (i >= Items.Length && i < 13) return EmptySlot();
        var slot = Slot(out var cell);
        if (i >= 13) (cell.Frame.Sprite, cell.Lock.On) = ("", true);
        else (cell.Icon.Sprite, cell.Frame.Colour, cell.Count.Text) = (Items[i].Icon, Colour.Of(Items[i].Colour), Items[i].Count);
        (cell.Chosen.On, cell.Dot.On) = (i == 0, i == 3);
        return slot;
    }

    static SceneObject Details()
    {
        var slot = Slot(out var cell, 84).At(-70, 57);
        (cell.Icon.Sprite, cell.Frame.Colour) = ("sword", Colour.Of(0xff6400));
        var stats = Column(0, Stat(out var attack, "Attack", 216), Stat(out var critical, "Critical", 216), Stat(out var fire, "Fire damage", 216));
        (attack.Text, critical.Text, fire.Text) = ("+486", "+12%", "+58");
        return Card(252, 226, slot,
            Text("Dawnbreaker", TextStyle.Body.Sized(21).In(0xffa25e), Left, 130, 26).At(-16, 84),
            Text("Broad sword", TextStyle.Small, Left, 130, 22).At(-16, 59),
            Stars(out _, full: 4).At(47, 31),
            stats.At(0, -44));
    }

    static SceneObject Foot()
    {
        (string Icon, string Name)[] screens = [("chest", "Shop"), ("shield", "Heroes"), ("armour", "Equipment"), ("fire_slash", "Skills"), ("ring", "Guild")];
        var tabs = screens.Select((screen, i) =>
        {
            var tab = MenuTab(out var chosen, out var dot, screen.Icon, screen.Name, null);
            (chosen.Value, dot.On) = (i == 2, i == 0);
            return tab;
        }).ToArray();
        return new SceneObject("Foot",
            Sheet("panel", 1340, 130).With(new TapArea(), new Anchor { ToScreen = true, Side = new(0.5f, 0), Shift = new(0, 21), Stretch = new(1, 0), Extra = new(60, 0) }),
            Row(12, tabs).AtScreen(0, 0, 474, 40),
            BigButton("BATTLE", "sword", null).AtScreen(1, 0, -149, 54));
    }
}
