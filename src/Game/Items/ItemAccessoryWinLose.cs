namespace Game;

/// <summary>Something that a battle has left, with its amount.</summary>
public class ItemAccessoryWinLose : Component
{
    const int Fits = 66;

    public Picture icon = null!, frame = null!;

    /// <summary>On a recipe: what it makes.</summary>
    public Picture iconRecipe = null!;

    public Label lbQuantity = null!, lbMultiplier = null!;

    BaseItem? thing;

    /// <param name="multiplier">What a premium member gets of it.</param>
    public void UpdateInfo(TypeResources type, int id, long quantity, int multiplier)
    {
        thing = AccessoriesHelper.GetItemData(type, id);
        ItemInventoryUI.Picture(type, id, icon, iconRecipe);
        UtilityGame.FixSprite(icon, Fits, Fits);
        frame.ShowRarity(AccessoriesHelper.GetRarity(type, id));
        lbQuantity.Text = type == TypeResources.Recipes ? "" : $"{quantity}";
        lbMultiplier.Text = multiplier > 1 ? $"x{multiplier}" : "";
    }

    public void OnClick()
    {
        if (thing != null) this.PostEvent(EventID.ShowInfoItem, new AccessoryDataItem { item = thing });
    }
}
