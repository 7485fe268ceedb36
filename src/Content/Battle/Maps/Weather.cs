/*
 * Fills the air around the camera with a fixed set of particles that are moved round instead of
 * being born anew. Named picks a kind by its name in the stage tables, Many describes its look,
 * and Of adds the settings that all kinds share, together with the Weather component. That
 * component then wraps the particles around the camera in every late frame. Gust takes the same
 * way through Of, but is switched off at first and fades by a motion.
 */
namespace Content;

/// <summary>What is in the air. It fills the view: a part that leaves it comes in on the other side.</summary>
public class Weather : Component
{
    /// <summary>Larger than any view.</summary>
    static readonly Vector2 Room = new(24, 14);

    protected override void OnFrameLate(float dt)
    {
        var middle = ManagerStateCamera.Instance.Object.ScenePlace.Flat();
        // The remainder lies between -12 and 12 across and between -7 and 7 upwards. With the
        // camera at 100, a particle at 113 is 13 away, which becomes -11, so it goes to 89. The
        // loop variable is a ref because the new place must reach the stored particle, not a copy.
        foreach (ref var one in Get<Particles>()!.Living)
            one.Place = middle + new Vector2(
                MathF.IEEERemainder(one.Place.X - middle.X, Room.X),
                MathF.IEEERemainder(one.Place.Y - middle.Y, Room.Y));
    }

    /// <summary>A fixed number of particles that never end.</summary>
    static SceneObject Of(string name, int count, Particles look)
    {
        // The burst is the whole supply: with an endless life none is lost, so the count stays as
        // given. These lines write into the Particles passed in, so each call needs its own.
        look.Burst = count;
        look.Life = float.MaxValue;
        // The same room as the wrapping uses, times 100: 2400 by 1400.
        look.Area = Room * 100;
        look.Order = Backdrops.Roadside;
        return new SceneObject(name) { DrawLayer = DrawLayer.Back }.With(look, new Weather());
    }

    /// <summary>Nothing for an empty name.</summary>
    public static SceneObject? Named(string name) => name switch
    {
        "" => null,
        "Embers" => Embers(),
        "Snow" => Snow(),
        "Leaves" => Leaves(),
        "Pollen" => Pollen(),
        "Rain" => Rain(),
        "Ashes" => Ashes(),
        "Blizzard" => Blizzard(),
        "Sparks" => Sparks(),
        _ => throw new FormatException($"There is no weather called {name}"),
    };

    public static SceneObject Embers() => Many("Embers", 60, 0xffa04a, size: new(6, 20), speed: new(40, 130), way: 80, stray: 35);

    /// <summary>
    /// Straight down is -90, so -105 falls with a slant of 15 degrees to the left.
    /// </summary>
    public static SceneObject Snow() => Many("Snow", 170, 0xffffff, size: new(7, 22), speed: new(70, 170), way: -105, stray: 14);

    public static SceneObject Leaves() => Many("Leaves", 70, 0xffb45e, size: new(8, 20), speed: new(90, 220), way: -160);

    public static SceneObject Pollen() => Many("Pollen", 80, 0xc8ffe0, size: new(6, 16), speed: new(20, 70), way: 80);

    /// <summary>
    /// A stray of 1 keeps the drops nearly parallel.
    /// </summary>
    public static SceneObject Rain() => Many("Rain", 260, 0xd4f4ff, size: new(4, 9), speed: new(1100, 1500), way: -102, stray: 1);

    public static SceneObject Ashes() => Many("Ashes", 420, 0x3c2c34, size: new(9, 30), speed: new(40, 110), way: -70, stray: 30);

    /// <summary>
    /// Nearly level: 15 degrees below straight left, with the default stray of 18.
    /// </summary>
    public static SceneObject Blizzard() => Many("Blizzard", 260, 0xffffff, size: new(8, 24), speed: new(420, 800), way: -165);

    public static SceneObject Sparks() => Many("Sparks", 70, 0xff9a5e, size: new(5, 14), speed: new(60, 170), way: 65);

    /// <param name="way">The direction in degrees, from the right.</param>
    static SceneObject Many(string name, int count, int colour, Between size, Between speed, float way, float stray = 18) =>
        Of(name, count, new() { Size = size, Speed = speed, Direction = way, Spread = stray, Colour = Colour.Of(colour, 0.85f) });

    /// <summary>The streaks of a wind that blows for so many seconds.</summary>
    public static SceneObject Gust(Atlas props, float direction, float seconds)
    {
        var streaks = new Particles
        {
            Atlas = props,
            Sprite = "gust",
            Size = new(150, 420),
            Speed = new(1500, 2600),
            Direction = direction,
            Spread = 0,
        };
        var gust = Of("Gust", 34, streaks);
        // Whoever owns the gust must switch it on.
        gust.On = false;
        // For 3 seconds it fades in until 0.5, holds until 2.5 and is gone at 3. Below 1 second
        // the two middle keys would change places. The fade is what ends the gust, as its
        // particles have no end.
        var blow = new MotionState("Blow", seconds).Fade(streaks, (0, 0), (0.5f, 1), (seconds - 0.5f, 1), (seconds, 0));
        return gust.With(new Motion(blow) { Begin = "Blow" });
    }
}
