namespace Game;

/// <summary>A material that the chosen recipe needs, and how much of it there is.</summary>
public sealed class ItemFeatherUI : Component
{
    public Picture icon = null!;
    public Label txtCount = null!, txtName = null!;
    public Button button = null!;

    public MaterialRequiredData? data { get; private set; }

    /// <summary>How much of the needed amount the player has.</summary>
    public int count { get; private set; }

    public bool canCraft => data == null || count >= data.count;

    public void Init(MaterialRequiredData? data, long count)
    {
        this.data = data;
        this.count = (int)Math.Clamp(count, 0, data?.count ?? 0);
        icon.Object.On = txtCount.Object.On = txtName.Object.On = button.On = data != null;
        if (data == null) return;
        var material = AccessoriesHelper.GetMaterialsData(data.idMat);
        icon.Sprite = material.spriteName;
        txtName.Text = material.NameLocalize;
        txtCount.Text = canCraft ? $"[9DF27A]{this.count}/{data.count}[-]" : $"[FF8A72]{this.count}[-]/{data.count}";
    }

    public void OnClickMaterial()
    {
        if (data != null) Menu.controlUIOptain?.Open(TypeResources.Materials, data.idMat);
    }
}
