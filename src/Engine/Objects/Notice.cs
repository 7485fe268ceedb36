using System.Collections;

namespace Engine;

/// <summary>
/// The one kind of event: calls its listeners at once, in order of subscription.
/// Listeners added meanwhile wait for the next time, removed ones are no longer called.
/// </summary>
public abstract class Listeners<THandler> : IEnumerable, ICopied where THandler : Delegate
{
    List<Subscription>? list;
    int calling;

    /// <summary>Tells whether somebody alive listens.</summary>
    public bool Any => list != null && list.Exists(static s => s.Live);

    /// <summary>The owner is the component whose method it is.</summary>
    public Subscription Add(THandler handler) => Add(handler.Target as Component, handler);

    public Subscription Add(Component? owner, THandler handler)
    {
        // Before the list grows, the dead go: a notice that is hardly ever sent would keep each scene that listened.
        if (calling == 0 && list != null && list.Count == list.Capacity) list.RemoveAll(static s => !s.Live);
        var subscription = new Subscription(handler, owner);
        if (subscription.Live) (list ??= []).Add(subscription);
        return subscription;
    }

    public void Remove(THandler handler) => list?.Find(s => s.Live && s.Handler.Equals(handler))?.Dispose();

    protected int Begin()
    {
        if (list == null) return 0;
        if (calling == 0) list.RemoveAll(static s => !s.Live);
        if (list.Count > 0) calling++;
        return list.Count;
    }

    protected THandler? At(int index) => list![index] is { Live: true } s ? (THandler)s.Handler : null;

    protected void End() => calling--;

    /// <summary>Handlers that a template bound travel along and call the copy's components.</summary>
    void ICopied.CopyFrom(object source, Copying copying)
    {
        if (((Listeners<THandler>)source).list is not { } theirs) return;
        foreach (var s in theirs)
            if (s.Live && (s.FromTemplate || copying.FromTemplate))
                Add(s.Owner == null ? null : copying.Twin(s.Owner), (THandler)copying.Handler(s.Handler)).FromTemplate = true;
    }

    IEnumerator IEnumerable.GetEnumerator() => (list ?? []).GetEnumerator();
}

public sealed class Notice : Listeners<Action>
{
    public void Send()
    {
        var count = Begin();
        if (count == 0) return;
        for (var i = 0; i < count; i++)
            try { At(i)?.Invoke(); }
            catch (Exception error) { Log.Exception(error); }
        End();
    }
}

public sealed class Notice<T> : Listeners<Action<T>>
{
    public void Send(T value)
    {
        var count = Begin();
        if (count == 0) return;
        for (var i = 0; i < count; i++)
            try { At(i)?.Invoke(value); }
            catch (Exception error) { Log.Exception(error); }
        End();
    }
}

public sealed class Notice<T1, T2> : Listeners<Action<T1, T2>>
{
    public void Send(T1 first, T2 second)
    {
        var count = Begin();
        if (count == 0) return;
        for (var i = 0; i < count; i++)
            try { At(i)?.Invoke(first, second); }
            catch (Exception error) { Log.Exception(error); }
        End();
    }
}
