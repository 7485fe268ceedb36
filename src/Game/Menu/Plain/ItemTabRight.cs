namespace Game;

/// <summary>A tab whose page flips open and shut. Only the plain menu has it.</summary>
public sealed class ItemTabRight : Component
{
    const float Opens = 0.1f, Behind = 0.9f;

    public Label tabLabel = null!;
    public Colour equipColor = Colour.White, unEquipColor = Colour.White;

    /// <summary>Its page.</summary>
    public SceneObject content = null!;
    public TapArea[] box = [];

    /// <summary>The open tab takes no taps until another one is chosen.</summary>
    public void Select(Action? finish)
    {
        Object.Scale = new(1);
        tabLabel.Colour = equipColor;
        ActiveBoxColider(false);
        Flip(1, Opens, finish);
    }

    public void UnSelect(Action? finish)
    {
        Object.Scale = new(Behind);
        tabLabel.Colour = unEquipColor;
        Flip(0, 0, finish);
    }

    public void ActiveBoxColider(bool active)
    {
        foreach (var area in box) area.On = active;
    }

    void Flip(float width, float seconds, Action? finish) =>
        Glide.Scale(content, content.Scale with { X = width }, seconds).Then(() => finish?.Invoke());
}
