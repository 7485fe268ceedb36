namespace Content;

public static partial class Fighters
{
    const float HeroWidth = 0.7f, HeroHeight = 2, HeroSpark = 120, HeroShadow = 66, AboveNumbers = 0.95f;

    /// <summary>How much higher the mark of the player's hero hangs, so that two marks in one place don't cover each other.</summary>
    const float OwnHigher = 0.45f;

    /// <summary>
    /// A hero around its rules, with the drawing "Figures/hero" + id. Afterwards the rules know its places, its `rootCollider`
    /// (the reach of plain blows; those of skills hang below it) and its `playEffectByFrame`, which waits for the effects.
    /// </summary>
    public static SceneObject Hero(PlayerController rules, PlayerSkeletonView view, PlayerSoundController sounds)
    {
        rules.typePlayer = TypeCharacter.Actor;
        rules.startStatePVE = AutoPlay.AgainstMonsters();
        rules.startStatePVPs = AutoPlay.AgainstHeroes(rules.rangeAttack);
        rules.a_stun = Or(rules.a_stun, "stun");
        rules.e_equake = Or(rules.e_equake, "e_equake");
        var hero = Build(rules, $"Player{rules.id}", "Player", HeroWidth, HeroHeight, HeroSpark);
        var figure = new Figure { Art = $"Figures/hero{rules.id}" };
        var body = new SceneObject("Body");
        var feet = new SceneObject("Feet");
        var second = new Speaker();
        var hitBox = HitBox(rules, figure, PlayerController.TagPlayerAttack, new(1.3f, 1), new(2.2f, 2), "e_swing", "e_dash");
        figure.Pin(body, "root").Pin(hitBox, "root");
        rules.transformPosAnim = body;
        rules.checkGround = feet;
        rules.heart = rules.posAttacks[0];
        const float above = HeroHeight + AboveNumbers;
        rules.laurels = [Laurel(above + OwnHigher), Laurel(above)];
        body.Add(rules.playerTag = TeamSign("own", above + OwnHigher));
        body.Add(rules.rivalTag = TeamSign("other", above));
        rules.playerTag.Add(rules.laurels[0]);
        rules.rivalTag.Add(rules.laurels[1]);
        sounds.playAudio = hero.Get<Speaker>();
        sounds.playAudioCommon = second;
        foreach (var part in (SceneObject[])[body, feet, hitBox, new SceneObject("Second").With(second), Shadow(body, HeroShadow)])
            hero.Add(part);
        return hero.With(
            new Body { Led = true, Gravity = Gravity, Grip = 1, StoppedBy = ["Ground", "Wall"] },
            figure, view, sounds, rules, new SkinPlayer { heroId = rules.id },
            new PlayerBuffAttack { effect = Shown("AttackAura") }, new PlayerBuffDefend { effect = Shown("DefenceAura") },
            new PlayerBuffSpeed(), new PlayerBuffHealth(),
            new PlayerBuffPoison { effect = Shown("Poison") }, new PlayerDebuffStuning { effect = Shown("Confusion") });
    }

    /// <summary>A mark overhead and a ring on the ground tell sides apart, where two heroes may look the same.</summary>
    /// <param name="side">"own" or "other".</param>
    public static SceneObject TeamSign(string side, float height)
    {
        var mark = new SceneObject("Mark") { DrawLayer = DrawLayer.Front }.At(0, height)
            .With(new Picture { Sprite = "mark_" + side, Width = 58, Height = 45, Order = 1 });
        var ring = new SceneObject("Ring").With(new Picture { Sprite = "ring_" + side, Width = 232, Height = 65, Order = -1 });
        var sign = new SceneObject("Side " + side, mark, ring) { On = false };
        ring.With(new GroundShadow { caster = sign });
        return sign;
    }

    static SceneObject Laurel(float height) => new SceneObject("Laurel") { DrawLayer = DrawLayer.Front, On = false }.At(0, height)
        .With(new Picture { Sprite = "laurel", Width = 100, Height = 92 });

    /// <summary>A box for one kind of blow, to hang below the fighter's `rootCollider`, which says whether he strikes at all.</summary>
    /// <param name="spreads">Seconds in which it grows to its width.</param>
    /// <param name="marks">The marks in his clips at which the blow strikes.</param>
    public static SceneObject Reach(BaseCharacterController fighter, Figure figure, float middle, float width, float spreads,
        params List<string> marks)
    {
        const float height = 2.6f, open = 0.1f;
        var box = new BoxShape { Trigger = true, Offset = new(middle, height / 2 - 0.2f), Size = new(width, height) };
        var tag = fighter.typePlayer == TypeCharacter.Pet ? PlayerController.TagPetAttack : PlayerController.TagPlayerAttack;
        var reach = new SceneObject(marks[0]) { Tag = tag };
        var motion = spreads > 0 ? new Motion(new MotionState("Strike", spreads).Scale(reach, (0, 0.2f), (spreads, 1))) : null;
        if (motion != null) reach.With(motion);
        return reach.With(new StrikeAtMark { figure = figure, box = box, marks = marks, lasts = spreads + open, spread = motion },
            box, new DamageController { typePlayer = fighter.typePlayer, characterController = fighter });
    }

    /// <summary>A blow that does more or less damage than the fighter's others.</summary>
    public static SceneObject Weighs(this SceneObject reach, float share)
    {
        var strike = reach.Get<DamageController>()!;
        if (strike.typePlayer == TypeCharacter.Enemy) (strike.isChilds, strike.reduceDamge) = (true, 1 / share);
        else (strike.usedReduce, strike.reduceDamge) = (true, share);
        return reach;
    }

    /// <summary>Sounds for moving and being hurt, for heroes without their own.</summary>
    public static T WithSharedSounds<T>(this T sounds) where T : PlayerSoundController
    {
        sounds.s_gethurt = [SharedSound("Hurt")];
        sounds.s_gethurt_crit = [SharedSound("HurtCritical")];
        sounds.s_dash = [SharedSound("Dash")];
        sounds.s_run = [SharedSound("Run")];
        sounds.s_jump = [SharedSound("Jump")];
        sounds.s_land = [SharedSound("Land")];
        return sounds;
    }

    public static Sound SharedSound(string name) => Assets.Get<Sound>("Sounds/Blade/" + name)!;

    /// <summary>An aura on a fighter, shown while its buff lasts.</summary>
    public static AnimatorEffect Shown(string aura) => new() { animPre = Assets.Get<SceneObject>("Effect/" + aura) };
}
