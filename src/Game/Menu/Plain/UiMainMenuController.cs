namespace Game;

/// <summary>Pages of the menu that open by their key, and what they show of the player. The plain menu is made of them.</summary>
public sealed partial class UiMainMenuController : SingletonMono<UiMainMenuController>
{
    public readonly SelectController controller = new("");
    public readonly Notice updateData = new();

    public void RegisterUpdateData(Action update) => updateData.Add(update);
    public void UpdateData() => updateData.Send();

    public void ShowGemShop() => Menu.controlShop?.OpenPanelShopGem();
    public void ShowStaminaShop() => Menu.controlShop?.OpenPanelShopStamina();
    public void ShowUniqueShop() => Menu.controlShop?.OpenPanelShopAccessories();
    public void ShowPackageShop() => Menu.controlShop?.OpenPanelShopPackage();
    public void ShowSkill() => controller.Select("skill");
    public void ShowUpgrade() => controller.Select("upgrade");
    public void ButtonBack() => SceneController.Instance.LoadScence(NameScene.SelectCharacter, true);
}
