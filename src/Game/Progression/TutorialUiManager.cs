namespace Game;

/// <summary>Leads new players through their first steps.</summary>
public class TutorialUiManager : SingletonMonoDontDestroy<TutorialUiManager>
{
    /// <summary>A lesson is on screen, and has been shown to its end.</summary>
    public bool isPlaying, isShowComplete;

    /// <summary>The one thing that the hero may do meanwhile.</summary>
    public string enableActionName = "";

    /// <summary>Told when the player skips the running step.</summary>
    public readonly Notice Skipped = new();

    public void OnClickSkipButton()
    {
        isPlaying = false;
        SoundManager.Instance.PlayAudioSE(TypeSoundSE.ClickButton);
        Skipped.Send();
    }
}
