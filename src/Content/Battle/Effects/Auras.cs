namespace Content;

/// <summary>What shows on a hero as long as a buff lasts.</summary>
static class Auras
{
    const float Round = 0.9f;

    [Template("Effect/AttackAura")]
    static SceneObject Attack() => Aura("AttackAura", 0xff6a4a);

    [Template("Effect/DefenceAura")]
    static SceneObject Defence() => Aura("DefenceAura", 0x6ab8ff);

    [Template("Effect/Poison")]
    static SceneObject Poison() => Aura("Poison", 0xb45cff);

    /// <summary>Two arrows that change places over the head, as left and right are swapped.</summary>
    [Template("Effect/Confusion")]
    static SceneObject Confusion()
    {
        var arrows = Effects.Look("confused", 92).At(0, 0.3f);
        return new Burst("Confusion", Round)
            .With(arrows, motion => motion.Scale(arrows, (0, 1), (Round / 4, 1.12f), (Round / 2, 1), (Round * 3 / 4, 1.12f), (Round, 1))
                .Move(arrows, (0, 0, 0), (Round / 4, 0.12f, 0), (Round * 3 / 4, -0.12f, 0), (Round, 0, 0)))
            .Make();
    }

    /// <summary>A light that breathes at the feet, behind the hero, and sparks that rise from it.</summary>
    /// <param name="onRoad">False where its red would look like the mark of a blow.</param>
    public static SceneObject Aura(string name, int colour, bool onRoad = true)
    {
        var glow = new Picture { Image = Image.Glow, Width = 330, Height = 120, Colour = Colour.Of(colour), Order = -1 };
        var column = new Picture { Image = Image.Glow, Width = 290, Height = 440, Colour = Colour.Of(colour, 0.8f), Order = -1 };
        var sparks = new Particles
        {
            Rate = 26, Area = new(130, 20), Size = new(14, 30), EndSize = 0.3f, Life = new(0.6f, 1.1f), Speed = new(120, 260), Spread = 8,
            Colour = Colour.Of(colour), Order = 1,
        };
        return new Burst(name, Round)
            .With(new SceneObject("Glow") { On = onRoad }.At(0, -0.95f).With(glow),
                motion => motion.Fade(glow, (0, 0.8f), (Round / 2, 0.5f), (Round, 0.8f)))
            .With(new SceneObject("Column").At(0, 0.1f).With(column),
                motion => motion.Fade(column, (0, 0.55f), (Round / 2, 0.9f), (Round, 0.55f)))
            .With(new SceneObject("Sparks").At(0, -0.9f).With(sparks), _ => { })
            .Make();
    }
}
