/*
 * Starts the game again and again on one save file and checks what Preferences finds after
 * closing, killing, damage, full disks and changes of version. The usual path is to start, set
 * values, step or dispose so that they reach the file, tamper with the file, then start again and
 * read. Preferences is static and speaks for the running application, so the order of starts,
 * steps and disposals matters. The damaging tests rely on the layout: a head of 8 bytes, then
 * blocks of length, checksum and content.
 */
using System.Runtime.InteropServices;

public sealed class PreferencesTests : IDisposable
{
    /// <summary>
    /// xUnit makes a new instance for each test, so folder and log are fresh every time.
    /// </summary>
    readonly string folder = Directory.CreateTempSubdirectory("preferences").FullName;
    readonly List<string> log = [];

    string Saves => Path.Combine(folder, "saves");
    /// <summary>
    /// The "saves" folder isn't made here. The game makes it, which one test prevents.
    /// </summary>
    string SaveFile => Path.Combine(Saves, "store");

    public void Dispose() => Directory.Delete(folder, recursive: true);

    Application Start() => Start("1.1.0");

    /// <summary>
    /// Entries of all runs within a test land in the same log, so a single entry means one over
    /// several starts.
    /// </summary>
    Application Start(string version)
    {
        var game = new Application(new Host { SaveFile = SaveFile, Version = version });
        Log.Written.Add(entry => log.Add(entry.Text));
        game.Step();
        return game;
    }

    [Fact]
    public void Entries_are_found_again_under_their_kind()
    {
        using (var game = Start())
        {
            // The emoji takes two chars, so four chars end in half of it. What becomes of that
            // half is left open, but "Ann" must survive.
            Preferences.Set("name", "Ann😀"[..4]);
            Preferences.Set("gold", int.MinValue);
            Preferences.Set("volume", 0.1f);
            Preferences.Set("gone", 1);
            // Brings "gone" into the file first, so that the deletion has to be stored as well.
            game.Step();
            Preferences.Delete("gone");
        }
        using var again = Start();
        Assert.StartsWith("Ann", Preferences.Text("name"));
        Assert.Equal((int.MinValue, 0.1f), (Preferences.Whole("gold"), Preferences.Real("volume")));
        // An entry of another kind counts as missing, and the given default comes back.
        Assert.Equal(("none", 5), (Preferences.Text("gold", "none"), Preferences.Whole("volume", 5)));
        Assert.False(Preferences.Has("gone"));
        Assert.Empty(log);
    }

    [Fact]
    public void A_killed_game_finds_a_whole_frame_wherever_the_file_ends()
    {
        using (var game = Start())
            for (var frame = 1; frame <= 4; frame++)
            {
                Preferences.Set("device", frame);
                // The text is as long as the number in "device", so a frame read by half shows as
                // a mismatch.
                Preferences.Set("account", new string('x', frame));
                game.Step();
            }
        var whole = File.ReadAllBytes(SaveFile);
        var last = 4;
        // Cuts one byte more each time, so that the end falls on every place within a block and
        // between blocks.
        for (var length = whole.Length; length > 0; length--)
        {
            File.WriteAllBytes(SaveFile, whole[..length]);
            using var game = Start();
            var frame = Preferences.Whole("device");
            Assert.Equal(frame, Preferences.Text("account").Length);
            // A cut may cost the frame it falls in but not the one before, so the number falls by
            // at most one.
            Assert.InRange(frame, last - 1, last);
            last = frame;
        }
        // With one byte left there is no whole frame, and the defaults are 0 and an empty text.
        Assert.Equal(0, last);
    }

