/// <summary>
/// Checks which tap area hears a touch, a key or a quick run of clicks, and which of them are
/// swallowed. Show puts an Ear on each top object, and the Ear writes the name of every tapped or
/// held area below it into the shared list of strings. A test then moves fingers with Drag or the
/// raw input and compares that list, which Told.Lines joins with commas and empties, so each check
/// sees what came since the last one. Time matters as much as place: the frames run between two
/// presses decide whether the second one counts.
/// </summary>
public class TapTests
{
    /// <summary>Writes down the taps of the areas on its object and below.</summary>
    class Ear : Component
    {
        protected override void OnCreated()
        {
            // Hidden areas are included, as some tests switch an area on long after the Ear has
            // subscribed.
            foreach (var area in Object.AllBelow<TapArea>(hidden: true))
            {
                var name = area.Name;
                area.Tapped.Add(() => Say(name));
                area.Held.Add(() => Say(name + " held"));
            }
        }

        static void Say(string what) => Application.State<List<string>>().Add(what);
    }

    static Headless Show(params SceneObject[] objects)
    {
        foreach (var child in objects) child.With(new Ear());
        return Face.Show(objects);
    }

    /// <summary>
    /// A window is itself a tap area of 200 by 200 around its middle, so it also catches touches
    /// that miss its children. It clips them to its panel.
    /// </summary>
    static SceneObject Window(string name, int depth, params SceneObject[] children) =>
        new SceneObject(name, children).With(new Panel { Width = 200, Height = 200, Depth = depth, Clips = true }, new TapArea());

    /// <summary>
    /// Each row changes the scene of two windows, where "b" covers "a" and its child "ok", and
    /// names who hears a touch at the middle. In the last row "a" is 4 wide at x = 9 and spans 7 to
    /// 11. Its child "ok" would still reach from -16 to 34, but is cut off with the panel, so
    /// nobody hears the touch at 0.
    /// </summary>
    public static TheoryData<string, Action, string> Covers => new()
    {
        { "the later one", () => { }, "b" },
        { "the one in front", () => Face.Find("a").ToFront(), "ok" },
        { "the higher one", () => Face.Find<Panel>("a").Depth = 1, "ok" },
        { "not one that is off", () => Face.Find("b").On = false, "ok" },
        { "not an area that is off", () => Face.Find<TapArea>("b").On = false, "ok" },
        { "not one with a hole there", () => Face.Find<TapArea>("b").Hit = place => place.Length() > 10, "ok" },
        { "not one that has shrunk to nothing", () => Face.Find("b").Scale = default, "ok" },
        { "not one that is vanishing", () => Face.Find("b").Add<Reveal>().Hide(), "ok" },
        { "nothing beyond its panel", () => { Face.Find("b").On = false; Face.Find<Panel>("a").Width = 4; Face.Find("a").Place = new(9, 0, 0); }, "" },
    };

    [Theory, MemberData(nameof(Covers), DisableDiscoveryEnumeration = true)]
    public void The_topmost_area_takes_the_touch(string who, Action change, string heard)
    {
        using var game = Show(Window("a", 0, Face.Box("ok", 0, 0, 50, 50)), Window("b", 0));
        change();
        game.Drag((0, 0));
        Assert.True(heard == Told.Lines(), who);
    }

    [Fact]
    public void All_under_a_point_come_topmost_first()
    {
        using var game = Show(Window("a", 0, Face.Box("ok", 0, 0, 50, 50)), Window("b", 0), Window("c", -1));
        // A child comes before its parent, a later sibling before an earlier one, and "c" is last
        // in spite of its place in the list because its depth is -1. At x = 90 the box "ok", which
        // ends at 25, drops out.
        Assert.Equal(["b", "ok", "a", "c"], TapArea.Under(new(5, 5)).Select(area => area.Name));
        Assert.Equal(["b", "a", "c"], TapArea.Under(new(90, 5)).Select(area => area.Name));
    }

