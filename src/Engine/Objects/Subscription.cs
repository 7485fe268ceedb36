namespace Engine;

/// <summary>One listener of a notice; ends with its owner, or when it is disposed.</summary>
public sealed class Subscription : IDisposable
{
    internal readonly Delegate Handler;
    internal readonly Component? Owner;
    internal bool FromTemplate;
    bool ended;

    internal Subscription(Delegate handler, Component? owner)
    {
        Handler = handler;
        Owner = owner;
        FromTemplate = owner is { Created: false };
    }

    internal bool Live => !ended && Owner is not { Gone: true };

    public void Dispose() => ended = true;
}
