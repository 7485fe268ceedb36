namespace Content;

/// <summary>Pieces of small scenes within windows.</summary>
public static partial class Kit
{
    /// <summary>A dark frame with a scene in it. Whatever stands out is cut off.</summary>
    public static SceneObject Framed(float width, float height, params ReadOnlySpan<SceneObject> scene) =>
        Well(width, height, new SceneObject("Scene", scene).With(new Panel { Width = width - 8, Height = height - 8, Clips = true, Corner = 14 }));

    /// <summary>The old road: its edge in the light, the way, and the soil below.</summary>
    public static SceneObject RoadStrips(float y, float width) => new SceneObject("Road",
        Strip(0xf3bfa0, 16, width, 6), Strip(0xd59a93, -6, width, 42), Strip(0x5b3f6b, -50, width, 48)).At(0, y);

    /// <summary>A plain stripe across a scene.</summary>
    public static SceneObject Strip(int colour, float y, float width, float height, float strength = 1) => new SceneObject("Strip")
        .With(new Picture { Image = Engine.Image.White, Width = width, Height = height, Colour = Colour.Of(colour, strength) }).At(0, y);

    public static SceneObject Glow(int colour, float width, float height, float strength = 1) => new SceneObject("Glow")
        .With(new Picture { Image = Engine.Image.Glow, Width = width, Height = height, Colour = Colour.Of(colour, strength) });
}
