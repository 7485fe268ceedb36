namespace Game;

/// <summary>A lesson: when it may begin, and whether the player knows already what it teaches. It comes once.</summary>
public abstract class TutorialController : Component
{
    const int None = -1;

    public TutorialPoint[] steps = [];

    /// <summary>A tester looks at it: the save hears nothing of that.</summary>
    public bool isTrial;

    protected static TutorialUiManager Overlay => TutorialUiManager.Instance;

    /// <summary>The key of the lesson in the save: its name may never change.</summary>
    public string GetKey() => Object.Name.ToLowerInvariant().Replace(' ', '_');

    public virtual bool IsComplete
    {
        get => Preferences.Whole(GetKey()) == UtilityGame.TRUE;
        set => Preferences.Set(GetKey(), value ? UtilityGame.TRUE : UtilityGame.FALSE);
    }

    /// <summary>The step to show now, or -1. Steps that the player has done by himself are left out.</summary>
    public int Ready(int step)
    {
        while (step + 1 < steps.Length && steps[step].IsPast) step++;
        if (steps[step].IsReady) return step;
        return step + 1 < steps.Length && steps[step + 1] is { IsNamed: true, IsReady: true } ? step + 1 : None;
    }

    protected virtual bool CheckCondition() => true;

    /// <summary>Begins the lesson if its time has come.</summary>
    public void Active()
    {
        if (Overlay is not { isTurnOffTutorial: false, isPlaying: false } || IsComplete || !CheckCondition()) return;
        Overlay.StartTutorial(this);
    }

    /// <summary>Ends the lesson for good, also when the player skips it.</summary>
    public void CompleteTutorial()
    {
        if (!isTrial) IsComplete = true;
        Object.Destroy();
    }
}
