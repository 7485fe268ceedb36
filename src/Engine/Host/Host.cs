namespace Engine;

/// What the game knows of the machine and program that run it.
public class Host
{
    /// Where resources come from, asked in order.
    public IReadOnlyList<IAssetSource> Content { get; init; } = [];

    /// Where preferences are kept; "" keeps them in memory only.
    public string SaveFile { get; init; } = "";

    /// Without it no request leaves the program.
    public bool HasNetwork { get; init; }

    /// "a.b.c", always three numbers.
    public string Version { get; init; } = "1.0.0";
    public string BundleName { get; init; } = "";
    public string Device { get; init; } = "desktop";
    public string Platform { get; init; } = "desktop";
    public string Language { get; init; } = "en";
    /// Two letters, "" when unknown.
    public string Region { get; init; } = "";

    /// Pictures a second at most.
    public int FrameRate { get; set; } = 60;

    /// <summary>The game has the whole screen.</summary>
    public virtual bool FullScreen { get; set; }

    /// Seconds between the last two pictures; the logic keeps its own pace.
    public float PictureTime { get; set; } = (float)Clock.Step;

    /// <summary>The text that programs hand to each other.</summary>
    public virtual string Clipboard { get; set; } = "";

    public virtual DateTime Utc => DateTime.UtcNow;
    public virtual DateTime Local => DateTime.Now;

    public virtual void OpenPage(string address) { }
    public virtual void Toast(string text) { }
}
