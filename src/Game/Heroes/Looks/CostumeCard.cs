namespace Game;

/// <summary>A costume on its hero, and what can be done with it.</summary>
public sealed class CostumeCard : Component
{
    public SkinPlayer hero = null!;
    public Label txtName = null!;
    public Price price = null!;
    public Button buyButton = null!, equipButton = null!, unEquipButton = null!;

    /// <summary>Of those that the player has.</summary>
    public SceneObject tick = null!;

    public CostumeShelf shelf { get; set; } = null!;
    public SkinData skinData { get; private set; } = null!;

    public void SetValue(SkinData skin)
    {
        skinData = skin;
        hero.Show(skin);
        txtName.Text = skin.SkinName;
        var own = skin.playerId == GameManager.Instance.selectedHeroId;
        var worn = GameManager.Instance.currentDataPlayer?.activeSkinId == skin.id;
        var inWardrobe = shelf == shelf.window.wardrobe && own;
        buyButton.Object.On = shelf == shelf.window.store && skin.soul > 0;
        equipButton.Object.On = inWardrobe && !worn;
        unEquipButton.Object.On = inWardrobe && worn;
        tick.On = shelf == shelf.window.collection && skin.IsOwned;
        price.Show(TypeResourcesValue.Soul, (long)skin.soul);
    }

    public void Select() => shelf.window.Select(shelf, skinData);
    public void BuyGem() => ControlCostume.BuyGem(skinData);
    public void Equip() => shelf.window.Equip(skinData);
    public void UnEquip() => shelf.window.UnEquip();
}
