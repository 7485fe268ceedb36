/// <summary>
/// Checks Reveal, which shows and hides an object over a span of time, and Pager, which brings one
/// child to the middle of its scroll area. The tests build a small scene with Face, let time pass
/// through game.Run, game.Frames or game.Drag, and then read places, scales and the events told. An
/// assertion with no such call before it demands that the effect comes at once.
/// </summary>
public class RevealTests
{
    [Fact]
    public void Show_and_hide_cancel_each_other()
    {
        var body = Face.Box("body", 0, 0, 100, 100).With(new Reveal { Seconds = 0.5f });
        body.On = false;
        using var game = Face.Show(body);
        // The reveal has to move on although game time stands still.
        Clock.Scale = 0;
        var reveal = Face.Find<Reveal>("body");
        var told = new List<string>();
        reveal.Opened.Add(() => told.Add("opened"));
        reveal.Closed.Add(() => told.Add("closed"));

        reveal.Show();
        Assert.True(reveal.Object.On);
        // Turned round after 0.2 and again after 0.3 of its 0.5 seconds, the reveal never gets to
        // closed, so "opened" alone may be told.
        game.Run(0.2);
        reveal.Hide();
        // Taps stop with Hide itself and return with Show, without waiting for a frame.
        Assert.Empty(TapArea.Under(default));
        game.Run(0.1);
        reveal.Show();
        Assert.Single(TapArea.Under(default));
        game.Run(1);
        Assert.Equal(["opened"], told);
        Assert.True(reveal.Object.On);
        Assert.Equal(1, reveal.Object.Scale.X, 0.001f);

        reveal.Hide();
        game.Run(1);
        Assert.Equal(["opened", "closed"], told);
        Assert.False(reveal.Object.On);
    }

    [Fact]
    public void Switched_off_by_hand_it_appears_anew_where_it_is_tied()
    {
        var body = Face.Box("body", 0, 0, 100, 100).With(new Anchor { Side = new(0, 0.5f), ToScreen = true }, new Reveal { FromShift = new(-300, 0) });
        body.On = false;
        using var game = Face.Show(body);
        var reveal = Face.Find<Reveal>("body");
        reveal.Show();
        // The left edge at -640 plus the shift of -300.
        Assert.Equal(-940, reveal.Object.Place.X, 0.01f);
        game.Frames(3);
        reveal.Object.On = false;
        // A scale left behind by a reveal that was broken off must not pass for the object's own:
        // it still has to end at 1.
        reveal.Object.Scale = new(0.5f);
        reveal.Show();
        game.Frames(3);
        // The edge moves to -1600 / 2 = -800 in mid-reveal, and the end place has to follow it.
        Screen.Size = new(1600, 720);
        game.Run(1);
        Assert.Equal(-800, reveal.Object.Place.X, 0.01f);
        Assert.Equal(1, reveal.Object.Scale.X, 0.001f);
    }

    /// <summary>The arrow back to the lever is mirrored: the second time it pointed away from it.</summary>
    [Fact]
    public void What_only_fades_keeps_its_own_scale()
    {
        var arrow = Face.Box("arrow", 0, 0, 100, 100).With(new Reveal { FromSize = 1 });
        arrow.Scale = new(-0.5f, 0.5f, 1);
        using var game = Face.Show(arrow);
        foreach (var on in (bool[])[false, true])
        {
            Reveal.Switch(arrow, on);
            game.Run(1);
            Assert.Equal((on, new(-0.5f, 0.5f, 1)), (arrow.On, arrow.Scale));
        }
    }

    [Fact]
    public void A_pager_tells_who_is_in_the_middle()
    {
        var pages = Enumerable.Range(0, 4).Select(i => Face.Box("page" + i, i * 80, 0, 80, 100)).ToArray();
        using var game = Face.Show(new SceneObject("area", new SceneObject("pages", pages).With(new Pager()))
            .With(new Panel { Width = 200, Height = 100 }, new ScrollArea { Sideways = true }));
        var (pager, told) = (Face.Find<Pager>("area/pages"), new List<string>());
        pager.Centred.Add(page => told.Add(page.Name));

        // Centre names the goal at once, while Centred waits until the page has arrived.
        pager.CentreOn(pager.Object.Children[2]);
        Assert.Equal("page2", pager.Centre!.Name);
        Assert.Empty(told);
        game.Run(1);
        // Pulling 50 to the right takes page1 from -80 to about -30 and page2 from 0 to about 50,
        // so page1 is nearer. The repeated points let the finger rest before it lifts.
        game.Drag((0, 0), (30, 0), (50, 0), (50, 0), (50, 0), (50, 0), (50, 0), (50, 0), (50, 0), (50, 0));
        game.Run(1);
        Assert.Equal(["page2", "page1"], told);
        Assert.Equal(0, pager.Object.Children[1].ScenePlace.X, 0.01f);

        // Hidden, the pager has no scrolling to wait for and tells the new page within the call.
        pager.Object.On = false;
        pager.CentreOn(pager.Object.Children[3]);
        Assert.Equal("page3", told[^1]);
    }
}
