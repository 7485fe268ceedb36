/*
 * Checks how Records turns objects into JSON texts and back, and what it does with missing,
 * ill-fitting and broken input. The nested types supply the cases: inherited and private fields,
 * enums, nulls, nested records, and kinds of members that are read in one RecordKind and not in
 * another. Their initial values matter, as a member that keeps its value is recognised by them.
 * SwordText is the text of a fresh Sword and also the raw material for the garbled ones.
 */
using static Engine.RecordKind;

public class RecordsTests
{
    /// <summary>
    /// Gold is the second but has the value 7, so a text holding 7 shows that the value is written.
    /// </summary>
    public enum Metal { Iron, Gold = 7 }

    public class Thing
    {
        public string name = "thing";
        [Stored] int _weight = 3;
        [NonSerialized] int unseen = 4;
        /// <summary>
        /// Adds nothing, but makes use of the unseen field.
        /// </summary>
        public int Weight => _weight + 0 * unseen;
        /// <summary>
        /// Gives back a Thing even for a Letter, so the writer has to go by the actual type to find
        /// the Letter's short names.
        /// </summary>
        public Thing Weighing(int weight) { _weight = weight; return this; }
    }

    public class Sword : Thing
    {
        public float edge = 0.1f;
        public Metal metal = Metal.Gold;
        public long worth = 5_000_000_000;
        public bool sharp = true;
        public List<int> marks = [1, 2];
        /// <summary>
        /// A delegate has no place in a text, and SwordText has no trace of it.
        /// </summary>
        public Action? swung;
        public Date made = new(1, 2);
        public List<Date>? repairs;
        public Date? sold;
        public string? owner;
    }

    /// <summary>Downloaded, and never written.</summary>
    public class Hoard : Sword
    {
        public List<List<int>> grid = [[1]];
        public Dictionary<int, string> places = [];
    }

    public class Date
    {
        /// <summary>
        /// These differ from the new(1, 2) of the other types, which tells a fresh Date from one
        /// that was kept.
        /// </summary>
        public int Day = 31, Month = 12;
        public Date() { }
        public Date(int day, int month) => (Day, Month) = (day, month);
    }

    /// <summary>
    /// Null records are filled in with new ones, so this one would go on without end.
    /// </summary>
    public class Chain { public Chain? next; }

    /// <summary>
    /// Short names lead to a field of the base, a private property and an own field. What isn't
    /// named, such as stays, doesn't travel.
    /// </summary>
    [Short("n=name w=Weighed m=made")]
    public class Letter : Thing
    {
        public Date made = new(1, 2);
        public int stays = 5;
        /// <summary>
        /// Writes 8 as "8 oz", and reads back the number before the space.
        /// </summary>
        string Weighed { get => $"{Weight} oz"; set => Weighing(int.Parse(value.Split(' ')[0])); }
    }

    /// <summary>
    /// Fields of the base come first. The three nulls appear as an empty list, a fresh Date and an
    /// empty text.
    /// </summary>
    const string SwordText = """
        {"name":"thing","_weight":3,"edge":0.1,"metal":7,"worth":5000000000,"sharp":true,"marks":[1,2],"made":{"Day":1,"Month":2},"repairs":[],"sold":{"Day":31,"Month":12},"owner":""}
        """;

    [Fact]
    public void Texts_hold_stored_fields_in_declared_order_and_nothing_missing()
    {
        Assert.Equal(SwordText.Trim(), Records.Write(new Sword()));
    }

    [Fact]
    public void Short_texts_hold_what_travels_by_its_short_name()
    {
        const string text = """{"n":"thing","w":"8 oz","m":{"Day":1,"Month":2}}""";
        Assert.Equal(text, Records.Write(new Letter { stays = 1 }.Weighing(8), Short));
        // The 1 in stays wasn't written, so the reader finds the 5 of a new Letter.
        var read = Records.Read<Letter>(text, Short);
        Assert.Equal((8, 5, 2), (read.Weight, read.stays, read.made.Month));
    }

    [Fact]
    public void What_a_text_lacks_depends_on_its_kind()
    {
        // "later" is unknown and has to be skipped with all it contains. "made" has just a day, so
        // its month stays 2 from the initial value.
        const string text = """{"later":[{"x":[1]}],"worth":1,"made":{"Day":9},"places":{"4":"b"},"grid":[[5]],"marks":[]}""";

        var full = Records.Read<Hoard>(text);
        Assert.Equal(
            "thing of \"\", 3 heavy, worth 1, made on 9.2., sold on the 31.",
            $"{full.name} of \"{full.owner}\", {full.Weight} heavy, worth {full.worth}, made on {full.made.Day}.{full.made.Month}., sold on the {full.sold!.Day}.");
        Assert.Equal([], full.marks);
        Assert.Equal([], full.repairs);
        // The text says 5, but this kind doesn't read nested lists, nor the dictionary below.
        Assert.Equal([[1]], full.grid);
        Assert.Empty(full.places);

        var sent = Records.Read<Hoard>(text, Sent);
        Assert.Equal("b", sent.places[4]);
        // Here missing members stay null, where the default kind fills them in.
        Assert.Null(sent.repairs);
        Assert.Null(sent.sold);
    }

