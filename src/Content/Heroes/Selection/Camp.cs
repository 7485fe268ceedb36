namespace Content;

/// <summary>The heroes' camp beside the road, at dusk.</summary>
static class Camp
{
    /// <summary>Where the heroes stand, from the middle of the screen.</summary>
    public const float Middle = -190, Ground = -206;

    /// <summary>The controls that make a new hero here, or delete one.</summary>
    public const string New = "New", Remove = "Remove";

    const float HeroSize = 1.5f;
    public static readonly Colour Veil = Colour.Of(0x2b2456);

    /// <summary>All six kinds, by id. Each figure is hidden with its window. A hero who isn't unlocked is only a dark shape.</summary>
    public static SceneObject[] Heroes() => [.. Enumerable.Range(0, UtilityGame.MAX_HERO).Select(Hero)];

    static SceneObject Hero(int id) => new("Hero" + id,
        new SceneObject("Shadow").With(new Picture { Image = Image.Glow, Width = 330, Height = 46, Colour = Colour.Of(0x2e1a24, 0.65f) }),
        new SceneObject("Figure") { Scale = new(HeroSize) }
            .With(
                new Figure { Art = "Figures/hero" + id, Fill = Veil, FillShare = ControlUICreateCharacter.IsHere(id) ? 0 : 1 },
                new SkinPlayer { heroId = id },
                new Greeting()));
}
