namespace Content;

/// <summary>A hero in a window. His place is where his feet stand.</summary>
static class HeroFigure
{
    /// <summary>How far he is moved so that he looks centred, as he leans back from his sword.</summary>
    const float Aside = -10;

    public static SceneObject Of(SkinPlayer hero, float size, string clip = "idle") =>
        Of(hero, size, new Figure { Art = "Figures/hero0", Clip = clip, Loop = true });

    /// <summary>The selected hero. He is dressed anew each time he is shown.</summary>
    /// <param name="isNew">He wears what new heroes have.</param>
    public static SceneObject Own(float size, string clip = "idle", int tint = 0xffffff, bool isNew = false)
    {
        var hero = new SkinPlayer();
        var view = Of(hero, size, new Figure { Art = "Figures/hero0", Clip = clip, Loop = true, Tint = Colour.Of(tint) });
        hero.Object.With(new OwnFigure { isNew = isNew });
        return view;
    }

    static SceneObject Of(SkinPlayer hero, float size, Figure figure) => new(
        "Hero",
        new SceneObject("Shadow").With(new Picture { Image = Image.Glow, Width = 250, Height = 38, Colour = Colour.Of(0x2e1a24, 0.6f) }),
        new SceneObject("Figure").At(Aside, 0).With(figure, hero))
    {
        Scale = new(size),
    };
}
