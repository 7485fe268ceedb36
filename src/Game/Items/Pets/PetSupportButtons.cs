namespace Game;

/// <summary>What a window offers to do with a companion.</summary>
public enum DetailPetType { ShowBuy, ShowEquip, Nothing }

/// <summary>Buys a companion, takes it along, sends it home, or tells how it comes.</summary>
public sealed class PetSupportButtons : Component
{
    public Button buyByIAP = null!, buyByResources = null!, equip = null!, unEquip = null!, info = null!;
    public Label txtBuyByIAP = null!;
    public Price price = null!;

    PetSupportData pet = null!;

    public void Show(PetSupportData pet, DetailPetType type)
    {
        this.pet = pet;
        var hasCost = pet.cost.id >= 0;
        var hasPrice = pet.price > 0;
        var buys = type == DetailPetType.ShowBuy;
        buyByResources.Object.On = buys && hasCost;
        buyByIAP.Object.On = buys && hasPrice;
        info.Object.On = buys && !hasCost && !hasPrice;
        equip.Object.On = type == DetailPetType.ShowEquip && !pet.IsActive;
        unEquip.Object.On = type == DetailPetType.ShowEquip && pet.IsActive;
        if (hasCost) price.Show((TypeResourcesValue)pet.cost.id, pet.cost.value);
        txtBuyByIAP.Text = pet.Product?.PriceText ?? "";
    }

    public void BuyByResources()
    {
        var wanted = pet;
        Purchase.Ask(UtilityGame.Format(UtilityGame.NotificationWantToBuyPetSupport, wanted.NameLocalize), wanted.cost, () =>
        {
            if (!wanted.IsOwned) Ledger.BuyItembyIngameMoneySuccess(wanted);
        });
    }

    public void BuyByIAP() => pet.Product?.Buy();

    public void Equip() => TakeAlong(pet.id);
    public void UnEquip() => TakeAlong(0);

    /// <summary>A hero has one companion with him: the one before goes home.</summary>
    void TakeAlong(int id)
    {
        Hub.SetEquipPetSupport(id);
        this.PostEvent(EventID.ChangeAccessoryEquipped);
    }

    /// <summary>How one comes by it. In test mode the store has it.</summary>
    public void ShowInfo()
    {
        if (Hub.isTest) BuyByIAP();
        else PopupManager.Instance.OpenNotification(Localize.Text(pet.MoreInfo), isYesNo: false);
    }
}
