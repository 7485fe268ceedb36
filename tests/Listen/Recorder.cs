/// <summary>Plays a game without a window, and keeps what its speakers would sound like.</summary>
sealed class Recorder
{
    const int Channels = 2;

    /// <summary>How far the mixer turns down before anybody calls it work: a tenth of a decibel.</summary>
    const float AtWork = 0.99f;

    readonly Headless game;
    readonly bool onlyMusic;
    readonly float[] part = new float[Channels * (int)Math.Round(Sound.Rate * Clock.Step)];
    readonly List<short> samples = [];
    int frames, busyFrames;
    float calmest = 1;

    public Recorder(Headless game, bool onlyMusic)
    {
        (this.game, this.onlyMusic) = (game, onlyMusic);
        Frame();
        Clear();
    }

    public void Run(double seconds)
    {
        for (var left = seconds; left > 0; left -= Clock.Step) Frame();
    }

    public void Until(Func<bool> test, double seconds = 200)
    {
        for (var left = seconds; !test(); left -= Clock.Step)
        {
            if (left <= 0) throw new TimeoutException($"Nothing came of it within {seconds} s.");
            Frame();
        }
    }

    /// <summary>What comes now is another piece.</summary>
    public void Clear()
    {
        samples.Clear();
        (frames, busyFrames, calmest) = (0, 0, 1);
    }

    public Recording Take(string name)
    {
        var recording = new Recording(name, [.. samples], (float)busyFrames / Math.Max(frames, 1), calmest);
        Clear();
        return recording;
    }

    void Frame()
    {
        game.Frames(1);
        // Here a minute passes in a second, and a tune would come late.
        SoundManager.Instance.audioPlayBgm.Clip?.Prepare().Wait();
        var mixer = Application.State<Mixer>();
        if (onlyMusic) mixer["audioSE"] = SoundManager.Instance.minVolume;
        mixer.Mix(part);
        foreach (var sample in part) samples.Add((short)(sample * short.MaxValue));
        frames++;
        if (mixer.Calm < AtWork) busyFrames++;
        calmest = Math.Min(calmest, mixer.Calm);
    }
}
