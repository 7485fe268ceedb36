/*
 * Puts together a wheel of twelve fields, in one look for each host, and the effects around it.
 * Build makes the turning fields first, then the SpinWheel that drives them, then the rim, bulbs,
 * hub and pointer, which stay outside the turning part. Each files the looks by host in lists that
 * the caller owns, so that the caller can show one host's set. Two components work frame by frame:
 * BlurredFields softens the colours by the speed of the turn, and RunningLights reads whether the
 * wheel is spinning.
 */
using static Content.Kit;

namespace Content;

/// <summary>A wheel of twelve fields with a prize on each. 440 units wide.</summary>
static class PrizeWheel
{
    public const int Fields = 12;
    public const float Step = 360f / Fields;
    /// <summary>
    /// Both are distances from the middle of the wheel. The amount hangs inside the prize, so
    /// PrizeOf sets it at 154 - 110 = 44.
    /// </summary>
    const float Prize = 110, Amount = 154;

    /// <param name="keepers">The hosts of the wheel's events. Each has his own colours and emblem, and the game shows those of one.</param>
    public static SceneObject Build(out SpinWheel spin, out ItemviewEndGameBase[] prizes, List<SceneObject>[] looks, params Guest[] keepers)
    {
        var fields = new SceneObject("Fields");
        prizes = new ItemviewEndGameBase[Fields];
        for (var field = 0; field < Fields; field++)
        {
            var slot = new SceneObject("Field");
            // The ground covers the whole wheel, so one is enough. Field 0 has no turn of its own,
            // and there the ground comes before the prizes yet turns with them.
            if (field == 0) slot.Add(Each(looks, keepers, Ground));
            slot.Add(PrizeOf(out prizes[field]));
            // Field 3 is turned by -90 degrees, a quarter clockwise from the top.
            slot.Turn = new(0, 0, -Step * field);
            fields.Add(slot);
        }
        // Made before the wheel is put together, because Bulbs needs it and the tree takes its
        // pointer.
        spin = new()
        {
            slotContent = fields,
            audioTemplate = Wheels.Heard("Tick"),
            pointer = Pointer(),
        };
        return new SceneObject("Wheel",
            fields,
            Image("wheel_rim"),
            Bulbs(spin),
            Image("wheel_hub"),
            Each(looks, keepers, static keeper => Image(keeper.Emblem, 66)),
            spin.pointer).With(spin);
    }

    /// <summary>Without prizes, for its door.</summary>
    public static SceneObject Empty(StallKeeper keeper) =>
        new("Wheel", Ground(keeper), Image("wheel_rim"), Image("wheel_hub"), Image(keeper.Emblem, 66), Pointer());

    /// <summary>
    /// The picture hangs 6 below its parent's origin, so turning the parent swings it about a point
    /// a little above its middle.
    /// </summary>
    static SceneObject Pointer() => new SceneObject("Pointer", Image("wheel_pointer", 64).At(0, -6)).At(0, 214);

    /// <summary>Builds one look for each host, all in the same place.</summary>
    public static SceneObject Each(List<SceneObject>[] looks, Guest[] keepers, Func<StallKeeper, SceneObject> build)
    {
        // Looks are added to the lists and nothing is cleared, so several calls with the same
        // lists gather all parts of a host. There must be a list for each keeper, in the same
        // order.
        var all = new SceneObject("Looks");
        foreach (var (place, keeper) in keepers.Index())
        {
            var look = build(keeper.Host);
            looks[place].Add(look);
            all.Add(look);
        }
        return all;
    }

    /// <summary>Three sparks with long tails that chase each other around the rim.</summary>
    public static SceneObject Sparks()
    {
        const int sparks = 3, dots = 16;
        const float rim = 222, largest = 26, apart = 3.5f, round = 1.5f;
        var all = new SceneObject("Sparks");
        for (var dot = 0; dot < sparks * dots; dot++)
        {
            // The whole division picks the spark, the remainder the place in its tail. Dot 20 is
            // the fifth dot of the second spark: 120 - 4 * 3.5 = 106 degrees from the top, with a
            // share of 1 - 4/16 = 0.75. The share sets both size and alpha; at its least, 1/16, it
            // is still above zero.
            var (angle, share) = ((dot / dots * 360f / sparks - dot % dots * apart) * MathF.PI / 180, 1 - dot % dots / (float)dots);
            var piece = Image(out var light, "wheel_bulb", largest * (0.4f + 0.6f * share)).At(rim * MathF.Sin(angle), rim * MathF.Cos(angle));
            light.Alpha = share;
            all.Add(piece);
        }
        // Hidden until a caller switches it on. The motion ends a full circle from its start, so
        // the loop has no jump, and it turns clockwise with the tails behind.
        all.On = false;
        return all.With(new Motion(new MotionState("Run", round, loop: true).Turn(all, (0, 0), (round, -360))) { Begin = "Run" });
    }

