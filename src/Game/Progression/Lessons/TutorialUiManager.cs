namespace Game;

/// <summary>Shows a lesson step by step: the rest of the screen is dimmed, and answers to nobody.</summary>
public sealed partial class TutorialUiManager : SingletonMonoDontDestroy<TutorialUiManager>
{
    /// <summary>Real seconds between two lessons.</summary>
    const float Rest = 1;

    /// <summary>Real seconds in which the player sees that a lesson has come.</summary>
    const float Glance = 0.5f;

    /// <summary>Real seconds that he then needs to read its sentence.</summary>
    const float Reading = 1.5f;

    /// <summary>Switches all lessons off.</summary>
    public bool isTurnOffTutorial;

    /// <summary>The step is fully shown.</summary>
    public bool isShowComplete;

    /// <summary>The control that the hero has to use.</summary>
    public string enableActionName = "";

    public TutorialController? playingTutorial { get; private set; }

    /// <summary>The present lesson can be skipped.</summary>
    public bool MaySkip { get; private set; }

    /// <summary>Those that the player has left before he can have read them. The second time he means it.</summary>
    readonly HashSet<string> unread = [];

    double endedAt = double.NegativeInfinity, seenAt;
    Routine? teaching;

    /// <summary>A lesson that is gone with its scene is over.</summary>
    public bool isPlaying => playingTutorial.IsAlive();

    /// <summary>The hero stands still until the player has pressed a button. Lessons about the hero himself leave him free.</summary>
    public bool HoldsHero => isPlaying && !isAboutHero;

    bool isAboutHero;

    /// <summary>What the hero has done since the lesson began: it needn't be asked for any more.</summary>
    readonly HashSet<string> deeds = [];

    public bool IsRested => !isPlaying && Clock.Real > endedAt + Rest;

    public void StartTutorial(TutorialController lesson)
    {
        playingTutorial = lesson;
        isAboutHero = Array.TrueForAll(lesson.steps, static step => step.IsOfFight);
        deeds.Clear();
        seenAt = double.PositiveInfinity;
        Restart(ref teaching, Teach(lesson));
    }

    /// <summary>The player has had enough of it.</summary>
    public void OnClickSkipButton()
    {
        if (type != TypeTutorials.NONE) Tracking.LogSkipTutorial(Lesson, $"{number}");
        End(TypeSoundSE.ClickButton);
        LeaveTarget();
    }

    /// <summary>Else the next Enter would press the button of the skipped lesson.</summary>
    void LeaveTarget()
    {
        if (target != null) Focus.Leave(target);
    }

    /// <summary>The back key skips the lesson, unless it was pressed for what was there before. Whoever can't have read it yet is taught once more.</summary>
    bool TakesBack()
    {
        if (this is not { isPlaying: true, MaySkip: true } || Waits) return false;
        // Lessons about the hero stay, under the window of the pause: the fight that they belong to comes only once.
        if (isAboutHero && Clock.Real < seenAt + Reading) return false;
        if (Clock.Real >= seenAt)
        {
            if (Clock.Real >= seenAt + Reading || !textBox.Object.On || playingTutorial!.isTrial || !unread.Add(playingTutorial.GetKey())) OnClickSkipButton();
            else
            {
                BreakOff();
                LeaveTarget();
            }
        }
        else if (!locker.On)
        {
            // A remark holds nobody: it comes again when he does.
            Leave();
            return false;
        }
        return true;
    }

    void EndTutorial() => End(TypeSoundSE.TutorialComplete);

    /// <summary>Ends the lesson for good.</summary>
    void End(TypeSoundSE sound)
    {
        if (isPlaying) playingTutorial!.CompleteTutorial();
        SoundManager.Instance.PlayAudioSE(sound);
        Leave();
    }

    /// <summary>The name of the last shown step for analytics.</summary>
    TypeTutorials type => step?.Type ?? TypeTutorials.NONE;

    string Lesson => type == TypeTutorials.TUT_START ? $"{type}_{DataSceneManager.TutorialMap}" : $"{type}";

    void TellComplete()
    {
        if (type != TypeTutorials.NONE) Tracking.LogCompleteTutorial(Lesson, $"{number}");
    }

    static DravikFirebaseTracking Tracking => BaseTracking.Instance.firebase;

    /// <summary>The button is gone: the lesson comes again another time.</summary>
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
