/*
 * Serves the game's event tables with a test's changes in them. The constructor loads the real
 * content in a short-lived headless game, copies its public fields and hands the copy to the
 * caller; Load then gives that one object out.
 */
using Content;

/// <summary>The real content of the live events, but for what a test changes.</summary>
sealed class OtherEvents : IAssetSource
{
    const string Path = "Data/LimitedEventData";

    readonly LimitedEventData content = new();

    public OtherEvents(Action<LimitedEventData> change)
    {
        using var game = Headless.Start(1, [.. GameContent.Sources]);
        var real = Assets.Get<LimitedEventData>(Path);
        // Only the references are copied, so a change should assign new lists instead of editing
        // the ones it finds.
        foreach (var field in typeof(LimitedEventData).GetFields()) field.SetValue(content, field.GetValue(real));
        change(content);
    }

    public IEnumerable<string> Paths => [Path];
    public object? Load(string path, Type type) => type == typeof(LimitedEventData) ? content : null;
}
