/// <summary>Keys and pad lead through windows.</summary>
public class FocusTests
{
    /// <summary>Two rows of three, a slider, and a list that shows two of its five rows; a grey button lies between the rows.</summary>
    static Headless Start()
    {
        SceneObject[] rows = [.. Enumerable.Range(0, 5).Select(i => Key("row" + i, 0, -i * 60))];
        var list = new SceneObject("List", new SceneObject("Content", rows).With(new Panel { Width = 200, Height = 120, Clips = true }, new ScrollArea(), new TapArea())).At(400, 100);
        var slider = new SceneObject("slider").At(0, -200).With(new Widget { Width = 300, Height = 40 }, new TapArea(), new Slider { Length = 300 });
        var grey = Key("grey", 0, 50);
        // Lying at 50, between the keys at 100 and 0, the grey one is nearest above e; being off,
        // it must be passed over.
        grey.Get<Button>()!.On = false;
        var window = new SceneObject("Window",
            Key("a", -200, 100), Key("b", 0, 100), Key("c", 200, 100), grey,
            Key("d", -200, 0), Key("e", 0, 0), Key("f", 200, 0), slider, list).With(new Widget(), new Focus());
        // Answering to Confirm makes this the key where the focus begins, so the arrows in the
        // tests below start from e.
        window.Child("e")!.Get<TapArea>()!.Control = Controls.Confirm;
        var question = new SceneObject("Question", new SceneObject("Ground").With(new Widget { Width = 1280, Height = 720 }, new TapArea()), Key("yes", 60, 0), Key("no", -60, 0)) { On = false }
            .With(new Widget(), new Focus());
        return Face.Show(window, question);
    }

    /// <summary>
    /// A click writes the key's name into the list that Told.Lines reads and empties, which is how
    /// the tests learn what was pressed.
    /// </summary>
    static SceneObject Key(string name, float x, float y)
    {
        var key = Face.Box(name, x, y, 100, 40);
        var button = new Button();
        button.Clicked.Add(() => Application.State<List<string>>().Add(name));
        return key.With(button);
    }

    /// <summary>
    /// Several windows may have a Focus, but the keys belong to the one that leads; the name is
    /// empty when none leads or it points at nothing.
    /// </summary>
    static string Target => Scenes.FindAll<Focus>().Find(focus => focus.Leads)?.Target?.Name ?? "";

    /// <summary>
    /// The longest case runs e, f, c, row1, down three to row4, up four to row0 and left to c
    /// again. On the slider left and right set its value, so "v &gt; &gt;" stays there.
    /// </summary>
    [Theory]
    [InlineData("", "e")]
    [InlineData(">", "f")]
    [InlineData("> ^", "c")]
    [InlineData("^", "b")]
    [InlineData("^ < <", "a")]
    [InlineData("< v", "slider")]
    [InlineData("v > >", "slider")]
    [InlineData("v ^", "e")]
    [InlineData("> ^ >", "row1")]
    [InlineData("> ^ > v v v", "row4")]
    [InlineData("> ^ > v v v ^ ^ ^ ^ <", "c")]
    public void Arrows_go_to_the_nearest_neighbour(string keys, string target)
    {
        using var game = Start();
        game.Keys(keys);
        Assert.Equal(target, Target);
    }

    /// <summary>Who comes to its end stays, and a second press of the same way leads to what lies behind.</summary>
    [Theory]
    [InlineData(">", "in")]
    [InlineData("> >", "door")]
    [InlineData("> < >", "in")]
    public void Keys_leave_a_window_only_on_purpose(string keys, string target)
    {
        // The door belongs to the window behind. The first press to the right finds nothing more
        // in front and stays; the second leaves. A press to the left in between starts the count
        // again.
        using var game = Face.Show(
            new SceneObject("Screen", Key("door", 300, 0)).With(new Widget(), new Focus()),
            new SceneObject("Window", Key("in", 0, 0)).With(new Widget(), new Focus()));
        game.Keys(keys);
        Assert.Equal(target, Target);
    }

    /// <summary>Only arrows lead there, and a press leads on in the same row.</summary>
    [Fact]
    public void Keys_neither_begin_nor_stay_on_what_costs_something()
    {
        using var game = Start();
        // Without this e would be the first target, as it answers to Confirm; now the keys begin
        // at a and reach e by way of d.
        Scenes.FindAll<TapArea>().Find(area => area.Name == "e")!.Costs = true;
        game.Keys("");
        Assert.Equal("a", Target);
        game.Keys("v >");
        Assert.Equal("e", Target);
        game.Keys("!");
        Assert.Contains(Target, (string[])["d", "f"]);
        Assert.Equal(["e"], Application.State<List<string>>());
    }

    /// <summary>
    /// The keys go from row1 to row3, beyond the two rows that fit the view. Thirty frames give the
    /// list time to scroll; then the row's lower edge may lie at most 1 below that of the view.
    /// </summary>
    [Fact]
    public void A_list_moves_along()
    {
        using var game = Start();
        game.Keys("> ^ > v v !");
        game.Frames(30);
        Assert.Equal("row3", Told.Lines());
        var (view, row) = (Face.Find<Panel>("Window/List/Content"), Face.Find<Widget>("Window/List/Content/row3"));
        Assert.True(view.Box.Low.Y <= row.BoxIn(view.Object).Low.Y + 1);
    }

