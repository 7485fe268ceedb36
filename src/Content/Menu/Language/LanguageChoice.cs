using static Content.Kit;

namespace Content;

static class LanguageChoice
{
    const float Width = 200, Height = 60, Gap = 18;
    const int PerLine = 3;

    static readonly (LanguageType Language, string Name)[] Names =
    [
        (LanguageType.English, "English"), (LanguageType.German, "Deutsch"), (LanguageType.French, "Français"), (LanguageType.Spanish, "Español"),
        (LanguageType.Portuguese, "Português"), (LanguageType.Italian, "Italiano"), (LanguageType.Polish, "Polski"), (LanguageType.Turkish, "Türkçe"),
        (LanguageType.Russian, "Русский"), (LanguageType.Vietnamese, "Tiếng Việt"), (LanguageType.Indonesian, "Bahasa Indonesia"), (LanguageType.Malaysia, "Bahasa Melayu"),
        (LanguageType.Thai, "ไทย"), (LanguageType.Korean, "한국어"), (LanguageType.Japanese, "日本語"), (LanguageType.ChineseSimplified, "简体中文"),
    ];

    [Template("UI/Popup/Language")]
    static SceneObject Language()
    {
        var popup = new ControlUISelectLanguage { popupType = PopupType.Language };
        popup.grid = new Grid { PerLine = PerLine, CellWidth = Width + Gap, CellHeight = Height + Gap, Pivot = new(0.5f) };
        var cells = Names.Select(name => Choice(name.Language, name.Name, popup)).ToArray();
        var window = Window(out var frame, "language", 740, 590, new SceneObject("Cells", cells).At(0, -14).With(popup.grid));
        popup.flagLanguageObj = [.. cells.Select(cell => cell.Get<FlagLanguageObj>()!)];
        popup.panel = frame.Closed();
        frame.Close.Clicked.Add(popup.CloseWithButton);
        return window.With(popup);
    }

    static SceneObject Choice(LanguageType language, string name, ControlUISelectLanguage popup)
    {
        var text = Text(out var label, "", TextStyle.Button, width: Width - 28, height: 34);
        label.Text = name;
        var mark = Sheet("slot_chosen", Width + 14, Height + 14);
        var flag = new FlagLanguageObj { language = language, controlUISelectLanguage = popup, tick = mark };
        var cell = Button(out var button, Tone.Blue, Width, Height, text);
        button.Clicked.Add(flag.OnClick);
        cell.Add(mark);
        return cell.Named(name).With(flag);
    }
}
