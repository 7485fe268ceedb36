public sealed class PreferencesTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("preferences").FullName;
    readonly List<string> log = [];
    string Path => System.IO.Path.Combine(folder, "saves", "store");

    public void Dispose() => Directory.Delete(folder, recursive: true);

    Preferences Open() => new(Path, log.Add);

    [Fact]
    public void Entries_are_found_again_under_their_kind()
    {
        using (var store = Open())
        {
            store.Set("name", "Ann😀"[..4]);
            store.Set("gold", int.MinValue);
            store.Set("volume", 0.1f);
            store.Set("gone", 1);
            store.Flush();
            store.Delete("gone");
        }
        using var again = Open();
        Assert.StartsWith("Ann", again.Text("name"));
        Assert.Equal((int.MinValue, 0.1f, "none", 5), (again.Whole("gold"), again.Real("volume"), again.Text("gold", "none"), again.Whole("volume", 5)));
        Assert.False(again.Has("gone"));
        Assert.False(again.Has("volume "));
        Assert.Empty(log);
    }

    [Fact]
    public void A_killed_game_finds_a_whole_frame_wherever_the_file_ends()
    {
        using (var store = Open())
            for (var frame = 1; frame <= 4; frame++)
            {
                store.Set("device", frame);
                store.Set("account", new string('x', frame));
                store.Flush();
            }
        var whole = File.ReadAllBytes(Path);
        var last = 4;
        for (var length = whole.Length; length > 0; length--)
        {
            File.WriteAllBytes(Path, whole[..length]);
            using var store = Open();
            var frame = store.Whole("device");
            Assert.Equal(frame, store.Text("account").Length);
            Assert.InRange(frame, last - 1, last);
            last = frame;
        }
        Assert.Equal(0, last);
    }

    [Fact]
    public void A_damaged_file_is_set_aside_and_the_previous_one_used()
    {
        File.WriteAllText(Directory.CreateDirectory(System.IO.Path.GetDirectoryName(Path)!).FullName + "/store", "");
        using (var store = Open())
        {
            store.Set("gold", 1);
            store.Flush();
        }
        File.Copy(Path, Path + ".previous");
        var damage = File.ReadAllBytes(Path);
        damage[10] ^= 1;
        File.WriteAllBytes(Path, damage);
        log.Clear();

        using (var store = Open())
        {
            Assert.Equal(1, store.Whole("gold"));
            store.Set("gold", 2);
        }
        Assert.Single(log);
        Assert.Contains(Directory.GetFiles(folder, "*.damaged-*", SearchOption.AllDirectories), name => File.ReadAllBytes(name).SequenceEqual(damage));
        using var again = Open();
        Assert.Equal(2, again.Whole("gold"));
        Assert.Single(log);
    }

    [Fact]
    public void A_long_file_is_replaced_and_the_old_one_kept()
    {
        var random = new Random(1);
        var text = "";
        using (var store = Open())
            for (var frame = 0; frame < 100; frame++)
            {
                text = new string((char)random.Next('a', 'z'), 100_000) + frame;
                store.Set("account", text);
                store.Flush();
            }
        Assert.InRange(new FileInfo(Path).Length, 100_000, 5_000_000);
        using (var store = Open()) Assert.Equal(text, store.Text("account"));

        File.Delete(Path);
        using (var store = Open()) Assert.Equal(100_002, store.Text("account").Length);
    }

    [Fact]
    public void What_cannot_be_written_waits_for_the_next_change()
    {
        var inTheWay = System.IO.Path.GetDirectoryName(Path)!;
        File.WriteAllText(inTheWay, "");
        using (var store = Open())
        {
            for (var gold = 1; gold < 4; gold++)
            {
                store.Set("gold", gold);
                store.Flush();
            }
            Assert.Single(log);
            File.Delete(inTheWay);
            store.Flush();
            Assert.False(File.Exists(Path));
            store.Set("soul", 9);
            store.Flush();
            Assert.Throws<IOException>(Open);
        }
        using var again = Open();
        Assert.Equal((3, 9), (again.Whole("gold"), again.Whole("soul")));
    }

    [Fact]
    public void Replacing_leaves_nothing_of_the_old_entries()
    {
        var restored = new Preferences();
        restored.Set("gold", 7);
        using (var store = Open())
        {
            store.Set("gold", 1);
            store.Set("claimed", 1);
            store.Flush();
            store.ReplaceAll(restored);
        }
        using var again = Open();
        Assert.Equal((7, false), (again.Whole("gold"), again.Has("claimed")));
        Assert.Equal(7, new Preferences(restored).Whole("gold"));
    }
}