    /// <summary>
    /// A face spans 10 to 50 above the middle of its card, while the card goes down to -55:
    /// scrolling just the key into view would cut the card off. So the card's edge is measured, not
    /// the key's.
    /// </summary>
    [Fact]
    public void A_card_comes_into_view_as_a_whole()
    {
        SceneObject[] cards = [.. Enumerable.Range(0, 3).Select(i => new SceneObject("card" + i, Key("face" + i, 0, 30)).With(new Widget { Width = 100, Height = 110 }))];
        var grid = new SceneObject("Cards", cards).With(new Grid { PerLine = 1, CellWidth = 100, CellHeight = 120 });
        var view = new SceneObject("View", grid).With(new Panel { Width = 200, Height = 130, Clips = true }, new ScrollArea(), new TapArea());
        using var game = Face.Show(new SceneObject("Window", view).With(new Widget(), new Focus()));
        game.Keys("v");
        game.Frames(30);
        Assert.Equal("face1", Target);
        var panel = Face.Find<Panel>("Window/View");
        Assert.True(panel.Box.Low.Y <= Face.Find<Widget>("Window/View/Cards/card1").BoxIn(panel.Object).Low.Y + 1);
    }

    [Fact]
    public void A_slider_is_set_by_left_and_right()
    {
        using var game = Start();
        // The first key leads from e to the slider; three steps right and one left leave two,
        // which make 0.1.
        game.Keys("v > > > < !");
        Assert.Equal(0.1f, Face.Find<Slider>("Window/slider").Value, 0.001f);
    }

    [Fact]
    public void The_window_in_front_has_the_keys_and_gives_them_back()
    {
        using var game = Start();
        game.Keys("< !");
        Face.Find("Question").On = true;
        // The key "no" takes both presses, as neither a second left nor up leads further. When the
        // question goes, the window still points at d, so the last press clicks d again.
        game.Keys("< < ! ^ !");
        Face.Find("Question").On = false;
        game.Keys("!");
        Assert.Equal("d, no, no, d", Told.Lines());
    }

    [Fact]
    public void The_game_hears_no_keys_while_a_window_is_open()
    {
        using var game = Start();
        var heard = new List<string>();
        Controls.WentDown.Add(heard.Add);
        // W and PadSouth each stand for two controls, one of the game and one of the windows.
        // While the window is open only the second works: W leads from e to b, the stick from
        // there to a.
        game.Application.Input.Bindings = new("Jump W PadSouth\nVertical- W\nConfirm PadSouth\nHorizontal PadLeftX");
        var input = game.Application.Input;
        game.Frames(10);
        input.KeyDown("W");
        input.KeyUp("W");
        input.Stick("PadLeftX", -1);
        game.Frames(2);
        Assert.Equal("a", Target);
        input.Stick("PadLeftX", 0);
        input.ButtonDown("PadSouth");
        game.Frames(2);
        Assert.Equal("a", Told.Lines());
        Assert.Empty(heard);

        // Without a window the same key reaches the game under both its names.
        Face.Find("Window").On = false;
        input.KeyDown("W");
        input.Stick("PadLeftX", -1);
        game.Frames(1);
        Assert.Equal(["Jump", "Vertical-", "Horizontal-"], heard);
    }

    [Fact]
    public void A_window_on_its_way_out_does_not_send_the_keys_astray()
    {
        using var game = Start();
        Face.Find("Window").On = false;
        // Lies over e and has no Focus of its own. While e is covered the keys do not begin there,
        // but they must still come to it once it is free.
        var leaving = new SceneObject("Leaving").With(new Widget { Width = 200, Height = 60 }, new TapArea());
        Face.Find("Question").Parent!.Add(leaving);
        Face.Find("Window").On = true;
        game.Frames(12);
        Assert.NotEqual("e", Target);
        leaving.On = false;
        game.Frames(12);
        Assert.Equal("e", Target);
    }

    /// <summary>"OK" after a level-up lay before "Try again": the stage began anew, and the defeat's advice went unread.</summary>
    [Theory]
    [InlineData(0.25, "yes")]
    [InlineData(0.4, "yes, e")]
    public void A_double_press_that_closes_a_window_presses_nothing_below_it(double pause, string told)
    {
        using var game = Start();
        game.Run(1);
        var question = Face.Find("Question");
        question.On = true;
        Face.Find<Button>("Question/yes").Clicked.Add(() => question.On = false);
        game.Keys("> !");
        // The pause after a closing press ends between the two cases: a second press 0.25 s later
        // is swallowed, one after 0.4 s reaches e in the window below.
        game.Run(pause);
        Controls.Tap(Controls.Confirm);
        game.Frames(2);
        Assert.Equal(told, Told.Lines());
    }

