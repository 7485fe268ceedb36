/*
 * Brings content up on request from the console. Open finds out from the path what kind of thing
 * is meant and hands it to the scene loader, the popup manager, the navigator or, as a plain copy,
 * to the interface or the world. The other commands load a scene by name, reopen the welcome, or
 * pass a text to the host as a toast.
 */
namespace Content;

/// <summary>Commands of the developer console that show any content at once.</summary>
public static class Developer
{
    /// <summary>Opens a window, or puts anything else before the camera. A wrong path lists those that exist.</summary>
    [Command("shows a window, a scene or a thing by its path, without the words that others give it; a wrong one lists all")]
    public static string Open(string path)
    {
        // The template must exist even for scenes and popups, which are then opened by name and
        // not from this object.
        if (Assets.Get<SceneObject>(path) is not { } template)
            return string.Join('\n', Templates.Of(typeof(Developer).Assembly).Paths.Order(StringComparer.Ordinal));
        // The order matters: a path under UI/ is first tried as a popup, then as a window of the
        // main menu, and only a name in neither enum is hung into the interface as it is.
        if (path.StartsWith("Scenes/")) return Scene(path["Scenes/".Length..]);
        if (Enum.TryParse<PopupType>(path.Replace("UI/Popup/", ""), out var popup)) PopupManager.Instance.GetPoup<BasePopup>(popup)!.Open();
        else if (Enum.TryParse<TypeWindowInMainMenu>(path.Replace("UI/", ""), out var window))
            Navigator.OpenPopupAndKeepParent(window);
        else if (path.StartsWith("UI/")) SceneObject.Make(template, Scenes.Root.Child("Interface"));
        else SceneObject.Make(template, null, copy => copy.Place = new(Scenes.Find<Camera>()!.Object.ScenePlace.X, DuskRoad.Ground, 0));
        return path;
    }

    [Command("changes to a scene")]
    public static string Scene(string name)
    {
        Scenes.Load(name);
        return name;
    }

    [Command("shows the welcome of the start screen")]
    static string OpenWellComePopUp()
    {
        // The welcome belongs to a component of the start screen, so elsewhere the command answers
        // with how to get there.
        if (Scenes.Find<ControlUILoadingScene>() is not { } start) return "It lies over the start screen: scene loadingMenu";
        start.OpenWellComePopUp();
        return "Welcome";
    }

    [Command("shows a short message over the lower part of the picture")]
    static void ShowToast(string text) => Application.Current.Host.Toast(text);

    [Command("shows a short message for twice as long as ShowToast does")]
    static void ShowLongToast(string text) => Application.Current.Host.Toast(text, isLong: true);
}
