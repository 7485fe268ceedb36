namespace Game;

/// <summary>One language to choose, under its own name.</summary>
public sealed class FlagLanguageObj : Component
{
    public LanguageType language;
    public ControlUISelectLanguage controlUISelectLanguage = null!;

    /// <summary>Marks the present one.</summary>
    public SceneObject tick = null!;

    public void OnClick() => controlUISelectLanguage.SetLanguage(language);
}
