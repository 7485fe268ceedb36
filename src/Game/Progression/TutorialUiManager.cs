namespace Game;

/// Leads new players through their first steps.
public class TutorialUiManager : SingletonMonoDontDestroy<TutorialUiManager>
{
    /// A lesson is on screen, and has been shown to its end.
    public bool isPlaying, isShowComplete;

    /// The one thing that the hero may do meanwhile.
    public string enableActionName = "";

    /// Told when the player skips the running step.
    public readonly Notice Skipped = new();

    public void OnClickSkipButton()
    {
        isPlaying = false;
        SoundManager.Instance.PlayAudioSE(TypeSoundSE.ClickButton);
        Skipped.Send();
    }
}
