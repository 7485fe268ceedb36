/*
 * Builds the barn and the lever of the trick arena and wires their controllers into the battle.
 * Barn stacks the two wheels behind sliding doors, with the round number on the doors and signs
 * and a board of results above. Lever makes the thing that is struck to start the wheels. Motions
 * are built from named states, whose names come from the controllers that play them. The helpers
 * write their labels and controllers straight into the battle, so both methods must have run
 * before it uses them.
 */
namespace Content;

/// <summary>The barn of the trick arena, with its two wheels, its board and the lever.</summary>
static class TrickArena
{
    /// <summary>The order of its parts, all behind the fighters: the dark inside, the wheels, the doors, and the frame before them.</summary>
    const int Inside = Backdrops.OnRoad + 1, Wheel = Inside + 1, Leaves = Wheel + 5, Board = Leaves + 2;

    /// <summary>
    /// Aside is twice LeafWide: a leaf whose middle is at -0.86 slides to -2.58 when it opens.
    /// </summary>
    const float Unit = 0.01f, WheelHeight = 1.75f, RailHeight = 3.52f, BoardHeight = 4.1f, LeafWide = 0.86f, Aside = 1.72f;

    /// <summary>Short turns, as the wheels turn before every fight.</summary>
    static readonly Vector2 Short = new(2, 3);

    static readonly Colour Pale = Colour.Of(0xffe2b0), Bright = Colour.Of(0xffd95e);

    public static SceneObject Barn(ManagerTrickMode battle)
    {
        var left = Wheels.Piece("leaf", Leaves).At(-LeafWide, 0);
        // The same drawing mirrored by a scale of -1. The motion moves this outer object, whose
        // place isn't mirrored, so a positive way still leads to the right.
        var right = new SceneObject("Right", Wheels.Piece("leaf", Leaves)) { Scale = new(-1, 1, 1) }.At(LeafWide, 0);
        var (hard, prize) = (Sign("sign_difficult"), Sign("sign_prize"));
        var number = Number(battle);
        // Both wheels have the same place, so the second is switched off below and only one is
        // seen at a time.
        battle.spinMap = Difficulty(new ControlSpinDifficultMap());
        battle.spinReward = Difficulty(new ControlSpinDifficultReward());
        battle.spinReward.Object.On = false;
        var door = battle.dorTrickModeController = new()
        {
            audioOpenDor = Assets.Get<Sound>("Sounds/Battle/Gates/Open"),
            audioCloseDor = Assets.Get<Sound>("Sounds/Battle/Gates/Close"),
        };
        // The number is written on the doors, and is seen while they are shut.
        door.anim = new Motion(
            Slide(DorTrickModeController.Rests, 0, 0), Slide(DorTrickModeController.Opens, 0, 1),
            Slide(DorTrickModeController.Closes, 1, 0).Scale(number, (0.7f, 0), (0.85f, 1.4f), (1, 1)),
            Lit(DorTrickModeController.Difficult, hard, prize),
            Lit(DorTrickModeController.Prize, prize, hard)) { Begin = DorTrickModeController.Rests };
        // The door's controller and its motion go on the barn itself, while the motion reaches the
        // leaves, number and signs as children.
        return new SceneObject("Barn", Wheels.Piece("frame", Inside), battle.spinMap.Object, battle.spinReward.Object,
            left, right,
            Wheels.Piece("rail", Leaves + 1).At(0, RailHeight),
            number,
            Say(battle),
            hard, prize) { DrawLayer = DrawLayer.Back }.With(door, door.anim);

        // Moves both leaves in 0.8 of the state's 1 second, from and to being shares of the open
        // way: 0 is shut, 1 is open. Ways count from each leaf's own place. Both signs stay dark
        // meanwhile.
        MotionState Slide(string name, float from, float to) => Dark(Dark(new MotionState(name, 1), hard), prize)
            .Move(left, (0, -Aside * from, 0), (0.8f, -Aside * to, 0)).Move(right, (0, Aside * from, 0), (0.8f, Aside * to, 0));

        // The doors are held open while one sign pulses and the other is dark. The pulse starts
        // and ends at 1, so the loop has no jump.
        MotionState Lit(string name, SceneObject sign, SceneObject other) => Dark(new MotionState(name, 0.8f, loop: true), other)
            .Move(left, (0, -Aside, 0)).Move(right, (0, Aside, 0)).Fade(sign.Get<Picture>()!, (0, 1), (0.4f, 0.55f), (0.8f, 1));

        // A single key at 0 keeps the sign unseen for the whole state.
        static MotionState Dark(MotionState state, SceneObject sign) => state.Fade(sign.Get<Picture>()!, (0, 0));
    }

    /// <summary>
    /// Gives the rules a wheel and returns them. With ties them to the built object, so
    /// rules.Object can be used only after that line.
    /// </summary>
    static ControlSpinDifficult Difficulty(ControlSpinDifficult rules)
    {
        Wheels.Build(out rules.spin, out rules.items, Unit, Wheel, size: 20).At(0, WheelHeight).With(rules);
        rules.spin.timeSpinning = Short;
        rules.Object.Scale = new(0.88f);
        return rules;
    }

    /// <summary>The sign that says what a wheel decides.</summary>
    static SceneObject Sign(string sprite) => Wheels.Piece(sprite, Board + 1).At(0, BoardHeight);

