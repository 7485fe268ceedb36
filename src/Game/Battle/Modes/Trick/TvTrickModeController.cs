namespace Game;

/// <summary>The board above the door: it says what the wheels have drawn, and flashes when one stops.</summary>
public sealed class TvTrickModeController : Component
{
    public const string Effect = "effect";

    public Motion anim = null!;
    public Sound? audioStop;

    public void ActiveEffect()
    {
        anim.Play(Effect);
        SoundManager.Instance.PlayAudioFile(audioStop);
    }
}
