/*
 * Drives the game at picture rates that don't match its steps and checks what a drawn object
 * reports about its place on the screen. Road sets up a camera moving at constant speed past two
 * standing posts, Watch advances the clock by one picture at a time, and a Post notes the matrix
 * of its last drawing. The tests read those notes after each picture, so a post must have been
 * drawn before its values mean anything.
 */
using SkiaSharp;

/// <summary>Screens that show more pictures than the game makes steps see the way between them.</summary>
public class PassageTests
{
    const int Width = 1280, Height = 720;
    /// <summary>
    /// 720 pixels over 9 units make 80 pixels per unit.
    /// </summary>
    const float Speed = 6, PixelsPerUnit = Height / 9f;

    /// <summary>Says where it is drawn.</summary>
    class Post : Drawable
    {
        public float X, Face;

        /// <summary>
        /// M31 is the shift across the screen. M11 is the scale across, which turns negative when
        /// the post has turned half round.
        /// </summary>
        protected override void Draw(Painter painter) => (X, Face) = (painter.ToScreen.M31, painter.ToScreen.M11);
    }

    class Runner : Component
    {
        /// <summary>
        /// The camera moves and not the posts, so both slide over the screen together and their
        /// distance stays free of the scrolling.
        /// </summary>
        protected override void OnFrame(float dt) => Object.Place += new Vector3(Speed * dt, 0, 0);
    }

    static Headless Road() => Inline.Scene(
        new SceneObject("camera").At(0, 0, -50).With(new Camera(), new Runner()),
        new SceneObject("road").With(new Post()),
        new SceneObject("other").With(new Post()));

    static Post Find(string name) => Scenes.Root.Child(name)!.Get<Post>()!;

    /// <summary>So many pictures a second; `look` comes after each.</summary>
    static void Watch(Headless game, double pictures, int count, Action look)
    {
        using var nowhere = new SKNoDrawCanvas(Width, Height);
        for (var i = 0; i < count; i++)
        {
            game.Application.Advance(1 / pictures, () => game.Application.Draw(nowhere, Width, Height), between: true);
            look();
        }
    }

    [Theory]
    [InlineData(60)]
    [InlineData(75)]
    [InlineData(144)]
    [InlineData(165)]
    public void The_road_scrolls_evenly(double pictures)
    {
        using var game = Road();
        var places = new List<float>();
        Watch(game, pictures, 300, () => places.Add(Find("road").X));
        // The posts slide to the left, so before minus now is positive. The first five ways are
        // left out, as the start may be uneven.
        var ways = places.Zip(places.Skip(1), static (before, now) => before - now).Skip(5).ToArray();
        // At 60 pictures a second this is 6 * 80 / 60 = 8 pixels, at 144 about 3.33.
        var even = Speed * PixelsPerUnit / (float)pictures;
        Assert.InRange(ways.Min(), even - 0.02f, even);
        Assert.InRange(ways.Max(), even, even + 0.02f);
    }

    [Fact]
    public void Pictures_between_two_steps_leave_no_garbage()
    {
        using var fight = PracticeFight.InControl();
        using var nowhere = new SKNoDrawCanvas(Width, Height);
        // One delegate serves for all pictures, since a new one for each would count as garbage
        // itself.
        Action draw = () => fight.Game.Application.Draw(nowhere, Width, Height);
        Controls.Hold("Horizontal+");
        // Lets whatever is created on first use come into being before the 40 measured pictures.
        Show(400);
        Assert.Equal(0, Garbage.Of(() => Show(40)));

        void Show(int pictures)
        {
            for (var i = 0; i < pictures; i++) fight.Game.Application.Advance(1 / 144.0, draw, between: true);
        }
    }

    [Fact]
    public void Who_jumps_turns_round_or_has_just_come_is_there_at_once()
    {
        using var game = Road();
        var (road, other) = (Find("road"), Find("other"));
        var seen = new HashSet<(int Away, bool FacesLeft)>();
        Watch(game, 144, 20, () => { });
        foreach (var change in (Action[])[() => other.Object.Place = new(5, 0, 0), () => other.Object.Turn = new(0, 180, 0), () => Hide(-3), () => other.Object.On = true])
        {
            game.Application.Post(change);
            Watch(game, 144, 6, Look);
        }
        // A place on the way, such as 250 between 0 and 500, would be one entry more and fail
        // here.
        Assert.Equal([(0, false), (500, false), (500, true), (-300, true)], seen);

        void Look()
        {
            // A hidden post isn't drawn and still holds old values, so it is passed over.
            // Distances are in hundredths of a unit: 400 pixels are 5 units, hence 500.
            if (other.Object.On) seen.Add(((int)MathF.Round((other.X - road.X) / PixelsPerUnit * 100), other.Face < -0.99f * road.Face));
        }

        void Hide(float x) => (other.Object.On, other.Object.Place) = (false, new(x, 0, 0));
    }
}
