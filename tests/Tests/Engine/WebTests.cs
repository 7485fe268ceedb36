/*
 * Sends real requests through Web to a small server on this machine and checks the replies. The
 * constructor starts the server's loop, which answers by route: an echo of method and body, a 404,
 * silence, or a body of 17 MiB. Tests make a request and hand it to Await, which lets the game go
 * on until the request is done. The last test uses a game without network instead, with answers
 * given by the test.
 */
using System.Net;
using System.Text;
using LocalServer;

public sealed class WebTests : IDisposable
{
    readonly Application game = new(new Host { HasNetwork = true });
    readonly HttpListener server = Listener.OnFreePort();
    readonly string address;
    /// <summary>
    /// Holds back the answers to /silence until Dispose.
    /// </summary>
    readonly TaskCompletionSource never = new();

    public WebTests()
    {
        address = server.Prefixes.Single().TrimEnd('/');
        _ = Serve();
    }

    public void Dispose()
    {
        // Comes first, so that calls still held at /silence can go on and end.
        never.SetResult();
        server.Close();
        game.Dispose();
    }

    /// <summary>
    /// Answer is not awaited, so a call that is held back does not keep the next one from being
    /// served.
    /// </summary>
    async Task Serve()
    {
        while (server.IsListening) _ = Answer(await server.GetContextAsync());
    }

    async Task Answer(HttpListenerContext call)
    {
        var body = await new StreamReader(call.Request.InputStream).ReadToEndAsync();
        if (call.Request.RawUrl == "/silence") await never.Task;
        call.Response.StatusCode = call.Request.RawUrl == "/missing" ? 404 : 200;
        // Sends the caller's game_version header back under another name, which lets a test see
        // that it arrived.
        call.Response.Headers["seen"] = call.Request.Headers["game_version"];
        var reply = call.Request.RawUrl == "/huge" ? new byte[17 * 1024 * 1024] : Encoding.UTF8.GetBytes($"{call.Request.HttpMethod} {body}");
        await call.Response.OutputStream.WriteAsync(reply);
        call.Response.Close();
    }

    /// <summary>
    /// Reply is read only once the request is done. A failure comes back as a reply with an Error
    /// and is not thrown.
    /// </summary>
    Reply Await(Request request)
    {
        RealTime.Until(game, () => request.IsDone);
        return request.Reply;
    }

    [Fact]
    public void Requests_reach_a_server_as_they_were_made()
    {
        // Covers what form encoding changes: the space becomes +, & becomes %26, and an empty
        // value keeps its key. Each + grows to %2B, so 200,000 of them make a body of over 600,000
        // characters.
        var form = new Dictionary<string, string> { ["id"] = "ä b&c", ["dt"] = new('+', 200_000), ["a"] = "" };
        var reply = Await(Web.PostForm(address + "/x", form, new Dictionary<string, string> { ["game_version"] = "1.2.3" }));
        Assert.Equal("POST id=%C3%A4+b%26c&dt=" + string.Concat(Enumerable.Repeat("%2B", 200_000)) + "&a=", reply.Text);
        Assert.Equal(("", 200, "1.2.3"), (reply.Error, reply.Status, reply.Headers["Seen"]));
        Assert.Equal("POST ü", Await(Web.PostBytes(address, Encoding.UTF8.GetBytes("ü"))).Text);
        Assert.Equal("GET ", Await(Web.Get(address)).Text);
    }

    [Theory]
    [InlineData("/missing", 404, "GET ")]
    [InlineData("/silence", 0, "")]
    [InlineData("/huge", 0, "")]
    public void Failures_come_as_replies(string route, int status, string text)
    {
        // Only the silent route gets a short limit. The others have 10 seconds, so that the time
        // limit is not what fails them.
        var reply = Await(Web.Get(address + route, seconds: route == "/silence" ? 0.2 : 10));
        Assert.NotEqual("", reply.Error);
        // A 404 is an error that keeps its status and text. Where no whole answer was taken in,
        // the status is 0 and the text empty.
        Assert.Equal((status, text), (reply.Status, reply.Text));
    }

    [Theory]
    [InlineData("http://localhost:1/", "a", "b")]
    [InlineData("/no/host", "a", "b")]
    [InlineData("http://192.0.2.1/plain", "a", "b")]
    [InlineData(null, "name", "José")]
    [InlineData(null, "name", "a\r\nadmin: yes")]
    [InlineData(null, "bad name", "b")]
    public void What_cannot_be_sent_is_an_error(string? to, string header, string value)
    {
        // Without an address of its own a row goes to the running server, so the header is what
        // must fail: a letter outside ASCII, a line break in the value, or a space in the name.
        var reply = Await(Web.Get(to ?? address, [new(header, value)], seconds: 5));
        Assert.NotEqual("", reply.Error);
        Assert.Equal(0, reply.Status);
        // The error has to name another cause than a missing answer.
        Assert.DoesNotContain("No answer", reply.Error);
    }

    [Fact]
    public void A_request_ends_with_the_routine_that_waits_for_it()
    {
        var request = Web.Get(address + "/silence");
        var asking = new SceneObject("asking").Add(new Asking()).Run(Asking.For(request));
        // One step lets the routine begin to wait, so that Stop meets it in the middle of waiting.
        // The route gives no answer by itself.
        game.Step();
        asking.Stop();
        Assert.Contains("cancelled", Await(request).Error);
    }

    class Asking : Component
    {
        public static IEnumerator<Wait> For(Request request)
        {
            yield return Wait.For(request);
        }
    }

    [Fact]
    public void A_game_without_network_hears_only_the_answers_it_was_given()
    {
        // Hides the field of the same name: this game has no network, although the server at
        // address is listening.
        using var game = Headless.Start();
        Web.Answer("/time", request => Reply.Of(request.Form![0].Value + "!"));
        var answered = Web.PostForm(address + "/time", [new("ti", "5")]);
        var unanswered = Web.Get(address);
        // Even a given answer is not there at once but comes with the next frame.
        Assert.False(answered.IsDone);
        game.Frames(1);
        Assert.Equal("5!", answered.Reply.Text);
        Assert.NotEqual("", unanswered.Reply.Error);
    }
}
