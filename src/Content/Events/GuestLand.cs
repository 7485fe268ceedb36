namespace Content;

/// <summary>Shows the host's land behind the menu while his page is open.</summary>
sealed class GuestLand : Component
{
    /// <summary>The number of the land, from 1.</summary>
    public int Map;

    SceneObject? land;

    protected override void OnShown()
    {
        var home = Menu.controlUIBg;
        land ??= Build(home.Object);
        land.On = true;
        home.CloseLayerBg();
    }

    protected override void OnHidden()
    {
        land?.On = false;
        if (!SceneMainMenu.IsNull) Menu.controlUIBg.OpenLayerBg();
    }

    SceneObject Build(SceneObject place)
    {
        var backdrop = Backdrops.Of(DuskRoad.Ground, Backdrops.Map(Map).AsSpan());
        place.Add(backdrop);
        return backdrop;
    }
}