    [Fact]
    public void A_damaged_file_is_set_aside_and_the_previous_one_used()
    {
        using (Start()) Preferences.Set("gold", 1);
        File.Copy(SaveFile, SaveFile + ".previous");
        var damage = File.ReadAllBytes(SaveFile);
        // Byte 10 lies behind the head, in the length of the first block.
        damage[10] ^= 1;
        File.WriteAllBytes(SaveFile, damage);

        using (Start())
        {
            Assert.Equal(SaveTrouble.Restored, Preferences.Trouble);
            Assert.Equal(1, Preferences.Whole("gold"));
            Preferences.Set("gold", 2);
        }
        // The damaged file is kept byte for byte under another name, and there is just one.
        Assert.Equal(damage, File.ReadAllBytes(Assert.Single(Directory.GetFiles(Saves, "*.damaged-*"))));
        // What was set after the rescue must be found in the ordinary way.
        using (Start()) Assert.Equal(2, Preferences.Whole("gold"));
        Assert.Single(log);
    }

    [Fact]
    public void A_long_file_is_replaced_and_the_old_one_kept()
    {
        const int size = 100_000, frames = 100;
        using (var game = Start())
            for (var frame = 0; frame < frames; frame++)
            {
                Preferences.Set("account", new string('x', size) + frame);
                game.Step();
            }
        // Appending alone would give 100 * 100,000 = 10 million bytes. Less than half of that
        // shows that the file was written anew on the way.
        Assert.InRange(new FileInfo(SaveFile).Length, size, size * frames / 2);
        using (Start()) Assert.EndsWith("x99", Preferences.Text("account"));

        File.Delete(SaveFile);
        // Without the file the kept one steps in. Two digits after the x's mean that it stems from
        // frame 10 or later.
        using (Start()) Assert.Equal(size + 2, Preferences.Text("account").Length);
    }

    [Fact]
    public void What_cannot_be_written_waits_for_the_next_change_or_a_little_while()
    {
        // A plain file bears the name of the folder, so no save file can be made in it.
        File.WriteAllText(Saves, "in the way");
        using (var game = Start())
        {
            for (var gold = 1; gold < 4; gold++)
            {
                Preferences.Set("gold", gold);
                game.Step();
            }
            Assert.Equal(SaveTrouble.Unsaved, Preferences.Trouble);
            File.Delete(Saves);
            game.Step();
            // A free way alone isn't enough at once: this step brought no change, so nothing was
            // written yet.
            Assert.False(File.Exists(SaveFile));
            Preferences.Set("soul", 9);
            game.Step();
            // Three failed attempts make one entry.
            Assert.Single(log);
            Assert.Equal((false, SaveTrouble.None), (Preferences.Unsaved, Preferences.Trouble));
        }
        // The change to "soul" took the waiting gold along.
        using (Start()) Assert.Equal((3, 9), (Preferences.Whole("gold"), Preferences.Whole("soul")));
    }

    [Fact]
    public void A_second_game_on_the_same_file_does_not_start()
    {
        using (var first = Start())
        {
            Assert.Throws<SaveInUseException>(Start);
            // A refused start must not disturb the first game, which goes on and saves.
            first.Step();
            Preferences.Set("gold", 1);
            first.Step();
            // Saving must not let go of the file either; only disposing the first game does.
            Assert.Throws<SaveInUseException>(Start);
        }
        using (Start()) Assert.Equal(1, Preferences.Whole("gold"));
        Assert.Empty(log);
    }

    [Theory]
    [InlineData("one bit")]
    [InlineData("zeros")]
    [InlineData("nothing")]
    [InlineData("another file")]
    public void Whatever_befalls_the_file_what_the_last_run_began_with_is_left(string damage)
    {
        using (Start()) Preferences.Set("hero", 1);
        // The second run begins with "hero" in the file, and that state must outlast the damage.
        // Whether "gold" does isn't asked.
        using (Start()) Preferences.Set("gold", 1);
        var bytes = File.ReadAllBytes(SaveFile);
        // Behind 8 bytes of head and 8 of length and checksum, byte 20 belongs to the content of
        // the first block, so its checksum no longer fits.
        bytes[20] ^= 1;
        File.WriteAllBytes(SaveFile, damage switch
        {
            "zeros" => new byte[bytes.Length],
            "nothing" => [],
            "another file" => [.. Enumerable.Repeat((byte)'x', bytes.Length)],
            _ => bytes,
        });
        using (Start()) Assert.Equal((SaveTrouble.Restored, 1), (Preferences.Trouble, Preferences.Whole("hero")));
        Assert.Contains("damaged", Assert.Single(log));
        // With the fallback gone too, the next start reports a loss and begins empty.
        File.Delete(SaveFile + ".previous");
        using (Start()) Assert.Equal((SaveTrouble.Lost, false), (Preferences.Trouble, Preferences.Has("hero")));
    }

