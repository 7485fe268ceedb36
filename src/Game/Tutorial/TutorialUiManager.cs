namespace Game;

/// The guided lessons.
public partial class TutorialUiManager : SingletonMonoDontDestroy<TutorialUiManager>
{
    /// A lesson is on the screen, and has been shown to its end.
    public bool isPlaying, isShowComplete;

    /// The one thing that the hero may do meanwhile.
    public string enableActionName = "";
}
