namespace Game;

/// <summary>A lesson of the main menu. It waits until the player looks in, and is over as soon as he knows what it teaches.</summary>
public abstract class MenuLesson : TutorialController
{
    const int OldHand = 20;

    /// <summary>Of the hero, from 0.</summary>
    protected static int Level => Hub.HeroLv.Lv;

    protected static bool IsOldHand => Level > OldHand;

    /// <summary>The player has done it without being told.</summary>
    protected virtual bool IsKnown => false;

    protected abstract bool IsDue { get; }

    /// <summary>Where it begins; usually no window is open.</summary>
    protected virtual TypeWindowInMainMenu Window => TypeWindowInMainMenu.None;

    public override bool IsComplete => base.IsComplete || IsKnown;

    protected override bool CheckCondition() =>
        Overlay.IsRested && PopupManager.Instance.IsAllPopupClose() && Navigator.currentWindow == Window
        && !Hub.IsLevelUpDue && IsDue && Ready(0) >= 0;
}
