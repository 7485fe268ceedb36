/*
 * Builds the end of a duel: the two heroes left and right, the score between them, a table of
 * their values, and crests, title, advice and buttons along the middle. Everything is stored in
 * one ControlUIWinLoseAutoMode, which the screen holds in two fields. Each hero has a DuelSide
 * with his labels, light and skin, and Values later fills the numbers of the same two objects.
 */
using static Content.Kit;

namespace Content;

/// <summary>How a duel ends: face to face as it began, and the winner in the light.</summary>
static class DuelResult
{
    const float Away = 470, Feet = -196, HeroSize = 1.3f, Row = 37, FirstRow = 38;

    static readonly TextStyle Score = TextStyle.Clock.Sized(66) with { Edge = 4 };

    public static SceneObject Build(ControlUIPVP screen)
    {
        var result = screen.controlWinLoseAutoMode = new();
        screen.controlUIWinLose = result;
        // On a ground of its own: the seam between the halves would run through the words.
        var advice = new SceneObject("Advice", DefeatLessons.Advice(result, 530, TextStyle.Caption.Sized(22)))
            .With(new Picture { Sprite = "panel_dark", Height = 66 }, new Line { Rim = 18 });
        // The lower feathers would touch the score.
        var crests = new SceneObject("Above", VersusResults.Crests(result, [], [advice]).At(0, -87))
            .With(new Panel { Width = 700, Height = 230, Clips = true });
        var buttons = Beside(18,
            Button("replay", result.OnClickReplay, width: 176),
            BigButton("next", "arrow", result.OnClickNext, width: 276));
        // Arguments run from first to last, and this list depends on it: the Hero calls create
        // result.me and result.friend, which Values reads further down.
        var body = new SceneObject("Body",
            VersusCards.Halves(),
            Hero(result.me = new(), -1),
            Hero(result.friend = new(), 1),
            crests.At(0, 290),
            Ribbon(out result.lbTitle, width: 440).At(0, 175),
            Plain(":", Score).At(0, 98),
            Values(result),
            advice.At(0, -174),
            buttons.At(0, -272)).With(new Panel(), new Reveal()).LedByKeys();
        var window = Closed(out result.panel, body);
        // Hero has set me.skin by now; before the body was built there was no me to read it from.
        result.hero = result.me.skin;
        return window.With(result, result.wing);
    }

    /// <param name="side">The side of the screen: -1 for left, 1 for right.</param>
    static SceneObject Hero(DuelSide hero, int side)
    {
        hero.light = new SceneObject("Light", Image("rays", 820), Glow(0xffc060, 470, 520, 0.8f)).At(0, 176);
        var figure = HeroFigure.Of(hero.skin = new(), HeroSize, clip: "");
        // The scale replaces the one HeroFigure gave. The left hero keeps a positive 1.3, and the
        // right one gets -1.3 and is mirrored, so the two look in opposite directions.
        figure.Scale = new(-side * HeroSize, HeroSize, 1);
        var plate = Sheet("plate", 300, 82,
            Text(out hero.name, "", TextStyle.Heading.Sized(26), width: 270, height: 34).At(0, 16),
            Text(out hero.level, "", TextStyle.Body, width: 270, height: 26).At(0, -16),
            Text(out hero.nameRebirth, "", TextStyle.Caption.In(0xffd95e), width: 290, height: 26).At(0, -58));
        hero.name.Markup = false;
        // One sign places both halves: feet at -470 or 470, and the number of wins at -62 or 62,
        // on either side of the colon in the middle.
        return new SceneObject(side < 0 ? "Own" : "Friend",
            new SceneObject("Stand", hero.light, figure).At(side * Away, Feet),
            plate.At(side * Away, 296),
            Text(out hero.result, "", Score).At(side * 62, 98)).With(hero);
    }

    /// <summary>Both heroes in numbers, the better one golden.</summary>
    static SceneObject Values(ControlUIWinLoseAutoMode result)
    {
        var (me, other) = (result.me, result.friend);
        // The well is 5 * 37 + 9 = 194 high around 38 - 74 = -36, from 61 to -133. The five
        // plates, each 34 high, reach from 55 to -127, which leaves 6 above and below. Another
        // line needs a new count in both expressions.
        return new("Values",
            Well(404, 5 * Row + 9).At(0, FirstRow - 2 * Row),
            Line(0, "battle_point", out me.battlePoint, out other.battlePoint),
            Line(1, "attack", out me.attack, out other.attack),
            Line(2, "defence", out me.defense, out other.defense),
            Line(3, "health", out me.health, out other.health),
            Line(4, "feature_accessories", out me.jewels, out other.jewels));

        static SceneObject Line(int row, string key, out Label own, out Label other) => Sheet("plate", 392, Row - 3,
            Text(out own, "", TextStyle.Number, width: 110, height: 28).At(-132, 0),
            Text(key, TextStyle.Small.Sized(19), width: 150, height: 26),
            Text(out other, "", TextStyle.Number, width: 110, height: 28).At(132, 0)).At(0, FirstRow - row * Row);
    }
}
