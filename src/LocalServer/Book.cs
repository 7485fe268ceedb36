namespace LocalServer;

/// <summary>
/// A record that the server keeps, of each kind one. A kill can't spoil it: it is saved as the game's own records are.
/// Players have the name of T and of its fields on disk.
/// </summary>
static class Book<T> where T : class, new()
{
    sealed class Holder
    {
        public T Page = Records.TryRead<T>(Preferences.Text(Key), out var kept) ? kept : new();
    }

    static string Key => "server/" + typeof(T).Name;

    public static T Page => Application.State<Holder>().Page;

    public static void Empty()
    {
        Application.State<Holder>().Page = new();
        Save();
    }

    public static void Save() => Preferences.SetRecord(Key, Page);
}
