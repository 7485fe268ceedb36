namespace Engine;

/// <summary>The running scene and the change to the next one.</summary>
public sealed class Scenes
{
    readonly SceneObject kept = new("Kept");
    SceneObject? root;
    SceneLoad? coming;
    double since;

    static Scenes Now => Application.State<Scenes>();

    public Scenes() => kept.Joined();

    /// <summary>Name of the running scene, "" before the first.</summary>
    public static string Current { get => Now.current; }
    string current = "";

    /// <summary>The tree of the running scene.</summary>
    public static SceneObject Root => Now.root ?? Now.kept;

    /// <summary>What stays for the rest of the run.</summary>
    public static SceneObject KeptRoot => Now.kept;

    /// <summary>Real seconds since it loaded.</summary>
    public static double Age => Clock.Real - Now.since;

    /// <summary>Told with the scene's name when its tree stands, before anything in it has started.</summary>
    public static Notice<string> Loaded => Now.loaded;
    readonly Notice<string> loaded = new();

    /// <summary>Returns at once; the change comes with the next frame. The last request wins, an unknown name changes nothing.</summary>
    public static void Load(string name) => Ask(name);

    /// <summary>Begins to fetch what the scene shows and plays, for a change that comes later.</summary>
    public static void Fetch(string name)
    {
        if (TemplateOf(name) is { } template) Fetch(template);
    }

    /// <summary>The same for what the scene will take in when it begins.</summary>
    public static void Fetch(SceneObject template) => new SceneLoad(template.Name).Fetch(template);

    /// <summary>Fetches what the scene shows and plays first, then changes to it.</summary>
    public static SceneLoad LoadInBackground(string name)
    {
        var load = Ask(name);
        if (!load.IsDone) load.Fetch(TemplateOf(name)!);
        return load;
    }

    static SceneLoad Ask(string name)
    {
        if (TemplateOf(name) == null)
        {
            Log.Warning($"There is no scene \"{name}\".");
            return new(name) { IsDone = true };
        }
        Now.coming?.IsDone = true;
        return Now.coming = new(name);
    }

    /// <summary>Takes an object out of the scene for the rest of the run.</summary>
    public static void Keep(SceneObject target) => target.MoveTo(Now.kept);

    public static T? Find<T>(bool hidden = false) where T : class =>
        Now.root?.Below<T>(hidden) ?? Now.kept.Below<T>(hidden);

    public static List<T> FindAll<T>(bool hidden = false) where T : class
    {
        var found = new List<T>();
        Now.root?.Collect(found, hidden);
        Now.kept.Collect(found, hidden);
        return found;
    }

    static SceneObject? TemplateOf(string name) => Assets.Get<SceneObject>("Scenes/" + name);

    internal void ChangeIfDue()
    {
        if (coming is not { IsFetched: true } load) return;
        coming = null;
        root?.Destroy();
        if (Application.Current.IsWatched) Application.State<Renderer>().EndScene();
        current = load.Name;
        since = Clock.Real;
        root = Copying.Of(TemplateOf(current)!);
        root.Joined();
        Application.Current.IsNewScene = true;
        loaded.Send(current);
        load.IsDone = true;
    }

    internal void EndAll()
    {
        root?.Destroy();
        kept.Destroy();
    }
}
