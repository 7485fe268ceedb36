namespace Content;

/// <summary>Effects that announce the blows of monsters.</summary>
static class Tells
{
    /// <summary>Seconds from the mark to the blow.</summary>
    const float LanternTime = 0.75f;

    /// <summary>A light on the weapon from when it is raised until it falls. It lies before all fighters, as the weapon may be behind them.</summary>
    [Template("Effect/Glint")]
    static SceneObject Glint() => Held("Glint", 0.4f, (120, 0.1f, First));

    /// <summary>A larger one for a blow that nobody should stand.</summary>
    [Template("Effect/GreatGlint")]
    static SceneObject GreatGlint() => Held("GreatGlint", 0.6f, (230, 0.1f, First), (130, 0.2f, First + 1));

    /// <summary>The hardest blow of a thief's. White points between the red ones tell it to those who can't see red.</summary>
    [Template("Effect/HardGlint")]
    static SceneObject HardGlint()
    {
        var glint = In(0xff3020, Held("HardGlint", 0.6f, (230, 0.1f, First), (130, 0.2f, First + 1), (250, 0.1f, First - 1)));
        glint.Children[^1].Turn = new(0, 0, 45);
        glint.Scale = new(1.5f);
        return glint;
    }

    /// <summary>The same where no weapon falls: it ends by itself.</summary>
    [Template("Effect/BriefGlint")]
    static SceneObject BriefGlint() => new Burst("BriefGlint")
        .Add("glint", 230, at: 0.1f, lasts: 0.5f, from: 0.2f, to: 0.3f, order: First)
        .Add("glint", 130, at: 0.2f, lasts: 0.4f, from: 0.1f, to: 0.3f, order: First + 1).Make();

    /// <summary>Something will fly: who steps aside from a blow would step into it.</summary>
    [Template("Effect/ShotGlint")]
    static SceneObject ShotGlint() => In(0x6fd8ff, BriefGlint());

    /// <summary>Before all fighters.</summary>
    const int First = 3;

    /// <summary>Stays until it is taken back.</summary>
    static SceneObject Held(string name, float settled, params (float Width, float At, int Order)[] glints)
    {
        var motion = new MotionState("Shine", settled);
        var lights = Array.ConvertAll(glints, glint =>
        {
            var light = Effects.Look("glint", glint.Width);
            light.Get<Picture>()!.Order = glint.Order;
            motion.Scale(light, (glint.At, 0.01f), (glint.At + (settled - glint.At) / 3, 1), (settled, 0.7f));
            return light;
        });
        return new SceneObject(name, lights).With(new Motion(motion) { Begin = "Shine" });
    }

    static SceneObject In(int colour, SceneObject glint)
    {
        foreach (var light in glint.AllBelow<Picture>(hidden: true).Where(static light => light.Order >= First)) light.Colour = Colour.Of(colour);
        return glint;
    }

    /// <summary>A red ring where the hero stood, then fire.</summary>
    [Template("Effect/LanternStrike")]
    static SceneObject LanternStrike()
    {
        var strike = new Burst("LanternStrike").Mark("mark_red", 190, LanternTime)
            .Add("lantern_fire", 190, at: LanternTime, lasts: 0.4f, from: 0.4f, to: 1.15f)
            .Sparks(10, 0xffb03a, at: LanternTime, wide: 1.4f)
            .Make();
        strike.Add(Blow(new(1.5f, 1.7f), LanternTime));
        return strike;
    }

    [Template("Effect/Spores")]
    static SceneObject Spores() => new Burst("Spores").Add("cloud", 420, lasts: 0.7f, from: 0.3f, to: 1.15f).Make();

    /// <summary>Marks the place where an Ash Dancer was, or will be.</summary>
    [Template("Effect/Ash")]
    static SceneObject Ash()
    {
        var ash = new Burst("Ash").Add("landing", 230, lasts: 0.8f, from: 0.5f, to: 1.3f).Sparks(14, 0x6a4a5a, wide: 1, high: 420).Make();
        // Pale like dust it said nothing.
        foreach (var puff in ash.AllBelow<Picture>(hidden: true)) puff.Colour = Colour.Of(0x4c3a4c);
        return ash;
    }

    [Template("Effect/Blast")]
    static SceneObject Blast() => new Burst("Blast").Add("hit", 420, lasts: 0.3f, y: 0.7f, from: 0.3f, to: 1.15f)
        .Add("landing", 340, at: 0.04f, lasts: 0.45f).Sparks(16, 0xffb03a, y: 0.5f, high: 700, spread: 90).Make();

    [Template("Effect/Flames")]
    static SceneObject Flames() => new Burst("Flames").Add("flames", 520, lasts: 0.75f, from: 0.5f, to: 1.05f).Make();

    /// <summary>Shown while the hero does less damage.</summary>
    [Template("Effect/Curse")]
    static SceneObject Curse() => Auras.Aura("Curse", 0x8a3cff);

    /// <summary>The aura of monsters that are stronger than others of their kind.</summary>
    [Template("Effect/Special")]
    static SceneObject Special() => Auras.Aura("Special", 0xffc12e);

    /// <summary>A sign over monsters that hit much harder than they look.</summary>
    [Template("Effect/Fierce")]
    static SceneObject Fierce()
    {
        const float beat = 0.7f;
        var sign = Effects.Look("fierce", 62).At(0, 0.5f);
        var beats = new MotionState("Beat", beat, loop: true).Scale(sign, (0, 1), (beat / 5, 1.2f), (beat / 2, 1), (beat, 1));
        return new SceneObject("Fierce", sign).With(new Motion(beats) { Begin = "Beat" });
    }

    /// <summary>The hit box of a blow: from the ground upwards, and only for its time.</summary>
    public static SceneObject Blow(Vector2 size, float after, float lasts = 0.2f)
    {
        var box = new BoxShape { Trigger = true, Offset = new(0, size.Y / 2), Size = size };
        return new SceneObject("Blow") { Tag = PlayerController.TagEnemyAttack }.With(
            new Body { Led = true },
            box,
            new StrikeInTime { box = box, after = after, lasts = lasts },
            new DamageController { typePlayer = TypeCharacter.Enemy });
    }
}
