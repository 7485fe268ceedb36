namespace Game;

/// <summary>One kind of things: the slider chooses one, the button gives some of it.</summary>
public sealed class ItemCheatAccessory : Component
{
    const int IconSize = 52;

    public TypeResources type;

    /// <summary>How many come at each press.</summary>
    public int number;

    public Slider slider = null!;
    public Label txt = null!;
    public Picture icon = null!;

    /// <summary>The id of the chosen thing.</summary>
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
