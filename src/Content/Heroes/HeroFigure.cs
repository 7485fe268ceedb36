namespace Content;

/// <summary>A hero in a window, on his feet.</summary>
static class HeroFigure
{
    /// <summary>He leans back from his sword: so he looks centred.</summary>
    const float Aside = -10;

    public static SceneObject Of(SkinPlayer hero, float size) => new(
        "Hero",
        new SceneObject("Shadow").With(new Picture { Image = Image.Glow, Width = 250, Height = 38, Colour = Colour.Of(0x2e1a24, 0.6f) }),
        new SceneObject("Figure").At(Aside, 0).With(new Figure { Art = "Figures/hero0", Clip = "idle", Loop = true }, hero))
    {
        Scale = new(size),
    };
}
