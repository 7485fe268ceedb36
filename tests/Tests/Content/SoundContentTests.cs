public class SoundContentTests
{
    static readonly SoundLibrary Library = new(AppContext.BaseDirectory, "Sounds", "Music");

    public static TheoryData<string> Paths => [.. Library.Paths];

    [Theory, MemberData(nameof(Paths))]
    public async Task Sound_is_audible_clean_and_short(string path)
    {
        var sound = Library.Open(path);
        var (shortest, longest) = path switch
        {
            _ when path.StartsWith("Music/") => (30f, 60f),
            "Sounds/ClickButton" => (0.02f, 0.1f),
            "Sounds/Victory" or "Sounds/Defeat" => (1, 3),
            _ => (0.05f, 1),
        };
        Assert.InRange(sound.Length, shortest, longest);

        var samples = await sound.Prepare();
        Assert.InRange(samples.Max(s => Math.Abs((int)s)) / (double)short.MaxValue, 0.05, 0.95);
        Assert.InRange(samples.Average(s => s / (double)short.MaxValue), -0.002, 0.002);
    }
}
