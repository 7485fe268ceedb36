/// <summary>The camp: choosing a hero, and making one.</summary>
static class HeroLooks
{
    /// <summary>
    /// The order matters, since Camp takes heroes from the front: Camp(4) gets levels 23, 11, 4 and
    /// 0, and only Camp(12) shows them all.
    /// </summary>
    static readonly (int Hero, string Name, int Level)[] Heroes =
    [
        (0, "Alden Ashby", 23), (1, "Thora", 11), (0, "Bram the Brief", 4), (0, "Pip", 0), (1, "Wanda Wick", 57), (0, "Old Arvo", 120),
        (1, "Bela Bolt", 8), (0, "Cinder", 31), (1, "Mira", 2), (0, "Lorn Hollow", 16), (1, "Ysolde", 44), (0, "Twelfth", 0),
    ];

    /// <summary>
    /// Starts a game, passes through the loading scene and fills the hub with the first heroes of
    /// the list. SelectCharacter is loaded last, so that it is built from heroes who already exist.
    /// With 0 the camp stays empty; a number above 12 still gives 12.
    /// </summary>
    static Headless Camp(int heroes)
    {
        var game = Headless.Start(1, [.. GameContent.Sources]);
        game.Load(nameof(NameScene.loadingMenu));
        game.Frames(60);
        var hub = Hub;
        foreach (var (hero, name, level) in Heroes.Take(heroes))
        {
            hub.CreateHero(hero, name);
            // CreateHero puts the new hero at the end of the list, so the last slot is his.
            var slot = hub.dataCreatePlayer!.listPlayerCreated[^1];
            // The level is kept both in the slot and in the hero's own data, and the two must
            // agree.
            slot.LvPlayer = slot.dataPlayer!.Level = level;
        }
        game.Load(nameof(NameScene.SelectCharacter));
        game.Run(3);
        return game;
    }

    [Look("heroes")]
    static Headless Select() => Camp(4);

    [Look("heroes-keys")]
    static Headless ByKeys() => Led(Camp(4), Controls.Right);

    [Look("hero-create-keys")]
    static Headless CreateByKeys() => Led(Chosen(0), Controls.Right);

    static Headless Led(Headless game, string way)
    {
        Controls.Tap(way);
        game.Run(3);
        return game;
    }

    /// <summary>One of them was born again, twice.</summary>
    [Look("heroes-reborn")]
    static Headless Reborn()
    {
        var game = Camp(4);
        // The camp was built before this count changed, so the scene is loaded again. Then the
        // second hero, index 1, is chosen, and the waits add up to the same 3 seconds as in Camp.
        Hub.dataCreatePlayer!.listPlayerCreated[1].dataPlayer!.rebirthLevel = 2;
        game.Load(nameof(NameScene.SelectCharacter));
        game.Run(0.5);
        SelectCharacterData.Instance.dataPlayer.Index = 1;
        game.Run(2.5);
        return game;
    }

    [Look("heroes-tall")]
    static Image Tall() => Shaped(Camp(4), 960, 720);

    [Look("heroes-wide")]
    static Image Wide() => Shaped(Camp(12), 1680, 720);

    /// <summary>How a hero answers when he is chosen.</summary>
    [Look("hero-greeting")]
    static Image Greeting()
    {
        var game = Camp(4);
        Controls.Tap("Horizontal+");
        return game.Strip(12, 0.13, 4, 640, 360);
    }

    [Look("heroes-empty")]
    static Headless Empty() => Camp(0);

    [Look("hero-create")]
    static Headless Create() => Chosen(0);

    [Look("hero-buy")]
    static Headless Buy() => Chosen(1);

    [Look("hero-came")]
    static Headless Came()
    {
        var game = Chosen(1);
        // The purchase is completed for hero 1, the one Chosen has put in the window, while that
        // window is open.
        Hub.BuyHeroComplete(1);
        game.Run(1.5);
        return game;
    }

    [Look("hero-create-tall")]
    static Image CreateTall() => Shaped(Chosen(1), 960, 720);

    [Look("hero-create-wide")]
    static Image CreateWide() => Shaped(Chosen(2), 1680, 720);

    /// <summary>
    /// Opens the window for a new hero over a camp of two, with the given kind of hero shown and a
    /// random name filled in.
    /// </summary>
    static Headless Chosen(int hero)
    {
        var game = Camp(2);
        // GetTempFileName makes a new, empty file, so the till finds nothing left by an earlier
        // look.
        Till.Open(Path.GetTempFileName());
        SelectCharacterManager.Instance.ShowCreate();
        var window = ControlUICreateCharacter.Instance;
        window.playerDataIndex.Index = hero;
        window.OnClickRandomButton();
        game.Run(3);
        return game;
    }

    /// <summary>Somebody with nothing but a pad names his hero.</summary>
    [Look("hero-letters")]
    static Headless Letters()
    {
        var game = Chosen(0);
        var input = game.Application.Input;
        input.Bindings = new("Confirm PadSouth\nNew PadNorth\nRemove PadWest\nLeave PadEast\nBack PadStart");
        input.PadLetters = PadLetters.Shapes;
        // The pad is pressed one frame before the name field is tapped, so the game has seen the
        // pad by the time the field opens.
        input.ButtonDown("PadLeft");
        game.Frames(1);
        ControlUICreateCharacter.Instance.ipNamePlayer.Get<TapArea>()!.Tapped.Send();
        game.Run(1);
        return game;
    }

    [Look("hero-delete")]
    static Headless Delete()
    {
        var game = Camp(4);
        SelectCharacterData.Instance.ButtonDelete();
        game.Run(1);
        return game;
    }

    /// <summary>
    /// The screen's units are worked out from the same width and height as the picture, and two
    /// frames let the scene settle into the new shape before it is captured.
    /// </summary>
    static Image Shaped(Headless game, int width, int height)
    {
        Screen.Size = Viewport.In(width, height).Units;
        game.Frames(2);
        return game.CaptureAndEnd(width, height);
    }
}
