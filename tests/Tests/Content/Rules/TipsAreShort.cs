/// <summary>A tip stands for less than two seconds, so a glance must do.</summary>
class TipsAreShort : ContentRule
{
    const int Tips = 10, Glance = 20;

    public override IEnumerable<string> Breaches() =>
        from language in Enum.GetValues<LanguageType>()
        let texts = Assets.Get<LanguageData>($"Languages/{language}")
        where texts != null
        from tip in Enumerable.Range(0, Tips)
        let text = texts.currentLanguageStrings[$"tip_{tip}"]
        where text.Length > Glance
        select $"{language}, tip_{tip}: nobody reads \"{text}\" while a scene loads";
}
