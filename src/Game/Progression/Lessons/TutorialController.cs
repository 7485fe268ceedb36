namespace Game;

/// <summary>A lesson: when it may begin, and whether the player knows already what it teaches. It comes once.</summary>
public abstract class TutorialController : Component
{
    const int None = -1;

    public TutorialPoint[] steps = [];

    protected static TutorialUiManager Overlay => TutorialUiManager.Instance;

    /// <summary>Stays on players' disks: a lesson keeps its name for good.</summary>
    public string GetKey() => Object.Name.ToLowerInvariant().Replace(' ', '_');

    public virtual bool IsComplete
    {
        get => Preferences.Whole(GetKey()) == UtilityGame.TRUE;
        set => Preferences.Set(GetKey(), value ? UtilityGame.TRUE : UtilityGame.FALSE);
    }

    /// <summary>The step that can be shown now; -1 while there is none. The player may have done some by himself.</summary>
    public int Ready(int step)
    {
        while (step + 1 < steps.Length && steps[step].IsPast) step++;
        if (steps[step].IsReady) return step;
        return step + 1 < steps.Length && steps[step + 1] is { IsNamed: true, IsReady: true } ? step + 1 : None;
    }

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
