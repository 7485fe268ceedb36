/*
 * Builds the campaign map as the template UI/MapSelect: the pictures of the lands, the road with
 * its lamps, the signs to the neighbouring lands and the bar on top. The helpers hand the parts
 * that change to ControlMapLevel and its LevelMapSelect items through out parameters. There is one
 * set of lamps and stones, placed by LampRoad, for all lands. Land also gives its picture to other
 * windows.
 */
using static Content.Kit;

namespace Content;

/// <summary>The map of a land: the lamps of its stages along the road.</summary>
static class CampaignMap
{
    const int Lands = 6;
    const float StarSize = 27, PinWidth = 74, FaceSize = 50;

    /// <summary>The names of the first lamps stand in one line, below the stars of all.</summary>
    const float FirstNames = -275, FirstLamps = -150;

    static readonly Colour Light = Colour.Of(0xffa23c, 0.4f);

    [Template("UI/MapSelect")]
    static SceneObject MapSelect()
    {
        var map = new ControlMapLevel { itemLevel = new LevelMapSelect[LampRoad.Lamps.Length] };
        var (stones, lamps) = (new SceneObject("Stones"), new SceneObject("Lamps"));
        // Each call fills one entry of itemLevel and, except for the boss, lays the stones to the
        // next lamp into the shared stones object, which comes before the lamps in the body and so
        // lies beneath them.
        for (var stage = 0; stage < LampRoad.Lamps.Length; stage++) lamps.Add(Lamp(out map.itemLevel[stage], stage, stones));
        // Lamps that stand nearer cover those behind them.
        foreach (var lamp in lamps.Children.OrderByDescending(lamp => lamp.Place.Y).ToArray()) lamp.ToFront();

        var next = Sign(out map.btnNextMap, "Next land", map.NextMap, back: false).AtScreen(1, 0.5f, -119, 146);
        var last = Sign(out map.btnBackMap, "Last land", map.BackMap, back: true).AtScreen(0, 0.5f, 119, 146);
        var turn = new TabRow { Next = next.Get<TapArea>(), Previous = last.Get<TapArea>() };
        var body = new SceneObject("Body",
            Grounds(out map.imgBGMap), stones, lamps, LampName(map.itemLevel), next, last,
            Ribbon(out map.txtNameMap, "", 350, most: 400).AtScreen(0, 1, 206, -42),
            Stars(map).AtScreen(0, 1, 476, -42),
            Purses.BesideCross(new()),
            CloseButton(map.Close).AtScreen(1, 1, -46, -44))
            .With(new Panel(), new Reveal { FromSize = 1 }, turn).LedByKeys();
        // The body starts hidden, while map sits on the window around it. Drive needs the body's
        // Reveal, so it has to come after the body is built.
        body.On = false;
        map.Drive(new() { anim = body.Get<Reveal>() });
        return new SceneObject("Window", body, KeyLine.Build(body.Get<Focus>()!)).With(new Panel(), map).KeysSay("keys_back", "keys_lands");
    }

    static SceneObject Grounds(out SceneObject[] lands)
    {
        lands = [.. Enumerable.Range(0, Lands).Select(Land)];
        return new SceneObject("Lands", lands).With(new Widget(), new Anchor { ToScreen = true, Stretch = Vector2.One }, new TapArea());
    }

    /// <summary>The picture of a land. Its place is its middle.</summary>
    public static SceneObject Land(int land)
    {
        // land counts from 0, the names of the atlases from 1. The first region is taken whatever
        // its name, and the picture must have it before NaturalSize can take its size.
        var atlas = Assets.Get<Atlas>($"Maps/Lands/land{land + 1}")!;
        var picture = new Picture { Atlas = atlas, Sprite = atlas.Regions[0].Name };
        picture.NaturalSize();
        return new SceneObject(picture.Sprite).With(picture);
    }

    static SceneObject Stars(ControlMapLevel map) => Sheet("plate", 118, 42,
        Image(out map.sprStar, "star0", 34).At(-32, 0),
        Text(out map.txtStar, "", TextStyle.Number, width: 66, height: 28).At(17, 0));

    /// <summary>The places of a lamp's parts, and the part of it that can be pressed.</summary>
    sealed record LampShape(float Shine, float ShineAt, float StakeAt, float StarsAt, Vector2 NameAt, Vector2 PinAt, Widget Body);

    /// <summary>
    /// Makes a new shape at each call, because its Widget becomes a part of the lamp that asks for
    /// it. The place is the lamp's foot: with a pivot of 0.27, about 31 of the 114 units lie below
    /// it.
    /// </summary>
    static LampShape Plain => new(Shine: 190, ShineAt: 24, StakeAt: -16, StarsAt: -41, NameAt: new(0, -71), PinAt: new(0, 58),
        new Widget { Width = 88, Height = 114, Pivot = new(0.5f, 0.27f) });

