/// <summary>A moment of a battle, with all that lies over it.</summary>
static class BattleLook
{
    static readonly Colour Gold = Colour.Of(0xffd95e), Blood = Colour.Of(0x7a1f1f), Ink = Colour.Of(0x0e1638);

    /// <summary>The ground that the fighters stand on, seen from the middle of the view.</summary>
    const float Ground = -2.75f;

    [Look("battle")]
    static Headless Battle()
    {
        // The first list is the scene, placed in the units of Ground; the second is the interface,
        // placed from the middle of a screen of 1280 by 720.
        var game = Show.Scene(() => Stage.Build("Battle",
        [
            .. MapLooks.Backdrop(1, 530),
            Shadow(-1.92f, 66), Shadow(1.2f, 78), Shadow(3.25f, 40),
            Fighter("tuskling", 1.32f, Ground, left: true), Fighter("gloomwing", 3.25f, Ground + 1.9f, left: true), Fighter("hero0", -2, Ground),
            Effect("slash", -1.85f, Ground + 1.2f, 340), Effect("hit", 0.35f, Ground + 0.92f, 150),
            Life(1.4f, Ground + 2.25f, 0.42f), Life(3.2f, Ground + 3.7f, 0.9f),
            Number("1284", 1.08f, 0.25f, 68, Gold, Blood), Number("CRITICAL", 1.08f, 0.72f, 24, Colour.White, Blood, Fonts.Narrow), Number("316", -0.1f, -0.45f, 40, Colour.White, Ink),
        ],
        [
            .. Hero(), .. Clock(), .. Purse(), .. Combo(), .. Skills(),
        ]));
        // Each fighter is stopped at a moment of its own, hero0 at 45 hundredths of attack_1. The
        // figure in the portrait has the same art, but its object is called Head, so the search by
        // name does not pick it.
        foreach (var (name, clip, share) in (ReadOnlySpan<(string, string, float)>)[("hero0", "attack_1", 0.45f), ("tuskling", "hurt", 0.4f), ("gloomwing", "idle", 0.3f)])
        {
            var figure = Scenes.FindAll<Figure>().Find(f => f.Name == name)!;
            figure.Play(0, clip);
            figure.Advance(figure.Length(clip) * share);
        }
        return game;
    }

    static SceneObject Fighter(string name, float x, float y, bool left = false) =>
        new SceneObject(name) { Turn = new(0, left ? 180 : 0, 0) }.At(x, y).With(new Figure { Art = "Figures/" + name });

    /// <summary>
    /// A half of 66 gives a flat glow of 198 by 26.4; order -1 keeps it under the fighters.
    /// </summary>
    static SceneObject Shadow(float x, float half) =>
        new SceneObject("Shadow").At(x, Ground).With(new Picture { Image = Image.Glow, Width = half * 3, Height = half / 2.5f, Colour = Colour.Of(0x2e1a24, 0.6f), Order = -1 });

    static SceneObject Effect(string name, float x, float y, float width)
    {
        var drawn = Assets.Get<Atlas>("Effects/hits")!.Find(name)!;
        // Placed by the drawing's own origin. Origins count down from the top and pivots up from
        // the bottom, hence the 1 minus: a size of 200 by 100 with its origin at (50, 25) gives
        // the pivot (0.25, 0.75), and a width of 340 gives a height of 170.
        return new SceneObject(name).At(x, y).With(new Picture
        {
            Atlas = drawn.Atlas, Sprite = name, Width = width, Height = width * drawn.Size.Y / drawn.Size.X, Order = 1,
            Pivot = new(drawn.Origin.X / drawn.Size.X, 1 - drawn.Origin.Y / drawn.Size.Y),
        });
    }

    /// <summary>
    /// The edge grows with the text, 6.8 for a size of 68, and order 2 puts the number over the
    /// effects at 1.
    /// </summary>
    static SceneObject Number(string text, float x, float y, float size, Colour colour, Colour edge, string font = Fonts.Wide) =>
        new SceneObject("Number").At(x, y).With(new Label { Text = text, Font = font, Size = size, Colour = colour, Edge = size * 0.1f, EdgeColour = edge, Order = 2 });

    static SceneObject Life(float x, float y, float share) => Bar("red", x, y, 112, 27, share, 5, order: 2);

    /// <summary>Its fill keeps its round ends at every length.</summary>
    static SceneObject Bar(string colour, float x, float y, float width, float height, float share, float rim = 4, int order = 0)
    {
        // What the rim leaves, times the share: 262 wide with a rim of 4 at 0.74 gives 254 * 0.74
        // = 188. The pivot below, 127 / 188 = 0.68, then sets the left end of the fill 127 left of
        // the bar's middle, just inside the rim, whatever the share. The share must be above 0, as
        // the pivot divides by this width.
        var inner = (width - 2 * rim) * share;
        return new SceneObject("Bar",
            new SceneObject("Fill").With(Piece("fill_" + colour, inner, height - 2 * rim, order + 1, (width / 2 - rim) / inner)))
            .At(x, y).With(Piece("bar", width, height, order));
    }

    /// <summary>
    /// The order serves as depth too. Bar moves the pivot sideways to hang its fill from the left.
    /// </summary>
    static Picture Piece(string sprite, float width, float height, int order = 0, float pivot = 0.5f) => new()
    {
        Atlas = Assets.Get<Atlas>("Ui/kit"), Sprite = sprite, Width = width, Height = height, Order = order, Depth = order, Pivot = new(pivot, 0.5f),
    };

