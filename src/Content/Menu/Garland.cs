using static Content.Kit;

namespace Content;

/// <summary>A string of lights across the sky behind the hero, tied to the signpost.</summary>
static class Garland
{
    /// <summary>Measured from the middle of the screen. The string begins beyond the edge of the widest screen.</summary>
    const float Begins = -900, Ends = 240, Height = 252, Sag = 64;

    const float PixelsOfUnit = 80;

    /// <param name="lights">The pictures of the lights from left to right, repeated. They hang from their upper edges.</param>
    public static SceneObject Build(int count, params ReadOnlySpan<string> lights)
    {
        const float length = Ends - Begins;
        var rope = Drawn(out _, "rope", length, Sag + 8);
        var garland = new SceneObject("Garland", In(rope, (Begins + Ends) / 2, -Sag / 2)) { DrawLayer = DrawLayer.Back };
        for (var i = 0; i < count; i++)
        {
            // No light hangs behind the signpost.
            var way = (i + 0.5f) / (count + 1);
            var light = Drawn(out var picture, lights[i % lights.Length]);
            garland.Add(In(light, Begins + way * length, -4 * way * (1 - way) * Sag - picture.Height / 2 + 2)
                .With(new Sway { Lean = 3, Hook = picture.Height / 2 / PixelsOfUnit, Ahead = i * 0.7f }));
        }
        return In(garland, 0, Height);
    }

    static SceneObject In(SceneObject piece, float x, float y) => piece.At(x / PixelsOfUnit, y / PixelsOfUnit);

    static SceneObject Drawn(out Picture picture, string sprite, float width = 0, float height = 0)
    {
        var piece = Image(out picture, sprite, width, height);
        piece.Scale = new(Backdrops.Size);
        picture.Order = Backdrops.Roadside;
        return piece;
    }
}
