using static Game.TypeWindowInMainMenu;

namespace Game;

/// <summary>One window for each id: placed in the scene, or made when it is first asked for.</summary>
public sealed partial class PanelController
{
    /// <summary>Windows that lie in the scene.</summary>
    public List<MainMenuBasePanel> allPanelInMainMenu = [];

    /// <summary>Templates that the scene uses instead of those in "UI/". The last one for a window counts.</summary>
    public List<MainMenuBasePanel> allPanelMainMenuPrefabs = [];

    Dictionary<TypeWindowInMainMenu, MainMenuBasePanel>? _allControllerDict;

    public Dictionary<TypeWindowInMainMenu, MainMenuBasePanel> allController =>
        _allControllerDict ??= allPanelInMainMenu.ToDictionary(window => window.windowType);

    /// <summary>The window, made when needed and left closed; nothing when there is none.</summary>
    public MainMenuBasePanel? GetPanelPopup(TypeWindowInMainMenu type)
    {
        if (type == None) return null;
        var window = GetControllerUI(type);
        if (window.IsAlive()) window.Object.On = true;
        else window = LoadFromResources(type);
        if (window == null) return null;
        controlResource?.Add(window.Object);
        return window;
    }

    public T? GetPanelControl<T>(TypeWindowInMainMenu type) where T : MainMenuBasePanel => GetPanelPopup(type) as T;

    public MainMenuBasePanel? GetControllerUI(TypeWindowInMainMenu type) => allController.GetValueOrDefault(type);

    public MainMenuBasePanel? LoadFromResources(TypeWindowInMainMenu type)
    {
        try
        {
            var template = allPanelMainMenuPrefabs.FindLast(template => template.windowType == type)
                ?? Assets.Get<MainMenuBasePanel>($"UI/{type}");
            if (template == null) return null;
            var window = SceneObject.Make(template, Object, copy => copy.windowType = type);
            if (window is AnimatorPanel { panel.anim: { } body }) body.Object.On = false;
            return allController[type] = window;
        }
        catch (Exception error)
        {
            Log.Exception(error);
            return null;
        }
    }
}
