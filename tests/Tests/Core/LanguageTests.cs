/// <summary>
/// Checks which language is chosen, how labels follow it and how a language table is read. Manager
/// supplies small English, German and Japanese tables, and Start puts them into a headless game
/// with a scene of three labels. The tests then choose a language through LanguageManager and read
/// the labels back with Text. The later tests go round the scene and feed text straight to a table.
/// </summary>
public class LanguageTests
{
    /// <summary>
    /// The language is set before SetData reads the text, because the entries depend on it:
    /// Japanese and Chinese texts gain places to break, Korean ones do not.
    /// </summary>
    static LanguageData Table(LanguageType language, string text)
    {
        var data = new LanguageData { language = language };
        data.SetData(new TextAsset("test", text));
        return data;
    }

    /// <summary>
    /// The three tables differ on purpose: only_here stands in English alone, and French and
    /// Chinese have no table, which lets the tests reach the fallbacks.
    /// </summary>
    static SceneObject Manager() => new SceneObject("LanguageManager").With(new LanguageManager
    {
        languageData =
        [
            Table(LanguageType.English, "greeting\tHello\nonly_here\tOnly English"),
            Table(LanguageType.German, "greeting\tHallo"),
            Table(LanguageType.Japanese, "greeting\tアー。"),
        ],
    });

    /// <summary>
    /// The label starts with its object's name as text, so a label that was not translated can be
    /// told from one that was.
    /// </summary>
    static SceneObject Label(string name, string key) =>
        new SceneObject(name).With(new Label { Text = name }, new Localize { localizationKey = key });

    static Headless Start()
    {
        var game = Headless.Start(1, new Inline(("Managers/LanguageManager", Manager),
            ("Scenes/test", () => new SceneObject("test", Label("greeting", "greeting"), Label("plain", "unknown"), new SceneObject("closed", Label("inside", "greeting"))))));
        game.Load("test");
        return game;
    }

    static string Text(string path) => Scenes.Root.Child(path)!.Get<Label>()!.Text;

    [Theory]
    [InlineData(null, LanguageType.English, TypeFont.Bitmap)]
    [InlineData(LanguageType.German, LanguageType.German, TypeFont.Bitmap)]
    [InlineData(LanguageType.Japanese, LanguageType.Japanese, TypeFont.Dynamic)]
    [InlineData(LanguageType.ChineseTraditional, LanguageType.English, TypeFont.Bitmap)]
    public void The_last_choice_holds_while_it_is_supported(LanguageType? stored, LanguageType applied, TypeFont font)
    {
        using var game = Start();
        // With null nothing is stored, which is the state of a first start.
        if (stored is { } choice)
        {
            Preferences.Set("SelectedLanguage", (int)choice);
            Preferences.Set("IsSelectedLanguage", 1);
        }
        LanguageManager.Instance.InitLanguage();
        Assert.Equal((applied, font), (Localize.CurrentLanguage, LanguageManager.Instance.typeFont));
        // A choice without a table is shown in English but stays stored: after ChineseTraditional
        // the preference still holds that language. On a first start the applied language is
        // stored and the flag set to 1.
        Assert.Equal((1, (int)(stored ?? applied)), (Preferences.Whole("IsSelectedLanguage"), Preferences.Whole("SelectedLanguage")));
    }

    [Theory]
    [InlineData("de", "AT", LanguageType.German)]
    [InlineData("zh", "CN", LanguageType.ChineseSimplified)]
    [InlineData("ar", "", LanguageType.English)]
    public void The_first_start_speaks_the_language_of_the_machine(string language, string region, LanguageType applied)
    {
        using var game = new Application(new Host { Language = language, Region = region, Content = [new Inline(("Managers/LanguageManager", Manager))] });
        LanguageManager.Instance.InitLanguage();
        // This compares the language selected, not the one shown: zh with CN selects
        // ChineseSimplified although Manager has no table for it.
        Assert.Equal(applied, LanguageManager.Instance.selectedLanguage);
    }

    [Fact]
    public void Every_label_follows_a_new_language()
    {
        using var game = Start();
        var closed = Scenes.Root.Child("closed")!;
        // Switched off before the language changes, so that the label inside misses the change and
        // has to catch up when it is shown again.
        closed.On = false;
        Assert.Equal(("greeting", "inside"), (Text("greeting"), Text("closed/inside")));
        LanguageManager.Instance.SetLanguage(LanguageType.German);
        // A key that no table knows leaves the label's text as it was.
        Assert.Equal(("Hallo", "plain", "inside"), (Text("greeting"), Text("plain"), Text("closed/inside")));
        closed.On = true;
        Assert.Equal("Hallo", Text("closed/inside"));
        // A key missing from the German table gives an empty text; it does not fall back to the
        // English entry. A language with no table at all does, as French shows below.
        Assert.Equal("", Localize.Text("only_here"));
        LanguageManager.Instance.SetLanguage(LanguageType.French);
        Assert.Equal("Hello", Text("greeting"));
    }

    /// <summary>The boss's name and the lesson in a paused fight, but not what players wrote.</summary>
    [Fact]
    public void A_line_that_code_has_written_follows_too()
    {
        using var game = Start();
        // The texts below are written in English, so English has to be the current language for
        // them to be recognised as entries when it changes.
        LanguageManager.Instance.SetLanguage(LanguageType.English);
        var written = SceneObject.Make(new SceneObject("boss").With(new Label { Text = "Hello" })).Get<Label>()!;
        var name = SceneObject.Make(new SceneObject("hero").With(new Label { Text = "Hello", Markup = false })).Get<Label>()!;
        var hidden = SceneObject.Make(new SceneObject("for the mouse").With(new Label { Text = "Hello" })).Get<Label>()!;
        hidden.Object.On = false;
        LanguageManager.Instance.SetLanguage(LanguageType.German);
        // Hello is found as an English entry and becomes Hallo, even on a hidden object. The label
        // with Markup off keeps its text, although it is the same word.
        Assert.Equal(("Hallo", "Hallo", "Hello"), (written.Text, hidden.Text, name.Text));
    }

    [Fact]
    public void A_language_file_may_hold_anything()
    {
        using var game = Headless.Start();
        var log = game.Listen();
        var texts = Table(LanguageType.English, "\r\na\tone = 1\r\n b = two\\nlines \n=nothing\n# a remark\nd no tab\nb\tagain\nc=last").currentLanguageStrings;
        Assert.Equal([("a", "one = 1"), ("b", "two\nlines"), ("c", "last")], texts.Select(entry => (entry.Key, entry.Value)));
        Assert.Equal(2, log.Count);
        Assert.StartsWith("Error: test, line 6:", log[0]);
        Assert.Equal("Error: Error Key: b two\nlines English", log[1]);
    }

    [Theory]
    [InlineData(LanguageType.Japanese, "アイ。", "|ア|イ。")]
    [InlineData(LanguageType.Japanese, "𠮷野家", "|𠮷|野|家")]
    [InlineData(LanguageType.ChineseSimplified, "勇士，前进！", "|勇|士，|前|进！")]
    [InlineData(LanguageType.Korean, "용사 여러분", "용사 여러분")]
    public void Lines_of_the_east_break_between_letters(LanguageType language, string text, string broken) =>
        Assert.Equal(broken, Table(language, $"a\t{text}").currentLanguageStrings["a"].Replace('\u200b', '|'));

    [Fact]
    public void A_text_without_a_key_is_empty_and_said_in_the_log()
    {
        using var game = Headless.Start();
        var log = game.Listen();
        Assert.Equal("", Localize.Text(null));
        Assert.Single(log);
    }
}
