namespace Game;

/// <summary>What the hero could raise, each with the way there. A dot marks what the player can pay now, and will feel.</summary>
public class ControlUIStronger : Component
{
    /// <summary>Who has ten skills on this level has little left to learn.</summary>
    const int Skills = 10, HighSkill = 9;

    public SceneObject skill = null!, upgrade = null!, accessory = null!, bags = null!, notiSkill = null!, notiUpdate = null!;

    HeroGrowth growth = null!;

    protected override void OnCreated()
    {
        foreach (var change in (EventID[])[EventID.ChangeGold, EventID.ChangeSoul, EventID.LevelUp])
            this.When(change, () =>
            {
                if (Shown) InitStronger();
            });
    }

    protected override void OnShown()
    {
        growth = new();
        InitStronger();
    }

    public void InitStronger()
    {
        var slot = Hub.GetDataCreatePlayerInfo();
        notiUpdate.On = DefeatAdvice.IsGearFelt(growth);
        notiSkill.On = growth.CanRaiseSkill;
        upgrade.On = Math.Min(Math.Min(slot.LvWeapon, slot.LvArmor), Math.Min(slot.LvRing, slot.LvVong)) < UtilityGame.MAX_EQUIPMENT_LEVEL;
        skill.On = CanLearn(DataSceneManager.Instance.dataPlayer.sl);
        bags.On = Hub.dataCreatePlayer?.Inventory.isFullMaterial == true;
        accessory.On = !bags.On && ModeManager.Instance.CanUnlockAccessory;
    }

    /// <param name="worn">The place of each skill, then its level.</param>
    public static bool CanLearn(List<int> worn) =>
        worn.Count < 2 * Skills || worn.Where((_, i) => i % 2 == 1).Any(level => level < HighSkill);

    public void OnClickUpgrade() => ManagerModeBase.Instance.LeaveFor(TypeEventScene.OpenUpdateChar);
    public void OnClickSkill() => ManagerModeBase.Instance.LeaveFor(TypeEventScene.OpenUpgradeSkill);
    public void OnClickBags() => ManagerModeBase.Instance.LeaveFor(TypeEventScene.OpenBags);
    public void OnClickAccessory() => ManagerModeBase.Instance.LeaveFor(TypeEventScene.OpenAccessories);
}
