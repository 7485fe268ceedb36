namespace Content;

/// Parts that all fighters share.
static class Fighters
{
    const float Rim = 8;
    static readonly Colour Dark = Colour.Of(0x2e1a24, 0.6f);

    /// The flat shadow under its feet.
    /// <param name="half">Half its width, in pixels of art.</param>
    public static SceneObject Shadow(SceneObject caster, float half) =>
        new SceneObject("Shadow").With(
            new Picture { Image = Image.Glow, Width = half * 3, Height = half / 2.5f, Colour = Dark, Order = -1 },
            new GroundShadow { caster = caster });

    /// The health that floats over a monster's head.
    public static SceneObject Life(out Picture fill, float width = 112, float height = 24)
    {
        var inside = Kit.Sheet("fill_red", width - Rim, height - Rim);
        fill = inside.Get<Picture>()!;
        fill.Way = FillWay.FromLeft;
        var life = Kit.Sheet("bar", width, height, inside);
        life.DrawLayer = DrawLayer.Front;
        return life;
    }
}
