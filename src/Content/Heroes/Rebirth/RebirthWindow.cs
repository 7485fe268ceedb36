/*
 * Builds the rebirth window around one ControlUIRebirth, which gets its labels, buttons and views
 * through out parameters and fields. Old and New each create a RebirthStateUI and attach it to
 * their picture; Given then fills that same state with gift cards. This gives three states:
 * current on the left, next on the right, and last, which stands alone in the middle and takes up
 * their room.
 */
using static Content.Kit;

namespace Content;

/// <summary>The window of the rebirth: the hero as he is, and as he begins anew.</summary>
static class RebirthWindow
{
    const float Width = 960, Height = 620, Wide = 904, High = 276, Feet = -112, HeroSize = 0.88f;
    const float GiftWidth = 446, GiftHeight = 39, GiftStep = 43, FirstGift = -40, Column = 229;
    const int MostRebirths = 5;

    /// <summary>In the order of the god passives.</summary>
    static readonly string[] Gifts = ["sword_mastery", "magic_damage", "move_speed", "god_of_destruction"];

    [Template("UI/Rebirth")]
    static SceneObject Rebirth()
    {
        // The price is made before the button's face, because the same object goes on the price
        // label and into the control.
        var rebirth = new ControlUIRebirth { price = new Price() };
        var face = Beside(10,
            Text("rebirth", TextStyle.Button.Sized(28)),
            Image("soul", 38),
            Text(out _, "", TextStyle.Button.Sized(28)).With(rebirth.price));
        rebirth.way = Button(face, rebirth.RebirthOnClick, Tone.Purple, 330, 74);
        // The shade's pivot is its right edge, so it covers the left of the slanted line. It is
        // listed after next and before current, to darken the new hero's rays but not the old
        // hero.
        rebirth.border = new SceneObject("Two",
            Leaning(new Picture { Image = Engine.Image.White, Width = 1400, Height = 1400, Pivot = new(1, 0.5f), Colour = Colour.Of(0x18265a, 0.82f) }),
            Leaning(new Picture { Image = Engine.Image.White, Width = 8, Height = 1400, Colour = Colour.Of(0xffe08a) }));
        // The pictures come before the window: Old and New create the states that Given writes to
        // below, and without them Given would meet null.
        var pictures = Framed(Wide, High,
            CampaignMap.Land(0).At(0, -140),
            RoadStrips(Feet - 4, Wide),
            New(out rebirth.next, alone: false).At(104, 0),
            rebirth.border,
            Old(out rebirth.current),
            New(out rebirth.last, alone: true));
        // With two columns the gifts of last stand at x -229 and 229 and y -83 and -126, midway in
        // the span of the single columns, which run from -40 to -169.
        return Window(rebirth, "rebirth", Width, Height,
            pictures.At(0, 124),
            Given(rebirth.current).At(-Column, FirstGift),
            Given(rebirth.next).At(Column, FirstGift),
            Given(rebirth.last, columns: 2).At(-Column, FirstGift - GiftStep),
            rebirth.way.At(0, -236),
            Text(out rebirth.done, "", TextStyle.Heading.Sized(23), width: 860, height: 32).At(0, -206),
            Text(out rebirth.needs, "", TextStyle.Small.Sized(19), width: 880, height: 26).At(0, -290));
    }

    static SceneObject Leaning(Picture picture) => new SceneObject("Side") { Turn = new(0, 0, -10) }.With(picture);

    /// <summary>The hero as he is, in the shade.</summary>
    static SceneObject Old(out RebirthStateUI state)
    {
        state = new();
        return new SceneObject("Old",
            HeroFigure.Own(HeroSize, tint: 0x8e9cc8).At(-172, Feet),
            Text(out state.levelText, "", TextStyle.Reward.Sized(28).In(0xc8d6f5), Left, 200, 34).At(-430, 110),
            Text(out state.titleRebirth, "", TextStyle.Caption.Sized(19).In(0xc8d6f5), Left, 200, 28).At(-430, 80)).With(state);
    }

    /// <summary>The reborn hero, in the sun.</summary>
    static SceneObject New(out RebirthStateUI state, bool alone)
    {
        state = new();
        var view = new SceneObject("New",
            Image("rays", 900).At(0, 4),
            Glow(0xffc060, 480, 430, 0.85f).At(0, 4)).With(state);
        if (alone) view.Add(Image("prize_sun", 290).At(0, 2));
        view.Add(HeroFigure.Own(HeroSize, isNew: !alone).At(0, Feet));
        // Alone, the hero has his title at 302 and his level at -302. Otherwise both stand at 208,
        // with the stars between them.
        var (x, size) = alone ? (302, 34) : (208, 30);
        view.Add(Text(out state.titleRebirth, "", TextStyle.Reward.Sized(size), width: alone ? 280 : 200, height: 42).At(x, 40));
        view.Add(Stars(out state.stars, MostRebirths, size: alone ? 46 : 34).At(x, 2));
        view.Add(Text(out state.levelText, "", TextStyle.Heading.Sized(alone ? 30 : 23).In(0xffffff), width: 220, height: 38).At(alone ? -302 : x, alone ? 20 : -34));
        return view;
    }

    /// <summary>The gifts of the gods, below the hero who has them.</summary>
    static SceneObject Given(RebirthStateUI state, int columns = 1)
    {
        state.gifts = new SceneObject("Gifts");
        for (var i = 0; i < Gifts.Length; i++)
            state.gifts.Add(Gift(state, Gifts[i]).At(i % columns * 2 * Column, -(i / columns) * GiftStep));
        return state.gifts;
    }

    static SceneObject Gift(RebirthStateUI state, string icon)
    {
        // Lock and icon share one place, so they are meant to be seen in turn.
        var gift = new GodSkillView { lockSkill = Image("lock", 26), iconSkill = Image(icon, 34) };
        // The cards join the list in the order of Gifts, so an index means the same gift in each
        // state.
        state.listRebirthPassiveUI.Add(gift);
        return Card(GiftWidth, GiftHeight,
            gift.lockSkill.At(-198, 0),
            gift.iconSkill.At(-198, 0),
            Text(out gift.description, "", TextStyle.Body.Sized(16), Left, 390, GiftHeight).At(-172, 1)).With(gift);
    }
}
