namespace Content;

/// <summary>Builds fighters around their rules. All that every fighter needs is made here.</summary>
public static partial class Fighters
{
    const float Gravity = 2.7f;

    /// <summary>How high the heart lies, and how high up the solid part reaches, as shares of the height.</summary>
    const float HeartShare = 0.6f, SolidShare = 0.7f;

    /// <summary>How far above the head numbers and stars appear.</summary>
    const float AboveHead = 0.35f;

    const float SlimmestFoot = 0.5f;

    /// <summary>What can be hit and aimed at, and what stands on the ground. Callers add facing, drawing and blows.</summary>
    static SceneObject Build(BaseCharacterController rules, string name, string tag, float width, float height, float spark)
    {
        var heart = new SceneObject("Heart").At(0, height * HeartShare);
        var numbers = new SceneObject("Numbers").At(0, height + AboveHead);
        var stars = new SceneObject("Stars").At(0, height + AboveHead);
        var speaker = new Speaker();
        var sparks = Effects.Spark(out var hurt, spark).At(0, height * HeartShare);
        var solid = new SceneObject("Solid").At(0, height * SolidShare / 2)
            .With(new BoxShape { Size = new(Math.Min(SlimmestFoot, width), height * SolidShare) });
        rules.posAttacks = [heart];
        rules.posShowLostHp = numbers;
        rules.posStun = stars;
        rules.animGetHurt = hurt;
        rules.playEffectByFrame = new PlayEffectByFrame { playerController = rules };
        rules.a_idle = Or(rules.a_idle, "idle");
        rules.a_run = Or(rules.a_run, "run");
        rules.a_die = Or(rules.a_die, "die");
        return new SceneObject(name, heart, numbers, stars, sparks, solid) { Tag = tag }.With(
            new BoxShape { Trigger = true, Offset = new(0, height / 2), Size = new(width, height) },
            speaker, rules.playEffectByFrame);
    }

    static string Or(string own, string usual) => own == "" ? usual : own;

    /// <summary>A hit box that opens at marks of the fighter's clips, while an attack has it on.</summary>
    public static SceneObject HitBox(BaseCharacterController rules, Figure figure, string tag, Vector2 middle, Vector2 size,
        params List<string> marks)
    {
        var box = new BoxShape { Trigger = true, Offset = middle, Size = size };
        return rules.rootCollider = new SceneObject("HitBox") { Tag = tag, On = false }.With(
            new StrikeAtMark { figure = figure, box = box, marks = marks }, box,
            new DamageController { typePlayer = rules.typePlayer, characterController = rules });
    }

    /// <summary>An effect that appears at a mark of a clip, or with "" at its start. One that loops lasts as long as the clip.</summary>
    /// <param name="at">Where it appears; without it at the feet.</param>
    /// <param name="along">The effect goes along with the fighter, else it stays where it appeared.</param>
    public static void Shows(this BaseCharacterController rules, string clip, string mark, string effect, SceneObject? at = null,
        bool along = false) =>
        rules.playEffectByFrame!.Shows(clip, mark, effect, at ?? rules.Object, along);

    public static void Shows(this PlayEffectByFrame shows, string clip, string mark, string effect, SceneObject at, bool along = false)
    {
        var look = Assets.Get<SceneObject>("Effect/" + effect)!;
        var ends = look.Get<DestroyObjectInTime>() != null;
        shows.effects.Add(new()
        {
            animName = clip,
            frames = [new() { mark = mark, vfx = look, parent = at, isAuto = ends, isNoFollow = ends && !along, isPreloader = true }],
        });
    }

    /// <summary>The flat shadow under its feet.</summary>
    /// <param name="half">Half its width, in pixels of art.</param>
    public static SceneObject Shadow(SceneObject caster, float half) =>
        new SceneObject("Shadow").With(
            new Picture { Image = Image.Glow, Width = half * 3, Height = half / 2.5f, Colour = ShadowColour, Order = -1 },
            new GroundShadow { caster = caster });

    static readonly Colour ShadowColour = Colour.Of(0x2e1a24, 0.6f);
}
