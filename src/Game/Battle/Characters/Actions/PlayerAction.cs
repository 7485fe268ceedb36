namespace Game;

/// <summary>One thing that a hero can do. It decides itself whether it may be done now.</summary>
public abstract class PlayerAction(InputHandler input)
{
    protected readonly InputHandler input = input;
    protected readonly PlayerController control = input.control;

    protected PlayerSkeletonController skeleton => control.playerSkeletonController!;

    public abstract void Execute();

    /// <summary>A guided lesson lets only that work which it teaches.</summary>
    protected static bool IsAllowed(string action) =>
        TutorialUiManager.Instance is not { isPlaying: true } lesson || lesson.enableActionName == action;

    /// <summary>Whatever device asked for it.</summary>
    protected void TellLesson(string action)
    {
        if (!control.isEnemy) TutorialUiManager.Instance?.See(action);
    }
}
