/*
 * Builds what monsters cast, drop or shoot: rings on the ground, things that rain down, clouds, a
 * beam, eggs and trees. Templates are fetched by name, while Beam and Hatching are called with
 * arguments. Tune, Bell and Strengthening add their own rules to a Ring, and Rain drops whatever
 * Bomb has built. Drawing, shape and rules are made as separate objects that hold each other, so
 * the order matters: a rule must exist before a Motion can call its Leave, and the Motion before
 * it can be attached.
 */
namespace Content;

/// <summary>What monsters send out, or leave behind.</summary>
static class MonsterSkills
{
    /// <summary>Seconds until these skills work, as their clips show it.</summary>
    const float Begins = 0.75f;

    /// <summary>A tune that swaps the hero's left and right.</summary>
    [Template("Effect/Tune")]
    static SceneObject Tune()
    {
        // The ring works from 0.75 to 3.15 seconds and is removed at 3.25. The harp gets the very
        // shape that StrikeInTime governs, so it shares the ring's warning.
        var ring = Ring("mark_pink", 3.2f, 2.4f, out var shape);
        return ring.With(new NagaHarpController { collider = shape }, new ManagerAuraSkill { timeDestroy = Begins + 2.5f });
    }

    /// <summary>
    /// The circle is 1.8 wide and the drawing 2.3, at 100 pixels a unit, so the rim of the cloud
    /// doesn't count as touched.
    /// </summary>
    [Template("Effect/SporeCloud")]
    static SceneObject SporeCloud() => new Burst("SporeCloud").Add("cloud", 230, lasts: 3, from: 0.4f, to: 1.1f).Make()
        .With(new Body { Led = true }, new CircleShape { Trigger = true, Offset = new(0, 0.6f), Radius = 0.9f }, new EffectSmokePoision());

    /// <summary>The puddle of poison that a snake leaves behind.</summary>
    [Template("Effect/Puddle")]
    static SceneObject Puddle() => new Burst("Puddle").Add("mark_violet", 200, lasts: 3, from: 0.85f, to: 1, order: -1).Make()
        .With(
            new Body { Led = true },
            new BoxShape { Trigger = true, Offset = new(0, 0.15f), Size = new(1.7f, 0.3f) },
            new EffectSnakePosion());

    /// <summary>Drums that make monsters around them faster.</summary>
    [Template("Effect/Drums")]
    static SceneObject Drums() => Strengthening(TypeEnemyBuff.Speed, 0x8fe8a0);

    /// <summary>A stove that makes monsters around it hit harder.</summary>
    [Template("Effect/Stove")]
    static SceneObject Stove() => Strengthening(TypeEnemyBuff.Attack, 0xff7a4a);

    static SceneObject Strengthening(TypeEnemyBuff kind, int images)
    {
        var ring = Ring("mark_gold", 3.6f, 5, out _);
        ring.Tag = "Buff";
        // Here the ring goes at 5.75 seconds, exactly when its picture has faded out.
        return ring.With(new ManagerAuraSkill { typeBuff = kind, colorGhost = Colour.Of(images), timeDestroy = Begins + 5 });
    }

    /// <summary>A bell that stuns the hero around it.</summary>
    [Template("Effect/Bell")]
    static SceneObject Bell() =>
        Ring("mark_pink", 3.2f, 0.3f, out _).With(new ManagerStunSkill { timeEffect = 2, timeDestroy = Begins + 0.3f });

    /// <summary>Hail that falls where the hero stood.</summary>
    [Template("Effect/Hail")]
    static SceneObject Hail() => Rain("Hail", "Effect/HailStone", width: 4);

    /// <summary>Coals that fall around the hero.</summary>
    [Template("Effect/Coals")]
    static SceneObject Coals() => Rain("Coals", "Effect/Coal", width: 6);

    static SceneObject Rain(string name, string bomb, float width)
    {
        var (skill, stone) = (new SkillObjectController(), Assets.Get<SceneObject>(bomb)!);
        // Both places for a stone hold the same one, so it makes no difference which is taken.
        var rain = new ManagerSkillBang
        {
            skillObject = skill, itemSkill1 = stone, itemSkill2 = stone, fullTarget = true, rangeRain = width, sizeBangRoi = 4,
            gocRoi = new(0, -6), heightRain = 8, maxTurn = 2, timeRoi = 0.8f, maxSize = 8,
        };
        // The rain starts when the skill raises its event, so the two must stay on the same object
        // and this link must not be lost.
        skill.eventControl.Add(rain.ShowSkill);
        return new SceneObject(name).With(skill, rain);
    }

