/*
 * Composes a whole menu from Kit pieces, without starting the real one, and draws it alone or
 * behind a sample window. A look gives Stand a builder for the front; Stand adds the backdrop,
 * hero, top bar, doors and side bars, and runs the frames. The window flag decides whether the
 * menu makes room: it moves and shrinks the hero, hides the side bars and marks the gear door as
 * open. Pieces come from Kit with their changeable parts as out values, which are filled in after
 * the layout is built. Texts and amounts are fixed samples.
 */
using Content;
using static Content.Kit;

/// <summary>What the kit makes of the menu: its screen, a window beside the hero, and what is celebrated.</summary>
static class MenuLook
{
    /// <summary>
    /// Gives the front a panel type of its own, so that Stand can find it in the scene and open it.
    /// </summary>
    sealed class Page : AnimatorPanel;

    /// <summary>
    /// The builder ignores the page it is offered, so no panel is in the scene and Stand opens
    /// none.
    /// </summary>
    [Look("menu")]
    static Headless Menu() => Stand(_ => Signs(), window: false);

    /// <summary>On a wide screen the edges move out.</summary>
    [Look("menu-wide")]
    static Image Wide()
    {
        var game = Menu();
        Screen.Size = new(1600, 720);
        // The size changes on a menu that has already run, so two frames pass for the layout to
        // follow before the capture.
        game.Frames(2);
        return game.CaptureAndEnd(1600, 720);
    }

    [Look("menu-window")]
    static Headless Window() => Stand(gear =>
    {
        (string Icon, string Name, float Share)[] rows = [("sword", "Weapon", 0.4f), ("armour", "Armour", 0.8f), ("ring", "Ring", 1), ("amulet", "Amulet", 0.6f)];
        // Index times 92 is taken from 182, so the four rows stand at 182, 90, -2 and -94 and
        // leave the foot its place at -202.
        var list = rows.Select((row, i) => GearRow(row.Icon, row.Name, row.Share).At(0, 182 - i * 92)).ToArray();
        var foot = Well(790, 100, Slider(out var slider, 200).At(40, 0), Button("Upgrade", null, Tone.Green, 212, 72).At(274, 0)).At(0, -202);
        slider.Value = 0.7f;
        return SideWindow(gear, "Gear", [.. list, foot]);
    }, Controls.Up);

    static SceneObject GearRow(string icon, string name, float share)
    {
        // The card centres on zero: the icon slot lies at -348 on the left and the arrow at 344 on
        // the right. A wider name or button has to fit between its neighbours, as the positions
        // are fixed.
        var row = Card(790, 84, Sheet("slot_back", 70, 70, Image(icon, 54)).At(-348, 0),
            Text(name, TextStyle.Body, Left, 120, 28).At(-297, 16), Bar(out var bar, Fill.Gold, 184, 20).At(-205, -14),
            Button("164", null, width: 168, height: 58).At(216, 0), IconButton("arrow", null, size: 62).At(344, 0));
        bar.Value = share;
        return row;
    }

    [Look("feast-gift")]
    static Headless Gift() => Stand(gift =>
    {
        // The method group Item is applied to five icon names, giving five slots that Row sets out
        // with a gap of 34.
        var items = Row(34, [.. new[] { "coin", "soul", "ticket", "stamina", "potion" }.Select(Item)]);
        return Feast(gift, 0, ChestCrest(), Ribbon("Daily gift", 390), BigButton("Take it", "", null, width: 256, height: 78), items.At(0, 20));
    });

    [Look("feast-won")]
    static Headless Won() => Stand(won =>
    {
        var buttons = Row(18, Button("Again", null, width: 146), Button("Gift", null, width: 176), BigButton("Next", "arrow", null, width: 276));
        var window = Feast(won, BesideHero, VictoryCrest(out var stars), Ribbon("Stage clear!", 420), buttons, Well(660, 180, Row(14, Item("potion"), Item("key"))).At(0, -20));
        // Only the third star goes dark, which shows a win that missed one.
        stars[2].On = false;
        return window;
    });

    [Look("feast-lost")]
    static Headless Lost() => Stand(lost =>
    {
        var buttons = Row(18, Button("Back", null, width: 146), BigButton("Try again", "", null, width: 276, height: 86));
        return Feast(lost, BesideHero, DefeatCrest(), Ribbon("A glorious defeat", 470), buttons, Well(660, 180).At(0, -20));
    });

    /// <summary>
    /// Fills a slot with the given icon and a constant count of 50, whichever item it is.
    /// </summary>
    static SceneObject Item(string icon)
    {
        var slot = Slot(out var cell);
        (cell.Icon.Sprite, cell.Count.Text) = (icon, "50");
        return slot;
    }

