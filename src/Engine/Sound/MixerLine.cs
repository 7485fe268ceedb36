namespace Engine;

/// What the device's thread follows of a speaker while it plays.
sealed class MixerLine
{
    public volatile float Volume = 1;

    /// Sounds belong to one run; a new run ends them.
    public volatile int Run;

    public void Cut() => Run++;
}
