/*
 * Console commands for finding and changing the pieces of drawings that pictures use. The listing
 * commands go through Shown or In, which gather pictures from the running scene and, in Shown,
 * from all templates too, and Lines turns the result into text. Two commands change the drawing
 * files through DrawingFiles and take effect with the next build. The commands that swap pieces go
 * through Change and touch the running scene, not the files.
 */
namespace Content;

/// <summary>Commands of the developer console that say which drawing is shown where, and in which file it lies.</summary>
static class ArtCommands
{
    [Command("lists pictures that nobody has drawn, in the running scene and in all templates")]
    static string FindMissingSprites() => Lines(
        from shown in Shown()
        where shown.Picture.Missing
        select $"{shown.Place}: {shown.Picture.Sprite}");

    /// <summary>
    /// An empty piece matches the whole drawing. Gives one line for each place, with each piece
    /// named once: a window that shows coin twice and lock once gives "place: coin, lock". Pictures
    /// without a region are passed over.
    /// </summary>
    [Command("lists what shows a drawing such as Ui/kit, or one piece of it")]
    static string LoadResources(string drawing, string piece = "") => Lines(
        from shown in Shown()
        let region = shown.Picture.Region
        where region != null && region.Atlas.Name == drawing && (piece == "" || region.Name == piece)
        group region.Name by shown.Place into pieces
        select $"{pieces.Key}: {string.Join(", ", pieces.Distinct())}");

    [Command("moves a piece of the interface into another drawing: whoever shows it finds it there after the next build")]
    static string ChangeAtlasResources(string piece, string drawing)
    {
        // Stops before any change if the drawing files can't be found, no drawing holds the piece,
        // or the target doesn't exist.
        if (DrawingFiles.OfThisBuild() is not { } files || files.DrawingOf(piece) is not { } from || !files.Has(drawing)) return NotHere;
        // Move returns the names that the target lacks. An empty result counts as success.
        return files.Move(piece, from, drawing) is { Length: > 0 } lacking
            ? $"{drawing} has no {string.Join(", ", lacking)}, which {piece} is drawn with."
            : $"{piece}: {from} > {drawing}";
    }

    [Command("lets a piece of the interface stretch as another one does, after the next build")]
    static string CopyBorder(string model, string piece)
    {
        if (DrawingFiles.OfThisBuild() is not { } files
            || files.DrawingOf(model) is not { } itsFile
            || files.DrawingOf(piece) is not { } file) return NotHere;
        files.CopyBorder(model, itsFile, piece, file);
        return $"{model} > {piece}";
    }

    /// <summary>
    /// Pictures without a region give null, which OfType drops. Templates are not searched here.
    /// </summary>
    [Command("lists all drawings that the running scene shows something of")]
    static string LoadAllAtlasInScene() => Lines(In(Scenes.Root).Select(static picture => picture.Region?.Atlas.Name).OfType<string>().Order());

    [Command("lets the running scene show another piece wherever it showed this one")]
    static string ChangeNameSprite(string piece, string other) => Change([new(piece, other)]);

    [Command("lets the running scene show the second of each pair in place of the first: coin>soul lock>star_full")]
    static string ChangeAtlasFind(string pairs) => Change(MapString.Read(pairs));

    static string Change(MapString[] pairs)
    {
        // Tests the new names of all pairs before any is shown, so one wrong name leaves the scene
        // as it was. After that an OtherPieces already in the scene is used again, and one is made
        // only if there is none.
        if (Array.Find(pairs, static pair => new Picture { Sprite = pair.newString }.Missing) is { } wrong) return $"Nobody has drawn {wrong.newString}.";
        (Scenes.Find<OtherPieces>() ?? SceneObject.Make(new SceneObject("Other pieces").With(new OtherPieces())).Get<OtherPieces>()!).Show(pairs);
        return Lines(pairs.Select(static pair => $"{pair.origin} > {pair.newString}"));
    }

    [Command("counts the objects and components of the running scene")]
    static string GetCount() => $"{Count(Scenes.Root)} objects, {Scenes.Root.AllBelow<Component>(hidden: true).Count} components";

    const string NotHere = "There is no such piece or drawing, or the drawings don't lie beside this program.";

    /// <summary>
    /// Counts the object itself and everything below it: a root with two childless children gives
    /// 3.
    /// </summary>
    static int Count(SceneObject piece) => 1 + piece.Children.Sum(Count);

    /// <summary>
    /// Drops repeated lines, and answers "None." for an empty result, so that a command never
    /// returns blank text.
    /// </summary>
    static string Lines(IEnumerable<string> found) => string.Join('\n', found.Distinct().DefaultIfEmpty("None."));

    /// <summary>
    /// The scene comes first, under its own name, then the templates sorted by path. It is a lazy
    /// query, so each command that runs through it asks Assets for every template again.
    /// </summary>
    static IEnumerable<(string Place, Picture Picture)> Shown() =>
        In(Scenes.Root).Select(picture => (Scenes.Current, picture)).Concat(
            from path in Templates.Of(typeof(ArtCommands).Assembly).Paths.Order(StringComparer.Ordinal)
            from picture in In(Assets.Get<SceneObject>(path)!)
            select (path, picture));

    /// <summary>
    /// Hidden objects count too. A button holds its other looks as mere sprite names, so Faces
    /// makes a loose Picture for each; without that, a missing pressed or disabled look would go
    /// unnoticed.
    /// </summary>
    static IEnumerable<Picture> In(SceneObject root) =>
        root.AllBelow<Picture>(hidden: true).Concat(root.AllBelow<Button>(hidden: true).SelectMany(Faces));

    /// <summary>The pictures that a button changes between.</summary>
    static IEnumerable<Picture> Faces(Button button) =>
        from sprite in new[] { button.NormalSprite, button.PressedSprite, button.DisabledSprite }
        select new Picture { Atlas = button.Picture?.Atlas, Sprite = sprite };
}
