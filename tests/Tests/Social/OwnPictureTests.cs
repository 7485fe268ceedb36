/// <summary>The player's own picture is kept on his machine.</summary>
public sealed class OwnPictureTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory().FullName;

    public void Dispose() => Directory.Delete(folder, recursive: true);

    /// <summary>It is there without a network, until he logs out. Its name stays in the folder, whatever the network calls him.</summary>
    [Theory]
    [InlineData("7")]
    [InlineData("../../7")]
    public void It_lasts_until_he_logs_out(string id)
    {
        foreach (var (hasNetwork, isThere) in ((bool, bool)[])[(false, false), (true, true), (false, true)])
            Assert.Equal(isThere, Shows(id, hasNetwork));
        Assert.Single(Directory.GetFileSystemEntries(folder));
        using (new Application(new Host { Folder = folder })) FetchedPicture.Forget(id);
        Assert.False(Shows(id, hasNetwork: false));
    }

    /// <summary>In a game that has just begun.</summary>
    bool Shows(string id, bool hasNetwork)
    {
        using var game = new Application(new Host { Folder = folder });
        var face = SceneObject.Make(new SceneObject("Face").With(new Picture(), new FetchedPicture()));
        if (hasNetwork) Web.Answer("/me.png", new Reply { Status = 200, Bytes = game.Capture(64, 32).ToPng() });
        face.Get<FetchedPicture>()!.Show("https://example.org/me.png", id);
        for (var frame = 0; frame < 10; frame++) game.Step();
        return face.Get<Picture>()!.Image != null;
    }
}
