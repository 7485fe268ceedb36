namespace Game;

/// <summary>Plays the speaker on its object again and again, with pauses. Nothing uses it yet.</summary>
public sealed class LoopAudio : Component
{
    public float timeLoop = 5;

    protected override void OnShown()
    {
        Cancel(Play);
        Every(timeLoop, timeLoop, Play);
    }

    void Play() => Get<Speaker>()?.Play();
}
