namespace Content;

/// <summary>A piece of a drawing, and the one that is shown in its place.</summary>
public sealed record MapString(string origin, string newString)
{
    /// <summary>"coin_0>soul lock>star_full"</summary>
    public static MapString[] Read(string pairs) =>
    [
        .. pairs.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(static pair => pair.Split('>')).Select(static pair => new MapString(pair[0], pair[^1])),
    ];
}

/// <summary>Lets a scene show other pieces. It ends with it.</summary>
public sealed class OtherPieces : Component
{
    readonly Dictionary<string, string> names = [];

    /// <summary>Of several pairs for a piece the first counts.</summary>
    public void Show(IEnumerable<MapString> pairs)
    {
        foreach (var pair in pairs.Reverse()) names[pair.origin] = pair.newString;
        Picture.Replace(names);
    }

    protected override void OnDestroyed() => Picture.Replace(new Dictionary<string, string>());
}
