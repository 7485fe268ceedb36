/// <summary>
/// Checks RowList, which shows a long range of entries with five rows that it moves and fills again
/// as the view scrolls. Show builds the list in a view three rows high and gives it a Fill that
/// names each row after its entry, so Seen can read the entries back in the order of their places.
/// Tests set Range first, then Reload, then scroll with GoTo or a drag. With 50 to a row, three
/// entries are in view and up to one more is kept on at either end.
/// </summary>
public class RowListTests
{
    const int Rows = 5, Size = 50;

    /// <summary>Five rows in a view as high as three of them.</summary>
    static Headless Show(bool sideways = false)
    {
        var rows = Enumerable.Range(0, Rows).Select(i => Face.Box("row" + i, 0, 0, Size, Size)).ToArray();
        var game = Face.Show(new SceneObject("area", new SceneObject("list", rows).With(new RowList { Size = Size }))
            .With(new Panel { Width = 3 * Size, Height = 3 * Size, Clips = true }, new ScrollArea { Sideways = sideways }, new TapArea()));
        List.Fill = (row, place, index) =>
        {
            // Fill's place has to be the row's position among the children, not its position in
            // view.
            Assert.Equal(row, List.Object.Children[place]);
            row.Name = index.ToString();
        };
        return game;
    }

    /// <summary>
    /// Looked up anew on each use, so it belongs to the game that is running now.
    /// </summary>
    static RowList List => Face.Find<RowList>("area/list");

    /// <summary>Entries of the rows that are on, as the eye meets them.</summary>
    static string Seen(bool sideways = false) => string.Join(' ',
        List.Object.Children.Where(r => r.On).OrderBy(r => sideways ? r.Place.X : -r.Place.Y).Select(r => r.Name));

    /// <summary>
    /// GoTo counts entries from the start of the list, which is 0 in these ranges whether they run
    /// down or up. For -9 to 0, GoTo(4) puts -4 on top: -4 -5 -6 are in view, with -3 and -7 beside
    /// them. GoTo(99) stops at the end, where -7 -8 -9 are in view after -6. A range whose min is
    /// above its max is empty and leaves no row on.
    /// </summary>
    [Theory]
    [InlineData(-9, 0, false, 0, "0 -1 -2 -3")]
    [InlineData(-9, 0, false, 4, "-3 -4 -5 -6 -7")]
    [InlineData(-9, 0, false, 99, "-6 -7 -8 -9")]
    [InlineData(0, 9, false, 4, "3 4 5 6 7")]
    [InlineData(0, 9, true, 4, "3 4 5 6 7")]
    [InlineData(-1, 0, false, 0, "0 -1")]
    [InlineData(0, 0, false, 0, "0")]
    [InlineData(1, 0, false, 0, "")]
    [InlineData(0, 1, false, 1, "0 1")]
    public void The_index_follows_the_range(int min, int max, bool sideways, int first, string seen)
    {
        using var game = Show(sideways);
        List.Range(min, max);
        List.Reload();
        List.GoTo(first);
        game.Frames(1);
        Assert.Equal(seen, Seen(sideways));
    }

    [Fact]
    public void Without_a_range_it_goes_on_both_ways()
    {
        using var game = Show();
        List.Reload();
        // Without a range the index is the count with its sign turned, so -1000 leads to entry
        // 1000 and the next row down is 999.
        List.GoTo(-1000);
        Assert.Contains("1000 999", Seen());
        List.GoTo(1000);
        Assert.Contains("-1000 -1001", Seen());
    }

