/// <summary>
/// Checks how Preferences keeps whole records in the save file. One test changes a kept Bag at
/// random for 300 frames, noting its text and the file's length after each, then cuts the file back
/// to earlier lengths and expects the text of that frame. This works only while later steps add to
/// the end of the file. The other gives a record that can't be written and expects the text before
/// it to stay. Each test has its own temporary folder, removed by Dispose.
/// </summary>
public sealed class SavedRecordTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("records").FullName;

    string SaveFile => Path.Combine(folder, "store");

    public void Dispose() => Directory.Delete(folder, recursive: true);

    Application Start() => new(new Host { SaveFile = SaveFile });

    /// <summary>
    /// Mixes the shapes a record may have: text, numbers, lists, objects inside objects, one that
    /// may be null (coin) and one that is never replaced (key).
    /// </summary>
    class Bag
    {
        public string owner = "Ann";
        public List<Thing> things = [];
        public Pocket pocket = new();
        public List<int> marks = [];
        public long gold;
        public Coin? coin;
        public Key key = new();
    }

    class Coin { public int worth; public List<int> marks = []; }

    class Key { public int teeth; public List<int> marks = []; }

    class Pocket { public List<Thing> things = [], lost = []; }

    class Thing
    {
        public int id;
        public string name = "";
        public Vector2 size;
        public List<int> marks = [];
        public Pocket? inner;
    }

    static void Change(Bag bag, Random random)
    {
        var list = random.Next(3) switch { 0 => bag.things, 1 => bag.pocket.things, _ => bag.pocket.lost };
        // From an empty list comes a new Thing that belongs to nothing, so changing or removing it
        // leaves the bag as it was.
        var thing = list.Count == 0 ? new() : list[random.Next(list.Count)];
        switch (random.Next(11))
        {
            case 0: list.Add(new() { id = random.Next(), name = $"Thing {random.Next(5)}" }); break;
            case 1: list.Remove(thing); break;
            case 2: thing.size.Y += 0.25f; break;
            case 3: thing.marks.Add(random.Next(3)); break;
            // A letter outside ASCII takes more than one byte in UTF-8, so characters and bytes
            // can't be counted as the same.
            case 4: thing.name += "ß"; break;
            case 5: (thing.inner ??= new()).lost.Add(new()); break;
            // Both lists change places whole, without any of their things changing.
            case 6: (bag.things, bag.pocket.lost) = (bag.pocket.lost, bag.things); break;
            case 7: bag.owner = new string('x', random.Next(4)); break;
            case 8: bag.gold += 7; break;
            case 9: bag.coin = bag.coin == null ? new() { worth = random.Next(3) } : null; break;
            case 10: bag.key.teeth = random.Next(3); break;
        }
    }

    [Fact]
    public void Whatever_changes_and_wherever_the_file_ends_a_whole_text_is_found()
    {
        var (random, texts, lengths) = (new Random(1), new List<string>(), new List<long>());
        using (var game = Start())
        {
            // Keep hands out the object itself: it is changed below without SetRecord, and each
            // step has to notice.
            var bag = Preferences.Keep<Bag>("bag");
            bag.gold = 1;
            for (var frame = 0; frame < 300; frame++)
            {
                // Counting down from 0, 1 or 2 to 0 makes one to three changes a frame.
                for (var changes = random.Next(3); changes >= 0; changes--)
                {
                    Change(bag, random);
                    // Text must give the bag as it is now, even in the middle of a frame before
                    // anything is saved.
                    if (random.Next(10) == 0) Assert.Equal(Records.Write(bag), Preferences.Text("bag"));
                }
                game.Step();
                texts.Add(Records.Write(bag));
                lengths.Add(new FileInfo(SaveFile).Length);
            }
        }
        var whole = File.ReadAllBytes(SaveFile);
        // Writing the full text each frame would take at least the sum of all texts; less than
        // half of it shows that mostly the changes are written.
        Assert.True(whole.Length < texts.Sum(text => (long)text.Length) / 2);
        // Every seventh frame from 299 down to 5, as each needs a game of its own.
        for (var frame = texts.Count - 1; frame > 0; frame -= 7)
        {
            // One byte of the next write is left on, if there is one, like a write that broke off.
            // It must be ignored.
            File.WriteAllBytes(SaveFile, whole[..(int)(lengths[frame] + (lengths[frame] < whole.Length ? 1 : 0))]);
            using var game = Start();
            Assert.Equal(texts[frame], Preferences.Text("bag"));
        }
    }

    [Fact]
    public void A_record_that_cannot_be_written_leaves_the_last_text()
    {
        using var game = Headless.Start();
        var (bag, ring) = (new Bag { gold = 5 }, new Pocket());
        bag.things.Add(new() { inner = ring });
        Preferences.SetRecord("bag", bag);
        game.Frames(1);
        var text = Preferences.Text("bag");
        // The ring now holds a thing that holds the ring, so writing it would never come to an
        // end.
        ring.lost.Add(new() { inner = ring });
        game.Expect("");
        Preferences.SetRecord("bag", bag);
        game.Frames(1);
        Assert.Equal(text, Preferences.Text("bag"));
        ring.lost.Clear();
        bag.gold = 6;
        Preferences.SetRecord("bag", bag);
        // With the loop gone the record can be written again, and nothing but the gold may differ
        // from the earlier text.
        Assert.Equal(text.Replace("\"gold\":5", "\"gold\":6"), Preferences.Text("bag"));
    }
}
