public class SceneTests
{
    [Fact]
    public void A_change_hides_and_destroys_the_old_tree_before_the_new_one_is_made()
    {
        using var game = Headless.Start(1, new Inline(
            ("Scenes/one", () => new SceneObject("one").With(new Scribe())),
            ("Scenes/two", () => new SceneObject("two").With(new Scribe()))));
        Scenes.Loaded.Add(name => Application.State<List<string>>().Add($"loaded {name}"));
        game.Load("one");
        Told.Lines();
        Scenes.Load("nowhere");
        game.Frames(1);
        Scenes.Load("one");
        Scenes.Load("two");
        Assert.Equal("", Told.Lines());
        game.Frames(1);
        Assert.Equal("one hidden, one destroyed, two created, two shown, loaded two, two started", Told.Lines());
        Assert.Equal("two", Scenes.Current);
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
        Assert.Equal("", Told.Lines());
        Assert.True(service.IsAlive());
        Assert.Same(service.Get<Scribe>(), Scenes.Find<Scribe>());
    }
}
