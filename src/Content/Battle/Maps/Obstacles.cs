namespace Content;

/// <summary>What lies on the road of single stages and does something. All of it is made of the rules of traps and of monsters' skills.</summary>
public static class Obstacles
{
    /// <summary>Seconds: longer than any stage.</summary>
    const float Ever = 3600;

    public static SceneObject Named(string name) => name switch
    {
        "Thorns" => Thorns(),
        "FirstThorns" => FirstThorns(),
        "Drum" => Inspiring("war_drum", TypeEnemyBuff.Speed, 0x8fe8a0),
        "Cauldron" => Inspiring("cauldron", TypeEnemyBuff.Attack, 0xff7a4a),
        "Horn" => Horn(),
        "Hamper" => Breakable("hamper", 1.2f, 1, blows: 4, Assets.Get<SceneObject>("Battle/Fruit")!).Told("thing_fruit"),
        "Fire" => Breathing("vent", new Burst("Flames", Breath).Add("vent_fire", 95, at: Glows, lasts: 0.8f, x: -0.15f, from: 0.6f, to: 1, goY: 0.15f)
            .Add("vent_fire", 95, at: Glows + 0.6f, lasts: Burns - 0.6f, x: 0.15f, from: 0.6f, to: 1, goY: 0.15f, mirrored: true)),
        "Ice" => Breathing("ice_crack", new Burst("Spikes", Breath).Add("icicles", 150, at: Glows, lasts: Burns, from: 0.9f, to: 1), 0xd9f4ff),
        "Spears" => Breathing("floor_slits", new Burst("Spears", Breath).Add("floor_spears", 150, at: Glows, lasts: Burns, from: 0.9f, to: 1)),
        "Web" => Web(),
        "Puffs" => Breathing("mark_violet", new Burst("Puff", Breath).Add("cloud", 170, at: Glows, lasts: Burns, from: 0.4f, to: 1.1f), 0xc07ae0),
        _ => Rollers.Named(name) ?? throw new FormatException($"Nothing that lies on the road is called {name}"),
    };

    /// <summary>Hurts at each step into it. Every long jump clears it, no dash does, and some blows cut it down.</summary>
    static SceneObject Thorns() => Breakable("brambles", 1.5f, 0.4f, blows: 3).With(new DamageControllerTrapMap5()).Told("thing_thorns");

    static SceneObject FirstThorns()
    {
        var thorns = Thorns();
        thorns.Add(JumpSign.Long(2.1f));
        return thorns;
    }

    /// <summary>Monsters near it are stronger, until it is broken or they are lured away.</summary>
    static SceneObject Inspiring(string art, TypeEnemyBuff kind, int images)
    {
        const float far = 3.4f;
        var ring = Ring("mark_gold", far, out var shape);
        ring.Tag = "Buff";
        ring.Add(new SkillObjectController());
        ring.Add(new ManagerAuraSkill { typeBuff = kind, colorGhost = Colour.Of(images), timeEffect = Ever, timeDestroy = Ever });
        var thing = Breakable(art, 1.3f, 1.3f, blows: 4);
        thing.Add(ring.With(new Body { Led = true }, shape));
        return thing.Told("thing_" + art);
    }

    /// <summary>Plays and rests in turn. While it plays, left is right around it.</summary>
    static SceneObject Horn()
    {
        const float rests = 5, swells = 1, plays = 2.5f, far = 2.6f;
        var ring = Ring("mark_pink", far, out var shape);
        var look = ring.Children[0];
        var heard = new SceneObject("Heard").With(new Body { Led = true }, shape, new NagaHarpController { collider = shape });
        var player = new InTurns { thing = heard };
        ring.Add(heard);
        var tune = new MotionState("Tune", rests + swells + plays, loop: true)
            .Scale(look, (0, 0), (rests, 0), (rests + swells, 0.9f), (rests + swells + 0.1f, 1), (rests + swells + plays, 1))
            .Call(0, player.Rest).Call(rests + swells, player.Play);
        var horn = Breakable("horn", 1.2f, 1.4f, blows: 4);
        horn.Add(ring.With(player, new Motion(tune) { Begin = "Tune" }));
        return horn.Told("thing_horn");
    }

