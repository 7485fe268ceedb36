/*
 * Builds the auras of the five rebirth levels from one recipe. Aura lays a pulsing glow behind the
 * hero and calls Circle once per level; Circle adds a light to the same Burst, which is made into
 * a scene object only after all have been added.
 */
namespace Content;

/// <summary>The lights that circle around a hero who was born again: one for each rebirth.</summary>
static class RebirthAuras
{
    const float Round = 3.2f, Wide = 1.15f, Deep = 0.3f;
    const int Steps = 24;

    [Template("vfx_rebirth_lv1")]
    static SceneObject TwiceBorn() => Aura(1, 0x9fd8ff);

    [Template("vfx_rebirth_lv2")]
    static SceneObject DawnSeeker() => Aura(2, 0xffc9a0);

    [Template("vfx_rebirth_lv3")]
    static SceneObject StarBearer() => Aura(3, 0xfff6dc);

    [Template("vfx_rebirth_lv4")]
    static SceneObject HeraldOfLight() => Aura(4, 0xffe27a);

    [Template("vfx_rebirth_lv5")]
    static SceneObject EternalFlame() => Aura(5, 0xff9a4a);

    static SceneObject Aura(int level, int colour)
    {
        var shine = Light(420, colour);
        shine.Order = -1;
        var aura = new Burst($"Rebirth{level}", Round).With(new SceneObject("Shine").With(shine), motion => motion
            .Fade(shine, (0, 0.5f), (Round / 2, 0.75f), (Round, 0.5f)));
        // The lights share the circle evenly: level 3 starts them at 0, 120 and 240 degrees.
        for (var i = 0; i < level; i++) Circle(aura, colour, i * MathF.Tau / level);
        return aura.Make();
    }

    /// <summary>A light that is bright before the hero and faint behind him.</summary>
    static void Circle(Burst aura, int colour, float from)
    {
        var (glow, core) = (Light(110, colour), Light(64, 0xffffff));
        var light = new SceneObject("Light", new SceneObject("Core").With(core)).With(glow);
        aura.With(light, motion =>
        {
            // One key more than there are steps, so that the last lies a full turn after the first
            // and the path closes without a jump.
            var way = Enumerable.Range(0, Steps + 1).Select(step => (Time: step * Round / Steps, Angle: from + step * MathF.Tau / Steps))
                .ToArray();
            // A positive sine puts the light low, in front of the hero, and also makes it bright:
            // the fade runs from 1 there to 0.2 at the back.
            motion.Move(light, [.. way.Select(at => (at.Time, MathF.Cos(at.Angle) * Wide, -MathF.Sin(at.Angle) * Deep))]);
            foreach (var part in new[] { glow, core })
                motion.Fade(part, [.. way.Select(at => (at.Time, 0.6f + 0.4f * MathF.Sin(at.Angle)))]);
        });
    }

    static Picture Light(float width, int colour) =>
        new() { Image = Image.Glow, Width = width, Height = width, Colour = Colour.Of(colour), Order = 1 };
}
