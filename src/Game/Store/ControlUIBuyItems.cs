namespace Game;

/// <summary>Tells the player what he lacks, and offers packs of it.</summary>
public sealed class ControlUIBuyItems : BasePopup
{
    public Label title = null!, lbNotification = null!;

    /// <summary>The packs on offer, by currency.</summary>
    public Grid gemGrid = null!, skipGrid = null!, staminaGrid = null!;

    /// <summary>Shown while there is no pack: other ways to get some.</summary>
    public SceneObject nothing = null!;
    public Label where = null!;

    /// <summary>How much is missing.</summary>
    public int requireValue;
    public TypeTabShop typeTabShop;

    public void UpdateInfo(int value, string notification, TypeTabShop typeTabShop)
    {
        requireValue = value;
        (lbNotification.Text, where.Text) = (notification, UtilityGame.WhereToGet(typeTabShop));
        this.typeTabShop = typeTabShop;
        gemGrid.Object.On = typeTabShop == TypeTabShop.Soul;
        skipGrid.Object.On = typeTabShop == TypeTabShop.Skip;
        staminaGrid.Object.On = typeTabShop == TypeTabShop.Stamina;
        nothing.On = !HasPacks(gemGrid) && !HasPacks(skipGrid) && !HasPacks(staminaGrid);
        title.Text = Localize.GetLocalizedString(nothing.On ? "too_little" : "shop");
    }

    static bool HasPacks(Grid grid) => grid.Object is { On: true, Children.Count: > 0 };
}
