using System.Text.RegularExpressions;

/// <summary>Pictures, drawings, clips and marks that templates name exist.</summary>
sealed partial class NamesMeanSomething : ContentRule
{
    public override IEnumerable<string> Breaches() =>
    [
        .. from entry in Parts.All<Picture>()
           where entry.Component.Missing
           select $"{entry.Template}: there is no picture \"{entry.Component.Sprite}\"",
        .. from entry in Parts.All<Button>()
           let button = entry.Component
           from sprite in new[] { button.NormalSprite, button.PressedSprite, button.DisabledSprite }
           where new Picture { Atlas = button.Picture?.Atlas, Sprite = sprite }.Missing
           select $"{entry.Template}: there is no picture \"{sprite}\" for a button",
        .. from entry in Parts.All<Figure>()
           let figure = entry.Component
           // Some have only clips: they tell the time.
           where figure.Rig == null && (figure.Art != "" || figure.ClipSet == null) || figure.Clip != "" && !figure.Has(figure.Clip)
           let fault = figure.Rig == null ? $"there is no drawing \"{figure.Art}\"" : $"{figure.Art} has no clip \"{figure.Clip}\""
           select $"{entry.Template}: {fault}",
        .. from part in Parts.Fields()
           let figures = part.Root.AllBelow<Figure>(hidden: true)
           where figures.Count > 0
           from name in Names(part.Value)
           where name != "" && (ClipField().IsMatch(part.Field.Name) && !figures.Exists(figure => figure.Has(name))
               || MarkField().IsMatch(part.Field.Name) && !figures.Exists(figure => Marks(figure).Contains(name)))
           select $"{part.Place}: there is no \"{name}\"",
    ];

    static IEnumerable<string> Names(object? value) => value is string name ? [name] : value as IEnumerable<string> ?? [];

    static IEnumerable<string> Marks(Figure figure) =>
        figure.ClipSet?.Clips.SelectMany(clip => clip.Marks).Select(mark => mark.Name) ?? [];

    [GeneratedRegex("^a_|anim", RegexOptions.IgnoreCase)]
    private static partial Regex ClipField();

    [GeneratedRegex("^e_|^mark", RegexOptions.IgnoreCase)]
    private static partial Regex MarkField();
}