    /// <summary>
    /// The last number is the colour of the sparks, not how many there are.
    /// </summary>
    [Template("Effect/HailStone")]
    static SceneObject HailStone() => Bomb("hail", 50, 0xbfe4ff);

    [Template("Effect/Coal")]
    static SceneObject Coal() => Bomb("ember", 56, 0xff8a2e);

    /// <summary>A thing that falls from the sky, with its shadow growing on the ground.</summary>
    static SceneObject Bomb(string sprite, float width, int sparks)
    {
        // One length for the whole landing: the puff grows and fades in it, and Leave is called at
        // its end. The dust lives 0.4 seconds at most, so a shorter time would cut it off.
        const float gone = 0.4f;
        var (look, puff, shadow) = (Effects.Look(sprite, width), Effects.Look("landing", 130), Effects.Look("mark_red", 90));
        var dust = new Particles
        {
            AutoPlay = false,
            Burst = 6,
            Size = new(7, 16),
            Life = new(0.2f, 0.4f),
            Speed = new(120, 360),
            Spread = 60,
            Pull = new(0, -900),
            Colour = Colour.Of(sparks),
            Order = 2,
        };
        var drop = new ItemRainDrop { look = look, effect = new SceneObject("Burst", puff).With(dust) };
        // The controller is attached and handed to the drop in one go. This circle is twice as
        // wide as the one with which the bomb itself touches things, so a landing also hurts
        // whoever stands close by. It doesn't grow with the width of the drawing.
        var box = new SceneObject("Blow") { Tag = PlayerController.TagEnemyAttack }.With(
            new CircleShape { Trigger = true, Radius = 0.3f },
            drop.damgeControler = new DamageController { typePlayer = TypeCharacter.Enemy });
        shadow.Get<Picture>()!.Order = -1;
        // Built after the drop and the dust, whose methods it calls. Ring and Beam name a state in
        // Begin, this one doesn't; the drop holds the Motion as anim.
        drop.anim = new Motion(
            new MotionState("Effect", gone)
                .Scale(puff, (0, 0.4f), (gone, 1.1f))
                .Fade(puff.Get<Picture>()!, (0, 1), (gone, 0))
                .Call(0, dust.Play)
                .Call(gone, drop.Leave));
        var bomb = new SceneObject(sprite, look, drop.effect, box).With(
            new Body { Led = true },
            new CircleShape { Trigger = true, Radius = 0.15f },
            drop,
            drop.anim);
        // Added last, since the shadow has to know the finished bomb that casts it.
        bomb.Add(new SceneObject("Shadow", shadow).With(new GroundShadow { caster = bomb }));
        return bomb;
    }

    /// <summary>A thin line as long as the eye aims, then the beam. One unit long, to the left; who aims stretches it.</summary>
    public static SceneObject Beam(EnemyController rules)
    {
        // While aiming, the line appears within 0.1 seconds and then dims to 0.6. In the strike it
        // is gone at once, and the beam stays full for 0.21 seconds before it fades. Each state
        // sets both pictures, so that none keeps what the other state left.
        const float aims = 0.95f, flash = 0.3f;
        var (aim, beam) = (Effects.Look("aim", 100), Effects.Look("beam", 100));
        var (line, fire) = (aim.Get<Picture>()!, beam.Get<Picture>()!);
        // Reaches from -1 to 0, so that stretching the beam leaves its right end at the eye.
        var box = new BoxShape { Trigger = true, Offset = new(-0.5f, 0), Size = new(1, 0.25f) };
        var motion = new Motion(
            new MotionState("Aim", aims).Fade(line, (0, 0), (0.1f, 1), (aims, 0.6f)).Fade(fire, (0, 0), (aims, 0)),
            new MotionState("Strike", flash)
                .Fade(line, (0, 0), (flash, 0))
                .Fade(fire, (0, 1), (flash * 0.7f, 1), (flash, 0))) { Begin = "Aim" };
        // Needs rules whose skeletonAnimation is set, so the monster has to be built first. The
        // box hurts for 0.25 seconds from "e_shoot" on, a little less than the beam can be seen.
        return new SceneObject("Beam", aim, beam) { Tag = PlayerController.TagEnemyAttack, On = false }.With(
            new StrikeAtMark { figure = rules.skeletonAnimation!, box = box, marks = ["e_shoot"], lasts = 0.25f, spread = motion },
            box,
            motion,
            new DamageController { typePlayer = TypeCharacter.Enemy, characterController = rules });
    }

