/// <summary>
/// Plays motions on a "spark" and on a coin in a headless game and compares place, scale, turn and
/// state after a counted number of frames. Template builds the coin with four states, and the tests
/// start them by name, by flag or through Begin. Twelve frames make 0.2 seconds, so the expected
/// values can be read off the keys. Told.Lines hands over what was said since the last call, so its
/// calls must keep their order.
/// </summary>
public sealed class MotionTests
{
    /// <summary>Leaves the field by its motion, as coins do.</summary>
    sealed class Coin : Scribe
    {
        public void Show() => Say("text");
        public void Leave() { Say("left"); Object.On = false; }
    }

    [Fact]
    public void A_collected_coin_rises_and_leaves_the_field_as_it_came()
    {
        using var game = Inline.Scene(Template());
        var motion = SceneObject.Make(Scenes.Root.Below<Motion>()!);
        var coin = motion.Object;
        coin.At(3, 0);
        game.Frames(1);
        // Drops what was said while the scene started, so that the first round compares its own
        // lines.
        Told.Lines();

        // The second round shows that offsets don't pile up: the coin starts from (3, 0, 0) again.
        for (var round = 0; round < 2; round++)
        {
            motion.Play("gold");
            game.Frames(12);
            Assert.Equal((3, 0.4f, 1.4f, "coin text"), (coin.Place.X, MathF.Round(coin.Place.Y, 3), MathF.Round(coin.Scale.X, 3), Told.Lines()));
            game.Frames(18);
            Assert.Equal((new Vector3(3, 0, 0), Vector3.One, "coin left, coin hidden"), (coin.Place, coin.Scale, Told.Lines()));
            // Switching the coin on again starts its motion anew at Begin, so the state is "wait"
            // without a frame in between.
            coin.On = true;
            Assert.Equal(("wait", "coin shown"), (motion.State, Told.Lines()));
        }
    }

    [Fact]
    public void A_flag_plays_its_state_once_for_each_change()
    {
        using var game = Inline.Scene(Template());
        var motion = Scenes.Root.Below<Motion>()!;
        motion.Set("glow", true);
        game.Frames(10);
        motion.Set("glow", true);
        game.Frames(10);
        // Twenty frames outlast the 0.3 seconds (18 frames) of "glow". Had the second Set started
        // it again, it would be 10 frames in and short of 1.2 and 45.
        Assert.Equal(("glow", 1.2f, 45), (motion.State, MathF.Round(motion.Object.Scale.X, 3), motion.Object.Turn.Z));
        motion.Set("glow", false);
        Assert.Equal(("not glow", 1, 0), (motion.State, motion.Object.Scale.X, motion.Object.Turn.Z));
    }

    /// <summary>As effects that are there at once begin.</summary>
    [Fact]
    public void Two_keys_at_one_time_are_a_jump()
    {
        var target = new SceneObject("spark");
        using var game = Inline.Scene(target.With(new Motion(new MotionState("show", 0.2f).Scale(target, (0, 0.5f), (0, 1), (0.1f, 2), (0.2f, 1))) { Begin = "show" }));
        game.Frames(6);
        Assert.InRange(Scenes.Root.Below<Motion>()!.Object.Scale.X, 1.9f, 2);
    }

    static SceneObject Template()
    {
        var (target, coin) = (new SceneObject("coin"), new Coin());
        // The calls are listed out of order, yet "text" is said at 0.2 and "left" at 0.5.
        return target.With(coin, new Motion(
            new MotionState("wait", 1, loop: true),
            new MotionState("gold", 0.5f)
                .Move(target, (0, 0, 0), (0.1f, 0, 0.2f), (0.2f, 0, 0.4f), (0.5f, 0, 1))
                .Scale(target, (0, 1), (0.2f, 1.4f), (0.5f, 1))
                .Call(0.5f, coin.Leave)
                .Call(0.2f, coin.Show),
            new MotionState("glow", 0.3f).Scale(target, (0, 1), (0.3f, 1.2f)).Turn(target, (0, 0), (0.3f, 45)),
            new MotionState("not glow", 0.1f)) { Begin = "wait" });
    }
}
