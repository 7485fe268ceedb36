/*
 * Draws the strip of land in the raid window and sets the stage lamps on it. Build is the way in:
 * it makes a view for each entry of Places and a RaidLamp for each stage, and leaves both arrays
 * in the ControlUIRaidInfo that it is given. Place stacks the backdrop layers and the things of
 * one raid, and Lamp builds the view around one RaidLamp.
 */
using static Content.Kit;

namespace Content;

/// <summary>The road of a raid, with a lamp for each stage.</summary>
static class RaidRoad
{
    const float Ground = -74, Step = 68, ThingSize = 0.61f;

    /// <summary>
    /// From back to front: Place adds them in this order, so that nearer layers cover farther ones.
    /// </summary>
    static readonly string[] Layers = ["1-sky", "2-far", "3-mid", "4-near", "5-ground"];

    /// <summary>The land of each raid, and the things that stand there.</summary>
    static readonly (int Map, (string Thing, float X)[] Things)[] Places =
    [
        (4, [("thief_lantern", -352), ("gold_heap", -236), ("gold_cart", -60), ("sacks", 110), ("gold_heap", 226), ("thief_lantern", 330)]),
        (5, [("school_banner", -352), ("straw_man", -220), ("blackboard", -60), ("weapon_rack", 120), ("straw_man", 250), ("school_banner", 344)]),
        (6,
        [
            ("crown_dome", -330), ("vase", -230), ("crown_dome", -90), ("no_hands", 20), ("crown_dome", 130), ("vase", 236), ("crown_dome", 340),
        ]),
    ];

    public static SceneObject Build(ControlUIRaidInfo raid, float width, float height)
    {
        raid.places = [.. Places.Select(Place)];
        raid.lamps = [.. Enumerable.Range(0, Campaign.RaidStages).Select(stage => new RaidLamp { control = raid, stage = stage })];
        // Centres the row: with five stages the lamps would stand at -136, -68, 0, 68 and 136. The
        // query runs once, when it is spread into "Lamps" below; a second run would build other
        // views and overwrite the fields of each RaidLamp.
        var lamps = raid.lamps.Select((lamp, stage) => Lamp(lamp).At((stage - (Campaign.RaidStages - 1) / 2f) * Step, Ground));
        var road = Framed(width, height, raid.places);
        road.Add(new("Lamps", [.. lamps]));
        return road;
    }

    static SceneObject Place((int Map, (string Thing, float X)[] Things) place)
    {
        const float size = 0.66f, horizon = 92;
        var view = new SceneObject("Place");
        foreach (var name in Layers)
        {
            var atlas = Assets.Get<Atlas>($"Maps/Map{place.Map}/{name}")!;
            var region = atlas.Regions[0];
            // Puts a trimmed piece back where it lay on a canvas of 1280 by 720, whose middle goes
            // to (0, horizon). A piece of full size with origin (0, 0) gets exactly (0, 92).
            var layer = Drawn(atlas, region.Name, size);
            view.Add(layer.At(
                (region.Size.X / 2 - region.Origin.X - 640) * size,
                horizon + (360 + region.Origin.Y - region.Size.Y / 2) * size));
        }
        foreach (var (thing, x) in place.Things)
        {
            var piece = Drawn(Assets.Get<Atlas>("Maps/raids")!, thing, ThingSize);
            piece.Get<Picture>()!.PinAsDrawn();
            view.Add(piece.At(x, Ground + 26));
        }
        return view;
    }

    static SceneObject Drawn(Atlas atlas, string sprite, float size)
    {
        // Atlas and sprite are set before NaturalSize, which takes the size from them. The
        // shrinking is left to the scale of the object.
        var picture = new Picture { Atlas = atlas, Sprite = sprite };
        picture.NaturalSize();
        return new SceneObject(sprite) { Scale = new(size) }.With(picture);
    }

    /// <summary>As on the road of the campaign.</summary>
    static SceneObject Lamp(RaidLamp lamp)
    {
        lamp.pin = Image("pin", 62).At(0, 92);
        lamp.pin.Add(Image(out lamp.face, "", 40, 40).At(0, 7));
        lamp.light = Glow(0xffa23c, 150, 150, 0.6f).At(0, 22);
        // The tap area is 66 wide, 2 less than Step, so that neighbouring lamps don't overlap. The
        // pivot leaves about 35 of its height below the lamp's own point and 69 above.
        var view = Tappable(new SceneObject("Lamp",
            lamp.light,
            Image(out lamp.icon, "clear_map", 76).At(0, 16),
            Sheet("stake", 48, 26, Text(out lamp.number, "", TextStyle.Caption.Sized(17), width: 42, height: 22)).At(0, -20),
            lamp.pin).With(new Widget { Width = Step - 2, Height = 104, Pivot = new(0.5f, 0.34f) }), lamp.OnClick);
        view.Get<TapArea>()!.ChosenByKeys = true;
        return view.With(lamp);
    }
}
