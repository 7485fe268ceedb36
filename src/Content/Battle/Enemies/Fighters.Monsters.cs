namespace Content;

public static partial class Fighters
{
    const float MonsterGrip = 0.6f;

    /// <summary>Seconds in which a blow hurts.</summary>
    const float BlowLasts = 0.12f;

    /// <summary>Pixels of art for each unit of a monster's width.</summary>
    const float SparkWidth = 85, ShadowWidth = 75;

    /// <summary>
    /// A monster around its rules. Its AI and whatever else is special about it follow: `.With(new EnemyAI0())`.
    /// Clips are called "idle", "run" and "die" unless the rules say otherwise.
    /// A shooter throws from the front of its head, until the template moves its `posToShoot`; from higher up it throws in a higher arc.
    /// </summary>
    /// <param name="art">Its drawing in `Figures`, which looks to the right.</param>
    /// <param name="width">The width of the part that can be hit.</param>
    /// <param name="height">The height of the same. Heart, numbers and stars find their places by it.</param>
    /// <param name="size">The scale of the drawing.</param>
    /// <param name="reach">How far its blows go, from the mark "e_swing" of a clip on; 0 leaves it without.</param>
    /// <param name="voice">
    /// A file in `Sounds` that holds its Call, Hurt and Die, and for some a Step, heard as they walk, or a Poke, for what
    /// shooters strike with from near. Other parts know their moment themselves.
    /// </param>
    public static SceneObject Monster(
        EnemyController rules,
        string art,
        float width = 0.8f,
        float height = 2,
        float size = 1,
        float reach = 0,
        string voice = "")
    {
        rules.typePlayer = TypeCharacter.Enemy;
        // A large body that turns white again and again hurts some eyes.
        if (rules.isBoss) rules.getHurtColor = Colour.White with { A = 0.55f };
        var monster = Build(rules, art, "Enemy", width, height, height * SparkWidth);
        var figure = new Figure { Art = "Figures/" + art };
        monster.Add(new SceneObject("Figure") { Turn = UtilityGame.flipCharacter, Scale = new(size) }.With(figure));
        monster.Add(Shadow(monster, width * ShadowWidth));
        if (rules.typeAttack == TypeAttack.Shoot) monster.Add(rules.posToShoot = new SceneObject("Muzzle").At(-width / 2, height));
        if (reach > 0)
        {
            var blow = HitBox(rules, figure, PlayerController.TagEnemyAttack, new(-reach / 2, height / 2), new(reach, height), "e_swing");
            // A blade that lies on the ground hurts nobody any more.
            (blow.Get<StrikeAtMark>()!.lasts, blow.Get<StrikeAtMark>()!.isCharge) = (BlowLasts, true);
            monster.Add(blow);
        }
        return monster.With(
            new Body { Gravity = Gravity, Grip = MonsterGrip, StoppedBy = ["Ground"] },
            new EnemySoundController
            {
                playAudio = monster.Get<Speaker>(),
                s_begin = Heard("Call"),
                s_die = Heard("Die"),
                s_gethurt = Any("Hurt"),
                s_blow = Heard("Blow"),
                s_poke = Heard("Poke"),
                s_footStep = Any("Step"),
            },
            rules);

        List<Sound> Any(string name) => Heard(name) is { } sound ? [sound] : [];

        Sound? Heard(string name) => Assets.Get<Sound>($"Sounds/{voice}/{name}");
    }
}
