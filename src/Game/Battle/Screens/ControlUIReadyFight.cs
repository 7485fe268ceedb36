namespace Game;

/// <summary>Opens a duel: "Ready?", then "Fight!", and the music comes back.</summary>
public class ControlUIReadyFight : Component
{
    /// <summary>The state that plays the banner. It calls `Fight` on its way and `Finish` at its end.</summary>
    public const string Ready = "Ready";

    const float UntilMusic = 1;

    public Motion banner = null!;

    /// <summary>Runs once, when the banner is gone.</summary>
    public Action? onFinishAnim;

    public void PlayReadyFight()
    {
        Object.On = true;
        banner.Play(Ready);
        SoundManager.Instance.PlayAudioSE(TypeSoundSE.PVPReady);
    }

    public void Fight()
    {
        SoundManager.Instance.PlayAudioSE(TypeSoundSE.PVPFight);
        if (!ManagerStateCamera.IsNull) ManagerStateCamera.Instance.AttackShake();
        After(UntilMusic, EnableAudioBG);
    }

    static void EnableAudioBG() => SoundManager.Instance?.SetCurrentVolume();

    /// <summary>The music comes back, too, when the player leaves before the fight.</summary>
    protected override void OnDestroyed() => EnableAudioBG();

    public void Finish()
    {
        Object.On = false;
        var then = onFinishAnim;
        onFinishAnim = null;
        then?.Invoke();
    }
}
