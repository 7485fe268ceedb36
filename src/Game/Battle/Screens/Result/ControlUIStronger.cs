namespace Game;

/// <summary>What a beaten hero could raise before he comes back, each with the way there.</summary>
public class ControlUIStronger : Component
{
    /// <summary>Who has ten skills on this level has little left to learn.</summary>
    const int Skills = 10, HighSkill = 9;

    public SceneObject skill = null!, upgrade = null!, accessory = null!;

    protected override void OnShown() => InitStronger();

    public void InitStronger()
    {
        accessory.On = ModeManager.Instance.CanUnlockAccessory;
        var slot = GameManager.Instance.GetDataCreatePlayerInfo();
        upgrade.On = Math.Min(Math.Min(slot.LvWeapon, slot.LvArmor), Math.Min(slot.LvRing, slot.LvVong)) < UtilityGame.MAX_EQUIPMENT_LEVEL;
        skill.On = CanLearn(DataSceneManager.Instance.dataPlayer.sl);
    }

    /// <param name="worn">The place of each skill, then its level.</param>
    public static bool CanLearn(List<int> worn) => worn.Count < 2 * Skills || worn.Where((_, i) => i % 2 == 1).Any(level => level < HighSkill);

    public void OnClickUpgrade() => ManagerModeBase.Instance.LeaveFor(TypeEventScene.OpenUpdateChar);
    public void OnClickSkill() => ManagerModeBase.Instance.LeaveFor(TypeEventScene.OpenUpgradeSkill);
    public void OnClickAccessory() => ManagerModeBase.Instance.LeaveFor(TypeEventScene.OpenAccessories);
}
