/*
 * Runs small scenes headlessly and checks what the camera does: where it stops, whom it follows,
 * and what it shows. Start builds the scene and hands back the game with its camera and hero; the
 * tests then move the hero by hand and step frames, because the camera, zones and sight notices
 * only answer as frames pass. The caller owns the returned game and disposes it. Switcher and
 * Watcher are helper components that act or write notes from inside a frame.
 */
using SkiaSharp;

public class CameraTests
{
    static readonly Vector2 Whole = Vector2.One;

    static (Headless Game, Camera Camera, SceneObject Hero) Start(Camera? camera = null, params SceneObject[] more)
    {
        // The hero and the extra objects end up under "World" in the stage, hence the path in the
        // lookup below.
        var game = Inline.Scene(Stage.Build("stage", [new SceneObject("hero"), .. more], [], camera ?? new Camera()));
        return (game, Scenes.Find<Camera>()!, Scenes.Root.Children[0].Child("World/hero")!);
    }

    /// <summary>The view is 16 wide and 9 high.</summary>
    [Theory]
    [InlineData("free", 50f, null, null, 50f)]
    [InlineData("held at the right", 50f, null, 20f, 12f)]
    [InlineData("held at the left", -50f, -10f, 20f, -2f)]
    [InlineData("between limits nearer than the view is wide", 50f, 0f, 10f, 5f)]
    public void Keeps_within_its_limits(string rule, float hero, float? left, float? right, float expected)
    {
        // The limits bound the edges of the view, not its centre, which stays half a width (8)
        // inside them: 20 - 8 = 12 and -10 + 8 = -2. Limits 0 and 10 leave less room than 16, so
        // the camera settles midway, at 5.
        var (game, camera, target) = Start();
        using var _ = game;
        if (left is { } l) camera.Left = new(l);
        if (right is { } r) camera.Right = new(r);
        target.Place = new(hero, 0, 0);
        camera.Follow(target, Whole);
        game.Run(2);
        // The rule is compared along with the number so that a failure names its case.
        Assert.Equal((rule, expected), (rule, MathF.Round(camera.Object.ScenePlace.X, 2)));
        // With both limits off, the camera must get to the hero, which shows that they alone held
        // it back.
        camera.Left.On = camera.Right.On = false;
        game.Run(2);
        Assert.Equal((rule, hero), (rule, MathF.Round(camera.Object.ScenePlace.X, 2)));
    }

    [Fact]
    public void Looks_ahead_of_a_run_and_stays_there_for_steps_back()
    {
        // The lead is camera x minus hero x. Running right at 4 brings it to between 1 and 2; two
        // units of slow steps back must leave it at 2, and only the run left at -4 turns it round.
        var (game, camera, hero) = Start(new Camera { Ahead = 2 });
        using var _ = game;
        camera.Follow(hero, Whole);
        Go(4, 3);
        Assert.InRange(camera.Object.ScenePlace.X - hero.Place.X, 1, 2);
        Go(-1, 2);
        game.Run(1);
        Assert.Equal(2, camera.Object.ScenePlace.X - hero.Place.X, 1);
        Go(-4, 3);
        Assert.InRange(camera.Object.ScenePlace.X - hero.Place.X, -2, -1);

        void Go(float pace, float seconds)
        {
            // Sixty frames make a second, so a pace of 4 for 3 seconds moves the hero 12 units in
            // 180 small steps.
            for (var i = 0; i < seconds * 60; i++)
            {
                hero.Place += new Vector3(pace / 60, 0, 0);
                game.Frames(1);
            }
        }
    }

    [Fact]
    public void A_changed_list_counts_from_the_next_frame_and_an_empty_one_at_once()
    {
        // The default Lag lets the camera arrive within a single frame, so exact places can be
        // compared.
        var (game, camera, hero) = Start(new Camera { Lag = default }, new SceneObject("other").At(7, 0));
        using var _ = game;
        hero.Place = new(3, 0, 0);
        camera.Follow(hero, Whole, offset: new(0, 1));
        game.Frames(1);
        Assert.Equal(new Vector3(3, 1, -50), camera.Object.ScenePlace);

        camera.FollowNobody();
        camera.Follow(hero.Parent!.Child("other")!, Whole);
        // The hero now stands at 4 and the other at 7, so the camera's x tells which of them it
        // follows.
        hero.ScenePlace = new(4, 0, 0);
        // The change came between two frames: the next one knows it.
        game.Frames(1);
        Assert.Equal(7, camera.Object.ScenePlace.X);

        // Within a frame, it is the next one's.
        hero.Add(new Switcher { Camera = camera });
        game.Frames(1);
        Assert.Equal(7, camera.Object.ScenePlace.X);
        game.Frames(1);
        Assert.Equal(4, camera.Object.ScenePlace.X);
    }

