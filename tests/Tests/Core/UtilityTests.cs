/// <summary>
/// Covers the small helpers that the rest of the game builds on: checked sums, delays, enum
/// parsing, label colours, a serializable map, random numbers and the order of heroes. Tests of
/// pure functions call them directly. The others start a Headless game for its clock, log or
/// chance, and the delay test also needs a component in a scene to start its timers on.
/// </summary>
public class UtilityTests
{
    [Fact]
    public void Amounts_never_wrap()
    {
        using var game = Headless.Start();
        var log = game.Listen();
        // A negative first value counts as 0, so -5 + 3 gives 3. The second may be negative and
        // can push the result below 0, as in 3 - 7.
        Assert.Equal(3, ValueChecking.CheckedAdd(-5, 3));
        Assert.Equal(-4, ValueChecking.CheckedAdd(3, -7));
        // The true sum, 2,147,484,000, is beyond int, so the result stops at int.MaxValue and the
        // overflow goes to the log.
        Assert.Equal(int.MaxValue, ValueChecking.CheckedAdd(2_147_483_000, 1_000));
        Assert.Equal(long.MaxValue, ValueChecking.CheckedAdd(long.MaxValue, 1));
        Assert.Equal(-30, ValueChecking.CheckedMulti(10, -3));
        Assert.Equal(0, ValueChecking.CheckedMulti(-10, 3));
        Assert.Equal(long.MaxValue, ValueChecking.CheckedMulti(long.MaxValue / 2, -3));
        Assert.Equal("Error: Arithmetic operation resulted in an overflow.", log[0]);
    }

    [Fact]
    public void A_delay_waits_for_the_paused_game_unless_it_counts_real_time()
    {
        using var game = Inline.Scene(new SceneObject("host").With(new Scribe()));
        var host = Scenes.Find<Scribe>()!;
        var heard = "";
        Clock.Scale = 0;
        game.Frames(1);
        host.StartDelayMethod(2, () => heard += "game ");
        host.StartDelayMethodRealTime(2, () => heard += "real ");
        // A delay of 0 runs inside the call itself: "now " is asserted before another frame has
        // passed.
        host.StartDelayMethodRealTime(0, () => heard += "now ");
        host.StartDelayMethod(1, () => heard += "stopped ").Stop();
        Assert.Equal("now ", heard);
        // The checks at 1.9 and 2.1 seconds bracket the real delay of 2. The game delay has not
        // moved by then, because the clock's scale is 0.
        game.Run(1.9);
        Assert.Equal("now ", heard);
        game.Run(0.2);
        Assert.Equal("now real ", heard);
        Clock.Scale = 1;
        // The full 2 seconds still lie ahead of the game delay, since none of the paused time
        // counted.
        game.Run(2.1);
        Assert.Equal("now real game ", heard);
    }

    [Fact]
    public void Names_of_kinds_are_read_in_any_case()
    {
        using var game = Headless.Start();
        var log = game.Listen();
        Assert.Equal(TypeLevelMap.Normal, XMathf.ParseEnum<TypeLevelMap>("normal"));
        // An unknown word gives None and is named in the log, so bad data can be traced.
        Assert.Equal(TypeLevelMap.None, XMathf.ParseEnum<TypeLevelMap>("lunatic"));
        Assert.Contains("lunatic", log.Single());
    }

    [Fact]
    public void Label_colours_are_cut_to_whole_bytes()
    {
        // Half of 255 is 127.5, which is cut to 127, or 7F; rounding would give 80.
        Assert.Equal("[FF7F00]gold[-]", XMathf.ToLabelColorFormat("gold", new Colour(1, 0.5f, 0)));
        // Values outside 0 to 1 are held at the ends instead of wrapping round.
        Assert.Equal("00FF", $"{XMathf.ToByte(-1):X2}{XMathf.ToByte(2):X2}");
    }

    [Fact]
    public void A_map_is_stored_as_two_lists()
    {
        var map = new DictionaryOfNumberAndNumber { [1] = 2, [3] = 4 };
        Assert.Equal("1:2&3:4", map.ToString());
        // Fills keys and values from the map. Both lists stay out of date until this runs.
        map.OnBeforeSerialize();
        var loaded = new DictionaryOfNumberAndNumber { keys = map.keys, values = map.values };
        // Having the lists is not enough: the map stays empty until OnAfterDeserialize pairs them
        // up again.
        Assert.Equal("Empty!", loaded.ToString());
        loaded.OnAfterDeserialize();
        Assert.Equal(map, loaded);
        // A key without a value makes the lists unequal, which is refused rather than loaded in
        // part.
        loaded.keys.Add(5);
        Assert.StartsWith("there are 3 keys and 2 values", Assert.Throws<FormatException>(loaded.OnAfterDeserialize).Message);
    }

    [Fact]
    public void Chance_covers_its_range_and_refuses_an_inverted_one()
    {
        using var game = Headless.Start();
        var drawn = Enumerable.Range(0, 300).Select(_ => RandNumber.Random(3, 6)).ToHashSet();
        // The upper bound is excluded for whole numbers, so 3 to 6 yields 3, 4 and 5. With 300
        // draws it is practically certain that each one turns up.
        Assert.Equal([3, 4, 5], drawn.Order());
        // Equal bounds are allowed and give that bound, although the upper one is otherwise left
        // out.
        Assert.Equal(7, RandNumber.Random(7, 7));
        Assert.All(Enumerable.Range(0, 300), _ => Assert.InRange(RandNumber.Random(-1f, 2f), -1, 2));
        Assert.Throws<ArgumentOutOfRangeException>(() => RandNumber.Random(7, 6));
    }

    [Fact]
    public void The_creation_screen_has_its_own_order_of_heroes()
    {
        using var game = Headless.Start();
        var log = game.Listen();
        // The creation screen swaps heroes 3 and 4, while GetIndexHero leaves 3 where it is.
        Assert.Equal((4, 3, 3), (UtilityGame.GetIndexCreateHero(3), UtilityGame.GetIndexCreateHero(4), UtilityGame.GetIndexHero(3)));
        // An unknown id falls back to index 0 with a warning, so the caller still gets a usable
        // index.
        Assert.Equal(0, UtilityGame.GetIndexHero(7));
        Assert.Equal("Warning: Not hero id 7 on list index", log.Single());
    }
}