    /// <summary>On his first evening he has no earlier run to fall back to.</summary>
    [Fact]
    public void Damage_costs_a_new_player_no_more_than_the_last_minutes()
    {
        using (var game = Start())
            for (var minute = 1; minute <= 45; minute++)
            {
                Preferences.Set("minute", minute);
                // 60 * 60 steps are a minute of play.
                for (var frame = 0; frame < 60 * 60; frame++) game.Step();
            }
        var bytes = File.ReadAllBytes(SaveFile);
        bytes[20] ^= 1;
        File.WriteAllBytes(SaveFile, bytes);
        // Of 45 minutes at most 12 may be lost, so a fallback has to be made during the run and
        // not just at its start.
        using (Start()) Assert.InRange(Preferences.Whole("minute"), 33, 44);
    }

    /// <summary>Whole by their checksum: a patch of nothing, a number for a record, lengths that can't be, an end in the middle.</summary>
    [Theory]
    [InlineData("new 5 0 0 1 x")]
    [InlineData("gold 5 0 0 1 x")]
    [InlineData("account 5 -1 0 1 x")]
    [InlineData("account 5 0 900 1 x")]
    [InlineData("account 4 -5")]
    [InlineData("account 4 2000000000")]
    [InlineData("gold 2")]
    public void Senseless_changes_are_damage(string change)
    {
        using (Start())
        {
            Preferences.Set("gold", 7);
            Preferences.SetRecord("account", new List<int> { 1, 2 });
        }
        using var block = new MemoryStream();
        using (var writer = new BinaryWriter(block))
        {
            var words = change.Split(' ');
            // A sensible change goes first. As the block counts as a whole, its 99 must not be
            // taken over either.
            writer.Write("gold");
            writer.Write((byte)2);
            writer.Write(99);
            writer.Write(words[0]);
            writer.Write(byte.Parse(words[1]));
            // Numbers are written as four bytes, anything else as the single byte of its first
            // letter.
            foreach (var word in words[2..])
                if (int.TryParse(word, out var number)) writer.Write(number);
                else writer.Write((byte)word[0]);
        }
        var bytes = block.ToArray();
        var sum = uint.MaxValue;
        // CRC-32C takes eight bytes at a time and the rest singly, as Cast drops what doesn't fill
        // a ulong. The case "new 5 0 0 1 x" gives 28 bytes: three times eight, then four.
        foreach (var whole in MemoryMarshal.Cast<byte, ulong>(bytes)) sum = BitOperations.Crc32C(sum, whole);
        foreach (var last in bytes[(bytes.Length / 8 * 8)..]) sum = BitOperations.Crc32C(sum, last);
        // Length and inverted sum precede the content. Both are right, so nothing but the content
        // can give the block away.
        File.AppendAllBytes(SaveFile, [.. BitConverter.GetBytes(bytes.Length), .. BitConverter.GetBytes(~sum), .. bytes]);
        using (Start()) Assert.Equal((SaveTrouble.Restored, 7, "[1,2]"), (Preferences.Trouble, Preferences.Whole("gold"), Preferences.Text("account")));
    }

    /// <summary>Another release knows more: other members of the same record, and other keys.</summary>
    sealed class Hunt { public int foxes, owls; }
    /// <summary>
    /// Lacks owls, to write a record that Hunt later reads and adds to.
    /// </summary>
    sealed class YoungHunt { public int foxes; }

