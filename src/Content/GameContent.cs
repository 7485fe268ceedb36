namespace Content;

/// <summary>All that the game is made of: templates and the files that lie beside the program.</summary>
public static class GameContent
{
    public static IReadOnlyList<IAssetSource> Sources => Shared.Get(typeof(GameContent), static _ => Open(AppContext.BaseDirectory));

    public static TableLibrary Tables => Sources.OfType<TableLibrary>().First();

    /// <summary>Opens the content of another folder.</summary>
    public static IReadOnlyList<IAssetSource> Open(string folder) =>
    [
        Templates.Of(typeof(GameContent).Assembly),
        new PlainServices(),
        new TableLibrary(Path.Combine(folder, "Tables")),
        new ClipLibrary(folder),
        new SoundLibrary(folder, "Sounds", "Music"),
        new LanguageLibrary(Path.Combine(folder, "Languages")),
        ArtLibrary.Open(Path.Combine(folder, "Art.pack")),
    ];
}
