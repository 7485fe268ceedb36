namespace Game;

public sealed partial class ControlUIMainMenu
{
    /// <summary>Says that the skills were reset because their chain was broken, and leads to the tree. The gold was refunded already.</summary>
    public void UpdateInfoSkillInvalid()
    {
        var hub = Hub;
        if (!hub.isResetSkill) return;
        hub.isResetSkill = false;
        hub.goldRefund = 0;
        PopupManager.Instance.OpenNotification(UtilityGame.NotificationSorryBranch,
            actionClose: () => Navigator.OpenPopupAndKeepParent(TypeWindowInMainMenu.Skill));
    }
}
