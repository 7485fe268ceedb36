namespace Game;

/// <summary>Something that a battle has left, with its amount.</summary>
public class ItemAccessoryWinLose : Component
{
    const int Fits = 66;

    public Picture icon = null!;

    /// <summary>On a recipe: what it makes.</summary>
    public Picture iconRecipe = null!;

    public Label lbQuantity = null!, lbMultiplier = null!;

    /// <param name="multiplier">What a premium member gets of it.</param>
    public void UpdateInfo(TypeResources type, int id, long quantity, int multiplier)
    {
        var isRecipe = type == TypeResources.Recipes;
        icon.Sprite = AccessoriesHelper.GetItemData(type, id)?.spriteName ?? "";
        UtilityGame.FixSprite(icon, Fits, Fits);
        iconRecipe.Object.On = isRecipe;
        if (isRecipe) iconRecipe.Sprite = AccessoriesHelper.GetAccessoryData(AccessoriesHelper.GetRecipesData(id).idAccessory).spriteName;
        lbQuantity.Text = isRecipe ? "" : $"{quantity}";
        lbMultiplier.Text = multiplier > 1 ? $"x{multiplier}" : "";
    }
}
