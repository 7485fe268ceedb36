namespace Game;

/// <summary>The landscape behind the menu.</summary>
public sealed class ControlUIBg : Component
{
    public int id;
    public SceneObject? bg;

    /// <summary>What a feast adds to the landscape.</summary>
    public SceneObject season = null!;

    /// <summary>Always shows the road at dusk, whatever land the id names.</summary>
    public void SetLayerBg(int id)
    {
        this.id = id;
        bg?.Destroy();
        bg = Assets.Make("Map/BG/Bg1", Object);
    }

    public void OpenLayerBg() => Show(true);
    public void CloseLayerBg() => Show(false);

    void Show(bool on)
    {
        bg?.On = on;
        season.On = on;
    }
}
