namespace Game;

/// <summary>A jewel that another hero wears. A press explains it.</summary>
public sealed class WornAccessory : Component
{
    public ItemGiftCode item = null!;
    public Label level = null!;
    public SceneObject none = null!;

    /// <param name="worn">Ids and levels in turn.</param>
    public void Show(List<int> worn, int place)
    {
        var isWorn = 2 * place + 1 < worn.Count && worn[2 * place] >= 0;
        item.Object.On = isWorn;
        none.On = !isWorn;
        level.Text = isWorn && worn[2 * place + 1] > 0 ? $"+{worn[2 * place + 1]}" : "";
        if (isWorn) item.SetItem(new Item(TypeResources.Accessory, worn[2 * place], 1), false, worn[2 * place + 1]);
    }
}
