namespace Engine;

/// <summary>A request on its way. Its reply arrives between two frames.</summary>
public sealed class Request : IWaitable
{
    readonly CancellationTokenSource ending = new();
    Reply? reply;

    public required string Address { get; init; }
    public IReadOnlyList<KeyValuePair<string, string>> Headers { get; init; } = [];

    /// <summary>The fields of a form, in order.</summary>
    public IReadOnlyList<KeyValuePair<string, string>>? Form { get; init; }
    public byte[]? Body { get; init; }

    public bool IsDone => reply != null;

    public Reply Reply
    {
        get => reply ?? throw new InvalidOperationException($"{Address} hasn't answered yet.");
        internal set => reply = value;
    }

    /// <summary>The reply is then an error, unless one came before.</summary>
    public void Cancel()
    {
        Cancelled = true;
        ending.Cancel();
    }

    internal bool Cancelled { get; private set; }

    internal CancellationToken EndingAfter(double seconds)
    {
        ending.CancelAfter(TimeSpan.FromSeconds(seconds));
        return ending.Token;
    }
}
