namespace Game;

/// <summary>Shows a new piece, part by part while its clip plays. Until it was seen the window stays.</summary>
public sealed class PopupClaimAccessoryController : Component
{
    const float UntilFree = 0.5f;

    public Picture icon = null!;
    public Label txtName = null!, txtDescription = null!, txtStat = null!;
    public Button btnClaim = null!;

    /// <summary>Where the hero has a place for it.</summary>
    public Button btnWear = null!;

    /// <summary>Takes all touches meanwhile.</summary>
    public SceneObject block = null!;

    ItemAccessories made = null!;

    static ControlUIAccessories? Window => Menu.controlAccessory;

    public void Init(AccessoryData data, ItemAccessories made)
    {
        this.made = made;
        // The last one may still be on its way out.
        Cancel(DeActiveBlock);
        icon.Sprite = data.spriteName;
        txtName.Text = data.NameLocalize + (made.level > 0 ? $" +{made.level}" : "");
        txtName.Colour = Tints.OfName(data.rarity);
        txtDescription.Text = data.GetDescription();
        txtStat.Text = data.GetStat(made.level);
        Window?.isCrafting = true;
        block.On = true;
    }

    public void ShowIcon() => icon.Object.On = true;

    public void ShowCliam()
    {
        ShowTexts(true);
        btnWear.Object.On = WornJewels.ObstacleToWear(made) == "";
        Focus.GoTo(Next!);
    }

    /// <summary>The button that keys press first; none while the thing is still being made.</summary>
    public Button? Next => !btnClaim.Object.On ? null : btnWear.Object.On ? btnWear : btnClaim;

    public void Wear() => WornJewels.EquipItem(made);

    public void HidePopup()
    {
        icon.Object.On = false;
        ShowTexts(false);
        btnWear.Object.On = false;
        After(UntilFree, DeActiveBlock);
    }

    void ShowTexts(bool on) => txtName.Object.On = txtDescription.Object.On = txtStat.Object.On = btnClaim.Object.On = on;

    public void DeActiveBlock()
    {
        block.On = false;
        Window?.isCrafting = false;
    }
}
