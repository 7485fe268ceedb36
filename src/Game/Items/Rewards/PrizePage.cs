namespace Game;

/// <summary>One of the ways in which a window shows what came. Ribbon and buttons have other places in each.</summary>
public sealed class PrizePage : Component
{
    public float ribbonAt, buttonsAt;

    public Label descriptions = null!;
    public UIShowItemsData items = null!;

    /// <summary>Nothing where a chest stands instead.</summary>
    public PrizeSun? sun;
}
