namespace Game;

/// <summary>Costumes: those for sale, those that the player has, and all there are. The fourth page has the looks of his gear.</summary>
public sealed partial class ControlCostume : AnimatorPanel
{
    public const string Store = "store", Wardrobe = "wardrobe", Collection = "costume_collection", Looks = "looks";

    public CostumeShelf store = null!, wardrobe = null!, collection = null!;
    public MixWeapon weapons = null!, armours = null!;

    /// <summary>Told the page that opens.</summary>
    public readonly Notice<string> currentTabSelect = new();

    protected override void OnCreated() => this.When(EventID.BuySkinSuccess, () =>
    {
        UpdateInfo();
        currentTabSelect.Send(Wardrobe);
    });

    protected override void OnOpen() => UpdateInfo();

    /// <summary>The selected hero comes first.</summary>
    public void UpdateInfo()
    {
        var own = Hub.selectedHeroId;
        var all = ObjectDataManager.Instance.listSkinsData
            .SelectMany(hero => hero.listSkinsData)
            .OrderBy(skin => skin.playerId != own)
            .ToList();
        store.Show([.. all.Where(skin => skin.playerId == own && skin.IsForSale).Order()]);
        wardrobe.Show(all.FindAll(skin => skin.IsOwned));
        collection.Show(all);
        weapons.InitWeapon();
        armours.InitWeapon();
    }

    public static void BuyGem(SkinData skin)
    {
        var price = new Item(TypeResources.Resources, (int)TypeResourcesValue.Soul, (int)skin.soul);
        Purchase.Ask(UtilityGame.Format(UtilityGame.NotificationWantToBuySkin, skin.SkinName), price, () =>
        {
            if (skin.IsForSale) Ledger.BuyItembyIngameMoneySuccess(skin.playerId, skin, price);
        });
    }

    /// <summary>The looks that were chosen apart from the gear are forgotten.</summary>
    public void Equip(SkinData skin)
    {
        Hub.ResetMixWeapon();
        MainMenuController.Instance.EquipSkin(skin.id);
        UpdateInfo();
    }

    public void UnEquip()
    {
        MainMenuController.Instance.UnEquipSkin();
        UpdateInfo();
    }
}