    [Fact]
    public void Moving_off_or_holding_is_no_tap()
    {
        using var game = Show(Face.Box("ok", 0, 0, 50, 50));
        game.Drag((0, 0), (4, 4));
        // Moving 20 stays inside the box, whose edge is at 25, and is still a tap. Moving 60
        // leaves it.
        game.Drag((0, 0), (20, 0));
        Assert.Equal("ok, ok", Told.Lines());
        game.Drag((0, 0), (60, 0));
        // Forty points at one spot make a long hold, which is told as held and brings no tap on
        // release.
        game.Drag([.. Enumerable.Repeat((0f, 0f), 40)]);
        Assert.Equal("ok held", Told.Lines());
    }

    /// <summary>Another finger has opened it.</summary>
    [Fact]
    public void What_appears_over_a_finger_keeps_its_tap_from_what_lies_below()
    {
        using var game = Show(Face.Box("ok", 0, 0, 50, 50), Window("question", 0));
        var input = game.Application.Input;
        // The window is hidden while the finger goes down and shown before it is lifted, so down
        // and up meet different areas and neither is tapped.
        Face.Find("question").On = false;
        input.PointerDown(7, 0, 0);
        game.Frames(1);
        Face.Find("question").On = true;
        input.PointerUp(7, 0, 0);
        game.Frames(1);
        Assert.Equal("", Told.Lines());
    }

    /// <summary>A tab may reach a little under its page.</summary>
    [Fact]
    public void A_finger_that_slips_onto_a_neighbour_taps_where_it_went_down()
    {
        // The tab spans -25 to 25 in height and the page -100 to -20, with the page in front. The
        // finger goes down at -18, on the tab alone, and is lifted at -22, where the page covers
        // it.
        using var game = Show(Face.Box("tab", 0, 0, 50, 50), Face.Box("page", 0, -60, 100, 80));
        game.Drag((0, -18), (0, -22));
        Assert.Equal("tab", Told.Lines());
    }

    [Fact]
    public void A_double_click_pays_neither_twice_nor_for_what_its_first_half_has_brought()
    {
        using var game = Show(Face.Box("pay", 0, 0, 50, 50), Face.Box("open", 0, 0, 50, 50));
        Face.Find<TapArea>("pay").Costs = true;
        Face.Find<TapArea>("open").Tapped.Add(() => Face.Find("open").On = false);
        // The first press closes "open"; the other four land on "pay" at short intervals and none
        // is paid.
        Press(5);
        Assert.Equal("open", Told.Lines());
        game.Run(0.5f);
        // After half a second of rest the first press is paid again, and the second, as the other
        // half of a double click, is not.
        Press(2);
        Assert.Equal("pay", Told.Lines());
        game.Run(0.5f);
        Press(1);
        Assert.Equal("pay", Told.Lines());

        void Press(int times)
        {
            for (; times > 0; times--)
            {
                game.Drag((0, 0));
                game.Run(0.2f);
            }
        }
    }

    /// <summary>"OK" after a level-up lay over "Again": the stage began anew, and took its stamina.</summary>
    [Fact]
    public void A_double_click_that_closes_a_window_presses_nothing_below_it()
    {
        using var game = Show(Face.Box("again", 0, 0, 50, 50), Window("window", 0, Face.Box("ok", 0, 0, 50, 50)));
        Face.Find<TapArea>("window/ok").Tapped.Add(() => Face.Find("window").On = false);
        game.Drag((0, 0));
        game.Run(0.2f);
        // The window is gone by now, so this press falls on "again" and must be swallowed.
        game.Drag((0, 0));
        Assert.Equal("ok", Told.Lines());
        game.Run(1);
        game.Drag((0, 0));
        // Without a price and after a rest, two taps in a row both count.
        game.Drag((0, 0));
        Assert.Equal("again, again", Told.Lines());
    }

    /// <summary>"OK" to the day's gift lies over "OK" to the calendar: it was deaf for up to a second, each morning.</summary>
    [Theory]
    [InlineData(0.2f, 3)]
    [InlineData(0.35f, 2)]
    public void Quick_clicks_close_window_after_window(float pause, int presses)
    {
        using var game = Show(Face.Box("calendar", 0, 0, 50, 50), Window("gift", 0, Face.Box("ok", 0, 0, 50, 50)));
        Face.Find<TapArea>("gift/ok").Tapped.Add(() => Face.Find("gift").On = false);
        // With pauses of 0.2 seconds the second of three presses is swallowed and the third
        // reaches the calendar; with 0.35 the second already does.
        for (; presses > 0; presses--)
        {
            game.Drag((0, 0));
            game.Run(pause);
        }
        Assert.Equal("ok, calendar", Told.Lines());
    }