    /// <summary>Places as in a drawing program: from the upper left corner of the screen.</summary>
    static SceneObject Put(string sprite, float x, float y, float width, float height, float alpha = 1)
    {
        var piece = Piece(sprite, width, height);
        piece.Alpha = alpha;
        // Goes from a corner with y down to a middle with y up: the plate at (60, 18), 330 by 88,
        // gets its middle at (-415, 298).
        return new SceneObject(sprite).At(x + width / 2 - 640, 360 - y - height / 2).With(piece);
    }

    /// <summary>
    /// Unlike in Put, x and y are the middle of the icon, though still counted from the upper left
    /// of the screen.
    /// </summary>
    static SceneObject Icon(string atlas, string sprite, float x, float y, float width) =>
        new SceneObject(sprite).At(x - 640, 360 - y).With(new Picture { Atlas = Assets.Get<Atlas>(atlas), Sprite = sprite, Width = width, Height = width });

    /// <summary>
    /// Ink is no compile-time constant and so cannot be a default value; null stands for it.
    /// </summary>
    static SceneObject Text(string text, float x, float y, float size, Colour colour, float align = 0.5f, float edge = 0, string font = Fonts.Narrow, Colour? around = null) =>
        new SceneObject("Text").At(x - 640, 360 - y).With(new Label { Text = text, Size = size, Colour = colour, Align = new(align, 0.5f), Edge = edge, Font = font, EdgeColour = around ?? Ink, Depth = 3 });

    /// <summary>
    /// Bar takes places from the middle of the screen, so its numbers are converted by hand here;
    /// the text over the green bar shares its 247 and 65.
    /// </summary>
    static SceneObject[] Hero() =>
    [
        Put("plate", 60, 18, 330, 88, 0.75f), Put("knob", 18, 18, 92, 92), Portrait(64, 64),
        Text("Hero", 122, 38, 20, Colour.White, 0, 2.5f), Text("LV 24", 372, 38, 20, Gold, 1, 2.5f),
        Bar("green", 247 - 640, 360 - 65, 262, 30, 0.74f), Text("3,420 / 4,600", 247, 65, 16, Colour.White, 0.5f, 2.5f),
        Bar("blue", 211 - 640, 360 - 89, 190, 22, 0.55f),
    ];

    /// <summary>A window on the head of a small figure.</summary>
    static SceneObject Portrait(float x, float y) =>
        new SceneObject("Portrait", new SceneObject("Head") { Scale = new(0.62f) }.At(-2, -112).With(new Figure { Art = "Figures/hero0" }))
            .At(x - 640, 360 - y).With(new Panel { Width = 60, Height = 66, Clips = true });

    static SceneObject[] Clock() =>
        [Put("plate", 548, 16, 184, 56), Text("02:37", 640, 44, 34, Colour.White, font: Fonts.Wide), Text("WAVE 3 / 5", 640, 90, 19, Gold, edge: 3)];

    static SceneObject[] Purse() =>
        [Put("plate", 1010, 20, 160, 48), Icon("Ui/kit", "coin", 1034, 44, 46), Text("1,865", 1154, 44, 24, Colour.White, 1), Put("button_blue", 1192, 14, 68, 62), Icon("Icons/marks", "pause", 1226, 42, 44)];

    /// <summary>
    /// Text at (640, 360) comes out at zero, so both words sit around the middle of their parent,
    /// which then places and turns them as one.
    /// </summary>
    static SceneObject[] Combo() =>
    [
        new SceneObject("Combo", Text("27", 640, 360, 84, Gold, edge: 6, font: Fonts.Wide, around: Blood), Text("COMBO", 640, 414, 28, Colour.White, edge: 4, font: Fonts.Wide, around: Blood))
            { Turn = new(0, 0, 6) }.At(1150 - 640, 360 - 196),
        Bar("gold", 1150 - 640, 360 - 292, 120, 24, 0.62f),
    ];

    static IEnumerable<SceneObject> Skills()
    {
        (string Icon, string Rarity)[] skills = [("fire_slash", "orange"), ("sword", "blue"), ("shield", "purple"), ("potion", "green")];
        return skills.SelectMany((skill, i) =>
        {
            // The middles are 104 apart, at 898, 1002, 1106 and 1210, so slots of 92 leave gaps of
            // 12.
            var (x, y) = (898f + i * 104, 656f);
            SceneObject[] parts = [Put("slot_" + skill.Rarity, x - 46, y - 46, 92, 92), Icon("Icons/items", skill.Icon, x, y - 1, 68), Text((i + 1).ToString(), x - 34, y - 38, 20, Colour.White, edge: 3)];
            // Only the second skill is cooling down; shade and number come after its icon, to
            // cover it.
            return i == 1 ? [.. parts, CoolDown(x, y, 0.64f), Text("6", x, y, 42, Colour.White, edge: 4, font: Fonts.Wide)] : parts;
        });
    }

    /// <summary>
    /// Ten smaller than the slot, so 5 of its frame stay free on each side.
    /// </summary>
    static SceneObject CoolDown(float x, float y, float share) =>
        new SceneObject("Cool-down").At(x - 640, 360 - y).With(new Picture { Image = Image.White, Width = 82, Height = 82, Colour = Colour.Of(0x0a1130, 0.78f), Way = FillWay.CounterClockwise, Share = share });
}
