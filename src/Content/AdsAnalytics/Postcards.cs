/*
 * Lists the writers of postcards and builds the window that shows a card. The window gets the
 * whole list, a figure, all lands and empty texts, so that one window can serve any writer; the
 * letters of the daily gifts use the same list. Postcard assembles the picture, the paper and the
 * window, and AnyKey adds the way to close it.
 */
using System.Collections.Immutable;
using static Content.Kit;

namespace Content;

/// <summary>The postcard that stands in for a video.</summary>
static class Postcards
{
    /// <summary>
    /// View and ViewHeight measure the picture on the card, Writing the width of the text beside
    /// it, and Feet how far below the picture's middle the writer is placed.
    /// </summary>
    const float Width = 860, Height = 400, View = 400, ViewHeight = 320, Writing = 340, Feet = -104;

    static readonly TextStyle Ink = new(27, Colour.Of(0x4a2a4a));

    /// <summary>Each has a stamp: "stamp_" and the name of his drawing.</summary>
    public static readonly ImmutableArray<PostcardWriter> Writers =
    [
        new("hero0", "hero_name_0", 0), new("cart_horse", "post_from_horse", 0, 0.8f), new("wick", "companion_1", 0),
        new("tuskling", "monster_0", 0), new("road_witch", "monster_5", 0),
        new("hero4", "hero_name_4", 1), new("moon_thief", "monster_15", 1, 0.75f), new("sir_moth", "companion_2", 1),
        new("thistle_fox", "monster_9", 1), new("moon_fiddler", "monster_13", 1),
        new("hero2", "hero_name_2", 2), new("mother_murk", "monster_23", 2, 0.75f), new("mudlad", "monster_16", 2),
        new("grumblecap", "monster_20", 2), new("drizzle", "companion_7", 2),
        new("hero1", "hero_name_1", 3), new("the_quarrel", "monster_31", 3, 0.7f), new("short_fuse", "monster_28", 3),
        new("kiln_tortoise", "monster_26", 3), new("old_furnace", "monster_30", 3, 0.8f),
        new("hero3", "hero_name_3", 4), new("winter_stag", "monster_38", 4, 0.85f), new("gosling", "companion_5", 4),
        new("headthrower", "monster_34", 4), new("hail_aunt", "monster_36", 4),
        new("hero5", "hero_name_5", 5), new("sunspinner", "monster_46", 5, 0.85f), new("footnote", "companion_6", 5),
        new("rug_hound", "monster_41", 5), new("hollow_guard", "monster_40", 5),
    ];

    /// <summary>
    /// The component is made first and attached last: on the way its fields are filled, some by
    /// assignment, some through out parameters and the hint by AnyKey.
    /// </summary>
    [Template("UI/Popup/Postcard")]
    static SceneObject Postcard()
    {
        // The figure begins with a drawing of its own, before any writer is chosen.
        var card = new Postcard { writers = Writers, figure = new Figure { Art = "Figures/tuskling" } };
        card.lands = [.. Enumerable.Range(0, StageScene.Lands).Select(land => StageScene.Land(land, View))];
        // Lands are drawn for a lower picture.
        var land = new SceneObject("Land", card.lands) { Scale = new(1.5f) }.At(0, -26);
        // The figure has an object of its own inside the writer's, so changing its scale leaves
        // the offset to Feet alone.
        var writer = new SceneObject("Writer", new SceneObject("Figure").With(card.figure)).At(0, Feet);
        // Clipping is needed because the land is larger than the picture: 400 wide, it is scaled
        // by 1.5 to 600.
        var view = new SceneObject("View", land, writer).With(new Panel { Width = View, Height = ViewHeight, Clips = true, Corner = 6 });
        var paper = Sheet("postcard_paper", Width, Height,
            view.At(-200, 0),
            Image("postage", 84).At(366, 128),
            Image("postmark", 124).At(292, 142),
            Text(out card.words, "", Ink, Left, Writing, 170).At(34, -8),
            Text(out card.sender, "", Ink.Sized(21).In(0x96592f), Left, Writing, 30).At(34, -142));
        // AnyKey must run while the body is built, as it also sets card.hint.
        var body = new SceneObject("Card", paper, AnyKey(card)).With(new Panel { Width = Width, Height = Height }, new Reveal());
        var window = Closed(out card.panel, body);
        return window.With(card);
    }

    /// <summary>
    /// Closes the card from anywhere: the area is stretched over the screen, not just over the
    /// paper.
    /// </summary>
    static SceneObject AnyKey(Postcard card)
    {
        var everywhere = new TapArea { Control = Controls.Any };
        everywhere.Tapped.Add(card.CloseWithButton);
        // Below the buttons of a window behind the card.
        card.hint = new SceneObject("Hint", Text("tap_to_play", TextStyle.Notice))
            .With(new Picture { Sprite = "plate", Height = 44 }, new Line { Rim = 22 }).At(0, -Height / 2 - 124);
        // The hint is a child of the area and hangs 124 below the card's lower edge, at -324.
        return new SceneObject("Any key", card.hint)
            .With(new Widget(), new Anchor { ToScreen = true, Stretch = Vector2.One }, everywhere, new Focus());
    }
}
