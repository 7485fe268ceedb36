namespace Content;

/// <summary>What sets single monsters apart from others of their kind.</summary>
public static partial class Fighters
{
    /// <summary>The monster isn't thrown off its feet by hits, and hardly out of its reach.</summary>
    public static SceneObject Steadfast(this SceneObject monster)
    {
        var rules = monster.Get<EnemyController>()!;
        rules.isCanFall = false;
        rules.throwOut = Nudge;
        return monster;
    }

    /// <summary>Its blows are low enough to be jumped over.</summary>
    public static SceneObject Low(this SceneObject monster, float height = 1)
    {
        var box = monster.Get<EnemyController>()!.rootCollider!.Get<BoxShape>()!;
        (box.Offset, box.Size) = (box.Offset with { Y = height / 2 }, box.Size with { Y = height });
        return monster;
    }

    /// <summary>The light that announces its blows comes so many frames later, 30 a second: who dashes when he sees it is away when they fall.</summary>
    public static SceneObject LitLate(this SceneObject monster, int frames)
    {
        foreach (var light in Lights(monster.Get<EnemyController>()!)) light.frame = frames;
        return monster;
    }

    /// <summary>Its blows with this clip are so many times as hard as its others, and a red light says so.</summary>
    /// <param name="tell">The clip that announces them, where that is another one.</param>
    public static SceneObject Hard(this SceneObject monster, string clip, float times, string tell = "")
    {
        var rules = monster.Get<EnemyController>()!;
        foreach (var light in Lights(rules, tell == "" ? clip : tell))
            (light.vfx, light.isAuto) = (Assets.Get<SceneObject>("Effect/HardGlint"), false);
        return monster.With(new HardBlow { figure = rules.skeletonAnimation!, box = rules.rootCollider!.Get<DamageController>()!, clip = clip, times = times });
    }

    /// <summary>The lights that announce its blows, or only those with this clip.</summary>
    static IEnumerable<FrameData> Lights(EnemyController rules, string clip = "") =>
        rules.playEffectByFrame!.effects.Where(shown => clip == "" || shown.animName == clip)
            .SelectMany(static shown => shown.frames).Where(static light => light.mark == "");

    /// <summary>Strengthened ones stay on their feet.</summary>
    public static SceneObject SteadfastWhenStrengthened(this SceneObject monster)
    {
        monster.Get<EnemyController>()!.isElite = true;
        return monster;
    }

    /// <summary>Strengthened ones wear another skin, and so look their part.</summary>
    public static SceneObject DressedWhenStrengthened(this SceneObject monster, string skin)
    {
        monster.Get<EnemyController>()!.skinSpec = skin;
        return monster;
    }
}
