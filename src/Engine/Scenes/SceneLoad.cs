namespace Engine;

/// <summary>A scene on its way. Its pictures and sounds come first, as far as anybody sees and hears the game.</summary>
public sealed class SceneLoad : IWaitable
{
    readonly List<Task> fetches = [];

    internal readonly string Name;

    internal SceneLoad(string name) => Name = name;

    /// <summary>The scene has taken over, or another one was asked for meanwhile.</summary>
    public bool IsDone { get; internal set; }

    internal bool IsFetched => fetches.TrueForAll(static fetch => fetch.IsCompleted);

    internal void Fetch(SceneObject template)
    {
        if (Application.Current.IsWatched)
            foreach (var atlas in template.AllBelow<Drawable>(hidden: true).SelectMany(static drawable => drawable.Atlases).Distinct())
                fetches.Add(Task.Run(() => atlas.Image));
        foreach (var speaker in template.AllBelow<Speaker>(hidden: true))
            // A tune takes longer than all pictures, and comes in when it is ready.
            if (speaker.Clip is { } clip && Application.State<Mixer>().Prepare(clip) is { } making && speaker.Bus != Bus.Music) fetches.Add(making);
    }
}
