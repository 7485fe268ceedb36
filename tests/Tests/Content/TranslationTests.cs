/*
 * Plays through a translator's work on small language files in a temporary folder. Write replaces
 * a language's only file, Faults opens the folder afresh and joins what it finds, and Dispose
 * deletes everything. Within a test the order of steps matters, since Translation.Mark leaves its
 * record in the folder for the next step.
 */
using Translate;

/// <summary>What a translator does, what keeps a release waiting, and what players read until then.</summary>
public sealed class TranslationTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("languages").FullName;

    public void Dispose() => Directory.Delete(folder, recursive: true);

    void Write(string language, string texts)
    {
        Directory.CreateDirectory(Path.Combine(folder, language));
        File.WriteAllText(Path.Combine(folder, language, "Core.txt"), texts);
    }

    string Faults => string.Join(", ", Translation.Open(folder));

    [Fact]
    public void A_language_is_done_when_every_line_was_translated_from_the_present_text()
    {
        const string copied = "German: ok isn't translated, German: yes isn't translated";
        Write("English", "ok\tOK\nyes\tYes");
        Write("German", "ok\tOK\nyes\tYes");
        Assert.Equal(copied, Faults);
        // Mark returns the lines still to be done. A text equal to the English one counts as
        // untouched, so marking alone changes no fault.
        Assert.Equal(["ok\tOK", "yes\tYes"], Translation.Mark(folder, "German"));
        Assert.Equal(copied, Faults);

        Write("German", "ok\tOK\nyes\tJa");
        Assert.Equal(["ok\tOK"], Translation.Mark(folder, "German"));
        // Naming the key accepts a text that is rightly the same in both languages.
        Assert.Empty(Translation.Mark(folder, "German", "ok"));
        Assert.Equal("", Faults);

        Write("English", "ok\tOK\nyes\tYes, please\nno\tNo");
        Assert.Equal("German: no isn't translated, German: yes was translated from an older text", Faults);
        // "Ja" is still the text marked for the older English one, so it stays open until the
        // German line itself changes.
        Assert.Equal(["no\tNo", "yes\tYes, please"], Translation.Mark(folder, "German"));
        Write("German", "ok\tOK\nyes\tJa, bitte\nno\tNein");
        Assert.Empty(Translation.Mark(folder, "German"));
        Assert.Equal("", Faults);
    }

    [Fact]
    public void What_nobody_has_translated_yet_is_said_in_English()
    {
        Write("English", "yes\tYes\nno\tNo");
        Write("German", "yes\tJa");
        var german = (LanguageData)new LanguageLibrary(folder).Load("Languages/German", typeof(LanguageData))!;
        Assert.Equal(("Ja", "No"), (german.currentLanguageStrings["yes"], german.currentLanguageStrings["no"]));
    }
}
