/*
 * Builds the popup in which the player picks a language. Language makes the popup first and hands
 * it to Choice, which builds one button for an entry of Names and ties it to the popup through a
 * FlagLanguageObj. The flags are then gathered into popup.flagLanguageObj, in the order of Names.
 */
using static Content.Kit;

namespace Content;

static class LanguageChoice
{
    /// <summary>
    /// Sixteen names at three to a line make six lines, 6 * 78 = 468 high, with a single button in
    /// the last.
    /// </summary>
    const float Width = 200, Height = 60, Gap = 18;
    const int PerLine = 3;

    static readonly (LanguageType Language, string Name)[] Names =
    [
        (LanguageType.English, "English"),
        (LanguageType.German, "Deutsch"),
        (LanguageType.French, "Français"),
        (LanguageType.Spanish, "Español"),
        (LanguageType.Portuguese, "Português"),
        (LanguageType.Italian, "Italiano"),
        (LanguageType.Polish, "Polski"),
        (LanguageType.Turkish, "Türkçe"),
        (LanguageType.Russian, "Русский"),
        (LanguageType.Vietnamese, "Tiếng Việt"),
        (LanguageType.Indonesian, "Bahasa Indonesia"),
        (LanguageType.Malaysia, "Bahasa Melayu"),
        (LanguageType.Thai, "ไทย"), (LanguageType.Korean, "한국어"), (LanguageType.Japanese, "日本語"), (LanguageType.ChineseSimplified, "简体中文"),
    ];

    [Template("UI/Popup/Language")]
    static SceneObject Language()
    {
        var popup = new ControlUISelectLanguage();
        popup.grid = new Grid { PerLine = PerLine, CellWidth = Width + Gap, CellHeight = Height + Gap, Pivot = new(0.5f) };
        // ToArray builds the buttons once. A lazy query would run again when the window takes the
        // cells, and the popup would then hold flags of buttons that are not on screen.
        var cells = Names.Select(name => Choice(name.Language, name.Name, popup)).ToArray();
        popup.flagLanguageObj = [.. cells.Select(cell => cell.Get<FlagLanguageObj>()!)];
        return Window(popup, "language", 740, 590, new SceneObject("Cells", cells).At(0, -14).With(popup.grid));
    }

    static SceneObject Choice(LanguageType language, string name, ControlUISelectLanguage popup)
    {
        var text = Text(out var label, "", TextStyle.Button, width: Width - 28, height: 34);
        label.Text = name;
        var mark = Sheet("slot_chosen", Width + 14, Height + 14);
        var flag = new FlagLanguageObj { language = language, controlUISelectLanguage = popup, tick = mark };
        var cell = Button(text, flag.OnClick, Tone.Blue, Width, Height);
        cell.Add(mark);
        return cell.Named(name).With(flag);
    }
}
