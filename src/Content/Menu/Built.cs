namespace Content;

/// <summary>Which features the game has by now. A way to one that is still to come isn't shown.</summary>
static class Built
{
    public static bool Has(TypeWindowInMainMenu window) => Application.Current.Host.Content.Any(source => source.Paths.Contains("UI/" + window));
}
