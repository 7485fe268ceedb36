/*
 * Hides buttons of the right bar until a test says that the player can use them. ShowFirstUses
 * pairs each window with its test, and HoldBack asks FirstUse.HasCome and sets the button. The
 * tests look at opened modes, purchases, costumes and companions within reach, and progress in the
 * campaign.
 */
using static Game.TypeWindowInMainMenu;

namespace Game;

/// <summary>Some buttons stay away until the player has a use for them.</summary>
public sealed partial class ControlUIPanelRight
{
    void ShowFirstUses()
    {
        HoldBack(AdsRewardMain, static () => ModeManager.Instance.CanUnlockAccessory);
        HoldBack(LuckyPrize, static () => ModeManager.Instance.CanUnlockAccessory);
        HoldBack(Facebook, static () => ModeManager.Instance.CanUnlockSurvivalMode);
        HoldBack(InvestmentDaily, static () => FirstUse.MayBuy() || Hub.KnownInvestments.Any());
        HoldBack(Costume, HasCostumes);
        HoldBack(PetSupport, HasCompanions);
        HoldBack(Rebirth, SeesTheEnd);
        // HoldBack sets the buttons directly and not through Switch, so the shelf is laid out once
        // for all of them.
        shelf.LayOut();
    }

    /// <summary>
    /// The window's enum name is the key for FirstUse, so renaming a value changes the key.
    /// </summary>
    void HoldBack(TypeWindowInMainMenu window, Func<bool> hasUse) =>
        buttons.GetValueOrDefault(window)?.Object.On = FirstUse.HasCome($"{window}", hasUse);

    /// <summary>There is a costume to wear or to buy, or his gear has a second look.</summary>
    static bool HasCostumes()
    {
        var hero = Hub.currentDataPlayer!;
        // The better of the two pieces decides: weapon 3 and armour 7 look up level 7.
        var gear = ObjectDataManager.Instance.equipmentCollection.GetDataLevel(Math.Max(hero.itemWeapon.level, hero.itemArmor.level));
        return gear.IconId > 0 || ObjectDataManager.Instance.listSkinsData.Exists(own => own.listSkinsData.Exists(IsInReach));
    }

    /// <summary>
    /// Owning is enough. Otherwise it must be for sale at a price above 0 that the player's souls
    /// can pay.
    /// </summary>
    static bool IsInReach(SkinData skin) =>
        skin.IsOwned || skin is { IsForSale: true, soul: > 0 } && Ledger.Has(TypeResourcesValue.Soul, (long)skin.soul);

    static bool HasCompanions() => ObjectDataManager.Instance.GetListPetSuportData.Exists(IsInReach);

    /// <summary>
    /// A cost of 0 doesn't count as within reach unless the companion is owned.
    /// </summary>
    static bool IsInReach(PetSupportData pet) => pet.IsOwned || pet.cost.value > 0 && Ledger.CheckResource(pet.cost);

    /// <summary>The last land is open.</summary>
    static bool SeesTheEnd() => MapLevelManager.Instance.IsCompletedMap(TypeLevelMap.Normal, UtilityGame.MAX_MAP_IN_CAMPAIGN - 2);
}
