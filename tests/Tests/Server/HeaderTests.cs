/*
 * Sends one protected request to a faked route and takes its headers apart as a server would: it
 * decrypts dt and compares the JSON in it with the headers tr and hs and with the hash of the
 * text. Config must hold the secrets before AskProtected is called, and the handler has the
 * request two frames later.
 */
using System.Security.Cryptography;
using System.Text;

/// <summary>The header by which a server sees that a text came whole.</summary>
public class HeaderTests
{
    [Fact]
    public void It_closes_over_sender_and_text()
    {
        using var game = Headless.Start(1, [.. GameContent.Sources]);
        const string cipher = "sixteen letters!", text = """{"id":"10","did":""}""";
        Request? seen = null;
        game.Load("mainMenu");
        _ = ServerManager.Instance;
        Web.Answer(Routes.LadderResult.Path, request =>
        {
            seen = request;
            return Reply.Of("{}");
        });
        Config.Instance = new() { Secrets = new("pass\"word", cipher), Key = "key" };
        ServerManager.Instance.AskProtected(Routes.LadderResult, text, (_, _) => { }, ("dt", text));
        game.Frames(2);

        var headers = seen!.Headers.ToDictionary();
        using var aes = Aes.Create();
        aes.Key = Encoding.UTF8.GetBytes(cipher);
        // The sixteen bytes serve as the key and as the initial vector too.
        var json = Encoding.UTF8.GetString(aes.DecryptCbc(Convert.FromBase64String(headers["dt"]), aes.Key));
        Assert.Equal("2026151200", headers["tr"][..10]);
        Assert.Equal(ServerManager.MD5Hash(json), headers["hs"]);
        // The quote in the password is escaped in the JSON, but goes out plain in the form.
        Assert.Equal(
            $$"""{"gv":"1.0.0","bid":"","tr":"{{headers["tr"]}}","pa":"pass\"word","hdt":"{{ServerManager.MD5Hash(text)}}"}""",
            json);
        Assert.Equal([new("pa", "pass\"word"), new("dt", text)], seen.Form!);
        Assert.Equal("d41d8cd98f00b204e9800998ecf8427e", ServerManager.MD5Hash(""));
        Assert.StartsWith("e3b0c44298fc1c14", HashHelper.HashSHA256(""));
    }
}
