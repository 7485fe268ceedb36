namespace Game;

/// <summary>A lesson of the main menu. It waits for its moment, and never comes when the player knows already what it teaches.</summary>
public abstract class MenuLesson : TutorialController
{
    const int OldHand = 20;

    /// <summary>The hero's level, from 0.</summary>
    protected static int Level => Hub.HeroLv.Lv;

    protected static bool IsOldHand => Level > OldHand;

    /// <summary>The player has done it without the lesson.</summary>
    protected virtual bool IsKnown => false;

    protected abstract bool IsDue { get; }

    /// <summary>The window in which the lesson begins; usually none.</summary>
    public virtual TypeWindowInMainMenu Window => TypeWindowInMainMenu.None;

    public override bool IsComplete => base.IsComplete || IsKnown;

    protected override bool CheckCondition() =>
        Overlay.IsRested && PopupManager.Instance.IsAllPopupClose() && Navigator.currentWindow == Window
        && !Hub.IsLevelUpDue && IsDue && Ready(0) >= 0;
}
