using System.Collections.Immutable;

namespace Game;

/// <summary>Keeps the label on its object in the current language.</summary>
public sealed class Localize : Component
{
    sealed class Current
    {
        public LanguageType Language = LanguageType.Unknown;
        public IReadOnlyDictionary<string, string> Texts = ImmutableDictionary<string, string>.Empty;
    }

    static Current Now => Application.State<Current>();

    public string localizationKey = "";

    /// <summary>Unknown until the game has chosen one.</summary>
    public static LanguageType CurrentLanguage
    {
        get => Now.Language;
        set
        {
            Now.Language = value;
            if (LanguageManager.Instance.GetLanguage(value) is not { } texts) Log.Error("Can't define your language");
            else CurrentLanguageStrings = texts;
        }
    }

    public static ref IReadOnlyDictionary<string, string> CurrentLanguageStrings => ref Now.Texts;

    /// <summary>What the game says to players: "" when the language has no such key. Values fill {0}, {1} …</summary>
    public static string Text(string? key, params ReadOnlySpan<object?> values)
    {
        if (key == null) Log.Error("Error: a text without a key was asked for");
        var text = CurrentLanguageStrings.GetValueOrDefault(key ?? "", "");
        return values.IsEmpty ? text : UtilityGame.Format(text, values);
    }

    public static string GetLocalizedString(string? key) => Text(key);

    /// <summary>The labels of hidden windows follow when they are shown.</summary>
    public static void SetCurrentLanguage(LanguageType language)
    {
        var before = CurrentLanguageStrings;
        CurrentLanguage = language;
        foreach (var label in Scenes.FindAll<Localize>()) label.OnLocalize();
        TranslateWritten(before);
    }

    /// <summary>Code has written whole lines on labels without a key, too: a boss's name, a lesson.</summary>
    static void TranslateWritten(IReadOnlyDictionary<string, string> before)
    {
        var keys = before.DistinctBy(static line => line.Value).ToDictionary(static line => line.Value, static line => line.Key);
        foreach (var label in Scenes.FindAll<Label>(hidden: true))
            if (label.Markup && label.Get<Localize>() == null && keys.TryGetValue(label.Text, out var key)
                && CurrentLanguageStrings.TryGetValue(key, out var text)) label.Text = text;
    }

    protected override void OnShown() => OnLocalize();

    /// <summary>A key that the language lacks leaves the label as it is.</summary>
    public void OnLocalize()
    {
        if (Shown && Get<Label>() is { } label && CurrentLanguageStrings.TryGetValue(localizationKey, out var text))
            label.Text = text;
    }
}
