using static Game.UtilityGame;

namespace Game;

/// <summary>Skills are raised for gold or soul, and taken back for soul.</summary>
public sealed partial class ControlUISKillUpPlayer
{
    public void UpdateSkillWithGold() => CheckUpgradeSkill(TypeResourcesValue.Gold);
    public void UpdateSkillWithGem() => CheckUpgradeSkill(TypeResourcesValue.Soul);

    /// <summary>Who can't pay hears where to get more.</summary>
    void CheckUpgradeSkill(TypeResourcesValue currency)
    {
        var skill = Selected;
        if (skill.CheckResourceUpdate(TypeResources.Resources, (int)currency)) controlTreeSkill.CheckFirstBrandPoint(skill.SkillIndex, () => skill.Raise(currency));
        else PopupManager.Instance.OpenBuyItems(TypeResources.Resources, (int)currency, skill.GetPriceUpgrade(TypeResources.Resources, (int)currency));
    }

    public void ClickResetSkill()
    {
        var (popups, skill) = (PopupManager.Instance, Selected);
        if (ResourcesUtil.Instance.Has(TypeResourcesValue.Soul, skill.ResetPrice))
            popups.OpenNotification(Format(NotificationRemoveSkill, SoulSymbol, ConvertKMT(skill.ResetPrice)), () => Reset(skill));
        else popups.OpenBuyItems(TypeResources.Resources, (int)TypeResourcesValue.Soul, skill.ResetPrice);
    }

    static void Reset(SkillPlayer skill)
    {
        if (skill.Reset() is { } gold) PopupManager.Instance.OpenNotification(Format(NotificationRemoveSkillSuccess, ConvertKMT(gold), GoldSymbol));
    }
}
