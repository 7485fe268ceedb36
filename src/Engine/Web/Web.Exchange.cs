/*
 * Carries out one request over HTTP and turns the outcome into a Reply. Exchange runs on a pool
 * thread: Message checks the address and builds the message, the shared client sends it, and
 * status, body and headers are copied out before the response is disposed. What Message throws is
 * caught there too, so a malformed address also ends as a failed reply.
 */
namespace Engine;

public sealed partial class Web
{
    const int LargestBody = 16 * 1024 * 1024;

    /// <summary>Made by the first request, away from the game's thread.</summary>
    readonly Lazy<HttpClient> client = new(static () => new(new SocketsHttpHandler { UseCookies = false, Proxy = new OwnMachineFirst() })
    {
        MaxResponseContentBufferSize = LargestBody,
        Timeout = Timeout.InfiniteTimeSpan,
    });

    /// <summary>Ends all requests that are still on their way.</summary>
    public void Dispose()
    {
        if (client.IsValueCreated) client.Value.Dispose();
    }

    /// <summary>Whatever goes wrong becomes the reply's error.</summary>
    async Task<Reply> Exchange(Request request, double seconds)
    {
        try
        {
            using var message = Message(request);
            // Returns only when the whole body is buffered, so the time limit covers the body as
            // well, and one over LargestBody throws here.
            using var response = await client.Value.SendAsync(message, request.EndingAfter(seconds));
            return new()
            {
                Status = (int)response.StatusCode,
                Error = response.IsSuccessStatusCode ? "" : $"{(int)response.StatusCode} {response.ReasonPhrase}",
                Bytes = await response.Content.ReadAsByteArrayAsync(),
                Headers = response.Headers.Concat(response.Content.Headers)
                    .ToDictionary(header => header.Key, header => string.Join(", ", header.Value), StringComparer.OrdinalIgnoreCase),
            };
        }
        catch (OperationCanceledException)
        {
            // Running out of time and Cancel end the same token; only the flag, set before the
            // token is cancelled, tells them apart.
            return Reply.Failed(request.Cancelled ? "The request was cancelled." : $"No answer within {seconds} s.");
        }
        catch (Exception error)
        {
            return Reply.Failed(error.Message);
        }
    }

    static HttpRequestMessage Message(Request request)
    {
        var address = new Uri(request.Address);
        if (address.Scheme != Uri.UriSchemeHttps && !address.IsLoopback)
            throw new HttpRequestException("Only https goes to other machines.");

        var message = new HttpRequestMessage(HttpMethod.Get, address);
        if (request.Form != null) message.Content = new FormUrlEncodedContent(request.Form);
        if (request.Body != null) message.Content = new ByteArrayContent(request.Body);
        if (message.Content != null) message.Method = HttpMethod.Post;
        // Content headers such as Content-Type are refused by the message and go to its content. A
        // GET has none, so there they throw.
        foreach (var (name, value) in request.Headers)
            if (!message.Headers.TryAddWithoutValidation(name, value)
                && message.Content?.Headers.TryAddWithoutValidation(name, value) != true)
                throw new HttpRequestException($"\"{name}\" can't be a header.");
        return message;
    }
}
