namespace Game;

/// <summary>Coins that are taken one after another ring higher and higher.</summary>
sealed class PickupChime
{
    const float Pause = 0.8f;

    /// <summary>In half tones: they suit the tunes of all lands.</summary>
    static ReadOnlySpan<int> Steps => [0, 2, 5, 7, 10, 12, 14, 17];

    int step;
    double last = double.NegativeInfinity;

    public void Play(Sound? sound)
    {
        step = Clock.Game - last > Pause ? 0 : Math.Min(step + 1, Steps.Length - 1);
        last = Clock.Game;
        SoundManager.Instance.PlayAudioFile(sound, Steps[step]);
    }
}
