/// <summary>Texts on the screen that their boxes are too small for.</summary>
static class Squeezed
{
    /// <summary>Smaller letters than this share of their size look like a mistake.</summary>
    const float Smallest = 0.7f;

    /// <summary>In pixels at 1280 × 720: what is smaller can't be read from a chair.</summary>
    const float Readable = 14;

    public static void Tell()
    {
        foreach (var label in Labels()) Console.WriteLine($"  {label}");
    }

    static IEnumerable<string> Labels() =>
        from label in Scenes.FindAll<Label>()
        where label.Shown && label.Text != ""
        let fault = label.Share < Smallest ? $"{label.Share:0%} of its size"
            : label.DrawnSize < Readable - 0.05f ? $"{label.DrawnSize:0.0} pixels high"
            : SticksOut(label) ? "sticks out of its button" : ""
        where fault != ""
        select $"{fault}: \"{label.Text.ReplaceLineEndings(" ")}\" in {label.Object.Parent}";

    static bool SticksOut(Label label)
    {
        if (label.Width > 0 || label.Object.Above<Button>()?.Get<Widget>() is not { } button || button == label) return false;
        var (low, high) = button.BoxIn(label.Object);
        var left = label.Box.Low.X - label.TextSize.X * label.Align.X;
        return left + 2 < low.X || left + label.TextSize.X - 2 > high.X;
    }
}

static class Telling
{
    public static Application Told(this Application application)
    {
        Squeezed.Tell();
        return application;
    }
}
