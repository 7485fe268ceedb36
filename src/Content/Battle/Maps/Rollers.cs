namespace Content;

/// <summary>What rolls along the road of single stages, and hurts as burning ground does.</summary>
static class Rollers
{
    /// <summary>A little more than half a zone: it comes in under the gate.</summary>
    const float Away = 12.5f;

    public static SceneObject? Named(string name) => name switch
    {
        "Snowballs" => Rolls("Effect/Snowball", every: 6, -Away, Away),
        "Avalanche" => Rolls("Effect/Snowball", every: 5, -Away),
        "Wheels" => Rolls("Effect/LooseWheel", every: 6, Away, -Away),
        _ => null,
    };

    /// <summary>Again and again through the zone in whose middle it is placed.</summary>
    static SceneObject Rolls(string what, float every, params ReadOnlySpan<float> from) => new SceneObject("Rolls").With(
        new Recurring { what = Assets.Get<SceneObject>(what)!, every = every, near = Away, from = [.. from] });

    [Template("Effect/Snowball")]
    static SceneObject Snowball() => Ball("snowball");

    [Template("Effect/LooseWheel")]
    static SceneObject LooseWheel() => Ball("loose_wheel");

    /// <summary>Every jump clears it.</summary>
    static SceneObject Ball(string art)
    {
        const float width = 125, speed = 6, round = 0.7f;
        var look = Effects.Look(art, width).At(0, width / 200);
        return new SceneObject(art, look).With(
            new Body { Led = true }, new BoxShape { Trigger = true, Offset = new(0, 0.45f), Size = new(0.8f, 0.9f) }, new Rolling { speed = speed },
            new DamageControllerTrapMap5(), new DestroyObjectInTime { time = 2 * Away / speed },
            new Motion(new MotionState("Roll", round, loop: true).Turn(look, (0, 0), (round, -360))) { Begin = "Roll" }).Told("thing_rolls");
    }
}
