/// <summary>No window writes smaller than can be read from a chair, on a screen 720 high. The looks tell where a text shrinks below that.</summary>
sealed class LettersAreLarge : ContentRule
{
    const float Readable = 14, Slack = 0.05f;

    public override IEnumerable<string> Breaches() =>
        from part in Parts.All<Label>()
        where part.Template.StartsWith("UI/")
        let size = part.Component.Size * part.Component.Object.SceneScale.Y
        where size is > 0 and < Readable - Slack
        select $"{part.Template}: {size:0.0} pixels in {part.Component.Object.Parent} \"{part.Component.Text}\"";
}
