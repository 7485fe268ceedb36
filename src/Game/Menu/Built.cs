namespace Game;

/// <summary>Which features the game has by now. A way to one that is still to come isn't shown.</summary>
public static class Built
{
    public static bool Has(TypeWindowInMainMenu window) => Has($"{window}");

    /// <summary>A window or a page of one, by the name of its template.</summary>
    public static bool Has(string page) => Application.Current.Host.Content.Any(source => source.Paths.Contains("UI/" + page));
}
