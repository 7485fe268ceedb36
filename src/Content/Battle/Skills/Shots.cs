namespace Content;

/// <summary>What shooting heroes send out, and how the lights of it are put together.</summary>
static class Shots
{
    /// <summary>It reaches down to the lowest monster.</summary>
    const float Ahead = 0.15f, High = 1.15f, Middle = 0.12f;

    /// <param name="sprite">A drawing of the effects that flies to the right.</param>
    /// <param name="behind">How far it reaches back: to who fires it, so that nobody stands too near, and no further.</param>
    /// <param name="lights">The weapon effect that shows where it meets somebody.</param>
    public static SceneObject Shot(ShotMovement movement, string sprite, float width, float speed, float seconds, float behind,
        string lights)
    {
        movement.speed = speed;
        movement.lifeTime = seconds;
        movement.damageController = new() { typePlayer = TypeCharacter.Actor };
        movement.effectController = Assets.Get<SceneObject>("Effect/" + lights);
        return new SceneObject(sprite, Effects.Look(sprite, width)) { Tag = PlayerController.TagPlayerAttack }.With(
            new Body { Led = true },
            new BoxShape { Trigger = true, Offset = new((Ahead - behind) / 2, Middle), Size = new(Ahead + behind, High) },
            movement.damageController, movement);
    }

    /// <summary>What a weapon effect hurts with, from a mark of its clips on. The shooter switches it on.</summary>
    public static SceneObject Reach(Figure figure, out ShooterDamageController? strike, Vector2 middle, Vector2 size, float lasts,
        string mark)
    {
        var box = new BoxShape { Trigger = true, Offset = middle, Size = size };
        strike = new ShooterDamageController { typePlayer = TypeCharacter.Actor };
        return new SceneObject(mark) { Tag = PlayerController.TagPlayerAttack, On = false }
            .With(new Body { Led = true }, new StrikeAtMark { figure = figure, box = box, marks = [mark], lasts = lasts }, box, strike);
    }

    /// <summary>An object around the rules of a weapon effect: its clips only tell the time, and its lights hang on them.</summary>
    /// <param name="looks">Clips and the effects that they show. What loops goes along.</param>
    public static SceneObject Lights(string name, WeaponEffectController rules, Figure figure, SceneObject[] reaches,
        params (string Clip, string Effect)[] looks)
    {
        var speaker = new Speaker();
        var shows = new PlayEffectByFrame();
        rules.skeletonAnimation = figure;
        rules.controlSound = new() { playAudio = speaker };
        var lights = new SceneObject(name, reaches).With(figure, shows, speaker, rules.controlSound, rules);
        foreach (var (clip, effect) in looks) shows.Shows(clip, "", effect, lights);
        return lights;
    }
}
