/// <summary>Whatever can be pressed has an effect.</summary>
sealed class ButtonsDoSomething : ContentRule
{
    /// <summary>
    /// A ControlButton beside the button counts as an effect, even if Clicked is empty.
    /// </summary>
    public override IEnumerable<string> Breaches() =>
        from entry in Parts.All<Button>()
        where !entry.Component.Clicked.Any && entry.Component.Get<ControlButton>() == null
        select $"{entry.Template}: {Path(entry.Component.Object)} does nothing";

    /// <summary>
    /// Climbs to the root first, giving "Shop/Panel/Yes".
    /// </summary>
    static string Path(SceneObject piece) => piece.Parent == null ? piece.Name : Path(piece.Parent) + "/" + piece.Name;
}