    /// <summary>
    /// Builds the scene around one front and returns the game after 60 frames, with an optional key
    /// tapped after the first 40. Callers that show a window keep the default for the flag; only
    /// the plain menu passes false.
    /// </summary>
    static Headless Stand(Func<Page, SceneObject> build, string key = "", bool window = true)
    {
        var game = Show.Scene(() =>
        {
            var page = new Page();
            var front = build(page);
            var menu = new SceneObject("Menu", Hero(window ? 1.75f : 1.85f).At(window ? -440 : -200, -206), Top(), Doors(window), Sides()).LedByKeys();
            // Found by the name that Sides gives its object, so the two must stay the same. The
            // bars are built in either case and merely switched off behind a window.
            menu.Child("Sides")!.On = !window;
            return Stage.Build("Menu", MapLooks.Backdrop(1, 5), [menu, front]);
        });
        // Only a front that contains the page has a panel to open; for the signs Find gives null
        // and the call is skipped.
        Scenes.Find<Page>()?.panel.Open(null);
        game.Frames(40);
        if (key != "") Controls.Tap(key);
        game.Frames(20);
        return game;
    }

    /// <summary>
    /// Serves both as the large figure of the menu and, at 0.66, as the portrait in the top plate.
    /// </summary>
    static SceneObject Hero(float size) =>
        new SceneObject("Hero") { Scale = new(size) }.With(new Figure { Art = "Figures/hero0", Clip = "idle", Loop = true });

    static SceneObject Signs()
    {
        var signs = new SceneObject("Signs", Image("signpost", 200).At(-4, 20),
            Sign(out var campaign, "Campaign", null, goesOn: true).At(46, 69), Sign(out var modes, "Modes", null).At(26, -30), Sign(out var arena, "Arena", null).At(26, -116)).At(232, 0);
        campaign.Note.Text = "Dusk Road 1-12";
        modes.Dot.On = true;
        (arena.Note.Text, arena.Lock.On) = ("after 1-15", true);
        // The signs take keys as a group of their own, apart from the menu, which Stand makes
        // another such group.
        return signs.LedByKeys();
    }

    /// <summary>
    /// The first two numbers of AtScreen name a point of the screen, from 0 to 1: the plate hangs
    /// on the top left corner, purses and gear button on the top right. That is why the edges move
    /// out when the screen gets wider.
    /// </summary>
    static SceneObject Top()
    {
        var player = Sheet("plate", 296, 88,
            Portrait(Hero(0.66f).At(-2, -114), 90).At(-124, 0),
            Text("Alden Ashby", TextStyle.Body.Sized(21), Left, 150, 28).At(-72, 26), Text("Lv. 12", TextStyle.Caption.In(0xffd95e), Right).At(134, 26),
            Bar(out var experience, Fill.Gold, 216, 18).At(34, 2)).AtScreen(0, 1, 200, -56);
        experience.Value = 0.62f;
        return new SceneObject("Top", player, Purse("stamina", "64/100", 620), Purse("ticket", "5", 455, 118), Purse("coin", "128.4K", 315), Purse("soul", "1320", 157),
            IconButton("gear", null, size: 56).AtScreen(1, 1, -42, -42));
    }

    /// <summary>
    /// Takes the distance from the right edge as a positive number and negates it, so 157 becomes
    /// -157.
    /// </summary>
    static SceneObject Purse(string icon, string amount, float fromRight, float width = 148)
    {
        // Kit has to be named here, since this class's own Purse hides the imported one.
        var purse = Kit.Purse(out var label, icon, null, width).AtScreen(1, 1, -fromRight, -42);
        label.Text = amount;
        return purse;
    }

    /// <summary>
    /// Two bars held to the middle of the left and right edges. Only tiles that get a dot or a note
    /// hand out their parts; the rest discard them.
    /// </summary>
    static SceneObject Sides()
    {
        var left = SideBar(Tile(out _, "camp", "Camp", null), Tile(out _, "premium", "Premium", null), Tile(out var collection, "collection", "Collection", null),
            Tile(out _, "rankings", "Rankings", null), Tile(out _, "backup", "Backup", null));
        var right = SideBar(Tile(out var quests, "scroll", "Quests", null), Tile(out _, "chest", "Daily", null), Tile(out _, "feature_accessories", "Jewels", null),
            Tile(out var gift, "gift", "Gift", null), Tile(out var festival, "pumpkin", "Festival", null), Tile(out _, "satchel", "+14", null));
        collection.Dot.On = quests.Dot.On = true;
        (gift.Note.Text, festival.Note.Text) = ("0:42", "2 d");
        return new SceneObject("Sides", left.AtScreen(0, 0.5f, 52, -2), right.AtScreen(1, 0.5f, -52, -20));
    }

    /// <summary>
    /// The gear door shows either its dot or its open state, never both: in gear it is open without
    /// a dot, otherwise closed with one.
    /// </summary>
    static SceneObject Doors(bool inGear)
    {
        var doors = Row(10, Door(out var gear, out var open, "armour", "Gear", null), Door(out _, out _, "fire_slash", "Skills", null), Door(out _, out _, "stall", "Shop", null));
        (gear.Dot.On, open.Value) = (!inGear, inGear);
        return doors.With(new TabRow()).AtScreen(0, 0, 216, 62);
    }
}
