namespace Engine;

/// <summary>A movement that all figures of a body kind share. Times are in seconds.</summary>
[Asset]
public sealed class Clip(string name, float length, bool loops)
{
    public string Name => name;
    public float Length => length;

    /// <summary>Its last pose flows into its first one.</summary>
    public bool Loops => loops;

    /// <summary>In order of time.</summary>
    public IReadOnlyList<Mark> Marks => marks;
    readonly List<Mark> marks = [];

    /// <summary>The bones that it moves.</summary>
    public IEnumerable<string> Bones => Lines.Select(line => line.Bone).Where(bone => bone != PoseValues.Root).Distinct();

    internal List<Line> Lines { get; } = [];

    internal void Add(Mark mark) => marks.Insert(marks.FindLastIndex(m => m.Time <= mark.Time) + 1, mark);

    internal void Add(string bone, BoneValue kind, Key key)
    {
        var line = Lines.Find(l => l.Bone == bone && l.Kind == kind);
        if (line == null) Lines.Add(line = new(bone, kind, []));
        line.Keys.RemoveAll(k => k.Time == key.Time);
        line.Keys.Insert(line.Keys.FindLastIndex(k => k.Time < key.Time) + 1, key);
    }

    /// <summary>Everything that one value of one bone does.</summary>
    internal sealed record Line(string Bone, BoneValue Kind, List<Key> Keys);
}

/// <summary>A named moment of a clip: a shot, a step, a sound.</summary>
public readonly record struct Mark(float Time, string Name);

/// <param name="Drawn">Counted from how the figure is drawn.</param>
readonly record struct Amount(float Value, bool Drawn = false);

/// <param name="Ease">How it is reached.</param>
readonly record struct Key(float Time, Amount Amount, Ease Ease);

/// <summary>What a clip can change on a bone. Stretch makes it taller and thinner by the same share.</summary>
enum BoneValue { Turn, X, Y, Size, Stretch, Alpha }

/// <summary>In starts slowly, Out ends slowly, Back shoots past its goal and returns, Step waits and jumps.</summary>
enum Ease { Smooth, Linear, In, Out, Back, Step }
