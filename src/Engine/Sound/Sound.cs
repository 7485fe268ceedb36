namespace Engine;

/// A clip: stereo samples that are made on first use, in the background, and then kept.
[Asset]
public sealed class Sound(string name, float length, Func<short[]> render)
{
    public const int Rate = 48000;

    readonly Lazy<Task<short[]>> rendering = new(() => Task.Run(render));

    public string Name => name;

    /// In seconds; known before there are any samples.
    public float Length => length;

    /// Starts making the samples, so that the first play needn't wait for them.
    public Task<short[]> Prepare() => rendering.Value;

    /// Left and right in turn, or nothing while they are still being made.
    internal short[]? Samples => Prepare() is { IsCompletedSuccessfully: true } done ? done.Result : null;

    public override string ToString() => name;
}
