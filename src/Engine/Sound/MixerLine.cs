namespace Engine;

/// <summary>What the device's thread follows of a speaker while it plays.</summary>
sealed class MixerLine
{
    public volatile float Volume = 1;

    /// <summary>Sounds belong to one run; a new run ends them.</summary>
    public volatile int Run;

    public void Cut() => Run++;
}
