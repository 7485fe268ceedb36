/*
 * Sends a hero at the top level, with all four pieces of gear at their limit, back to level 0 and
 * raises its rebirthLevel; isTest skips these conditions.
 */
using static Game.UtilityGame;

namespace Game;

/// <summary>A hero at its limits may begin again, and is stronger for it.</summary>
public partial class GameManager
{
    public bool CanRebirth() =>
        currentDataPlayer is { Level: MAX_HERO_LEVEL } hero && Gear(hero).All(item => item.level == MAX_EQUIPMENT_LEVEL);

    public bool Rebirth()
    {
        if (currentDataPlayer is not { } hero || !CanRebirth() && !isTest) return false;
        HeroLv.SetLevel(0);
        HeroLv.UnlockAll = true;
        hero.rebirthLevel++;
        // Level 0 counts as 0 + 1 = 1 here, so IsLevelUpDue stays false until the hero rises
        // again.
        hero.lastLevelShow = 1;
        hero.lastLamp = GetStageId(TypeLevelMap.Normal, 0, 0);
        foreach (var item in Gear(hero)) item.level = 0;
        // The slot repeats the gear levels, and LoadRecord would rebuild a lost record from them.
        var slot = GetDataCreatePlayerInfo();
        slot.LvWeapon = slot.LvArmor = slot.LvRing = slot.LvVong = 0;
        if (!MainMenuController.IsNull) MainMenuController.Instance.SetEquipmentStats();
        HeroLv.SetCurrentExp(0);
        ResetAllSkill();
        return true;
    }

    static DataItemEUEquip[] Gear(DataPlayer hero) => [hero.itemWeapon, hero.itemArmor, hero.itemRing, hero.itemVong];
}
