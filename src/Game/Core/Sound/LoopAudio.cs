namespace Game;

/// Plays the speaker on its object again and again, with pauses.
public sealed class LoopAudio : Component
{
    public float timeLoop = 5;

    protected override void OnStarted()
    {
        if (Get<Speaker>() is { } speaker) Every(timeLoop, timeLoop, speaker.Play);
    }
}
