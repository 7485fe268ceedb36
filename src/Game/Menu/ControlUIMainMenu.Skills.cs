namespace Game;

public sealed partial class ControlUIMainMenu
{
    /// <summary>Tells whoever lost his skills to a broken chain, and leads him to the tree. The gold is his already.</summary>
    public void UpdateInfoSkillInvalid()
    {
        var hub = GameManager.Instance;
        if (!hub.isResetSkill) return;
        hub.isResetSkill = false;
        hub.goldRefund = 0;
        PopupManager.Instance.OpenNotification(UtilityGame.NotificationSorryBranch,
            actionClose: () => controllerPanel.OpenPopupAndKeepParent(TypeWindowInMainMenu.Skill));
    }
}
