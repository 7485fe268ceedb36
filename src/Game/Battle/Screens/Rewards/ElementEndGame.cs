namespace Game;

/// <summary>One part of an offer, in the colour of its rarity. Heroes, companions and costumes can be tried first.</summary>
public class ElementEndGame : Component
{
    public Picture itemBox = null!;

    /// <summary>Shines around what is unique or better.</summary>
    public Picture specialBorder = null!;

    public SceneObject buttonTry = null!;
    public ItemviewEndGameBase itemView = null!;
    public Item item = new();
    public int packId;

    public void FillData(int packId, Item item)
    {
        this.packId = packId;
        this.item = item;
        itemView.SetItem(item, false, 0);
        buttonTry.On = ManagerHeroTryingMode.CanTry(item);
        var rarity = item.type == TypeResources.Accessory ? AccessoriesHelper.GetAccessoryData(item.id).rarity : RarityType.BASIC;
        itemBox.ShowRarity(rarity);
        specialBorder.Colour = itemBox.Colour;
        specialBorder.Object.On = rarity >= RarityType.UNIQUE;
    }

    public void OnClickTry() => ManagerHeroTryingMode.Try(item, packId);
}
