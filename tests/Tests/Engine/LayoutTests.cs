/// <summary>
/// Checks the places that Anchor and Grid give to objects, read straight from the scene that
/// Face.Show opens. Anchors are tested against the screen and against a parent whose size changes
/// later, and they must follow at once. Grids are compared as a string of places made by Places,
/// and they move their cells only when asked.
/// </summary>
public class LayoutTests
{
    /// <summary>Side, size of the screen, where the middle of a 100 × 40 widget lies.</summary>
    [Theory]
    [InlineData(0, 1, 1280, 720, -580, 330)]
    [InlineData(0, 1, 1680, 720, -780, 330)]
    [InlineData(1, 0, 1280, 960, 580, -450)]
    [InlineData(0.5f, 0, 1280, 960, 0, -450)]
    public void An_anchor_holds_at_every_size_of_the_screen(float x, float y, float width, float height, float atX, float atY)
    {
        var side = new Vector2(x, y);
        // The factor 1 - 2 * side turns the shift inwards: side (0, 1) makes (60, -30), so on 1280
        // × 720 the middle lies at -640 + 60 and 360 - 30.
        using var game = Face.Show(new SceneObject("corner").With(
            new Widget { Width = 100, Height = 40 },
            new Anchor { Side = side, Shift = new Vector2(60, 30) * (Vector2.One - 2 * side) * new Vector2(x == 0.5f ? 0 : 1, 1) }));
        Screen.Size = new(width, height);
        Assert.Equal(0, Vector3.Distance(new(atX, atY, 0), Face.Find("corner").Place), 0.01f);
    }

    class Reader : Component
    {
        public Vector3 Seen;
        /// <summary>
        /// Notes the place as early as a hook can, which shows whether the anchor has already done
        /// its work by then.
        /// </summary>
        protected override void OnCreated() => Seen = Object.Place;
    }

    [Fact]
    public void An_anchor_follows_its_parent_from_creation_on_and_hidden_too()
    {
        var corner = new SceneObject("corner").With(new Reader(), new Anchor { Side = Vector2.One, Shift = new(-5, -5) });
        var band = new SceneObject("band", corner).With(new Widget { Height = 20 }, new Anchor { Stretch = new(1, 0), Extra = new(-20, 0) });
        using var game = Face.Show(Face.Box("window", 0, 0, 400, 300, band));
        // The band is 400 - 20 = 380 wide and 20 high, so its upper right corner is at (190, 10),
        // and the shift of -5 gives (185, 5).
        Assert.Equal(new(185, 5, 0), Face.Find<Reader>("window/band/corner").Seen);

        Face.Find("window").On = false;
        Face.Find<Widget>("window").Width = 600;
        Assert.Equal(580, Face.Find<Widget>("window/band").Width);
        Assert.Equal(new(285, 5, 0), Face.Find("window/band/corner").Place);
    }

    /// <summary>
    /// Without a Pivot the first cell stays at 0,0 and Corner says from where the lines grow. A
    /// Pivot lays that share of the whole block on 0,0: five cells at three per line fill 3 × 2, so
    /// (1, 0) puts the first at -20,5.
    /// </summary>
    public static TheoryData<Grid, string> Grids => new()
    {
        { new(), "0,0 10,0 20,0 30,0 40,0" },
        { new() { PerLine = 2 }, "0,0 10,0 0,-5 10,-5 0,-10" },
        { new() { PerLine = 2, Direction = GridDirection.Columns }, "0,0 0,-5 10,0 10,-5 20,0" },
        { new() { PerLine = 3, Corner = new(1, 1) }, "0,0 -10,0 -20,0 0,-5 -10,-5" },
        { new() { PerLine = 3, Corner = new(0, 0) }, "0,0 10,0 20,0 0,5 10,5" },
        { new() { Pivot = new(0.5f, 0.5f) }, "-20,0 -10,0 0,0 10,0 20,0" },
        { new() { PerLine = 3, Pivot = new(1, 0) }, "-20,5 -10,5 0,5 -20,0 -10,0" },
        { new() { PerLine = 3, Pivot = new(1, 0), Corner = new(1, 0) }, "0,0 -10,0 -20,0 0,5 -10,5" },
    };

    [Theory, MemberData(nameof(Grids), DisableDiscoveryEnumeration = true)]
    public void A_grid_puts_cells(Grid grid, string places)
    {
        grid.CellWidth = 10;
        grid.CellHeight = 5;
        var off = new SceneObject("off") { On = false };
        // The names run backwards to show that the order of the children counts, and the one that
        // is off must leave no gap.
        using var game = Face.Show(new SceneObject("grid", new("e"), new("d"), off, new("c"), new("b"), new("a")).With(grid));
        Assert.Equal(places, Places());
    }

    static string Places() => string.Join(' ', Face.Find("grid").Children.Where(c => c.On).Select(c => $"{c.Place.X:0},{c.Place.Y:0}"));

    [Fact]
    public void A_grid_lays_out_when_asked_and_never_by_itself()
    {
        using var game = Face.Show(new SceneObject("grid", new("a"), new("b")).With(new Grid { CellWidth = 10 }));
        var grid = Face.Find<Grid>("grid");
        grid.Object.Children[0].On = false;
        game.Frames(2);
        Assert.Equal("10,0", Places());
        // Setting On lays out at once, even though nothing had switched the grid off.
        grid.On = true;
        Assert.Equal("0,0", Places());

        // This only asks for a layout: it comes with the next frame and then includes the child
        // added after the call.
        grid.LayOut();
        grid.Object.Add(new SceneObject("late").At(7, 7));
        Assert.Equal("0,0 7,7", Places());
        game.Frames(1);
        Assert.Equal("0,0 10,0", Places());
    }
}