    [Fact]
    public void A_row_that_was_switched_off_comes_back_with_its_next_fill()
    {
        using var game = Show();
        var filled = 0;
        List.Fill = (row, _, index) =>
        {
            filled++;
            row.Name = index.ToString();
            // Fill itself may switch a row off, here that of entry -1. The list must not take it
            // for a spare row and fill it again each frame.
            row.On = index != -1;
        };
        List.Range(-9, 0);
        List.Reload();
        filled = 0;
        game.Frames(3);
        Assert.Equal("0 -2 -3", Seen());
        Assert.Equal(0, filled);
        // Scrolling away and back gives the rows to other entries; they must come on for those,
        // and -1 must go off again.
        List.GoTo(5);
        List.ToStart();
        Assert.Equal("0 -2 -3", Seen());
        // This Fill leaves On alone, so the list has to switch the row on itself, and before Fill
        // is called, or Fill could not switch it off.
        List.Fill = (row, _, index) => row.Name = index.ToString();
        List.Reload(1);
        Assert.Equal("0 -1 -2 -3", Seen());
    }

    [Fact]
    public void A_row_under_a_finger_stays_on_out_of_view()
    {
        using var game = Show();
        List.Range(-9, 0);
        List.Reload();
        List.GoTo(5);
        // After GoTo(5) the top row, at height 50, is entry -5, and the finger goes down on it.
        game.Application.Input.PointerDown(3, 0, 50);
        game.Frames(1);
        List.GoTo(99);
        // The end needs only -6 to -9; -5 stays on as the fifth row because it is still pressed.
        Assert.Equal("-5 -6 -7 -8 -9", Seen());
        game.Application.Input.PointerUp(3, 0, 50);
        game.Frames(1);
        List.Reload();
        Assert.Equal("-6 -7 -8 -9", Seen());
    }

    [Fact]
    public void A_list_in_a_window_that_was_never_open_is_filled_before_it_is_shown()
    {
        var rows = Enumerable.Range(0, Rows).Select(i => new SceneObject("row" + i)).ToArray();
        var window = new SceneObject("window", new SceneObject("area", new SceneObject("list", rows).With(new RowList { Size = Size }))
            .With(new Panel { Width = 100, Height = 3 * Size }, new ScrollArea())) { On = false };
        using var game = Face.Show(window);
        var list = Face.Find<RowList>("window/area/list");
        list.Fill = (row, _, index) => row.Name = index.ToString();
        list.Range(-9, 0);
        list.Reload();
        // The window is still off, so filling and placing can't wait for a frame in which the list
        // is shown.
        list.GoTo(3);
        string Names() => string.Join(' ', list.Object.Children.Where(r => r.On).OrderBy(r => -r.Place.Y).Select(r => r.Name));
        Assert.Equal("-2 -3 -4 -5 -6", Names());
        Face.Find("window").On = true;
        game.Frames(2);
        Assert.Equal("-2 -3 -4 -5 -6", Names());
        Face.Find<Panel>("window/area").Height = Size;
        // One row's height leaves -4 in view with a neighbour on each side, and the rows change
        // without a frame in between.
        Assert.Equal("-3 -4 -5", Names());
    }

    [Fact]
    public void A_drag_scrolls_goes_on_by_itself_and_springs_back_at_the_end()
    {
        using var game = Show();
        List.Range(-9, 0);
        List.Reload();
        var area = Face.Find<ScrollArea>("area");
        game.Drag((0, -60), (0, -30), (0, 0), (0, 30), (0, 60));
        var released = area.Position;
        // The finger went up by 120, and the list may already have run a little further.
        Assert.InRange(released, 120, 160);
        game.Frames(10);
        // It coasts at least 20 further but not past 350, the end: ten entries less the three in
        // view, times 50.
        Assert.InRange(area.Position, released + 20, 7 * Size);
        game.Run(3);
        var rest = area.Position;
        game.Run(1);
        Assert.Equal(rest, area.Position);

        // Four pulls of 120 make 480, more than the 350 there are, so the list is dragged past its
        // start and has to return to exactly 0.
        game.Drag((0, 60), (0, -60));
        game.Drag((0, 60), (0, -60));
        game.Drag((0, 60), (0, -60));
        game.Drag((0, 60), (0, -60));
        game.Run(3);
        Assert.Equal(0, area.Position, 0.01f);
        Assert.Equal("0 -1 -2 -3", Seen());
    }
}
