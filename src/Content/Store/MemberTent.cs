/*
 * Paints the scene as a list of parts that Build fills by tier and hands to Framed. Tent stacks a
 * plain drawing and two dyed layers, and Pinned sets pieces by the foot in their drawing, so that
 * one ground height serves pieces of different sizes.
 */
using static Content.Kit;

namespace Content;

/// <summary>The hero before his tent, which has more things with each tier of members.</summary>
static class MemberTent
{
    const float Ground = -58, Road = -78;

    /// <summary>The stripes of each tier's cloth.</summary>
    static readonly (int A, int B)[] Cloth =
        [(0xffe08a, 0xfff6dc), (0xaab9d6, 0xf6f9fc), (0x58b8d8, 0xf6f9fc), (0xb86a9a, 0xffe9c8), (0xe8505a, 0xfff0d2), (0x8a58d8, 0xffd25e)];

    /// <summary>
    /// The tier runs from 1 to 6, one for each pair in Cloth; any other number fails at the lookup.
    /// </summary>
    public static SceneObject Build(int tier, float width, float height)
    {
        var (a, b) = Cloth[tier - 1];
        // Tier 1 gives 0.55 and tier 2 gives 0.58; from tier 3 on it stays at 0.59, when side
        // tents begin to fill the picture.
        var size = tier < 3 ? 0.52f + 0.03f * tier : 0.59f;
        List<SceneObject> parts =
        [
            CampaignMap.Land(0).At(372, -142), Strip(0x2a1f58, 0, width, height, 0.35f),
            Strip(0xf3bfa0, -48, width, 5), Strip(0xb98094, -70, width, 40), Strip(0x5b3f6b, -106, width, 50),
            Glow(0xffb860, 560, 300, 0.5f).At(0, 26),
        ];
        // Side tents swap the two colours of the main one. Tier 3 has just the left tent, and tier
        // 4 adds this right one.
        if (tier >= 4) parts.Add(Tent(b, a, 0.42f).At(156, Ground + 6));
        if (tier >= 3) parts.Add(Tent(b, a, 0.42f).At(-156, Ground + 6));
        if (tier >= 5) parts.AddRange(Pair("tent_banner", 0.62f, 238, Ground - 2));
        parts.Add(Tent(a, b, size).At(0, Ground));
        parts.Add(Pinned("tent_door", size).At(0, Ground));
        if (tier >= 4) parts.Add(Pinned("tent_carpet", 0.62f).At(0, Ground - 1));
        if (tier >= 3) parts.Add(Pinned("tent_garland", 0.98f).At(0, 108));
        if (tier >= 6) parts.Add(Pinned("tent_crown", 0.5f).At(0, 70));
        if (tier >= 2) parts.AddRange(Pair("tent_lantern", 0.5f, 98, Ground - 10));
        if (tier >= 6) parts.Add(Image("chest_open", 76).At(166, Ground));
        parts.Add(HeroFigure.Own(0.5f).At(-150, Road));
        return Framed(width, height, [.. parts]);
    }

    static SceneObject Tent(int a, int b, float size) =>
        new("Tent", Pinned("tent", 1), Dyed("tent_a", a), Dyed("tent_b", b)) { Scale = new(size) };

    static SceneObject[] Pair(string sprite, float size, float aside, float y) =>
        [Pinned(sprite, size).At(-aside, y), Pinned(sprite, size).At(aside, y)];

    /// <summary>A piece whose place is the foot in its drawing.</summary>
    static SceneObject Pinned(string sprite, float size)
    {
        var piece = Image(out var picture, sprite);
        picture.PinAsDrawn();
        piece.Scale = new(size);
        return piece;
    }

    static SceneObject Dyed(string sprite, int colour)
    {
        // The colour goes to the Picture on the piece's own object, so Pinned must return the
        // object that carries it.
        var piece = Pinned(sprite, 1);
        piece.Get<Picture>()!.Colour = Colour.Of(colour);
        return piece;
    }
}
