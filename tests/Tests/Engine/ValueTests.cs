/// <summary>
/// Drives the controls that hold a value, in a small game with a face built for the test. Each test
/// shows its controls, finds them again by name, changes them by code, pointer or keys, and reads
/// back the value and, for some, what listeners were told. Pointer places count from the middle of
/// the picture, so (0, 0) hits the middle of a box 200 wide.
/// </summary>
public class ValueTests
{
    [Fact]
    public void A_change_is_told_once_and_not_again_from_inside()
    {
        using var game = Face.Show(Face.Box("volume", 0, 0, 200, 20).With(new Slider { Length = 200 }));
        var (slider, told) = (Face.Find<Slider>("volume"), 0);
        slider.Changed.Add(() =>
        {
            told++;
            // Sets the value from inside its own listener. 0.3 * 4 rounds to 1 and gives 0.25, and
            // told stays at 1 because this inner change does not call the listener again.
            slider.Value = MathF.Round(slider.Value * 4) / 4;
        });
        slider.Value = 0.3f;
        Assert.Equal((0.25f, 1), (slider.Value, told));
        slider.Value = 0.25f;
        Assert.Equal(1, told);
        // Both 7 and 2 are cut to 1, so only the first of them is a change.
        slider.Value = 7;
        slider.Value = 2;
        Assert.Equal((1, 2), (slider.Value, told));
        // Not a number becomes 0, and that counts as a change from 1.
        slider.Value = float.NaN;
        Assert.Equal((0, 3), (slider.Value, told));

        // The press in the middle gives 0.5, then 152 / 200 = 0.76 is rounded to 0.75, then 5000
        // is cut to 1: three changes on top of the three before.
        game.Drag((0, 0), (52, 0), (5000, 0));
        Assert.Equal((1, 6), (slider.Value, told));
    }

    [Fact]
    public void A_slider_in_a_list_does_not_scroll_it()
    {
        var slider = Face.Box("volume", 0, 0, 100, 500).With(new Slider());
        using var game = Face.Show(new SceneObject("area", slider).With(new Panel(), new ScrollArea()));
        // Across, 20 from the middle of 100 gives 70 / 100 = 0.7. The 30 along the other axis
        // would move the area if the slider did not keep the drag to itself.
        game.Drag((0, 0), (20, 30));
        Assert.Equal((0.7f, 0), (Face.Find<Slider>("area/volume").Value, Face.Find<ScrollArea>("area").Position));
    }

    [Fact]
    public void A_toggle_turns_with_every_tap_while_it_is_on()
    {
        using var game = Face.Show(Face.Box("music", 0, 0, 80, 40).With(new Toggle { Value = true }));
        var toggle = Face.Find<Toggle>("music");
        var told = new List<bool>();
        toggle.Changed.Add(() => told.Add(toggle.Value));
        game.Tap(toggle.Get<Widget>()!);
        game.Tap(toggle.Get<Widget>()!);
        // Turned off by code, it keeps its value and tells nobody of the third tap.
        toggle.On = false;
        game.Tap(toggle.Get<Widget>()!);
        Assert.Equal([false, true], told);
    }

    [Fact]
    public void A_scroll_bar_and_its_area_move_together()
    {
        var content = Face.Box("content", 0, 0, 100, 500);
        var scrollBar = new ScrollBar { Length = 100, Upright = true };
        using var game = Face.Show(new SceneObject("bar").With(scrollBar),
            new SceneObject("area", content).With(new Panel { Height = 100 }, new ScrollArea { Bar = scrollBar }));
        var (bar, area) = (Face.Find<ScrollBar>("bar"), Face.Find<ScrollArea>("area"));
        // Content of 500 behind a height of 100 leaves 400 to scroll. The share is 100 / 500 =
        // 0.2, and position 100 is 100 / 400 = 0.25 of the way.
        area.JumpTo(100);
        Assert.Equal((0.2f, 0.25f), (bar.Share, bar.Value));
        bar.Value = 1;
        Assert.Equal(400, area.Position, 0.01f);
    }

    [Theory]
    [InlineData("hello", "", "hell")]
    [InlineData("né👍🏽x", "Backspace", "né👍🏽")]
    [InlineData("né👍🏽", "Backspace", "né")]
    [InlineData("abc", "Left Left Delete", "ac")]
    [InlineData("abc", "Home Delete End Backspace", "b")]
    [InlineData("a\tb\n", "", "ab")]
    public void A_text_box_takes_keys_and_cuts_what_is_too_long(string typed, string keys, string text)
    {
        using var game = Face.Show(Face.Box("name", 0, 0, 200, 40).With(new TextBox { Longest = 4 }));
        var (box, input) = (Face.Find<TextBox>("name"), game.Application.Input);
        game.Tap(box.Get<Widget>()!);
        Assert.True(box.Focused);
        // Whole runes, since half a surrogate pair is no text. The thumb and its skin colour
        // arrive as two but count as one letter: with Longest at 4 the x still fits, and one
        // Backspace takes both.
        foreach (var letter in typed.EnumerateRunes()) input.TextTyped(letter.ToString());
        foreach (var key in keys.Split(' ')) input.KeyDown(key);
        game.Frames(1);
        Assert.Equal(text, box.Value);

        // The box reaches only 100 and 20 from the middle, so this press lands outside and takes
        // the focus away.
        game.Drag((300, 300));
        Assert.False(box.Focused);
    }

    [Theory]
    [InlineData("b", "", "b", true)]
    [InlineData("", "Backspace", "", true)]
    [InlineData("b", "Backspace", "", true)]
    [InlineData("", "End Backspace", "ann", true)]
    [InlineData("", "Left Up", "anna", true)]
    [InlineData("", "Escape", "anna", false)]
    public void A_suggested_text_gives_way_to_what_is_typed(string typed, string keys, string text, bool focused)
    {
        using var game = Face.Show(Face.Box("name", 0, 0, 200, 40).With(new TextBox { Value = "anna" }));
        var (box, input) = (Face.Find<TextBox>("name"), game.Application.Input);
        // Gives the focus without a tap. The next letter or Backspace then replaces the whole
        // text, while End or Left keeps it for editing: End and Backspace make "ann" of "anna".
        box.Suggest();
        if (typed != "") input.TextTyped(typed);
        foreach (var key in keys.Split(' ')) input.KeyDown(key);
        game.Frames(1);
        Assert.Equal((text, focused), (box.Value, box.Focused));
    }

    /// <summary>The second click sets the caret.</summary>
    [Theory]
    [InlineData(1, "b")]
    [InlineData(2, "annab")]
    public void A_suggested_text_that_is_clicked_still_gives_way(int clicks, string text)
    {
        using var game = Face.Show(Face.Box("name", 0, 0, 200, 40).With(new TextBox { Value = "anna" }));
        var box = Face.Find<TextBox>("name");
        box.Suggest();
        // The first tap leaves the suggestion to be replaced. After the second the caret stands
        // behind "anna", so the b is added.
        for (var click = 0; click < clicks; click++) game.Tap(box.Get<Widget>()!);
        game.Application.Input.TextTyped("b");
        game.Frames(1);
        Assert.Equal(text, box.Value);
    }
}