    static SceneObject Number(ManagerTrickMode battle)
    {
        var number = battle.numberRoundController = new() { apart = 0.86f };
        // Three digits that all begin as "0". The controller keeps their pictures, and the objects
        // of these pictures become the children below.
        number.digits = [.. Enumerable.Range(0, 3).Select(_ => Wheels.Piece("0", Board).Get<Picture>()!)];
        return new SceneObject("Number", [.. number.digits.Select(digit => digit.Object)]).With(number).At(0, WheelHeight);
    }

    /// <summary>The results of the wheels.</summary>
    static SceneObject Say(ManagerTrickMode battle)
    {
        var monsters = Word(out battle.textMap, "monsters_are").At(-0.98f, 0);
        var loot = Word(out battle.textReward, "loot_is").At(0.98f, 0);
        // Nine bulbs from -1.6 to 1.6 in a shallow arch: 0.47 high in the middle, 0.39 at the
        // ends.
        SceneObject[] lamps =
            [.. Enumerable.Range(-4, 9).Select(i => Wheels.Piece("bulb", Board).At(i * 0.4f, 0.47f - MathF.Abs(i) * 0.02f))];
        // Two waves run from left to right, each lamp 0.03 seconds after the one before. The last
        // lamp peaks at 0.34 and 1.04, before the shared keys at 0.5 and 1.2. From the 15th lamp
        // on, the keys would no longer be in order.
        var flash = new MotionState(TvTrickModeController.Effect, 1.6f);
        for (var i = 0; i < lamps.Length; i++)
            flash.Scale(lamps[i], (0, 1), (0.1f + i * 0.03f, 2.2f), (0.5f, 0.6f), (0.8f + i * 0.03f, 2), (1.2f, 0.8f), (1.6f, 1));
        var board = battle.tvTrickModeController = new() { audioStop = Wheels.Heard("Stop"), anim = new Motion(flash) };
        return new SceneObject("Board", [monsters, loot, .. lamps]).With(board, board.anim).At(0, BoardHeight);
    }

    /// <summary>
    /// A translated caption above, and below it an empty label that the caller keeps, to write the
    /// result into.
    /// </summary>
    static SceneObject Word(out Label drawn, string key)
    {
        drawn = new Label { Font = Fonts.Wide, Size = 29, Edge = 3, Colour = Bright, Order = Board, Width = 118, Height = 40 };
        var caption = Kit.Text(out var title, key, TextStyle.Caption.Sized(19));
        // The text is made by the screen's kit, so it needs the order of the board to be drawn
        // among the barn's parts.
        title.Order = Board;
        title.Colour = Pale;
        return new SceneObject(key, caption.At(0, 0.16f), new SceneObject("Drawn").With(drawn).At(0, -0.14f));
    }

    public static SceneObject Lever(ManagerTrickMode battle)
    {
        var stick = Wheels.Piece("lever", Inside).At(0, 0.5f);
        // One order below the stick, so the light shines from behind it; the foot is one above and
        // covers its end.
        var light = Wheels.Piece("lever_light", Inside - 1).At(0, 1.75f);
        var shine = light.Get<Picture>()!;
        var ask = Kit.Text(out var words, "strike_lever", TextStyle.Reward.Sized(26)).At(0, 2.45f);
        words.Order = Inside;
        const float lies = -78;
        // The controller gets the outer object "Falling", while the motion turns the piece inside
        // it.
        var lever = battle.boxSpinMap = new() { stick = new("Falling", stick), audioCanGat = Wheels.Heard("Lever") };
        // The lever must exist before its motion, which calls lever.Stand. A fall swings to -86,
        // back to -72 and rests at -78, where the rise begins. The rise passes upright by 6
        // degrees, settles at 0, and calls Stand at its very end. Light and words fade out with
        // the fall and return with the rise.
        lever.anim = new Motion(
            new MotionState(SetupSpinTrickMode.Stands, 1.2f, loop: true)
                .Turn(stick, (0, -3), (0.6f, 3))
                .Scale(light, (0, 0.8f), (0.6f, 1.2f))
                .Move(ask, (0, 0, 0), (0.6f, 0, 0.1f)),
            new MotionState(SetupSpinTrickMode.Falls, 0.4f)
                .Turn(stick, (0, 0), (0.16f, lies - 8), (0.28f, lies + 6), (0.4f, lies))
                .Fade(shine, (0, 1), (0.1f, 0))
                .Fade(words, (0, 1), (0.1f, 0)),
            new MotionState(SetupSpinTrickMode.Rises, 0.5f)
                .Turn(stick, (0, lies), (0.35f, 6), (0.5f, 0))
                .Fade(shine, (0, 0), (0.5f, 1))
                .Fade(words, (0, 0), (0.5f, 1))
                .Call(0.5f, lever.Stand)) { Begin = SetupSpinTrickMode.Stands };
        // The trigger is 2 high with its middle at 1, so it reaches from the lever's foot up to 2.
        return new SceneObject("Lever", light, lever.stick, Wheels.Piece("lever_foot", Inside + 1), ask) { DrawLayer = DrawLayer.Back }
            .With(new BoxShape { Trigger = true, Offset = new(0, 1), Size = new(0.9f, 2) }, lever, lever.anim);
    }
}
