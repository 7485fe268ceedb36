using System.Globalization;

namespace Content;

/// <summary>Those who fight beside a hero for a while.</summary>
public static partial class Fighters
{
    const int AllyLevels = 11;
    const float AllyRunsFrom = 2.5f, AllyCritical = 1.5f, AllyCriticalRate = 0.05f;

    /// <summary>An ally around its rules, with the drawing "Figures/" + `art`, which names it, too.</summary>
    /// <param name="attack">The damage of a blow, as a multiple of its hero's: at the first level, and at the last.</param>
    /// <param name="parts">What else it has.</param>
    public static SceneObject Ally(PetController rules, PetSkeletonView view, string art, (float Weakest, float Strongest) attack,
        float speed, float shadow, params SceneObject[] parts)
    {
        var figure = new Figure { Art = "Figures/" + art };
        var speaker = new Speaker();
        var body = new SceneObject("Body");
        rules.typePlayer = TypeCharacter.Pet;
        rules.a_idle = "idle";
        rules.a_run = "run";
        rules.transformPosAnim = body;
        rules.initRangeSee = AllyRunsFrom;
        rules.dataLevelConfig = new(art) { dataState = [new() { dataLevel = [.. Enumerable.Range(0, AllyLevels).Select(Row)] }] };
        rules.playEffectByFrame = new() { playerController = rules };
        figure.Pin(body, "root");
        return new SceneObject(CultureInfo.InvariantCulture.TextInfo.ToTitleCase(art.Replace('_', ' ')),
                [body, .. parts, HitBox(rules, figure, PlayerController.TagPetAttack, new(1, 1.2f), new(2.4f, 2.4f), "e_swing"),
                    Shadow(body, shadow)])
            .With(new Body { Led = true }, figure, speaker, rules.playEffectByFrame, rules,
                new CharacterSoundController { playAudio = speaker, s_begin = AllySound("Appear"), s_die = AllySound("Leave") }, view);

        DataLevel Row(int level) =>
            new(0, float.Lerp(attack.Weakest, attack.Strongest, level / (AllyLevels - 1f)), 0, 0, AllyCritical, AllyCriticalRate, 1, speed,
                default, 0);
    }

    /// <param name="range">Where its blow hits, in units ahead.</param>
    /// <param name="clips">The clips of the blow, played one after another.</param>
    public static RangeAttackEnemy AllyBlow(Vector2 range, string sound, params string[] clips) =>
        new()
        {
            rangeAttack = range,
            stepAttack = [.. clips.Select(clip => new StepAttack { nameAnim = clip, anim_sound = AllySound(sound) })],
        };

    static Sound? AllySound(string name) => Assets.Get<Sound>("Sounds/Heroes/Companions/" + name);
}