    /// <summary>An update takes all, and the way back is shut before anything is lost.</summary>
    [Fact]
    public void What_a_later_release_has_saved_stays_whole()
    {
        using (Start("1.2.0"))
        {
            Preferences.SetRecord("hunt", new Hunt { foxes = 1, owls = 9 });
            Preferences.Set("hunters", 3);
        }
        var newer = File.ReadAllBytes(SaveFile);
        foreach (var older in (string[])["1.1.9", "1.1.0", "0.9.0"])
            Assert.Contains("1.2.0", Assert.Throws<NewerSaveException>(() => Start(older)).Message);
        // The refused starts have left the file untouched.
        Assert.Equal(newer, File.ReadAllBytes(SaveFile));
        // Parts are compared as numbers: 1.10.0 is later than 1.2.0, though as text it would come
        // first.
        using (Start("1.10.0")) Assert.Equal(("""{"foxes":1,"owls":9}""", 3), (Preferences.Text("hunt"), Preferences.Whole("hunters")));
    }

    /// <summary>The first files had no head; those of 1.0.0 said 1, and it refuses any other number.</summary>
    [Fact]
    public void Saves_of_the_first_release_are_read_and_new_ones_refused_by_it()
    {
        const int head = 8;
        using (Start())
        {
            Preferences.SetRecord("hunt", new YoungHunt { foxes = 1 });
            Preferences.Set("left", 3);
        }
        var blocks = File.ReadAllBytes(SaveFile)[head..];
        // The head holds its number negated, followed by the inverted CRC-32C of those four bytes.
        byte[] number = BitConverter.GetBytes(-1), checksum = BitConverter.GetBytes(~number.Aggregate(uint.MaxValue, BitOperations.Crc32C));
        // Once without a head and once with the first one. A file without a head begins with the
        // length of a block, which is positive, so a negative number tells them apart.
        foreach (var first in (byte[][])[blocks, [.. number, .. checksum, .. blocks]])
        {
            File.WriteAllBytes(SaveFile, first);
            using (Start())
            {
                Assert.Equal((SaveTrouble.None, 3), (Preferences.Trouble, Preferences.Whole("left")));
                // Keep hands out the living record: changing a member is enough, and closing the
                // game saves it.
                Preferences.Keep<Hunt>("hunt").owls = 2;
            }
            // Saving has given the file a head of -2 or lower, which is no longer the first
            // release's.
            Assert.InRange(BitConverter.ToInt32(File.ReadAllBytes(SaveFile)), int.MinValue, -2);
            using (Start()) Assert.Equal(("""{"foxes":1,"owls":2}""", 3), (Preferences.Text("hunt"), Preferences.Whole("left")));
        }
    }

    /// <summary>Programs that keep folders alike do so. The game may be killed some seconds later, or closed at once.</summary>
    [Theory]
    [InlineData("removed")]
    [InlineData("replaced by itself")]
    [InlineData("replaced by an older one")]
    [InlineData("overwritten with an older one")]
    public void A_file_that_was_taken_away_comes_back(string deed)
    {
        if (OperatingSystem.IsWindows()) return;
        using (Start()) Preferences.Set("gold", 1);
        // Holds gold 1 and no gems, so falling back to it would be noticed.
        var old = File.ReadAllBytes(SaveFile);
        using (var game = Start())
        {
            Preferences.Set("gold", 2);
            Preferences.Set("gems", 1);
            game.Step();
            Take();
            // Three seconds without any change: the game has to notice by itself that its file is
            // gone.
            for (var frame = 0; frame < 60 * 3; frame++) game.Step();
            var found = Path.Combine(folder, "killed");
            // The copy is what a kill at this moment would leave. It has its own path, as the
            // running game occupies the other.
            File.Copy(SaveFile, found);
            using (new Application(new Host { SaveFile = found, Version = "1.1.0" })) Assert.Equal(2, Preferences.Whole("gold"));
            // Preferences has just served another application, so the game steps before the next
            // Set.
            game.Step();
            Preferences.Set("gold", 3);
            game.Step();
            // Taken right before closing, so disposing has to put it back without the seconds of
            // waiting.
            Take();
        }
        using (Start()) Assert.Equal(3, Preferences.Whole("gold"));

        void Take()
        {
            if (deed == "removed") File.Delete(SaveFile);
            else if (deed.StartsWith("overwritten", StringComparison.Ordinal)) File.WriteAllBytes(SaveFile, old);
            else
            {
                // Moving another file over the path changes which file lies there, even if the
                // bytes are alike, whereas overwriting keeps the file and changes its bytes.
                File.WriteAllBytes(SaveFile + ".other", deed.EndsWith("itself") ? File.ReadAllBytes(SaveFile) : old);
                // An older date makes sure that a newer time of writing can't be what gives it
                // away.
                File.SetLastWriteTimeUtc(SaveFile + ".other", DateTime.UtcNow.AddMinutes(-1));
                File.Move(SaveFile + ".other", SaveFile, overwrite: true);
            }
        }
    }