    [Theory]
    [InlineData("""{"worth":"much","edge":2}""", "Sword.worth")]
    [InlineData("""{"worth":5000000000000000000000,"edge":2}""", "Sword.worth")]
    [InlineData("""{"made":[{"Day":1}],"edge":2}""", "Sword.made")]
    [InlineData("""{"made":{"Day":{"a":[1]},"Month":2},"edge":2}""", "Date.Day")]
    [InlineData("""{"name":"\ud83d","edge":2}""", "Thing.name")]
    [InlineData("""{"marks":{"1":1},"edge":2}""", "Sword.marks")]
    public void A_member_that_does_not_fit_keeps_its_value(string text, string culprit)
    {
        var damaged = new List<string>();
        // The 31 isn't the initial day, so a Date made anew would be noticed.
        var sword = new Sword { made = new Date(31, 2) };
        Assert.True(Records.TryFill(sword, text, damaged: damaged.Add));
        // The culprit is named after the type that declares it: Thing.name, though a Sword is
        // filled. The "edge" behind it is still read.
        Assert.Equal([culprit], damaged);
        Assert.Equal(
            "thing, worth 5000000000, made on 31.2., edge 2",
            $"{sword.name}, worth {sword.worth}, made on {sword.made.Day}.{sword.made.Month}., edge {sword.edge}");
        Assert.Equal([1, 2], sword.marks);
    }

    [Fact]
    public void Items_that_do_not_fit_leave_their_place_in_the_list()
    {
        // A bad item becomes the default of its type, so that later ones keep their index.
        Assert.Equal([1, 0, 3], Records.Read<List<int>>("""[1,"two",3]"""));
        Assert.Equal([5, 31], Records.Read<Date[]>("""[{"Day":5},null]""").Select(date => date.Day));
    }

    [Theory]
    [InlineData(null)]
    [InlineData("")]
    [InlineData("null")]
    [InlineData("[]")]
    [InlineData("""{"name":"cut o""")]
    [InlineData("""{"name":"a"} and more""")]
    public void What_is_no_record_is_refused_whole(string? text)
    {
        var sword = new Sword();
        Assert.False(Records.TryRead<Sword>(text, out _));
        Assert.False(Records.TryFill(sword, text));
        // The cut text had a name to offer, but nothing is taken over before the whole has proved
        // readable.
        Assert.Equal("thing", sword.name);
    }

    [Fact]
    public void Every_text_and_number_comes_back()
    {
        var names = new List<string> { "Thánh Gióng \"😀\"\n\t\\/", "ไทย</script>", "\u0000\u2028" };
        Assert.Equal(names, Records.Read<List<string>>(Records.Write(names)));

        var reals = new List<float> { 0.1f, 1f / 3, float.MaxValue, float.Epsilon, -16777216f, 1e-7f };
        Assert.Equal(reals, Records.Read<List<float>>(Records.Write(reals)));
        // JSON has no signs for these, so they are written as 0.
        Assert.Equal("[0,0]", Records.Write(new List<float> { float.NaN, float.PositiveInfinity }));
    }

    [Fact]
    public void A_name_cut_through_a_character_still_saves()
    {
        var text = Records.Write(new Thing { name = "Ann😀"[..4] }.Weighing(8));
        var thing = Records.Read<Thing>(text);
        // The weight stands behind the cut name, so it is lost if the half character spoils the
        // text.
        Assert.Equal(8, thing.Weight);
        Assert.StartsWith("Ann", thing.name);
    }

    [Fact]
    public void A_record_without_end_is_an_error_not_a_crash()
    {
        // Any exception will do. A real stack overflow couldn't be caught and would end the test
        // run.
        Assert.ThrowsAny<Exception>(() => Records.Write(new Chain()));
        Assert.ThrowsAny<Exception>(() => Records.Read<Chain>("{}"));
    }

    [Fact]
    public void Garbled_texts_never_throw()
    {
        // A fixed seed gives the same texts in every run, so a failure can be repeated.
        var random = new Random(1);
        for (var round = 0; round < 20_000; round++)
        {
            var text = SwordText.Trim().ToCharArray();
            // Replaces one to three characters with ones that mean something in JSON; the string
            // holds 17.
            for (var i = random.Next(1, 4); i > 0; i--) text[random.Next(text.Length)] = "{}[]\",:\\u0dn1-.e "[random.Next(17)];
            // The result doesn't matter, as many texts stay readable. An exception is what would
            // fail.
            Records.TryRead<Sword>(new string(text), out _, (RecordKind)random.Next(3));
        }
    }
}
