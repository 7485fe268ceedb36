namespace Game;

/// <summary>A reward of an offer. A recipe also shows what it makes.</summary>
public class ItemViewEndGame : ItemviewEndGameBase
{
    public Picture spriteAccessory = null!;

    protected override void Clear()
    {
        base.Clear();
        spriteAccessory.Object.On = false;
    }

    protected override void ShowOfBag(Item item)
    {
        base.ShowOfBag(item);
        if (item.type != TypeResources.Recipes) return;
        // One of any kind shows its rarity.
        SetItemAccessory(item.id < 0
            ? $"rarityAccessory{-item.id}"
            : AccessoriesHelper.GetAccessoryData(AccessoriesHelper.GetRecipesData(item.id).idAccessory).spriteName);
    }

    void SetItemAccessory(string spriteName)
    {
        spriteAccessory.Object.On = true;
        spriteAccessory.Sprite = spriteName;
        spriteAccessory.SetNativeSizeSprite(widthMax / 2, heightMax / 2);
    }
}
