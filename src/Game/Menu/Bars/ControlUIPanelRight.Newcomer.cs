using static Game.TypeWindowInMainMenu;

namespace Game;

/// <summary>A newcomer's menu is calm: some ways come with their first use, and stay from then on.</summary>
public sealed partial class ControlUIPanelRight
{
    /// <summary>The window's name follows.</summary>
    const string KeyCame = "MenuWayCame";

    void HoldBack()
    {
        HoldBack(Costume, HasCostumes);
        HoldBack(PetSupport, HasCompanions);
        HoldBack(Rebirth, SeesTheEnd);
    }

    void HoldBack(TypeWindowInMainMenu window, Func<bool> hasUse) =>
        buttons.GetValueOrDefault(window)?.Object.On = HasCome(window, hasUse);

    static bool HasCome(TypeWindowInMainMenu window, Func<bool> hasUse)
    {
        if (Preferences.Has(KeyCame + window)) return true;
        if (GameManager.Instance.currentDataPlayer == null || !hasUse()) return false;
        Preferences.Set(KeyCame + window, 1);
        return true;
    }

    /// <summary>One to wear or to buy, or a second look of his gear.</summary>
    static bool HasCostumes()
    {
        var hero = GameManager.Instance.currentDataPlayer!;
        var gear = ObjectDataManager.Instance.equipmentCollection.GetDataLevel(Math.Max(hero.itemWeapon.level, hero.itemArmor.level));
        return gear.IconId > 0 || ObjectDataManager.Instance.listSkinsData.Exists(own => own.listSkinsData.Exists(IsInReach));
    }

    static bool IsInReach(SkinData skin) =>
        skin.IsOwned || skin is { IsForSale: true, soul: > 0 } && ResourcesUtil.Instance.Has(TypeResourcesValue.Soul, (long)skin.soul);

    static bool HasCompanions() => ObjectDataManager.Instance.GetListPetSuportData.Exists(IsInReach);

    static bool IsInReach(PetSupportData pet) => pet.IsOwned || pet.cost.value > 0 && ResourcesUtil.Instance.CheckResource(pet.cost);

    /// <summary>The last land is open.</summary>
    static bool SeesTheEnd() => MapLevelManager.Instance.IsCompletedMap(TypeLevelMap.Normal, UtilityGame.MAX_MAP_IN_CAMPAIGN - 2);
}
