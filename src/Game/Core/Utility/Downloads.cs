namespace Game;

public static partial class UtilityGame
{
    const double DownloadPatience = 10;

    /// <summary>Fetches a text. It ends with its host; whatever goes wrong reaches `onError`.</summary>
    public static void DownloadScript(Component host, string address, Action<string>? onSuccess, Action<string>? onError) =>
        DownloadFile(host, address, reply => onSuccess?.Invoke(reply.Text), onError);

    public static void DownloadFile(Component host, string address, Action<Reply> onSuccess, Action<string>? onError) =>
        host.Run(IDownloadFile(address, onSuccess, onError));

    public static IEnumerator<Wait> IDownloadFile(string address, Action<Reply> onSuccess, Action<string>? onError)
    {
        var request = Web.Get(address, seconds: DownloadPatience);
        yield return Wait.For(request);
        if (request.Reply.Error != "")
        {
            onError?.Invoke(request.Reply.Error);
            yield break;
        }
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