    /// <summary>Levels are paid one by one, also by quick clicks, and so is the next roll when the wheel is hurried.</summary>
    [Theory]
    [InlineData(false, 3, 3, "pay, pay, pay")]
    [InlineData(false, 5, 5, "pay, pay, pay, pay")]
    [InlineData(false, 7, 5, "pay, pay, pay, pay")]
    [InlineData(true, 1, 3, "open, pay, pay")]
    [InlineData(true, 3, 4, "open, pay, pay")]
    [InlineData(true, 5, 7, "open, pay, pay")]
    [InlineData(true, 7, 8, "open, pay, pay")]
    public void A_price_hears_who_presses_on(bool opens, float perSecond, int presses, string heard)
    {
        using var game = Show(Face.Box("pay", 0, 0, 50, 50), Face.Box("open", 0, 0, 50, 50));
        Face.Find<TapArea>("pay").Costs = true;
        Face.Find("open").On = opens;
        Face.Find<TapArea>("open").Tapped.Add(() => Face.Find("open").On = false);
        // Without "open", five presses at five per second give four payments, as the second counts
        // as a double click, while at three per second each one pays. With "open", seven presses
        // at five per second give one tap on it, four lost ones and two payments.
        for (; presses > 0; presses--)
        {
            game.Drag((0, 0));
            game.Run(1 / perSecond);
        }
        Assert.Equal(heard, Told.Lines());
    }

    /// <summary>He pressed on while a slow machine opened it.</summary>
    [Fact]
    public void What_has_just_come_under_the_finger_is_not_paid_by_a_slow_press_either()
    {
        using var game = Show(Face.Box("pay", 0, 0, 50, 50), Face.Box("open", 0, 0, 50, 50));
        Face.Find<TapArea>("pay").Costs = true;
        Face.Find<TapArea>("open").Tapped.Add(() => Face.Find("open").On = false);
        game.Drag((0, 0));
        // The half second passes in a single step, as on a machine that hangs, and must not count
        // as the rest that makes "pay" ready.
        game.Application.Step(leap: 0.5f);
        game.Drag((0, 0));
        game.Run(0.33f);
        game.Drag((0, 0));
        Assert.Equal("open", Told.Lines());
    }

    /// <summary>A slow machine stands still while it opens what the first half wants.</summary>
    [Fact]
    public void A_double_tap_is_one_also_after_a_pause_and_a_little_beside()
    {
        using var game = Show(Face.Box("pay", 0, 0, 50, 50));
        Face.Find<TapArea>("pay").Costs = true;
        game.Drag((0, 0));
        // A whole second in one step does not part the two taps, nor does landing 15 beside the
        // first, still inside the box.
        game.Application.Step(leap: 1);
        game.Drag((15, 15));
        Assert.Equal("pay", Told.Lines());
    }

    [Fact]
    public void Two_fingers_on_a_price_pay_once()
    {
        using var game = Show(Face.Box("pay", 0, 0, 200, 50));
        Face.Find<TapArea>("pay").Costs = true;
        var input = game.Application.Input;
        // Both fingers are down on the same area, which spans -100 to 100, before a frame is run,
        // and both are lifted together later.
        foreach (var (finger, x) in ((long, int)[])[(7, -80), (8, 80)]) input.PointerDown(finger, x, 0);
        game.Frames(3);
        foreach (var (finger, x) in ((long, int)[])[(7, -80), (8, 80)]) input.PointerUp(finger, x, 0);
        game.Frames(3);
        Assert.Equal("pay", Told.Lines());
    }

