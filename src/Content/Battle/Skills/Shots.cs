namespace Content;

/// <summary>Builds what shooting heroes send out, and the lights of it.</summary>
static class Shots
{
    /// <summary>The place and size of a shot's hit box, which reaches down to the lowest monster.</summary>
    const float Ahead = 0.15f, High = 1.15f, Middle = 0.12f;

    /// <param name="sprite">A drawing of the effects that flies to the right.</param>
    /// <param name="behind">How far the hit box reaches back: to the shooter, so that nobody stands too near to be hit.</param>
    /// <param name="lights">The effect that is shown where the shot hits.</param>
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

    /// <summary>The hit box of a weapon effect, from a mark of its clips on. The shooter switches it on.</summary>
    public static SceneObject Reach(Figure figure, out ShooterDamageController? strike, Vector2 middle, Vector2 size, float lasts,
        string mark)
    {
        var box = new BoxShape { Trigger = true, Offset = middle, Size = size };
        strike = new ShooterDamageController { typePlayer = TypeCharacter.Actor };
        return new SceneObject(mark) { Tag = PlayerController.TagPlayerAttack, On = false }
            .With(new Body { Led = true }, new StrikeAtMark { figure = figure, box = box, marks = [mark], lasts = lasts }, box, strike);
    }

    /// <summary>Builds a weapon effect. Its clips only give the time; the lights hang on them.</summary>
    /// <param name="looks">The clips, and the effects that they show.</param>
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
