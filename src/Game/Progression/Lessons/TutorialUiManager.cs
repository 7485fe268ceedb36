namespace Game;

/// <summary>Shows a lesson step by step: the rest of the screen is dimmed, and answers to nobody.</summary>
public sealed partial class TutorialUiManager : SingletonMonoDontDestroy<TutorialUiManager>
{
    /// <summary>Between two lessons, in seconds.</summary>
    const float Rest = 1;

    /// <summary>No lesson begins any more.</summary>
    public bool isTurnOffTutorial;

    /// <summary>The step has been shown to its end.</summary>
    public bool isShowComplete;

    /// <summary>What the hero is asked to do.</summary>
    public string enableActionName = "";

    public TutorialController? playingTutorial { get; private set; }

    /// <summary>The player knows what he would miss.</summary>
    public bool MaySkip { get; private set; }

    double endedAt = double.NegativeInfinity;
    Routine? teaching;

    /// <summary>A lesson that is gone with its scene is over.</summary>
    public bool isPlaying => playingTutorial.IsAlive();

    /// <summary>The hero waits for the player to press a button. What he learns himself he may do in any order.</summary>
    public bool HoldsHero => isPlaying && !isAboutHero;

    bool isAboutHero;

    /// <summary>He has done it meanwhile: nobody has to ask him any more.</summary>
    readonly HashSet<string> deeds = [];

    public bool IsRested => !isPlaying && Clock.Real > endedAt + Rest;

    public void StartTutorial(TutorialController lesson)
    {
        playingTutorial = lesson;
        isAboutHero = Array.TrueForAll(lesson.steps, static step => step.EnableActionName != "");
        deeds.Clear();
        Restart(ref teaching, Teach(lesson));
    }

    /// <summary>The player has had enough of it.</summary>
    public void OnClickSkipButton()
    {
        if (type != TypeTutorials.NONE) Tracking.LogSkipTutorial(Lesson, $"{number}");
        End(TypeSoundSE.ClickButton);
        // Else the next Enter would do what he doesn't want to hear about.
        if (target != null) Focus.Leave(target);
    }

    /// <summary>Who may skip the lesson does it with the back key.</summary>
    bool TakesBack()
    {
        if (this is not { isPlaying: true, MaySkip: true }) return false;
        OnClickSkipButton();
        return true;
    }

    void EndTutorial() => End(TypeSoundSE.TutorialComplete);

    /// <summary>It never comes again.</summary>
    void End(TypeSoundSE sound)
    {
        if (isPlaying) playingTutorial!.CompleteTutorial();
        SoundManager.Instance.PlayAudioSE(sound);
        Leave();
    }

    /// <summary>Of the step that was shown last.</summary>
    TypeTutorials type => step?.Type ?? TypeTutorials.NONE;

    string Lesson => type == TypeTutorials.TUT_START ? $"{type}_{DataSceneManager.TutorialMap}" : $"{type}";

    void TellComplete()
    {
        if (type != TypeTutorials.NONE) Tracking.LogCompleteTutorial(Lesson, $"{number}");
    }

    static DravikFirebaseTracking Tracking => BaseTracking.Instance.firebase;

    /// <summary>What the lesson is about has gone out of sight: it comes again another time.</summary>
    void BreakOff()
    {
        playingTutorial?.Object.Destroy();
        Leave();
    }

    void Leave()
    {
        teaching?.Stop();
        pressed?.Dispose();
        GoOn();
        playingTutorial = null;
        endedAt = Clock.Real;
        HideTutorial();
        locker.On = false;
        enableActionName = "";
    }
}
