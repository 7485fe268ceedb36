/// <summary>
/// Checks that UtilityGame.DownloadScript reports through either its success or its failure
/// callback. Each test puts a Scribe into a scene as host, sets the answer before asking for it,
/// and runs two frames so that the reply can arrive.
/// </summary>
public class DownloadTests
{
    [Theory]
    [InlineData(200, "", "got text")]
    [InlineData(404, "404 Not Found", "failed 404 Not Found")]
    public void A_download_ends_in_one_of_two_calls(int status, string error, string expected)
    {
        using var game = Inline.Scene(new SceneObject("host").With(new Scribe()));
        Web.Answer("/file", new Reply { Status = status, Error = error, Bytes = "text"u8.ToArray() });
        var heard = "";
        // Both callbacks append, so a second call would spoil the expected text.
        UtilityGame.DownloadScript(Scenes.Find<Scribe>()!, "https://example.org/file", text => heard += $"got {text}", text => heard += $"failed {text}");
        game.Frames(2);
        Assert.Equal(expected, heard);
    }

    [Fact]
    public void A_text_that_its_reader_refuses_counts_as_failed()
    {
        using var game = Inline.Scene(new SceneObject("host").With(new Scribe()));
        Web.Answer("/file", Reply.Of("text"));
        var heard = "";
        // The success callback throws, and the message of its exception must reach the failure
        // callback.
        UtilityGame.DownloadScript(Scenes.Find<Scribe>()!, "https://example.org/file", _ => throw new FormatException("unreadable"), text => heard = text);
        game.Frames(2);
        Assert.Contains("unreadable", heard);
    }
}
