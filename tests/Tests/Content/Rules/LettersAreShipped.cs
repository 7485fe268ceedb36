using SkiaSharp;

/// <summary>The fonts that come along have every letter of every text. Only what players write may need the machine's own.</summary>
class LettersAreShipped : ContentRule
{
    public override IEnumerable<string> Breaches()
    {
        var fonts = Directory.EnumerateFiles(Path.Combine(AppContext.BaseDirectory, "Fonts")).Select(file => new SKFont(SKTypeface.FromFile(file))).ToList();
        return
            from language in Enum.GetValues<LanguageType>()
            let texts = Assets.Get<LanguageData>($"Languages/{language}")
            where texts != null
            let letters = texts.currentLanguageStrings.Values.SelectMany(text => text.EnumerateRunes()).Distinct()
            let missing = string.Concat(letters.Where(letter => letter.Value > ' ' && !fonts.Exists(font => font.ContainsGlyph(letter.Value))))
            where missing != ""
            select $"no font has {missing} of {language}: run src/Content/Letters/cut.py";
    }
}