    /// <summary>The wheel stood, and the second half bought another turn.</summary>
    [Fact]
    public void Nor_does_any_key_that_ends_a_wait()
    {
        var everywhere = new TapArea { Control = Controls.Any };
        using var game = Face.Show(
            new SceneObject("Window", Key("below", 0, 0)).With(new Widget(), new Focus()),
            new SceneObject("Wait").With(new Widget { Width = 1280, Height = 720 }, everywhere, new Focus()));
        Face.Find<TapArea>("Wait").Tapped.Add(() => Face.Find("Wait").On = false);
        game.Run(1);
        // The first press closes the wait, the second comes within the pause and is dropped. The
        // third, 0.25 s after that, counts: a dropped press does not start the pause anew.
        foreach (var told in (string[])["", "", "below"])
        {
            Controls.Tap(Controls.Confirm);
            game.Run(0.25);
            Assert.Equal(told, Told.Lines());
        }
    }

    [Fact]
    public void A_suggested_text_is_still_one_after_a_message()
    {
        using var game = Face.Show(Face.Box("name", 0, 0, 100, 40).With(new TextBox()), new SceneObject("Message", Key("ok", 0, 100)) { On = false }.With(new Focus()));
        var box = Face.Find<TextBox>("name");
        box.Value = "Hadrin Bolt";
        // Marks the text as one that the first letter typed replaces. A message that opens and
        // closes meanwhile must not undo this, or the letter would join the old text.
        box.Suggest();
        Face.Find("Message").On = true;
        game.Frames(2);
        Face.Find("Message").On = false;
        game.Application.Input.TextTyped("A");
        game.Frames(2);
        Assert.Equal("A", box.Value);
    }

    /// <summary>Who finds a drawn name there types his own.</summary>
    [Fact]
    public void A_text_that_keys_enter_is_replaced()
    {
        using var game = Face.Show(new SceneObject("Window", Face.Box("name", 0, 0, 100, 40).With(new TextBox())).With(new Widget(), new Focus()));
        var box = Face.Find<TextBox>("Window/name");
        box.Value = "Hadrin Bolt";
        game.Application.Input.Bindings = new("Confirm Return");
        game.Frames(10);
        // Return is bound to Confirm here and starts the typing; the letter then replaces the name
        // without a call to Suggest.
        game.Application.Input.KeyDown("Return");
        game.Frames(2);
        game.Application.Input.TextTyped("A");
        game.Frames(2);
        Assert.Equal("A", box.Value);
    }

    /// <summary>It may come up while a message is read.</summary>
    [Fact]
    public void A_text_below_a_window_hears_no_keys()
    {
        using var game = Face.Show(Face.Box("name", 0, 0, 100, 40).With(new TextBox()), new SceneObject("Message", Key("ok", 0, 100)).With(new Focus()));
        var (box, entered) = (Face.Find<TextBox>("name"), 0);
        box.Entered.Add(() => entered++);
        box.Value = "Hadrin Bolt";
        game.Frames(2);
        // While the message is open neither Return nor the letter reaches the box, yet the
        // suggestion is kept, so that B replaces the text afterwards.
        box.Suggest();
        game.Application.Input.KeyDown("Return");
        game.Application.Input.TextTyped("A");
        game.Frames(2);
        Assert.Equal((0, "Hadrin Bolt"), (entered, box.Value));
        Face.Find("Message").On = false;
        game.Application.Input.TextTyped("B");
        game.Frames(2);
        Assert.Equal("B", box.Value);
    }

    [Fact]
    public void A_window_interrupts_who_is_typing()
    {
        using var game = Face.Show(Face.Box("name", 0, 0, 100, 40).With(new TextBox()), new SceneObject("Question", Key("yes", 0, 100)) { On = false }.With(new Focus()));
        var (box, input) = (Face.Find<TextBox>("name"), game.Application.Input);
        // Focus is asked for once. The letter typed while the question is open is lost, and the
        // box takes up again by itself when it closes.
        box.Focus();
        foreach (var (open, text) in new[] { (false, "a"), (true, "b"), (false, "c") })
        {
            Face.Find("Question").On = open;
            input.TextTyped(text);
            game.Frames(2);
        }
        Assert.Equal("ac", box.Value);
    }

    [Fact]
    public void A_held_key_goes_on()
    {
        using var game = Start();
        game.Application.Input.Bindings = new("Vertical+ S\nHorizontal+ D");
        game.Keys("> ^ >");
        game.Application.Input.KeyDown("S");
        // The key must repeat while it is held: one press would stop at row2. As row4 is the last
        // row, further repeats would not show.
        game.Run(0.55);
        Assert.Equal("row4", Target);
    }

    [Fact]
    public void The_mouse_takes_the_keys_along()
    {
        using var game = Start();
        game.Frames(10);
        game.Application.Input.PointerMoved(Input.Mouse, -200, 100);
        game.Frames(1);
        Assert.Equal(("a", Device.Mouse), (Target, Controls.Device));
        // The pointer still rests on a, but must not hold the target there: the keys go on from
        // where the mouse led them, down to d.
        game.Keys("v");
        Assert.Equal(("d", Device.Keys), (Target, Controls.Device));
    }
}
