namespace Game;

/// Leads new players through their first steps.
public partial class TutorialUiManager : SingletonMonoDontDestroy<TutorialUiManager>
{
    /// A step is on screen.
    public bool isPlaying;

    /// Told when the player skips the running step.
    public readonly Notice Skipped = new();

    public void OnClickSkipButton()
    {
        isPlaying = false;
        SoundManager.Instance.PlayAudioSE(TypeSoundSE.ClickButton);
        Skipped.Send();
    }
}
