/*
 * Builds the window for the end of a land, as the template UI/Popup/LandEnd, and hands its parts
 * to a LandEnd component. The helpers store what they make in end, which must exist, with its
 * hero, before the body is built. The road takes its lamps and stones from LampRoad, so it lines
 * up with the campaign map.
 */
using static Content.Kit;

namespace Content;

/// <summary>The end of a land: its map, on which the lamps go on, and above its end the sun.</summary>
static class LandEnds
{
    const float Horizon = 162, Ground = 150, StarSize = 24, HeroSize = 0.66f;

    static readonly Colour LampLight = Colour.Of(0xffa23c, 0.4f);

    /// <summary>Evening, moonlight, noon, afterglow, morning, day.</summary>
    static readonly int[] Hours = [0xffe9b4, 0xeaffdc, 0xfff7b8, 0xffd08a, 0xfff3d8, 0xffedaa];

    [Template("UI/Popup/LandEnd")]
    static SceneObject LandEnd()
    {
        var end = new LandEnd { hours = [.. Hours.Select(static hour => Colour.Of(hour))], rise = 110, lowest = 54, finger = 6, heroSize = HeroSize, hero = new() };
        // The order of the children is their depth. The night strip comes after the lands, the sky
        // and the building and darkens these, while the road, the thief, the hero and the gate lie
        // above it and stay bright.
        var body = new SceneObject("Body",
            Grounds(end),
            Glow(0xffd890, 1500, 640, 0.5f).Into(out end.day).At(0, 210),
            Sky(end),
            Building(out end.end),
            Strip(0x0a1130, 0, 2400, 1400, 0.62f).Into(out end.night),
            Road(end),
            Thief(end),
            HeroFigure.Of(end.hero, HeroSize, "victory").At(0, 112),
            LandGates.Build(out end.gate).At(521, 66),
            Ribbon(out end.land, "", 350, most: 400).AtScreen(0, 1, 206, -42),
            Stars(end).AtScreen(0, 1, 476, -42),
            Words(end).At(0, -280)).With(new Panel(), new Reveal { FromSize = 1 }).LedByKeys();
        return Closed(out end.panel, body).With(end);
    }

    /// <summary>A click anywhere leads on, too.</summary>
    static SceneObject Grounds(LandEnd end)
    {
        end.lands = [.. Enumerable.Range(0, StageScene.Lands).Select(CampaignMap.Land)];
        var anywhere = new TapArea();
        anywhere.Tapped.Add(end.CloseWithButton);
        return new SceneObject("Lands", end.lands).With(new Widget(), new Anchor { ToScreen = true, Stretch = Vector2.One }, anywhere);
    }

    /// <summary>Cut off at the horizon.</summary>
    static SceneObject Sky(LandEnd end)
    {
        end.sun = new SceneObject("Sun", Image(out end.rays, "rays", 1300), Image(out end.disc, "hour_sun", 310));
        // The clip starts at Horizon and reaches 600 up, so whatever part of the sun hangs below
        // 162 is hidden. Rays and disc are children of the sun and move with it.
        return new SceneObject("Sky", end.sun).With(new Panel { Width = 2400, Height = 600, Pivot = new(0.5f, 0), Clips = true }).At(0, Horizon);
    }

    static SceneObject Building(out Picture building)
    {
        // The picture needs its sprite before it can take its size. Ground is 12 below Horizon, so
        // the building stands in front of the cut edge of the sky.
        building = new Picture { Atlas = Assets.Get<Atlas>("Maps/ends")!, Sprite = "end_1" };
        building.NaturalSize();
        building.PinAsDrawn();
        return new SceneObject("End").With(building).At(0, Ground);
    }

    static SceneObject Road(LandEnd end)
    {
        var (stones, lamps) = (new SceneObject("Stones"), new SceneObject("Lamps"));
        // Lamp also adds to stones and lamps as it runs, so it must run once for each stage.
        end.lamps = [.. Enumerable.Range(0, LampRoad.Lamps.Length).Select(stage => Lamp(stage, stones, lamps))];
        // Lamps that stand nearer cover those behind them.
        foreach (var lamp in lamps.Children.OrderByDescending(lamp => lamp.Place.Y).ToArray()) lamp.ToFront();
        return new("Road", stones, lamps);
    }

    static LandLamp Lamp(int stage, SceneObject stones, SceneObject lamps)
    {
        var isLast = stage == LampRoad.Lamps.Length - 1;
        var lamp = new LandLamp { stars = new Picture[MapLevelManager.MostStars] };
        // Here a way belongs to the lamp it leads to, unlike on the map: lamp 1 holds the stones
        // from lamp 0. Nothing leads to the first lamp, so its way stays unset.
        if (stage > 0)
        {
            stones.Add(Stones(stage - 1, "step_dark"));
            stones.Add(lamp.way = Stones(stage - 1, "step"));
        }
        var stars = new SceneObject[lamp.stars.Length];
        for (var i = 0; i < stars.Length; i++) stars[i] = Image(out lamp.stars[i], "star2", StarSize);
        lamp.starsBelow = Row(-3, stars).At(0, isLast ? -102 : -22);
        lamp.light = Glow(0xffa23c, isLast ? 340 : 200, isLast ? 340 : 200, LampLight.A).At(0, isLast ? 0 : 24);
        var place = LampRoad.Lamps[stage];
        var whole = new SceneObject($"Stage {stage + 1}", lamp.light, lamp.starsBelow).With(lamp).At(place.X, place.Y);
        // The last lamp gets no picture, since Thief puts his badge at the same place, (0, 188);
        // the two must move together. For the others, Index 1 slips the picture between the light
        // and the stars.
        if (!isLast)
        {
            var picture = Image(out lamp.lamp, "clear_map", 92);
            lamp.lamp.PinAsDrawn();
            whole.Add(picture);
            picture.Index = 1;
        }
        lamps.Add(whole);
        return lamp;
    }

    static SceneObject Stones(int stage, string sprite) =>
        new($"{sprite} {stage + 1}", [.. LampRoad.Stones(stage).Select(place => Image(sprite).At(place.X, place.Y))]);

    /// <summary>His badge, and where it falls.</summary>
    static SceneObject Thief(LandEnd end)
    {
        // An empty object that holds a pose, relative to the thief's place: 96 to the right and 58
        // down, turned and smaller.
        end.thiefLies = new SceneObject("Lies") { Turn = new(0, 0, -28), Scale = new(0.56f) }.At(96, -58);
        return new SceneObject("Thief", Image(out end.thief, "icon_boss1_active", 132), end.thiefLies).At(0, 188);
    }

    static SceneObject Stars(LandEnd end) => Sheet("plate", 118, 42,
        Image(out end.star, "star0", 34).At(-32, 0),
        Text(out end.stars, "", TextStyle.Number, width: 66, height: 28).At(17, 0));

    /// <summary>Low enough for the road above, and for the line of keys below.</summary>
    static SceneObject Words(LandEnd end)
    {
        // Text and button share the width: the text gets 1030 - 224 - 70 = 736 and spans -485 to
        // 251, the button spans 281 to 505, and the panel ends at 515.
        const float width = 1030, height = 82, button = 224;
        return Sheet("panel", width, height,
            Text(out end.words, "", TextStyle.Body.Sized(24), width: width - button - 70, height: height - 12).At(-button / 2 - 5, 1),
            BigButton("ok", "", end.CloseWithButton, width: button, height: 64).At((width - button) / 2 - 10, 0)).With(new TapArea());
    }
}
