/*
 * Builds the page that sets the player's hero against a rival before an arena fight, with the
 * bets, the points at stake and the buttons to fight or look for somebody else. Build creates the
 * ControlUIVsPVP, and the helpers fill its fields while they make their part of the tree. Hero
 * makes both cards from one layout, mirrored by the sign of its side. The page is returned
 * switched off.
 */
using static Content.Kit;

namespace Content;

/// <summary>Two heroes face to face, the player on the left.</summary>
static class VersusCards
{
    const float Lean = -10, Far = 1400, Feet = -172, Size = 1.62f;
    const int Own = 0x1f4fc4, Other = 0xc2455f, Edge = 0xffe08a;

    public static SceneObject Build(ControlUIPVPMainMenu arena)
    {
        // This has to come first: Fight and Next write into arena.controlVs, and would fail on
        // null if it were not set yet.
        var versus = arena.controlVs = new();
        var all = new SceneObject("Versus",
            Halves(),
            Image("rays", 420).At(14, 92),
            Image("feature_duel", 140).At(14, 92),
            Hero(out versus.myItem, -1),
            Hero(out versus.enemyItem, 1),
            Text(out versus.lbStreak, "", TextStyle.Caption.Sized(20), width: 250, height: 28).At(6, 6),
            Bets(versus).At(-4, -86),
            Pill(out versus.lbWin, TextStyle.Gain).At(-76, -184),
            Pill(out versus.lbLoss, TextStyle.Loss).At(76, -184),
            Fight(arena).At(0, -262),
            Next(arena).At(288, -274),
            CloseButton(arena.OnClickBackVs).AtScreen(0, 0, 48, 66)).With(versus);
        all.On = false;
        return all;
    }

    /// <summary>The blue half is the player's, the red one that of the other.</summary>
    public static SceneObject Halves() => new("Halves",
        Side(Own, 1, 0.62f),
        Side(Other, 0, 0.62f),
        Leaning(new Picture { Image = Engine.Image.White, Width = 9, Height = Far, Colour = Colour.Of(Edge) }));

    /// <summary>
    /// A pivot of 1 puts the right edge of the picture in the middle, so it reaches left, and a
    /// pivot of 0 makes it reach right. Both halves turn about that shared edge, so they stay flush
    /// whatever Lean is.
    /// </summary>
    static SceneObject Side(int colour, float pivot, float strength) => Leaning(new Picture
    {
        Image = Engine.Image.White, Width = Far, Height = Far, Pivot = new(pivot, 0.5f), Colour = Colour.Of(colour, strength),
    });

    /// <summary>
    /// The halves and the bright strip between them take their tilt from here, which keeps the
    /// strip on the seam.
    /// </summary>
    static SceneObject Leaning(Picture picture) => new SceneObject("Side") { Turn = new(0, 0, Lean) }.With(picture);

    static SceneObject Pill(out Label points, TextStyle style) =>
        Sheet("plate", 144, 38, Text(out points, "", style, width: 128, height: 26));

    static SceneObject Fight(ControlUIPVPMainMenu arena)
    {
        var face = Beside(Near,
            Text("to_fight", TextStyle.BigButton),
            Image("stamina", 52),
            Text(out var price, "", TextStyle.BigButton.Sized(30)));
        // The price is written once, while the page is built, and the label is not kept in a
        // field. A later change of StaminaNeedPlayPVP does not reach it from here.
        price.Text = $"{arena.StaminaNeedPlayPVP}";
        return Button(face, arena.OnClickFight, Tone.Green, 320, 100).Into(out arena.controlVs.btnFight);
    }

    static SceneObject Next(ControlUIPVPMainMenu arena) =>
        Button(Below(0,
            Text("arena_somebody_else", TextStyle.Button.Sized(21), width: 190, height: 28),
            Text(out arena.controlVs.lbSoulFindNext, "", TextStyle.Caption.Sized(18), width: 190, height: 24)),
            arena.OnClickFindNext, width: 220, height: 76);