    class Switcher : Component
    {
        /// <summary>
        /// Has to be set before the component is added, since OnStarted uses it without a check.
        /// </summary>
        public Camera Camera = null!;

        /// <summary>
        /// Runs inside a frame, so the switch to the hero shows only in the frame after: the test
        /// still reads 7 first, then 4.
        /// </summary>
        protected override void OnStarted()
        {
            Camera.FollowNobody();
            Camera.Follow(Object, Whole);
        }
    }

    [Fact]
    public void Zones_tell_of_what_is_followed_only()
    {
        // The zone spans x from 8 to 12. The monster stands in it all the time but isn't followed,
        // so it must never be told of.
        var (game, camera, hero) = Start(null, new SceneObject("zone").At(10, 0).With(new CameraZone { Width = 4, Height = 4 }), new SceneObject("monster").At(10, 0));
        using var _ = game;
        var told = new List<string>();
        var zone = Scenes.Find<CameraZone>()!;
        zone.Entered.Add(who => told.Add($"in {who.Name}"));
        zone.Left.Add(who => told.Add($"out {who.Name}"));
        camera.Follow(hero, Whole);
        // 0 lies outside, 8 on the edge, 10 inside, 13 outside and 9 inside again. Going from 8 to
        // 10 must not be told as a second entry.
        foreach (var x in (float[])[0, 8, 10, 13, 9])
        {
            hero.Place = new(x, 0, 0);
            game.Frames(2);
        }
        Assert.Equal(["in hero", "out hero", "in hero"], told);
    }

    /// <summary>Whatever the screen's shape: what is put where the pointer is, is drawn under it.</summary>
    [Theory]
    [InlineData(1280, 720, 400, -200)]
    [InlineData(1024, 768, -300, 400)]
    [InlineData(2100, 900, 750, 100)]
    [InlineData(800, 1200, 100, 50)]
    [InlineData(2000, 400, 100, 50)]
    public void What_lies_under_the_pointer(int width, int height, float x, float y)
    {
        // The changed HalfHeight and the camera's place off the origin make sure that zoom and
        // shift both enter the conversion.
        var (game, camera, hero) = Start(new Camera { HalfHeight = 3 });
        using var _ = game;
        camera.Object.Place = new(20, -5, -50);
        var pointer = new Vector2(x, y);
        hero.Place = new(camera.ToWorld(pointer), 0);
        // There and back again: ToWorld and ToScreen must undo each other, up to rounding.
        Assert.True(Vector2.Distance(pointer, camera.ToScreen(hero.ScenePlace)) < 0.01f);

        hero.Add(new Picture { Image = Image.White, Width = 10, Height = 10 });
        using var drawn = SKBitmap.FromImage(game.Application.Capture(width, height).Pixels);
        var view = Viewport.In(width, height);
        // The pointer counts from the middle of the view with y upwards, while a bitmap counts
        // from its top left corner with y downwards; hence the half sizes and the minus.
        var (left, top) = (view.X + view.Width / 2f + x * view.Scale, view.Y + view.Height / 2f - y * view.Scale);
        Assert.Equal(SKColors.White, drawn.GetPixel((int)left, (int)top));
        // A point 20 pointer units further right, plus 2 pixels against rounding, must lie outside
        // the small picture.
        Assert.Equal(SKColors.Black, drawn.GetPixel((int)left + (int)(20 * view.Scale) + 2, (int)top));
    }

    [Fact]
    public void Tells_who_comes_into_view()
    {
        var (game, _, hero) = Start();
        using var __ = game;
        hero.Add(new Picture { Image = Image.White, Width = 100, Height = 100 });
        hero.Add(new Watcher());
        // The view ends at x = 8 and the picture reaches half a unit to each side: at 8.4 its edge
        // is at 7.9 and still seen, at 8.6 it is at 8.1 and not. At z = -99 it lies behind the
        // camera, which stands at -50.
        foreach (var place in (Vector3[])[new(0, 0, 0), new(8.4f, 0, 0), new(8.6f, 0, 0), new(0, 0, 0), new(0, 0, -99), new(0, 0, -7)])
        {
            hero.Place = place;
            game.Frames(2);
        }
        // Switching the object off and on counts as leaving and entering the view, which gives the
        // last two words.
        hero.On = false;
        game.Frames(1);
        hero.On = true;
        game.Frames(1);
        Assert.Equal("seen, unseen, seen, unseen, seen, unseen, seen", Told.Lines());
    }

    class Watcher : Component
    {
        protected override void OnSeen() => Application.State<List<string>>().Add("seen");
        protected override void OnUnseen() => Application.State<List<string>>().Add("unseen");
    }
}
