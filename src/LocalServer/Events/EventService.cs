namespace LocalServer;

/// <summary>Tells which live events run now, and keeps what the players of this machine do in them.</summary>
sealed class EventService : Service
{
    static EventBook Book => Book<EventBook>.Page;

    public override void Open(Server server)
    {
        server.On(Routes.Events, _ => Running(Calendar.Now));
        server.On(Routes.EventsToTry, form => Running(TimeOf(form)));
        server.On(Routes.EventCount, Count);
        server.On(Routes.EventRank, Register);
    }

    /// <summary>Testers may name another day.</summary>
    static DateTime TimeOf(Form form) => TimeText.TryRead(form["ct"], out var time) ? time : Calendar.Now;

    static List<EventData> Runs(DateTime now) => [.. Assets.Get<EventYear>("Data/EventYearData")!.Runs(now)];

    static ServerEventResult Running(DateTime now)
    {
        var runs = Runs(now);
        var pages = runs.ConvertAll(PageOf);
        return new()
        {
            dt = Packed.Write(runs),
            count = StringCompressor.CompressString($"[{string.Join(',', pages.Select(static page => page.Numbers))}]"),
            rk = Packed.Write(pages.ConvertAll(static page => page.rank)),
        };
    }

    /// <summary>A new visit of an event begins with an empty page. Reading never deletes the last one, as the clock may be wrong.</summary>
    static EventPage PageOf(EventData run) =>
        Book.pages.Find(page => page.rank.eid == run.eid && page.start == run.dt[0].ts)
        ?? new() { start = run.dt[0].ts, tid = run.dt[0].tid, rank = new() { eid = run.eid } };

    static void Keep(EventPage page)
    {
        if (Book.pages.Contains(page)) return;
        Book.pages.RemoveAll(last => last.rank.eid == page.rank.eid);
        Book.pages.Add(page);
    }

    static EventPage? PageOf(Form form) => Runs(TimeOf(form)).Find(run => run.eid == form.Number("eid")) is { } run ? PageOf(run) : null;

    static Answer Count(Form form)
    {
        if (PageOf(form) is not { } page || form.Number("vl") <= 0) return new() { er = (int)ErrorCode.Normal_Error };
        Keep(page);
        var id = form.Number("cid");
        if (page.count.Find(number => number.id == id) is not { } known) page.count.Add(known = new(id, 0));
        known.value = ValueChecking.CheckedAdd(known.value, form.Number("vl"));
        return new();
    }

    /// <summary>Notes who has finished. Each player counts once.</summary>
    static ServerEventResult Register(Form form)
    {
        if (PageOf(form) is not { } page || form["id"] == "" || page.rank.list.Exists(player => player.uid == form["id"]))
            return new() { er = (int)ErrorCode.Normal_Error };
        Keep(page);
        page.rank.list.Add(new() { uid = form["id"], na = form["na"], ti = Calendar.Text(Calendar.Now) });
        return new() { rk = $"{page.rank.list.Count}" };
    }
}

sealed class EventBook
{
    public List<EventPage> pages = [];
}

/// <summary>What was done in one visit of an event.</summary>
sealed class EventPage
{
    public string start = "";
    public int tid;
    public List<ValueObject> count = [];
    public EventRank rank = new();

    /// <summary>A list of <see cref="EventCount"/> as text. The game's records can read maps, but not write them.</summary>
    internal string Numbers
    {
        get
        {
            var numbers = string.Join(',', count.Select(static number => $"\"{number.id}\":{number.value}"));
            return $"{{\"eid\":{rank.eid},\"tid\":{tid},\"dt\":{{{numbers}}}}}";
        }
    }
}
