namespace Engine;

/// <summary>The clips of a body kind, or of one figure that adds its own to those of its kind.</summary>
[Asset]
public sealed class ClipSet(string name, ClipSet? like = null)
{
    readonly Dictionary<string, Clip> clips = [];

    public string Name => name;

    public IEnumerable<Clip> Clips => like == null ? clips.Values : like.Clips.Where(c => !clips.ContainsKey(c.Name)).Concat(clips.Values);

    public Clip? Find(string clip) => clips.GetValueOrDefault(clip) ?? like?.Find(clip);

    /// <summary>Bones that swing by themselves, and how much.</summary>
    internal List<(string Bone, float Share)> Loose { get; } = like == null ? [] : [.. like.Loose];

    /// <summary>What is wrong with its file, with file and line; a faulty line is left out.</summary>
    public List<string> Faults { get; } = [];

    internal Dictionary<string, Dictionary<(string Bone, BoneValue Kind), Amount>> Poses { get; } = like == null ? [] : new(like.Poses);

    internal bool Add(Clip clip) => clips.TryAdd(clip.Name, clip);
}
