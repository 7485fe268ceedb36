namespace Game;

/// The texts of the current language.
public static class Localize
{
    sealed class Texts : Dictionary<string, string>;

    /// "" when the language has no such key.
    public static string GetLocalizedString(string key) => Application.State<Texts>().GetValueOrDefault(key, "");

    public static void Set(string key, string text) => Application.State<Texts>()[key] = text;
}
