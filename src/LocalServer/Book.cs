namespace LocalServer;

/// <summary>
/// A record that the server keeps, of each kind one. It saves itself, as the game's own records do.
/// Players have the name of T and of its fields on disk.
/// </summary>
static class Book<T> where T : class, new()
{
    static readonly string key = "server/" + typeof(T).Name;

    public static T Page => Preferences.Keep<T>(key);

    public static void Empty() => Preferences.Delete(key);
}
