/*
 * Runs web requests as routines on a host component and hands the outcome to callbacks.
 * DownloadScript wraps its callback to pass on just the reply's text, and DownloadFile starts
 * IDownloadFile on the host. That routine waits for the request, then goes on to onSuccess or
 * onError.
 */
namespace Game;

public static partial class UtilityGame
{
    const double DownloadPatience = 10;

    /// <summary>Fetches a text. It ends with its host; whatever goes wrong reaches `onError`.</summary>
    public static void DownloadScript(Component host, string address, Action<string>? onSuccess, Action<string>? onError,
        IEnumerable<KeyValuePair<string, string>>? headers = null) =>
        DownloadFile(host, address, reply => onSuccess?.Invoke(reply.Text), onError, headers);

    public static void DownloadFile(Component host, string address, Action<Reply> onSuccess, Action<string>? onError,
        IEnumerable<KeyValuePair<string, string>>? headers = null) =>
        host.Run(IDownloadFile(address, onSuccess, onError, headers));

    public static IEnumerator<Wait> IDownloadFile(string address, Action<Reply> onSuccess, Action<string>? onError,
        IEnumerable<KeyValuePair<string, string>>? headers = null)
    {
        var request = Web.Get(address, headers, DownloadPatience);
        yield return Wait.For(request);
        // An empty Error marks a request that worked; otherwise onSuccess is never called.
        if (request.Reply.Error != "")
        {
            onError?.Invoke(request.Reply.Error);
            yield break;
        }
        // What onSuccess throws goes to onError too, so onError may run after onSuccess has done
        // part of its work.
        try
        {
            onSuccess(request.Reply);
        }
        catch (Exception error)
        {
            onError?.Invoke(error.ToString());
        }
    }
}