    /// <summary>Where a second whole file doesn't fit, the changes may. A disk that is always full stands in the second one's place.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_nearly_full_disk_keeps_what_it_has_room_for(bool isFullFromTheStart)
    {
        const string full = "/dev/full";
        // Writing to this device fails for lack of space. Where it doesn't exist, there is nothing
        // to test.
        if (!File.Exists(full)) return;
        using (Start()) Preferences.SetRecord("hunt", new Hunt());
        using (var game = Start())
        {
            var hunt = Preferences.Keep<Hunt>("hunt");
            for (var minute = 1; minute <= 25; minute++)
            {
                // The second whole file would be written under this name, and the link sends it to
                // the full device. In one case the first minute is spared, so that one such file
                // can still be made.
                if (minute > 1 || isFullFromTheStart) File.CreateSymbolicLink(SaveFile + ".next", full);
                hunt.foxes = minute;
                for (var frame = 0; frame < 60 * 60; frame++) game.Step();
                // No trouble is reported, because the changes themselves still found room in the
                // file.
                Assert.Equal((false, SaveTrouble.None), (Preferences.Unsaved, Preferences.Trouble));
                File.Copy(SaveFile, SaveFile + ".killed", overwrite: true);
                // Clears the name, as a link can't be created where something exists.
                File.Delete(SaveFile + ".next");
            }
        }
        // Puts back the state before closing, so that the last write on disposal can't help.
        File.Move(SaveFile + ".killed", SaveFile, overwrite: true);
        using (Start()) Assert.Equal("""{"foxes":25,"owls":0}""", Preferences.Text("hunt"));
        Assert.Empty(log);
    }

    [Fact]
    public void Replacing_takes_all_or_nothing()
    {
        using (var game = Start())
        {
            Preferences.Set("gold", 1);
            Preferences.Set("claimed", 1);
            game.Step();
            Assert.Throws<FormatException>(() => Preferences.ReplaceAll(() =>
            {
                Preferences.Set("gold", 5);
                throw new FormatException();
            }));
            // The exception passes through, and both the changed and the missing entry are as
            // before.
            Assert.Equal((1, true), (Preferences.Whole("gold"), Preferences.Has("claimed")));
            Preferences.ReplaceAll(() => Preferences.Set("gold", 7));
        }
        // After success just what the callback has set remains, so "claimed" is gone.
        using (Start()) Assert.Equal((7, false), (Preferences.Whole("gold"), Preferences.Has("claimed")));
    }

    [Fact]
    public void A_game_without_a_file_keeps_them_when_it_starts_again()
    {
        using var game = Headless.Start();
        Preferences.Set("gold", 1);
        game.Run(60);
        var noon = Clock.Utc;
        game.Restart();
        // A restart keeps both the entries and the time in memory.
        Assert.Equal((1, noon), (Preferences.Whole("gold"), Clock.Utc));
        using var other = Headless.Start();
        // Another game without a file begins empty, so nothing is shared between them.
        Assert.False(Preferences.Has("gold"));
    }
}
