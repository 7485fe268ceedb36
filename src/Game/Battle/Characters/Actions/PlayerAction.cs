namespace Game;

/// <summary>One thing that a hero can do. It decides itself whether it may be done now.</summary>
public abstract class PlayerAction(InputHandler input)
{
    protected readonly InputHandler input = input;
    protected readonly PlayerController control = input.control;

    protected PlayerSkeletonController skeleton => control.playerSkeletonController!;

    public abstract void Execute();

    protected static bool IsAllowed => TutorialUiManager.Instance is not { HoldsHero: true };

    /// <summary>Whatever device asked for it.</summary>
    protected void TellLesson(string action, bool isMeant = true)
    {
        if (!control.isEnemy) TutorialUiManager.Instance?.See(action, isMeant);
    }
}
