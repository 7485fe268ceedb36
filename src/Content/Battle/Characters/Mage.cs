/*
 * Assembles the mage as the template "Player/Player4", from rules, clips and sounds that
 * Fighters.Hero joins into one object. SpiritSkills then supplies the skill parts: hit areas,
 * whatever Send sets up, and a list of sounds by mark. These steps need the figure and hit box of
 * the finished hero, so they come after Hero.
 */
namespace Content;

/// <summary>The hero who fights with stars and spirits.</summary>
static class Mage
{
    const int Id = 4, Sky = 0x3fd8ff;

    [Template("Player/Player4")]
    static SceneObject Player4()
    {
        var rules = new MageController
        {
            id = Id, typeAttack = TypeAttack.Shoot, rangeAttack = 7, innerRangeAttack = 2, getHurtColor = Colour.Of(0xff5a4a, 0.6f),
            ghostSpeedColor = Colour.Of(0x8fe8a0), ghostDashColor = Colour.Of(Sky),
            mageBullet = Assets.Get<SceneObject>("Shot/Star")!,
        };
        var hero = Fighters.Hero(rules, View(), Sounds());
        var figure = hero.Get<Figure>()!;
        // The reaches hang under the hit box object rather than the hero, as the far blows in Gods
        // do. HitBox creates that object switched off, for an attack to turn on.
        foreach (var reach in SpiritSkills.Reaches(rules, figure)) rules.rootCollider!.Add(reach);
        SpiritSkills.Send(rules, figure);

        foreach (var clip in (string[])["jump", "jump_land"]) rules.Shows(clip, "", "Landing");
        rules.Shows("run", "", "Dust");
        // SpiritSkills pairs marks with bare sound names, and Heard looks them up in the mage's
        // folder, so a sound added there needs its asset here.
        return hero.With(new PlayAudioOnEventSkeleton
        {
            audioEventData =
            [
                new("e_FootStep", Fighters.SharedSound("Run")),
                .. SpiritSkills.Sounds.Select(sound => new AudioEventData(sound.Mark, Heard(sound.Sound))),
            ],
        });
    }

    static PlayerSkeletonView View() => new()
    {
        a_start = "appear", a_dash = "dash", a_getHurt = "hurt", a_jump = "jump", a_jump_fall = "jump_fall", a_jump_land = "jump_land",
        animAttacks = [new() { anim = [Step("cast_1", "Cast1"), Step("cast_2", "Cast2"), Step("cast_3", "Cast3")] }],
        animJumpAttack = new()
        {
            a_start = "jump_attack_start", a_middle = "jump_attack_middle", a_landing = "jump_attack_landing", jumpLand = true,
            anim_sound = [Heard("Cast1")], moveWhenAttack = new(0, 3),
        },
    };

    /// <summary>
    /// One step of the chain: a clip with a single sound in its list.
    /// </summary>
    static AnimAttack Step(string clip, string sound) => new() { name_anim = clip, anim_sound = [Heard(sound)] };

    static PlayerSoundController Sounds() => new PlayerSoundController
    {
        s_begin = Heard("Begin"), s_die = Heard("Die"),
        s_damge_crit = [Heard("StarHits")],
    }.WithSharedSounds();

    static Sound Heard(string name) => Assets.Get<Sound>("Sounds/Heroes/Mage/" + name)!;
}