    static SceneObject Ground(StallKeeper keeper)
    {
        // BlurredFields takes the colours set here as those of a resting wheel, so they are set
        // before it is attached.
        var (first, second) = (Image(out var odd, "wheel_a"), Image(out var even, "wheel_b"));
        (odd.Colour, even.Colour) = (Colour.Of(keeper.Stripe), Colour.Of(keeper.OtherStripe));
        return new SceneObject("Ground", first, second).With(new BlurredFields { Odd = odd, Even = even });
    }

    static SceneObject PrizeOf(out ItemviewEndGameBase prize)
    {
        prize = new() { widthMax = 54, heightMax = 54, widthMaxSkinOrHero = 62, heightMaxSkinOrHero = 62 };
        var view = new SceneObject("Prize",
            Image(out prize.sprItem, "", 54),
            Image(out prize.spriteAccessory, "", 26).At(16, -14),
            Text(out prize.txtValue, "", TextStyle.Count.Sized(19), width: 64, height: 24).At(0, Amount - Prize),
            Text(out prize.txtName, "", TextStyle.Count));
        // The name has a label to be written to but is not shown on a wheel.
        prize.txtName.Object.On = false;
        return view.With(prize).At(0, Prize);
    }

    static SceneObject Bulbs(SpinWheel wheel)
    {
        const float rim = 208;
        SceneObject even = new("Even"), odd = new("Odd");
        for (var bulb = 0; bulb < Fields; bulb++)
        {
            // Half a step puts the bulbs on the borders between fields: bulb 0 at 15 degrees, bulb
            // 1 at 45.
            var angle = (bulb + 0.5f) * Step * MathF.PI / 180;
            (bulb % 2 == 0 ? even : odd).Add(Image("wheel_bulb").At(rim * MathF.Sin(angle), rim * MathF.Cos(angle)));
        }
        even.On = odd.On = false;
        return new SceneObject("Bulbs", even, odd).With(new RunningLights { Wheel = wheel, Even = even, Odd = odd });
    }
}

/// <summary>The fields of a fast wheel run into one colour: bright and dark in turns, more than three times a second, can harm people.</summary>
sealed class BlurredFields : Component
{
    /// <summary>Degrees a second.</summary>
    const float Fast = 3 * 2 * PrizeWheel.Step;

    public Picture Odd = null!, Even = null!;

    /// <summary>
    /// The colours at rest, read once. OnFrame mixes from these and not from what the pictures
    /// show, so the blur does not build up from frame to frame.
    /// </summary>
    Colour odd, even;
    float angle;

    protected override void OnCreated() => (odd, even) = (Odd.Colour, Even.Colour);

    protected override void OnFrame(float dt)
    {
        // The remainder gives the short way round: from 350 to 10 degrees counts as 20, not 340.
        // More than half a circle within one frame would read as less.
        var turned = Math.Abs(MathF.IEEERemainder(Object.SceneTurn.Z - angle, 360));
        angle = Object.SceneTurn.Z;
        // Fast is 180 degrees a second. At 90 the blur is 0.5 / 2 = 0.25, and from 180 on it stays
        // at 0.5, where both pictures get an equal mix. The test for a turn also avoids zero
        // divided by zero when no real time has passed.
        var blur = turned > 0 ? Math.Min(turned / (Fast * Clock.RealDelta), 1) / 2 : 0;
        (Odd.Colour, Even.Colour) = (Colour.Mix(odd, even, blur), Colour.Mix(even, odd, blur));
    }
}

/// <summary>The lights on a rim run while the wheel turns.</summary>
sealed class RunningLights : Component
{
    const float Each = 0.12f;

    public SpinWheel Wheel = null!;
    public SceneObject Even = null!, Odd = null!;

    float age;

    protected override void OnFrame(float dt)
    {
        age += dt;
        // The groups swap every 0.12 seconds: at age 0.30 the remainder is 0.06, so the even bulbs
        // are lit. Age runs on while the wheel stands, so a spin can begin with either group.
        var isEven = age % (2 * Each) < Each;
        Even.On = Wheel.spinning && isEven;
        Odd.On = Wheel.spinning && !isEven;
    }
}