    [Fact]
    public void Who_has_missed_a_price_may_press_again_at_once()
    {
        // The Ear sits on "pay" alone, so the tap that "list" takes is not written down.
        using var game = Face.Show(Face.Box("list", 0, 0, 200, 200), Face.Box("pay", 0, 0, 50, 50).With(new Ear()));
        Face.Find<TapArea>("pay").Costs = true;
        // This misses the price, whose edge is at 25, by 3 and hits the list. The next press is 6
        // further in and has to pay without any wait.
        game.Drag((28, 0));
        game.Drag((22, 0));
        Assert.Equal("pay", Told.Lines());
    }

    [Fact]
    public void A_price_can_be_dragged_right_after_a_tap()
    {
        var cells = Enumerable.Range(0, 5).Select(i => Face.Box("cell" + i, 0, -i * 50, 50, 50)).ToArray();
        foreach (var cell in cells) cell.Get<TapArea>()!.Costs = true;
        using var game = Show(new SceneObject("area", cells).With(new Panel { Width = 100, Height = 100 }, new ScrollArea()));
        game.Drag((0, -10));
        // This drag starts where a price was tapped a moment ago. The finger moves up by 20, so
        // the list must have scrolled at least that far: a press refused as a double click may
        // still drag.
        game.Drag((0, -10), (0, 10));
        Assert.InRange(Face.Find<ScrollArea>("area").Position, 20, 60);
    }

    [Fact]
    public void A_failing_test_of_an_area_costs_one_touch_only()
    {
        using var game = Show(Face.Box("ok", 0, 0, 50, 50));
        // The exception has to be announced beforehand by its message, since the test provokes it
        // on purpose.
        game.Expect("no hole");
        Face.Find<TapArea>("ok").Hit = _ => throw new InvalidOperationException("no hole");
        game.Drag((0, 0));
        // With the failing test taken away the next touch is heard, so the failure left nothing
        // stuck behind.
        Face.Find<TapArea>("ok").Hit = null;
        game.Drag((0, 0));
        Assert.Equal("ok", Told.Lines());
    }

    [Fact]
    public void A_drag_on_a_cell_scrolls_and_is_no_tap()
    {
        var cells = Enumerable.Range(0, 5).Select(i => Face.Box("cell" + i, 0, -i * 50, 50, 50)).ToArray();
        using var game = Show(new SceneObject("area", cells).With(new Panel { Width = 100, Height = 100 }, new ScrollArea()));
        game.Drag((0, -10), (0, 10));
        Assert.Equal("", Told.Lines());
        Assert.InRange(Face.Find<ScrollArea>("area").Position, 20, 60);
    }

    [Fact]
    public void A_key_taps_the_area_that_names_it_unless_something_covers_it()
    {
        var close = Face.Box("close", 0, 0, 50, 50);
        close.Get<TapArea>()!.Control = "Back";
        using var game = Show(close, Window("question", 0));
        var question = Face.Find("question");
        question.On = false;
        Controls.Tap("Back");
        game.Frames(1);
        Assert.Equal("close", Told.Lines());
        // The area has used up the key, so nobody else sees it as pressed.
        Assert.False(Controls.Pressed("Back"));

        question.On = true;
        Controls.Tap("Back");
        game.Frames(1);
        // The covering window takes the tap, although it does not name the key itself.
        Assert.Equal("question", Told.Lines());

        close.On = Face.Find("close").On = false;
        Controls.Tap("Back");
        game.Frames(1);
        // With "close" off no area names the key, so it stays pressed for others to read, even
        // though the question is still on the screen.
        Assert.True(Controls.Pressed("Back"));
    }

    [Fact]
    public void A_grey_button_refuses_taps_but_not_presses()
    {
        using var game = Face.Show(Face.Box("buy", 0, 0, 50, 50).With(new Button()));
        var (button, clicks) = (Face.Find<Button>("buy"), 0);
        button.Clicked.Add(() => clicks++);
        game.Tap(button.Get<Widget>()!);
        button.On = false;
        game.Tap(button.Get<Widget>()!);
        Assert.Equal(1, clicks);
        // Press goes past the check that made the tap on the switched off button fail, so the
        // count rises from 1 to 2.
        button.Press();
        Assert.Equal(2, clicks);
    }
}
