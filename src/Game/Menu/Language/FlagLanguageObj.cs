namespace Game;

/// One language to choose, under its own name.
public sealed class FlagLanguageObj : Component
{
    public LanguageType language;
    public ControlUISelectLanguage controlUISelectLanguage = null!;

    /// Marks the present one.
    public SceneObject tick = null!;

    public void OnClick() => controlUISelectLanguage.SetLanguage(language);
}
