/*
 * Starts requests and brings each reply back to the game. The static methods build a Request for
 * the application's Web and pass it to Send, which returns it at once, while the reply comes from
 * a registered answer, a failure or Exchange. All of these end in Arrive, which leaves setting the
 * reply to the game's queue, as Exchange finishes on another thread.
 */
namespace Engine;

/// <summary>Requests to servers. Replies come back between two frames, in any order.</summary>
public sealed partial class Web : IDisposable
{
    const double UsualPatience = 30;

    readonly Application game = Application.Current;
    readonly List<(string Route, Func<Request, Reply> Reply)> answers = [];

    static Web Now => Application.State<Web>();

    public static Request Get(string address,
        IEnumerable<KeyValuePair<string, string>>? headers = null, double seconds = UsualPatience) =>
        Now.Send(new() { Address = address, Headers = [.. headers ?? []] }, seconds);

    public static Request PostForm(string address, IEnumerable<KeyValuePair<string, string>> fields,
        IEnumerable<KeyValuePair<string, string>>? headers = null, double seconds = UsualPatience) =>
        Now.Send(new() { Address = address, Headers = [.. headers ?? []], Form = [.. fields] }, seconds);

    /// <summary>
    /// The headers are copied but the body isn't: leave the array unchanged until the request is
    /// done.
    /// </summary>
    public static Request PostBytes(string address, byte[] body,
        IEnumerable<KeyValuePair<string, string>>? headers = null, double seconds = UsualPatience) =>
        Now.Send(new() { Address = address, Headers = [.. headers ?? []], Body = body }, seconds);

    /// <summary>Answers all requests whose address ends with this route, in place of a server. The last word counts.</summary>
    public static void Answer(string route, Func<Request, Reply> reply) => Now.answers.Insert(0, (route, reply));

    public static void Answer(string route, Reply reply) => Answer(route, _ => reply);

    Request Send(Request request, double seconds)
    {
        // Routes are compared without the query: "a/score?id=7" becomes "a/score", which ends with
        // "/score".
        var path = request.Address.Split('?')[0];
        // With no match Find gives a default pair, whose Reply is null.
        var answer = answers.Find(answer => path.EndsWith(answer.Route, StringComparison.Ordinal)).Reply;
        // Answers come before the network check, so they work offline, but bad headers fail even
        // for them.
        if (!request.Headers.All(IsPlain)) Arrive(request, Reply.Failed("Headers must be plain ASCII in one line."));
        else if (answer != null) Arrive(request, answer(request));
        else if (!game.Host.HasNetwork) Arrive(request, Reply.Failed("There is no network."));
        else Task.Run(async () => Arrive(request, await Exchange(request, seconds)));
        return request;
    }

    void Arrive(Request request, Reply reply) => game.Post(() => request.Reply = reply);

    static bool IsPlain(KeyValuePair<string, string> header) =>
        (header.Key + header.Value).All(static letter => letter is >= ' ' and <= '~');
}
