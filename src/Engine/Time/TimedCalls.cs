namespace Engine;

/// <summary>Calls that come after a time, once or in a beat. They go on while their object is hidden.</summary>
sealed class TimedCalls
{
    sealed class Call
    {
        public Component Owner = null!;
        /// <summary>Nothing once it is cancelled.</summary>
        public Action? Method;
        public double Period;
        public long Order, Since;
    }

    readonly PriorityQueue<Call, (double Due, long Order)> game = new(), real = new();
    readonly Dictionary<Component, List<Call>> byOwner = [];
    readonly List<(Call, double)> early = [];
    /// <summary>Lists and calls that are over, kept to be used again: battles make many short calls.</summary>
    readonly Stack<List<Call>> spareLists = [];
    readonly Stack<Call> spareCalls = [];
    long orders;

    public void Add(Component owner, Action method, float first, float period, bool isReal)
    {
        var clock = Application.Current.Clock;
        var due = (isReal ? clock.RealNow : clock.GameNow) + Clock.Span(first);
        if (!spareCalls.TryPop(out var call)) call = new();
        call.Owner = owner;
        call.Method = method;
        call.Period = period;
        call.Order = ++orders;
        call.Since = clock.FrameNumber;
        (isReal ? real : game).Enqueue(call, (due, call.Order));
        if (!byOwner.TryGetValue(owner, out var calls)) byOwner[owner] = calls = spareLists.TryPop(out var free) ? free : [];
        calls.Add(call);
    }

    /// <summary>All of the component's calls, or those of one method.</summary>
    public void Cancel(Component owner, Action? method = null)
    {
        if (!byOwner.TryGetValue(owner, out var calls)) return;
        // It may be due in an hour: until then it would keep the owner's whole scene.
        foreach (var call in calls)
            if (method == null || call.Method == method) (call.Owner, call.Method) = (null!, null);
        calls.RemoveAll(static c => c.Method == null);
        if (calls.Count == 0) Drop(owner, calls);
    }

    public void RunDue(Clock clock)
    {
        RunDue(game, clock.GameNow, clock.FrameNumber, makeUp: true);
        RunDue(real, clock.RealNow, clock.FrameNumber, makeUp: false);
    }

    void RunDue(PriorityQueue<Call, (double Due, long Order)> queue, double now, long frame, bool makeUp)
    {
        while (queue.TryPeek(out var call, out var key) && Clock.Reached(now, key.Due))
        {
            queue.Dequeue();
            if (call.Method is not { } planned)
            {
                Free(call);
                continue;
            }
            if (call.Since == frame)
            {
                early.Add((call, key.Due));
                continue;
            }
            if (call.Period > 0)
            {
                // The beat holds: late calls in game time are made up, a leap of real time counts once.
                var due = key.Due + call.Period;
                while (!makeUp && Clock.Reached(now, due)) due += call.Period;
                queue.Enqueue(call, (due, call.Order));
            }
            else Forget(call);
            Guard.Run(planned, static method => method());
            if (call.Period <= 0) Free(call);
        }
        foreach (var (call, due) in early) queue.Enqueue(call, (due, call.Order));
        early.Clear();
    }

    void Forget(Call call)
    {
        if (!byOwner.TryGetValue(call.Owner, out var calls)) return;
        calls.Remove(call);
        if (calls.Count == 0) Drop(call.Owner, calls);
    }

    void Free(Call call)
    {
        (call.Owner, call.Method) = (null!, null);
        spareCalls.Push(call);
    }

    void Drop(Component owner, List<Call> calls)
    {
        byOwner.Remove(owner);
        spareLists.Push(calls);
    }
}
