/*
 * Checks the arithmetic that sizes and places things on the screen: pictures fitted to boxes and
 * views, and objects that follow a target, a source or an anchor. The plain fitting tests need
 * only a blank picture from Drawn. The others build a small scene, run some frames and look their
 * objects up in the running scene before checking them. The last test follows list rows through
 * time, with local functions that build, sample and check them.
 */
using SkiaSharp;

public class DisplayTests
{
    static Picture Drawn(int width, int height) =>
        new() { Image = new(SKImage.FromBitmap(new SKBitmap(width, height))) };

    /// <summary>
    /// The tighter side of the 150 by 150 box decides: 300 by 100 is halved to 150 by 50. A smaller
    /// picture grows only with fill: 60 by 20 times 2.5 is 150 by 50.
    /// </summary>
    [Theory]
    [InlineData(300, 100, false, 150, 50)]
    [InlineData(60, 20, false, 60, 20)]
    [InlineData(60, 20, true, 150, 50)]
    [InlineData(100, 400, false, 37.5f, 150)]
    public void Pictures_keep_their_shape_in_a_box(int width, int height, bool fill, float fittedWidth, float fittedHeight)
    {
        var picture = Drawn(width, height);
        picture.SetNativeSizeSprite(150, 150, fill);
        Assert.Equal((fittedWidth, fittedHeight), (picture.Width, picture.Height));
    }

    /// <summary>The view is 1600 to 900.</summary>
    [Theory]
    [InlineData(TypeSetSpriteSize.Height, 2, 2)]
    [InlineData(TypeSetSpriteSize.Width, 4, 4)]
    [InlineData(TypeSetSpriteSize.LimitSize, 4, 4)]
    [InlineData(TypeSetSpriteSize.FullSize, 4, 2)]
    public void Pictures_grow_to_the_view(TypeSetSpriteSize type, float wide, float high)
    {
        using var game = Inline.Scene();
        var picture = new SceneObject("Sheet").With(new Picture { Width = 400, Height = 450 }).Get<Picture>()!;
        ScaleAutoCamera.SetSize(picture, type, 0, SceneObject.Make(new SceneObject("Eye").With(new Camera()), null).Get<Camera>());
        // The height needs 900 / 450 = 2 and the width 1600 / 400 = 4. LimitSize takes the larger
        // for both axes, FullSize gives each axis its own.
        Assert.Equal((wide, high), (picture.Object.Scale.X, picture.Object.Scale.Y));
    }

    /// <summary>
    /// -1 sets no limit on that side, and nothing grows beyond its 200 by 100. A width of 33 would
    /// give a height of 16.5, which is cut to 16.
    /// </summary>
    [Theory]
    [InlineData(100, 100, 100, 50)]
    [InlineData(-1, 40, 80, 40)]
    [InlineData(130, -1, 130, 65)]
    [InlineData(400, 400, 200, 100)]
    [InlineData(33, 100, 33, 16)]
    public void Pictures_shrink_to_whole_pixels(int widthMax, int heightMax, float width, float height)
    {
        var picture = Drawn(200, 100);
        UtilityGame.FixSprite(picture, widthMax, heightMax);
        Assert.Equal((width, height), (picture.Width, picture.Height));
    }

    /// <summary>
    /// 1440 / 720 is 2, and 2 / 1.5 gives 4 / 3. 960 / 720 lies below 1.5, and then the scale stays
    /// 1.
    /// </summary>
    [Theory]
    [InlineData(1440, 4 / 3f)]
    [InlineData(960, 1)]
    public void Wide_screens_widen_what_asks_for_it(float width, float scale)
    {
        using var game = Inline.Scene();
        Screen.Size = new(width, 720);
        var wall = SceneObject.Make(new SceneObject("wall").With(new FixScaleScreen { min_W_H = 1.5f }));
        Assert.Equal(new Vector3(scale, scale, 1), wall.Scale);
    }

