namespace LocalServer;

/// <summary>
/// A record that the server keeps. There is one of each type, and it saves itself like the records of the game.
/// The names of T and its fields stand in saves.
/// </summary>
static class Book<T> where T : class, new()
{
    static readonly string key = "server/" + typeof(T).Name;

    public static T Page => Preferences.Keep<T>(key);

    public static void Empty() => Preferences.Delete(key);
}
