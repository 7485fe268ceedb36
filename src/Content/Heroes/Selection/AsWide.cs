namespace Content;

/// <summary>Keeps a list as wide as the widget around it. Its place belongs to the scrolling.</summary>
public class AsWide : Component
{
    public Widget Around = null!;

    protected override void OnShown() => Fit();
    protected override void OnFrameLate(float dt) => Fit();

    void Fit() => Get<Panel>()!.Width = Around.Width;
}
