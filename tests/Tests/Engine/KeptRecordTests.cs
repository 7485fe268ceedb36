/// <summary>
/// Checks when a record handed out by Preferences.Keep reaches the stored text, and when it stops
/// doing so. The tests change the purse in place, without any call to save it, then let a frame
/// pass, kill or restart the game, and compare the text under its key with what Records.Write makes
/// of the object. The game field stands before the purse because initializers run in that order and
/// Keep needs a running game.
/// </summary>
public class KeptRecordTests
{
    class Purse
    {
        public int coins;
        /// <summary>
        /// A change to this alone causes no writing; it is stored along with another change, after
        /// WriteClocks, or when the game ends in good order.
        /// </summary>
        [Ticks] public int age;
        public string owner = "Ann";
        public List<Ring> rings = [];
        public List<float> weights = [1, 2];
    }

    /// <summary>
    /// A ring can hold rings, itself included, which lets a test build a circle that can't be
    /// written.
    /// </summary>
    class Ring { public Vector2 size; public bool[] stones = [true]; public List<Ring> inner = []; }

    readonly Headless game = Headless.Start();
    readonly Purse purse = Preferences.Keep<Purse>("purse");

    public KeptRecordTests() => purse.rings.Add(new());

    static string Saved => Preferences.Text("purse");

    [Fact]
    public void What_changes_by_the_end_of_the_frame_is_there_after_the_game_was_killed()
    {
        purse.coins = 5;
        game.Frames(1);
        // This comes after the last whole frame and deep inside the record, yet it must outlast
        // the kill.
        purse.rings[0].size.Y = 2;
        var text = Records.Write(purse);
        game.Kill();
        Assert.Equal(text, Saved);
        Assert.Equal(5, Preferences.Keep<Purse>("purse").coins);
        // The old object is cut off from the store once its game is gone, so this change must not
        // show.
        purse.coins = 8;
        game.Frames(1);
        Assert.Equal(text, Saved);
    }

    /// <summary>A clock in it doesn't keep the disk awake.</summary>
    [Fact]
    public void What_ticks_goes_along_with_other_changes_when_asked_and_at_the_end()
    {
        (purse.age, purse.coins) = (2, 1);
        game.Frames(1);
        // Only the clock differs now, so the kill loses the 3 and the 2 written with the coins
        // comes back.
        purse.age = 3;
        game.Kill();
        var next = Preferences.Keep<Purse>("purse");
        Assert.Equal(2, next.age);
        next.age = 4;
        Preferences.WriteClocks();
        game.Frames(1);
        game.Kill();
        Assert.Equal(4, (next = Preferences.Keep<Purse>("purse")).age);
        next.age = 5;
        game.Restart();
        Assert.Equal(5, Preferences.Keep<Purse>("purse").age);
    }

    [Fact]
    public void Whoever_reads_it_finds_the_latest()
    {
        purse.coins = 5;
        Assert.Equal(Records.Write(purse), Saved);
        purse.coins = 6;
        Assert.Equal(Records.Write(purse), Saved);
    }

    public static TheoryData<Action> Endings => new()
    {
        static () => Preferences.Delete("purse"),
        static () => Preferences.DeleteAll(),
        static () => Preferences.ReplaceAll(static () => Preferences.Set("purse", "")),
        static () => Preferences.Set("purse", ""),
        static () => Preferences.SetRecord("purse", new List<int>()),
    };

    [Theory, MemberData(nameof(Endings))]
    public void One_whose_place_was_taken_comes_back_no_more(Action end)
    {
        game.Frames(1);
        purse.coins = 5;
        // A change is still waiting here and another follows; neither may overwrite what took the
        // place.
        end();
        purse.coins = 6;
        game.Frames(1);
        Assert.DoesNotContain("coins", Saved);
    }

    [Fact]
    public void A_replacement_that_fails_or_leaves_it_out_keeps_it()
    {
        Assert.Throws<FormatException>(() => Preferences.ReplaceAll(static () => throw new FormatException()));
        purse.coins = 5;
        Assert.Contains("\"coins\":5", Saved);
        Preferences.ReplaceAll(static () => { }, stays: static key => key == "purse");
        purse.coins = 6;
        Assert.Contains("\"coins\":6", Saved);
    }

    [Fact]
    public void One_that_holds_itself_is_told_once_and_saved_when_it_is_well_again()
    {
        game.Frames(1);
        var text = Saved;
        var inner = purse.rings[0].inner;
        inner.Add(purse.rings[0]);
        var told = 0;
        Log.Written.Add(entry => told += entry.Level == LogLevel.Exception ? 1 : 0);
        game.Expect("");
        // The circle is met in each of the three frames but told once, and the last good text
        // stays in place.
        game.Frames(3);
        Assert.Equal((text, 1), (Saved, told));
        inner.Clear();
        game.Frames(1);
        Assert.Equal(Records.Write(purse), Saved);
    }

    [Fact]
    public void A_frame_without_changes_leaves_no_garbage()
    {
        // The first frames do the one-time work and save the new purse, so that Flush then finds
        // nothing to do.
        game.Frames(2);
        Assert.Equal(0, Garbage.Of(game.Application.Preferences.Flush));
    }
}