    /// <summary>
    /// The place of the boss is his middle, so stake and stars sit lower than at a plain lamp, and
    /// the name stands beside him instead of below.
    /// </summary>
    static LampShape Boss => new(Shine: 300, ShineAt: 0, StakeAt: -72, StarsAt: -100, NameAt: new(176, 0), PinAt: new(-62, 44),
        new Widget { Width = 132, Height = 176, Pivot = new(0.5f, 0.58f) });

    static SceneObject Lamp(out LevelMapSelect item, int stage, SceneObject road)
    {
        var isBoss = stage == LampRoad.Lamps.Length - 1;
        var (shape, place) = (isBoss ? Boss : Plain, LampRoad.Lamps[stage]);
        item = new LevelMapSelect
        {
            plainSize = 92,
            specialSize = 92,
            bossSize = 132,
            starsSprite = new Picture[MapLevelManager.MostStars],
        };
        var shine = new Picture { Image = Engine.Image.Glow, Width = shape.Shine, Height = shape.Shine, Colour = Light };
        item.light = new SceneObject("Light").With(shine).At(0, shape.ShineAt);
        var stars = new SceneObject[MapLevelManager.MostStars];
        for (var i = 0; i < stars.Length; i++) stars[i] = Image(out item.starsSprite[i], "star2", StarSize);
        item.Star = Row(-3, stars).At(0, shape.StarsAt);
        // The first seven lamps have a Y below -150. Taking their own Y off brings their names to
        // -275 on the map: for the first lamp that is -275 + 168 = -107 from its foot.
        item.nameAt = place.Y < FirstLamps ? new(0, FirstNames - place.Y) : shape.NameAt;
        item.lbPoint = Pin(out item.hero).At(shape.PinAt.X, shape.PinAt.Y);
        // Any larger, and it hides the number of the lamp behind.
        item.lbPoint.Scale = new(0.84f);
        // LampRoad.Stones reads the lamp after this one, so the boss, who is last, must be left
        // out; his lineConnect and activeLine stay unset. The second set of stones lies exactly on
        // the dark one and covers it.
        if (!isBoss)
        {
            item.lineConnect = Stones(road, stage, "step_dark");
            item.activeLine = Stones(road, stage, "step");
        }
        var stake = Sheet("stake", 60, 28, Text(out item.txtNameState, "", TextStyle.Caption.Sized(18), width: 54, height: 24));
        var lamp = new SceneObject($"Stage {stage + 1}",
            item.light,
            Image(out item.sprBoss, "clear_map"),
            stake.At(0, shape.StakeAt),
            item.Star,
            item.lbPoint).With(shape.Body, item);
        return Tappable(lamp, item.ClickStart).At(place.X, place.Y);
    }

    static SceneObject LampName(LevelMapSelect[] lamps)
    {
        var name = new LampName { lamps = lamps };
        return new SceneObject("Name", Text(out name.label, "", TextStyle.Heading.Sized(22), width: 212, height: 30)).With(name);
    }

    static SceneObject Stones(SceneObject road, int stage, string sprite)
    {
        var stones = new SceneObject($"{sprite} {stage + 1}");
        foreach (var place in LampRoad.Stones(stage)) stones.Add(Image(sprite).At(place.X, place.Y));
        road.Add(stones);
        return stones;
    }

    /// <summary>The hero's pin. Its place is its tip.</summary>
    public static SceneObject Pin(out Picture face)
    {
        var pin = Image(out var needle, "pin", PinWidth);
        needle.PinAsDrawn();
        // The face is a child of the pin, so it shrinks with the pin when Lamp scales that. It
        // sits 74 * 0.7, about 52, above the tip.
        pin.Add(Image(out face, "Duduv", FaceSize).At(0, PinWidth * 0.7f));
        return pin;
    }

    static SceneObject Sign(out LandSign sign, string name, Action press, bool back)
    {
        const float width = 206, height = 74, room = width - 56;
        var board = Sheet("sign_wood", width, height);
        // Mirrors the board alone. The texts and the lock are its siblings, so they stay readable
        // and change sides by their own offsets: the lock is at 91 for back and at -91 otherwise.
        if (back) board.Scale = new(-1, 1, 1);
        sign = new LandSign { closed = Image("lock", 36).At((back ? 1 : -1) * (width / 2 - 12), height / 2 - 6) };
        var texts = Below(-4,
            Text(out sign.land, "", TextStyle.Caption.Sized(23), width: room, height: 32),
            Text(out sign.note, "", TextStyle.Caption.Sized(17), width: room, height: 22)).At(back ? 10 : -10, 2);
        var whole = new SceneObject(name, board, texts, sign.closed).With(new Widget { Width = width, Height = height }, sign);
        return Tappable(whole, press);
    }
}
