/*
 * Builds sample windows from Kit pieces and shows them over the started main menu, so that each
 * can be drawn under its look name. A look passes Stand a builder, which gets a fresh Window panel
 * and returns the finished scene object. Stand hangs that object under Interface/Windows, opens
 * the panel and lets frames pass. The game is returned still running, for the caller to capture
 * and dispose. Names, counts and bar shares in the windows are fixed samples.
 */
using Content;
using static Content.Kit;

/// <summary>What the kit makes of the menu: a window beside the hero, and what is celebrated.</summary>
static class MenuLook
{
    sealed class Window : AnimatorPanel;

    [Look("menu-window")]
    static Headless Gear() => Stand(gear =>
    {
        (string Icon, string Name, float Share)[] rows = [("sword", "Weapon", 0.4f), ("armour", "Armour", 0.8f), ("ring", "Ring", 1), ("amulet", "Amulet", 0.6f)];
        // The rows lie 92 apart, at 182, 90, -2 and -94. A card is 84 high, so 8 stays free
        // between two of them, and the foot follows at -202.
        var list = rows.Select((row, i) => GearRow(row.Icon, row.Name, row.Share).At(0, 182 - i * 92)).ToArray();
        var foot = Well(790, 100, Slider(out var slider, 200).At(40, 0), Button("Upgrade", null, Tone.Green, 212, 72).At(274, 0)).At(0, -202);
        slider.Value = 0.7f;
        return SideWindow(gear, "Gear", [.. list, foot]);
    }, Controls.Up);

    static SceneObject GearRow(string icon, string name, float share)
    {
        var row = Card(790, 84, Sheet("slot_back", 70, 70, Image(icon, 54)).At(-348, 0),
            Text(name, TextStyle.Body, Left, 120, 28).At(-297, 16), Bar(out var bar, Fill.Gold, 184, 20).At(-205, -14),
            Button("164", null, width: 168, height: 58).At(216, 0), IconButton("arrow", null, size: 62).At(344, 0));
        bar.Value = share;
        return row;
    }

    [Look("feast-gift")]
    static Headless Gift() => Stand(gift =>
    {
        var items = Row(34, [.. new[] { "coin", "soul", "ticket", "stamina", "potion" }.Select(Item)]);
        return Feast(gift, 0, ChestCrest(), Ribbon("Daily gift", 390), BigButton("Take it", "", null, width: 256, height: 78), items.At(0, 20));
    });

    [Look("feast-won")]
    static Headless Won() => Stand(won =>
    {
        var buttons = Row(18, Button("Again", null, width: 146), Button("Gift", null, width: 176), BigButton("Next", "arrow", null, width: 276));
        var window = Feast(won, BesideHero, VictoryCrest(out var stars), Ribbon("Stage clear!", 420), buttons, Well(660, 180, Row(14, Item("potion"), Item("key"))).At(0, -20));
        // The crest hands out its stars only once it is built, so the third is switched off
        // afterwards.
        stars[2].On = false;
        return window;
    });

    [Look("feast-lost")]
    static Headless Lost() => Stand(lost =>
    {
        var buttons = Row(18, Button("Back", null, width: 146), BigButton("Try again", "", null, width: 276, height: 86));
        return Feast(lost, BesideHero, DefeatCrest(), Ribbon("A glorious end", 470), buttons, Well(660, 180).At(0, -20));
    });

    static SceneObject Item(string icon)
    {
        var slot = Slot(out var cell);
        cell.Icon.Sprite = icon;
        cell.Count.Text = "50";
        return slot;
    }

    static Headless Stand(Func<Window, SceneObject> build, string key = "")
    {
        var game = MainMenuLooks.Start(stages: 11);
        SceneObject.Make(build(new()), Scenes.Root.Child("Interface/Windows"));
        // Find searches the scene, so a builder has to put the Window it was given into the object
        // it returns; otherwise this fails on null.
        Scenes.Find<Window>()!.panel.Open(null);
        game.Frames(40);
        // The key comes 40 frames after opening, and 20 more let its effect show.
        if (key != "") Controls.Tap(key);
        game.Frames(20);
        return game;
    }
}
