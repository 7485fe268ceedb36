namespace Engine;

/// <summary>A clip: stereo samples that are made on first use, in the background, and then kept.</summary>
[Asset]
public sealed class Sound(string name, float length, Func<short[]> render)
{
    public const int Rate = 48000;

    readonly Lock making = new();
    Task<short[]>? made;

    public string Name => name;

    /// <summary>In seconds; known before there are any samples.</summary>
    public float Length => length;

    /// <summary>Each play is higher or lower by up to so many hundredths, and a little softer.</summary>
    public float Vary { get; init; }

    /// <summary>The same, played a little otherwise. Each play draws one of them or itself.</summary>
    public IReadOnlyList<Sound> OtherTakes { get; init; } = [];

    /// <summary>By how many decibels the music makes way.</summary>
    public float Hush { get; init; }

    /// <summary>Starts making the samples, so that the first play needn't wait for them.</summary>
    public Task<short[]> Prepare()
    {
        lock (making) return made ??= Task.Run(render);
    }

    /// <summary>Gives the memory back; the next play makes the samples again.</summary>
    internal void Forget()
    {
        lock (making) made = null;
    }

    /// <summary>Left and right in turn, or nothing while they are still being made.</summary>
    internal short[]? Samples => Prepare() is { IsCompletedSuccessfully: true } done ? done.Result : null;

    internal Sound Take()
    {
        var drawn = Random.Shared.Next(OtherTakes.Count + 1);
        // Nobody waits for a second take that is still being made.
        return drawn > 0 && OtherTakes[drawn - 1] is { Samples: not null } other ? other : this;
    }

    public override string ToString() => name;
}
