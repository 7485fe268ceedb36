/// <summary>Objects by path, written where the test needs them.</summary>
class Inline(params (string Path, Func<SceneObject> Build)[] objects) : IAssetSource
{
    public IEnumerable<string> Paths => objects.Select(o => o.Path);

    public object? Load(string path, Type type) =>
        type == typeof(SceneObject) ? Array.Find(objects, o => o.Path == path).Build?.Invoke() : null;

    /// <summary>A game whose only scene holds these objects.</summary>
    public static Headless Scene(params SceneObject[] objects)
    {
        var game = Headless.Start(1, new Inline(("Scenes/test", () => new SceneObject("test", objects))));
        game.Load("test");
        return game;
    }
}

/// <summary>Writes down what happens to it.</summary>
class Scribe : Component
{
    public Action<Scribe>? WhenShown;

    protected void Say(string what) => Application.State<List<string>>().Add($"{Name} {what}");
    protected override void OnCreated() => Say("created");
    protected override void OnShown() { Say("shown"); WhenShown?.Invoke(this); }
    protected override void OnStarted() => Say("started");
    protected override void OnHidden() => Say("hidden");
    protected override void OnDestroyed() => Say("destroyed");
}

static class Told
{
    /// <summary>What was written since the last call, in one line.</summary>
    public static string Lines()
    {
        var lines = Application.State<List<string>>();
        var text = string.Join(", ", lines);
        lines.Clear();
        return text;
    }
}
