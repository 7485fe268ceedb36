/// Every clip file can be read, and moves bones that figures have.
public sealed class ClipContentTests
{
    public static TheoryData<string> Sets => [.. new ClipLibrary(AppContext.BaseDirectory).Paths];

    [Theory]
    [MemberData(nameof(Sets))]
    public void Clips_fit_their_figures(string path)
    {
        using var game = Headless.Start();
        var set = (ClipSet)new ClipLibrary(AppContext.BaseDirectory).Load(path, typeof(ClipSet))!;
        Assert.Empty(set.Faults);

        var art = ArtLibrary.Open(Path.Combine(AppContext.BaseDirectory, "Art.pack"));
        var bones = art.Paths.Select(p => art.Load(p, typeof(Rig))).OfType<Rig>()
            .Where(rig => "Clips/" + rig.Body == path).SelectMany(rig => rig.Bones).Select(bone => bone.Name).ToHashSet();
        Assert.Subset(bones, set.Clips.SelectMany(clip => clip.Bones).ToHashSet());
    }
}
