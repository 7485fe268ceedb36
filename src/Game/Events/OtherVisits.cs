namespace Game;

/// <summary>
/// What the player did in visits of live events that aren't there now. A clock that is wrong for a while leads into another visit,
/// and back: each visit finds its own progress again.
/// </summary>
public sealed class OtherVisits
{
    public List<OtherVisit> all = [];

    /// <summary>The last visit before a day that began without the content of the events.</summary>
    public TimeInGame waitsSince = TimeInGame.Never;

    OtherVisit? Find(LimitedEventType kind, string? start) => all.Find(visit => visit.kind == kind && visit.start == start);

    /// <summary>Puts the progress aside, unless that was done before.</summary>
    public void Keep(LiveEvent row, DataAccount account)
    {
        if (row.IsLasting || row.Run(account) is not { timeStart: not "" and var start } || Find(row.Kind, start) != null) return;
        all.Add(new() { kind = row.Kind, start = start, record = Records.Write(row.Record(account)) });
    }

    /// <summary>Leads from the visit that the progress belongs to into another one.</summary>
    public void Change(LiveEvent row, DataAccount account, TimeEvent to)
    {
        var (from, known) = (row.Run(account), Find(row.Kind, to.timeStart));
        if (known != null) all.Remove(known);
        if (to.CompareTo(from) == 0 || known is { IsShared: true }) return;
        if (known == null && !row.IsLasting && to.CompareTo(from) < 0)
        {
            // Nobody wins a second time what he won long ago, because his clock went back.
            all.Add(new() { kind = row.Kind, start = from!.timeStart });
            return;
        }
        // Another server may begin the next visit at any hour. What was ready on earlier days has come with the new day.
        if (to.CompareTo(from) > 0 && from?.EndTime > Today.OfServer) LimitedEvents.HandOver(row);
        Keep(row, account);
        // Of the visits before the last one, none is needed any more.
        all.RemoveAll(visit => visit.kind == row.Kind
            && (visit.IsShared || string.CompareOrdinal(visit.start, from?.timeStart) < 0 && string.CompareOrdinal(visit.start, to.timeStart) < 0));
        var (money, left) = (row.Money(), Find(row.Kind, from?.timeStart));
        var had = Amount(money);
        row.Renew(account);
        if (left != null && had > Amount(money)) left.money = new(money!) { value = (int)(had - Amount(money)) };
        if (known == null) return;
        Records.TryFill(row.Record(account), known.record);
        if (known.money is { value: > 0 } back) Ledger.AddResource(back.type, back.id, back.value);
    }

    static long Amount(Item? money) => money == null ? 0 : Ledger.GetCountItemByIdItem(money.type, money.id);
}

public sealed class OtherVisit
{
    public LimitedEventType kind;
    public string start = "";

    /// <summary>The progress; "" if it is the present one.</summary>
    public string record = "";

    /// <summary>What was left of the visit's currency.</summary>
    public Item money = new();

    public bool IsShared => record == "";
}
