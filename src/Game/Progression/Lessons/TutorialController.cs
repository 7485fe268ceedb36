namespace Game;

/// <summary>A lesson: when it may begin, and whether the player knows already what it teaches. It comes once.</summary>
public abstract class TutorialController : Component
{
    public TutorialPoint[] steps = [];

    protected static GameManager Hub => GameManager.Instance;
    protected static TutorialUiManager Overlay => TutorialUiManager.Instance;

    /// <summary>Stays on players' disks: a lesson keeps its name for good.</summary>
    public string GetKey() => Object.Name.ToLowerInvariant().Replace(' ', '_');

    public virtual bool IsComplete
    {
        get => Preferences.Whole(GetKey()) == UtilityGame.TRUE;
        set => Preferences.Set(GetKey(), value ? UtilityGame.TRUE : UtilityGame.FALSE);
    }

    /// <summary>The player has done this step by himself.</summary>
    public bool IsFurther(int step) =>
        step + 1 < steps.Length && (steps[step].IsPast || steps[step + 1] is { IsNamed: true, IsReady: true });

    protected virtual bool CheckCondition() => true;

    /// <summary>Begins, if it is time for it.</summary>
    public void Active()
    {
        if (Overlay is not { isTurnOffTutorial: false, isPlaying: false } || IsComplete || !CheckCondition()) return;
        Overlay.StartTutorial(this);
    }

    /// <summary>At its end, and when the player wants no more of it.</summary>
    public void CompleteTutorial()
    {
        IsComplete = true;
        Object.Destroy();
    }
}