    /// <summary>Seconds from one breath to the next, how long the ground glows before, and how long it burns.</summary>
    const float Breath = 4.6f, Glows = 1, Burns = 1.4f;

    /// <summary>A crack that hurts in turns: there is time to step off, and time to pass.</summary>
    static SceneObject Breathing(string crack, Burst fire, int sparks = 0xffb03a)
    {
        var box = new BoxShape { Trigger = true, Offset = new(0, 0.5f), Size = new(1.2f, 1) };
        var heat = new SceneObject("Heat").With(box, new StrikeInTime { box = box, after = Glows, lasts = Burns }, new DamageControllerTrapMap5());
        var turns = new InTurns { thing = heat };
        var flames = fire.Mark("mark_red", 170, Glows).Sparks(12, sparks, at: Glows, wide: 0.8f)
            .With(heat, motion => motion.Call(0, turns.Play).Call(Glows + Burns, turns.Rest)).Make();
        var ground = Effects.Look(crack, 160);
        ground.Get<Picture>()!.Order = -1;
        return new SceneObject("Crack", ground, flames.With(turns)).Told("thing_ground");
    }

    /// <summary>Holds whoever walks into it. He can dash through.</summary>
    static SceneObject Web()
    {
        var (look, box) = (Effects.Look("web", 150), new BoxShape { Trigger = true, Offset = new(0, 0.9f), Size = new(0.5f, 1.8f) });
        var rules = new EffectSpiderSilk { timeLife = Ever, cocoon = Assets.Get<SceneObject>("Effect/Cocoon")!, collider = [box] };
        return new SceneObject("Web", look).With(box, rules, rules.anim = new Motion(
            new MotionState("Start", 0.1f).Call(0.1f, rules.Stay), new MotionState("Idle", 2, loop: true).Scale(look, (0, 1), (1, 1.03f), (2, 1)),
            new MotionState("End", 0.4f).Scale(look, (0, 1), (0.4f, 0)))).Told("thing_web");
    }

    /// <summary>What this line says is read when one first sees it.</summary>
    public static SceneObject Told(this SceneObject thing, string line) => thing.With(new FirstSight { line = line });

    /// <summary>What is there and gone in turns.</summary>
    sealed class InTurns : Component
    {
        public SceneObject thing = null!;

        public void Play() => thing.On = true;
        public void Rest() => thing.On = false;
    }

    static SceneObject Ring(string sprite, float far, out Shape shape)
    {
        var look = Effects.Look(sprite, far * 200);
        (look.Get<Picture>()!.Order, look.Get<Picture>()!.Alpha) = (-1, 0.3f);
        shape = new CircleShape { Trigger = true, Offset = new(0, 0.8f), Radius = far };
        return new SceneObject("Ring", look);
    }

    /// <param name="blows">So many break it.</param>
    /// <param name="holds">Comes out of it then. It does good at once and harm later, as all that traps bear.</param>
    static SceneObject Breakable(string art, float width, float height, int blows, SceneObject? holds = null)
    {
        var figure = new Figure { Art = "Figures/" + art, Clip = "idle", Loop = true };
        var heart = new SceneObject("Heart").At(0, holds == null ? height : 0.6f);
        var spark = Effects.Spark(out var hurt, 110).At(0, height / 2);
        return new SceneObject(art, new SceneObject("Figure").With(figure), heart, spark).With(
            new BoxShape { Trigger = true, Offset = new(0, height / 2), Size = new(width, height) },
            new TrapControl
            {
                skeletonAnimation = figure, a_idle = "idle", a_getHurt = "hurt", a_die = "die", animGetHurt = hurt,
                s_getHurt = Assets.Get<Sound>("Sounds/Battle/Traps/Thistle"), countDestroy = blows - 1, timeDestroy = Ever,
                objChild = holds, posShow = heart,
            });
    }
}
