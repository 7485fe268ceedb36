/// <summary>
/// Checks how scenes replace each other: in what order the old tree goes and the new one comes, how
/// a background load waits for its sounds, and what Scenes.Keep saves from the change. Scenes are
/// built in code through Inline. Scribe components note what happens to them, and Told.Lines reads
/// those notes and empties them, so each call covers only what came since the last.
/// </summary>
public class SceneTests
{
    [Fact]
    public void A_change_hides_and_destroys_the_old_tree_before_the_new_one_is_made()
    {
        using var game = Headless.Start(1, new Inline(
            ("Scenes/one", () => new SceneObject("one").With(new Scribe())),
            ("Scenes/two", () => new SceneObject("two").With(new Scribe()))));
        // Written among the Scribes' notes, so that the event's place in the order is checked too.
        Scenes.Loaded.Add(name => Application.State<List<string>>().Add($"loaded {name}"));
        game.Load("one");
        Told.Lines();
        Scenes.Load("nowhere");
        game.Frames(1);
        // Of two loads in one frame the last one counts, and nothing happens before the next
        // frame. An unknown name changes nothing.
        Scenes.Load("one");
        Scenes.Load("two");
        Assert.Equal("", Told.Lines());
        game.Frames(1);
        Assert.Equal("one hidden, one destroyed, two created, two shown, loaded two, two started", Told.Lines());
        Assert.Equal("two", Scenes.Current);
    }

    [Fact]
    public async Task A_scene_in_the_background_waits_for_what_it_plays()
    {
        using var gate = new SemaphoreSlim(0);
        // Each sound needs one release of the gate before its samples are ready.
        Sound Slow(string name) => new(name, 1, () => { gate.Wait(); return new short[2]; });
        Sound[] sounds = [Slow("wind"), Slow("rain")];
        using var game = Headless.Start(1, new Inline(
            ("Scenes/one", () => new SceneObject("one")),
            ("Scenes/two", () => new SceneObject("two").With(new Speaker { Clip = sounds[0] }, new Speaker { Clip = sounds[1] }))));
        game.Load("one");
        Application.State<Mixer>().Mix(new float[2]);
        Assert.True(Scenes.LoadInBackground("nowhere").IsDone);

        var load = Scenes.LoadInBackground("two");
        game.Frames(10);
        Assert.Equal(("one", false), (Scenes.Current, load.IsDone));
        gate.Release();
        // Which of the two got the release is open, so either will do. One ready sound must not be
        // enough.
        await Task.WhenAny(sounds[0].Prepare(), sounds[1].Prepare());
        game.Frames(1);
        Assert.False(load.IsDone);
        gate.Release();
        await Task.WhenAll(sounds[0].Prepare(), sounds[1].Prepare());
        game.Frames(1);
        Assert.Equal(("two", true), (Scenes.Current, load.IsDone));
    }

    [Fact]
    public void Kept_objects_outlive_the_scene()
    {
        using var game = Headless.Start(1, new Inline(
            ("Scenes/one", () => new SceneObject("one", new SceneObject("service").With(new Scribe()))),
            ("Scenes/two", () => new SceneObject("two"))));
        game.Load("one");
        var service = Scenes.Root.Child("service")!;
        Scenes.Keep(service);
        Told.Lines();
        game.Load("two");
        // No note at all: the kept service was neither hidden nor destroyed with its scene.
        Assert.Equal("", Told.Lines());
        Assert.True(service.IsAlive());
        Assert.Same(service.Get<Scribe>(), Scenes.Find<Scribe>());
    }
}
