namespace Content;

/// <summary>A line through a text, as long as the text is.</summary>
sealed class StrikeOut : Component
{
    const float Beyond = 12;

    public Label Text = null!;

    protected override void OnShown() => Reach();
    protected override void OnFrame(float dt) => Reach();

    void Reach() => Get<Picture>()!.Width = Text.TextSize.X + Beyond;
}
