using Content;

/// <summary>The real content of the events, but for what a test changes.</summary>
sealed class OtherEvents : IAssetSource
{
    readonly LimitedEventData content = new();

    public OtherEvents(Action<LimitedEventData> change)
    {
        using var game = Headless.Start(1, [.. GameContent.Sources]);
        var real = Assets.Get<LimitedEventData>("Data/LimitedEventData");
        foreach (var field in typeof(LimitedEventData).GetFields()) field.SetValue(content, field.GetValue(real));
        change(content);
    }

    public IEnumerable<string> Paths => ["Data/LimitedEventData"];
    public object? Load(string path, Type type) => type == typeof(LimitedEventData) ? content : null;
}
