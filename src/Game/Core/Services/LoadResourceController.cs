using static Game.ResourcesFolderPath;

namespace Game;

/// <summary>
/// Loads design tables and the templates of shared windows.
/// Remembers what it found, and what it didn't, as long as its scene lasts.
/// </summary>
[MakesItself]
public sealed partial class LoadResourceController : SingletonMono<LoadResourceController>
{
    readonly Dictionary<string, object?> resourceCache = [];

    /// <summary>Nothing when there is no such resource, or one of another kind.</summary>
    public T? Load<T>(string path, string fileName) where T : class
    {
        var key = path + fileName;
        if (!resourceCache.TryGetValue(key, out var found)) resourceCache[key] = found = Assets.Get<T>(key);
        return found as T;
    }

    /// <summary>The table of this class.</summary>
    public T? Load<T>() where T : class => Load<T>(TableAttribute.PathOf<T>(), "");

    /// <summary>The template of a shared window.</summary>
    public BasePopup? LoadPopup(PopupType popupType) => Load<BasePopup>(FORDER_POPUP, popupType.ToString());
}
