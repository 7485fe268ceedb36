namespace Game;

/// <summary>Shows a new piece, part by part while its clip plays. Until it was seen the window stays.</summary>
public sealed class PopupClaimAccessoryController : Component
{
    const float UntilFree = 0.5f;

    public Picture icon = null!;
    public Label txtName = null!, txtDescription = null!, txtStat = null!;
    public Button btnClaim = null!;

    /// <summary>Takes all touches meanwhile.</summary>
    public SceneObject block = null!;

    static ControlUIAccessories? Window => SceneMainMenu.Instance.controlsUI.controlAccessory;

    public void Init(AccessoryData data)
    {
        icon.Sprite = data.spriteName;
        (txtName.Text, txtName.Colour) = (data.NameLocalize, UtilityGame.GetNameColorRarity(data.rarity));
        (txtDescription.Text, txtStat.Text) = (data.GetDescription(), data.GetStat(0));
        Window?.isCrafting = true;
        block.On = true;
    }

    public void ShowIcon() => icon.Object.On = true;

    public void ShowCliam()
    {
        ShowTexts(true);
        Focus.GoTo(btnClaim);
    }

    public void HidePopup()
    {
        icon.Object.On = false;
        ShowTexts(false);
        After(UntilFree, DeActiveBlock);
    }

    void ShowTexts(bool on) => txtName.Object.On = txtDescription.Object.On = txtStat.Object.On = btnClaim.Object.On = on;

    public void DeActiveBlock()
    {
        block.On = false;
        Window?.isCrafting = false;
    }
}