    static SceneObject Bets(ControlUIVsPVP versus)
    {
        versus.bets = Column(4,
            Text(out versus.stakes, "", TextStyle.Caption.Sized(18), width: 300, height: 46),
            Bet("coin", out versus.lbBetGold, out versus.lbBetMaxGold, out versus.btnSubBetGold, out versus.btnAddBetGold, versus.SubBetGold, versus.AddBetGold),
            Bet("soul", out versus.lbBetSoul, out versus.lbBetMaxSoul, out versus.btnSubBetSoul, out versus.btnAddBetSoul, versus.SubBetSoul, versus.AddBetSoul));
        // The unlock text is placed beside versus.bets in the tree, not inside it, so it can still
        // show when the column of bets is hidden. Both are centred on the same spot.
        return new("Bet", versus.bets, Text(out versus.unlock, "", TextStyle.Caption.Sized(18), width: 220, height: 48));
    }

    static SceneObject Bet(string icon, out Label bet, out Label most, out Button less, out Button more, Action sub, Action add)
    {
        var line = Row(4,
            IconButton("minus", sub, size: 48).Into(out less),
            Sheet("plate", 130, 44, Image(icon, 34).At(-42, 0), Text(out bet, "", TextStyle.Number.Sized(20), width: 76, height: 26).At(20, 0)),
            IconButton("plus", add, size: 48).Into(out more));
        // The buttons, the plate and two gaps make 48 + 4 + 130 + 4 + 48 = 234, so the row ends at
        // 117 and the label at 122 starts just past it.
        line.Add(Text(out most, "max", TextStyle.Caption.Sized(18), Left, 90, 24).At(122, 0));
        return line;
    }

    /// <param name="side">The side of the screen: -1 for left, 1 for right.</param>
    static SceneObject Hero(out ControlUIItemVsPVP card, int side)
    {
        var hero = card = new() { skin = new() };
        // The figure is flipped for side 1 and left as it is for side -1, so that the two heroes
        // mirror each other. Only the figure is scaled: flipping the plate as well would turn its
        // texts round.
        var figure = new SceneObject("Side", HeroFigure.Of(hero.skin, Size)) { Scale = new(-side, 1, 1) }.At(side * 380, Feet);
        hero.stand = figure;
        var align = side < 0 ? Left : Right;
        hero.items = new ItemGiftCode[3];
        var worn = new SceneObject("Worn");
        // Three slots, one below the other at 0, -66 and -132. Each ItemGiftCode is created in the
        // call, so the array holds no null afterwards.
        for (var i = 0; i < hero.items.Length; i++) worn.Add(Rewards.Smaller(hero.items[i] = new(), 0.62f).At(0, -i * 66));
        // Multiplying by side puts the portrait at the outer end of the plate: x is -176 for the
        // player and 176 for the rival. The screen offset has the opposite sign, 230 from the left
        // edge or -230 from the right, so with a half width of 210 each plate stays 20 inside the
        // screen.
        var plate = Sheet("plate", 420, 104,
            Portrait(out hero.face, 104).At(side * 176, 0),
            Text(out hero.lbName, "", TextStyle.Heading, align, 270, 30).At(side * 112, 30),
            Text(out hero.nameRebirth, "", TextStyle.Caption.Sized(16).In(0xffd95e), align, 270, 22).At(side * 112, -66),
            Beside(6,
                Text("level", TextStyle.Small), Text(out hero.lbLevel, "", TextStyle.Body),
                Text("arena_points_short", TextStyle.Small), Text(out hero.lbElo, "", TextStyle.Body),
                Text("arena_won_share", TextStyle.Small), Text(out hero.lbWinRating, "", TextStyle.Body)).Aligned(align).At(side * 112, 2),
            Beside(6,
                Image("sword", 24), Text(out hero.lbAtk, "", TextStyle.Body),
                Image("shield", 24), Text(out hero.lbDef, "", TextStyle.Body),
                Image("health", 24), Text(out hero.lbHp, "", TextStyle.Body),
                Text("arena_fights", TextStyle.Small), Text(out hero.lbTotalBattle, "", TextStyle.Body)).Aligned(align).At(side * 112, -28),
            worn.At(side * 178, -104)).AtScreen(side < 0 ? 0 : 1, 1, -side * 230, -70);
        // Names of players are shown literally, without reading markup in them.
        hero.lbName.Markup = false;
        return new SceneObject(side < 0 ? "Own" : "Rival", figure, plate).With(hero);
    }

    /// <summary>
    /// Moves the pivot to the aligned end, so a line whose width depends on its numbers grows away
    /// from that end instead of to both sides. The line must have a Widget, or this throws.
    /// </summary>
    static SceneObject Aligned(this SceneObject line, float align)
    {
        line.Get<Widget>()!.Pivot = new(align, 0.5f);
        return line;
    }
}
