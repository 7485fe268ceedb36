namespace Game;

/// One language to choose, under its own name.
public sealed class LanguageDataUI : Component
{
    public LanguageType language;
    public ControlUISelectLanguage popup = null!;

    /// Marks the present one.
    public Toggle chosen = null!;

    public void Click() => popup.Choose(language);
}
