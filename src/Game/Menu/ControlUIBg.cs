namespace Game;

/// <summary>The landscape behind the menu.</summary>
public sealed class ControlUIBg : Component
{
    public int id;
    public SceneObject? bg;

    /// <summary>The road at dusk, wherever the campaign is.</summary>
    public void SetLayerBg(int id)
    {
        this.id = id;
        bg?.Destroy();
        bg = Assets.Make("Map/BG/Bg1", Object);
    }

    public void OpenLayerBg() => bg?.On = true;
    public void CloseLayerBg() => bg?.On = false;
}
