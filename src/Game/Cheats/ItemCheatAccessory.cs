namespace Game;

/// <summary>One kind of things: the slider chooses, the button brings some.</summary>
public sealed class ItemCheatAccessory : Component
{
    const int IconSize = 52;

    public TypeResources type;

    /// <summary>So many at each press.</summary>
    public int number;

    public Slider slider = null!;
    public Label txt = null!;
    public Picture icon = null!;

    /// <summary>What is chosen.</summary>
    public int id;

    IReadOnlyList<BaseItem> kinds = [];

    public void Init(IReadOnlyList<BaseItem> kinds)
    {
        this.kinds = kinds;
        OnChangeSlider();
    }

    public void OnChangeSlider()
    {
        if (kinds.Count == 0) return;
        var kind = kinds[(int)((kinds.Count - 1) * slider.Value)];
        id = kind.id;
        txt.Text = $"{id}_{kind.NameLocalize}";
        icon.Sprite = kind.spriteName;
        icon.SetNativeSizeSprite(IconSize, IconSize);
    }

    public void AddResource()
    {
        if (kinds.Count > 0) CheatAccessory.Add(new(type, id, number));
    }
}