    /// <summary>Something that was shaken off a monster, and hatches another one.</summary>
    public static SceneObject Hatching(string sprite, float width, string sound)
    {
        const float gone = 0.4f;
        var (look, shells) = (Effects.Look(sprite, width), Effects.Look("landing", 150));
        var egg = new VatRoiRaTuEnemy { look = look, Effect = new SceneObject("Shells", shells) };
        // The shells burst like the puff of a bomb, and the egg leaves when they have faded. It
        // has to exist before this, as the last call is its own method.
        egg.anim = new Motion(new MotionState("Effect", gone)
            .Scale(shells, (0, 0.4f), (gone, 1.1f))
            .Fade(shells.Get<Picture>()!, (0, 1), (gone, 0))
            .Call(gone, egg.Leave));
        // Falls by its own weight, where bombs are Led. The circle is a bit smaller than the
        // drawing: 64 pixels give a radius of 0.256, not 0.32.
        return new SceneObject(sprite, look, egg.Effect).With(
            new Body { Gravity = 2 },
            new CircleShape { Trigger = true, Radius = width / 250 },
            egg,
            egg.anim,
            new Speaker { Clip = Assets.Get<Sound>("Sounds/Monsters/" + sound), AutoPlay = true });
    }

    [Template("Effect/MurkEgg")]
    static SceneObject MurkEgg() => Hatching("egg", 64, "MotherMurk/Egg");

    [Template("Effect/SilkBundle")]
    static SceneObject SilkBundle() => Hatching("bundle", 52, "SilkSack/Drop");

    /// <summary>Saplings that grow where the orchard has walked.</summary>
    [Template("Effect/Sapling")]
    static SceneObject Sapling() => new Burst("Sapling").Add("tree", 110, lasts: 1.6f, from: 0.1f, to: 0.9f, order: -1).Make();

    /// <summary>A tree that comes out of cracked ground.</summary>
    [Template("Effect/Tree")]
    static SceneObject Tree()
    {
        // The warning, the tree, its sparks and the blow all hang on this one delay. Changing it
        // in one place only would let the ground hurt before or after the tree is seen.
        const float cracks = 0.7f;
        var tree = new Burst("Tree").Mark("mark_red", 190, cracks)
            .Add("tree", 230, at: cracks, lasts: 1, from: 0.2f, to: 1).Sparks(12, 0x8a5a34, at: cracks, wide: 1.2f).Make();
        tree.Add(Tells.Blow(new(1.5f, 1.8f), cracks));
        return tree;
    }

    /// <summary>A ring around whoever has cast it. It works after its warning.</summary>
    static SceneObject Ring(string sprite, float radius, float lasts, out Shape shape)
    {
        // The drawing is as wide as the circle: a radius of 3.2 gives 640 pixels, which are 6.4
        // units.
        var (look, end) = (Effects.Look(sprite, radius * 200), Begins + lasts);
        var picture = look.Get<Picture>()!;
        picture.Order = -1;
        shape = new CircleShape { Trigger = true, Offset = new(0, 0.8f), Radius = radius };
        // Small and pale at first, full at the moment it begins to work, then a short swell. The
        // keys stay in order only if the ring lasts 0.3 seconds or more; the bell, with just 0.3,
        // ends on the last key of the scale.
        var motion = new MotionState("Effect", end)
            .Scale(look, (0, 0.2f), (Begins, 1), (Begins + 0.1f, 1.06f), (Begins + 0.3f, 1))
            .Fade(picture, (0, 0.35f), (Begins - 0.05f, 0.5f), (Begins, 1), (end - 0.3f, 0.85f), (end, 0));
        return new SceneObject("Ring", look).With(
            new Motion(motion) { Begin = "Effect" }, new Body { Led = true }, shape,
            new StrikeInTime { box = shape, after = Begins, lasts = lasts }, new SkillObjectController());
    }
}
