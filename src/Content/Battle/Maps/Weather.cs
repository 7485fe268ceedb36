namespace Content;

/// <summary>What is in the air. It fills the view: whoever leaves it comes in on the other side.</summary>
public class Weather : Component
{
    /// <summary>Larger than any view.</summary>
    static readonly Vector2 Room = new(24, 14);

    protected override void OnFrameLate(float dt)
    {
        var middle = ManagerStateCamera.Instance.Object.ScenePlace.Flat();
        foreach (ref var one in Get<Particles>()!.Living)
            one.Place = middle + new Vector2(MathF.IEEERemainder(one.Place.X - middle.X, Room.X), MathF.IEEERemainder(one.Place.Y - middle.Y, Room.Y));
    }

    /// <summary>So many that stay for ever.</summary>
    static SceneObject Of(string name, int count, Particles look)
    {
        (look.Burst, look.Life, look.Area, look.Order) = (count, float.MaxValue, Room * 100, Backdrops.Roadside);
        return new SceneObject(name) { DrawLayer = DrawLayer.Back }.With(look, new Weather());
    }

    public static SceneObject Embers() => Of("Embers", 60, new() { Size = new(6, 20), Speed = new(40, 130), Direction = 80, Spread = 35, Colour = Colour.Of(0xffa04a, 0.9f) });

    public static SceneObject Snow() => Of("Snow", 170, new() { Size = new(7, 22), Speed = new(70, 170), Direction = -105, Spread = 14, Colour = Colour.Of(0xffffff, 0.9f) });

    /// <summary>What one sees of a wind that blows for so many seconds.</summary>
    public static SceneObject Gust(Atlas props, float direction, float seconds)
    {
        var streaks = new Particles { Atlas = props, Sprite = "gust", Size = new(150, 420), Speed = new(1500, 2600), Direction = direction, Spread = 0 };
        var gust = Of("Gust", 34, streaks);
        gust.On = false;
        return gust.With(new Motion(new MotionState("Blow", seconds).Fade(streaks, (0, 0), (0.5f, 1), (seconds - 0.5f, 1), (seconds, 0))) { Begin = "Blow" });
    }
}
