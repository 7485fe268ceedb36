namespace Content;

/// <summary>The main menu: a world, what lies around it, and the place where its windows open.</summary>
public static class MenuStage
{
    public static SceneObject Build(string name, ReadOnlySpan<SceneObject> world, params ReadOnlySpan<SceneObject> bars)
    {
        var cover = LoadingScreen.Cover();
        var windows = new ControlUIMainMenu { controllerPanel = new(), controlUILoading = cover.Get<ControlUILoading>()! };
        var menu = new SceneMainMenu { controlsUI = windows, controlResource = new() };
        return Stage.Build(name, world, [.. bars, new SceneObject("Windows").With(windows, windows.controllerPanel), cover]).With(menu.controlResource, menu);
    }
}
