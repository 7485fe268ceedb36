/// <summary>Whoever writes a record that would lose something hears of it when the record is first used.</summary>
public class LostMemberTests
{
    class Sets { public HashSet<int> beaten = []; }
    class Maps { public Dictionary<int, int> beaten = []; }
    class Grids { public List<List<int>> beaten = []; }
    class Moments { public DateTime last = Clock.Local; }
    class Maybes { public int? best = 1; }
    class Properties { public int Boars { get; set; } }
    class Lists { public List<int> Beaten { get; } = []; }
    class Secrets { int boars; public void Beat() => boars++; }
    /// <summary>
    /// The private field lies in the base class, and the message must name that class, not this
    /// one.
    /// </summary>
    class Heirs : Secrets;
    /// <summary>
    /// Holds its own type, so the check must not go round in circles, and it must look into the
    /// elements of lists to find the set.
    /// </summary>
    class Holders { public List<Holders> inner = []; public List<Sets> hunts = []; }

    /// <summary>
    /// Each key is how the message must begin. The blanks at the end only keep equal names apart
    /// and are trimmed by the test.
    /// </summary>
    static readonly Dictionary<string, Action> Uses = new()
    {
        ["Sets.beaten"] = Use<Sets>,
        ["Maps.beaten"] = Use<Maps>,
        ["Grids.beaten"] = Use<Grids>,
        ["Moments.last"] = Use<Moments>,
        ["Maybes.best"] = Use<Maybes>,
        ["Properties.Boars"] = Use<Properties>,
        ["Lists.Beaten"] = Use<Lists>,
        ["Secrets.boars"] = Use<Heirs>,
        ["Sets.beaten "] = Use<Holders>,
        ["Sets.beaten  "] = static () => Records.Write(new Sets()),
    };

    /// <summary>
    /// Keep alone must throw; nothing is changed or written first.
    /// </summary>
    static void Use<T>() where T : class, new() => Preferences.Keep<T>("hunt");

    public static TheoryData<string> Members => [.. Uses.Keys];

    [Theory, MemberData(nameof(Members))]
    public void It_is_named_at_once(string member)
    {
        using var game = Headless.Start();
        // The added blank makes sure that the whole name matches and not just its beginning.
        Assert.StartsWith(member.Trim() + " ", Assert.Throws<NotSupportedException>(Uses[member]).Message);
    }

    /// <summary>
    /// Shows what may stay out without a complaint: delegates, notices, computed properties and
    /// whatever is marked NonSerialized. The private field is written because it is marked Stored.
    /// </summary>
    class Hunt
    {
        public int boars;
        [Stored] int wolves = 2;
        public Action over = static () => { };
        public readonly Notice<int> won = new();
        [NonSerialized] public HashSet<int> tracks = [];
        [NonSerialized] public int arrows = 3;
        [field: NonSerialized] public bool IsOn { get; set; }
        public int All => boars + wolves;
    }

    [Fact]
    public void What_is_not_meant_to_last_says_so()
    {
        using var game = Headless.Start();
        Preferences.Keep<Hunt>("hunt").boars = 1;
        Assert.Equal("""{"boars":1,"wolves":2}""", Preferences.Text("hunt"));
    }
}