    /// <summary>
    /// The target stands 2 to the right of the fighter, so the box's own 0.5 becomes 2.5. Turned by
    /// 180 degrees the 2 counts backwards: -2 + 0.5 = -1.5. The height of the target plays no part.
    /// </summary>
    [Theory]
    [InlineData(0, 2.5f)]
    [InlineData(180, -1.5f)]
    public void A_box_stays_on_its_target(float turn, float offset)
    {
        var box = new BoxShape { Offset = new(0.5f, 1) };
        var target = new SceneObject("target").At(5, 9);
        var fighter = new SceneObject("fighter").At(3, 0).With(box, new FixedColliderAnimation { box = box, target = target });
        fighter.Turn = new(0, turn, 0);
        using var game = Inline.Scene(fighter, target);
        game.Frames(2);
        Assert.Equal(new Vector2(offset, 1), Scenes.Find<BoxShape>()!.Offset);
    }

    [Fact]
    public void Sparks_follow_their_source()
    {
        var sparks = new Particles { Burst = 3, Speed = 0, Life = 9 };
        using var game = Inline.Scene(new SceneObject("lamp").At(1, 1).With(sparks, new FixedEffectLight { m_System = sparks }));
        // From here on the variable means the particles of the running scene, which are the ones
        // to move and to check.
        sparks = Scenes.Find<Particles>()!;
        sparks.Object.Place += new Vector3(2, 3, 0);
        game.Frames(2);
        foreach (var spark in sparks.Living) Assert.Equal(new Vector2(3, 4), spark.Place);
        // Without this count the loop above would pass with no spark left.
        Assert.Equal(3, sparks.Living.Length);
    }

    [Fact]
    public void An_object_of_the_world_finds_its_anchor_in_the_interface()
    {
        SceneObject near = new SceneObject("ui").With(new Camera { HalfHeight = 1 }), far = new SceneObject("main").At(10, 0, -50).With(new Camera());
        var anchor = new SceneObject("anchor").At(0.5f, -1);
        var hero = new SceneObject("hero").At(0, 0, 7).With(
            new FixedPos { cameraUI = near.Get<Camera>()!, cameraMain = far.Get<Camera>()!, posShowPlayerUI = anchor });
        using var game = Inline.Scene(near, far, anchor, hero);
        game.Run(0.3);
        // The anchor's place is scaled by 4.5 from the interface's view to the world's and added
        // to the main camera's: 10 + 0.5 * 4.5 = 12.25 and -1 * 4.5 = -4.5. The hero keeps his own
        // depth of 7.
        Assert.Equal(new Vector3(12.25f, -4.5f, 7), Scenes.Find<FixedPos>()!.Object.ScenePlace);
    }

    /// <summary>Whoever leaves meanwhile finds them where they belong.</summary>
    [Fact]
    public void Rows_of_a_list_arrive_one_after_another()
    {
        const float way = 60;
        using var game = Inline.Scene(new SceneObject("list", Row(), Row(), Row(), Row()));
        var faces = Scenes.FindAll<AnimationSlotController>().ConvertAll(static row => row.face);
        var list = faces[0].Parent!.Parent!;
        Assert.Equal([0, 1, 2, 3, 4], SetOut(5));
        game.Run(0.5);
        Stand();
        list.On = false;
        list.On = true;
        // Switching the list on again starts the arrival anew. Switching it off halfway must put
        // the rows at their end at once, which Stand then checks without running another frame.
        Assert.Equal([0, 1], SetOut(2));
        list.On = false;
        Stand();

        static SceneObject Row()
        {
            var face = new SceneObject("face").With(new Widget());
            return new SceneObject("row", face).With(new AnimationSlotController { face = face, way = new(way, 0) });
        }

        // Counts the faces already on their way, once every tenth of a second. The first 0.05 puts
        // the samples between two starts, so that small errors in time don't change a count.
        int[] SetOut(int tenths)
        {
            game.Run(0.05);
            return [.. Enumerable.Range(0, tenths).Select(_ =>
            {
                var coming = faces.Count(static face => face.Place.X < way);
                game.Run(0.1);
                return coming;
            })];
        }

        void Stand() => Assert.All(faces, static face => Assert.Equal((0, 1), (face.Place.X, face.Get<Widget>()!.Alpha)));
    }
}
