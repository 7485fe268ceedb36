/*
 * Builds one hidden light whose motion holds two states for each rarity, a looping glow and a
 * closing flash; callers pick a state by name.
 */
namespace Content;

/// <summary>The light under a recipe. Its colour is that of the jewel's rarity.</summary>
static class Seals
{
    static readonly (string Rarity, int Colour)[] Colours =
        [("basic", 0xdfe6f2), ("common", 0x7ed08a), ("elite", 0x6ea8dc), ("unique", 0xd79aff), ("legendary", 0xffb04a)];

    public static SceneObject Build(out Motion light)
    {
        var seal = Effects.Look("drop_light", 150);
        var shine = seal.Get<Picture>()!;
        shine.Order = 0;
        // The name of a rarity is also the name of its state: "elite" pulses, and "elite_claim"
        // swells to 2.4 and fades out within half a second.
        light = new Motion([.. Colours.SelectMany(one => States(seal, shine, one.Rarity, Colour.Of(one.Colour)))]);
        seal.On = false;
        return seal.With(light);
    }

    static MotionState[] States(SceneObject seal, Picture shine, string rarity, Colour colour) =>
    [
        new MotionState(rarity, 1.4f, loop: true).Tint(shine, colour, colour, (0, 0)).Scale(seal, (0, 0.9f), (0.7f, 1.15f), (1.4f, 0.9f)),
        new MotionState(rarity + "_claim", 0.5f)
            .Tint(shine, colour, colour, (0, 0))
            .Scale(seal, (0, 1), (0.5f, 2.4f))
            .Fade(shine, (0, 1), (0.5f, 0)),
    ];
}
