namespace Game;

/// <summary>The door before the wheels.</summary>
public sealed class DorTrickModeController : Component
{
    /// <summary>Its states. While a wheel turns, a sign says what for.</summary>
    public const string Rests = "idle_open", Opens = "open", Closes = "close";
    public const string Difficult = "idle_close_difficult", Prize = "idle_close_prize";

    public Motion anim = null!;
    public Sound? audioOpenDor, audioCloseDor;

    public void Open()
    {
        anim.Play(Opens);
        SoundManager.Instance.PlayAudioFile(audioOpenDor);
    }

    public void OpenDifficult() => anim.Play(Difficult);
    public void OpenPrize() => anim.Play(Prize);

    public void Close()
    {
        anim.Play(Closes);
        SoundManager.Instance.PlayAudioFile(audioCloseDor);
    }
}
