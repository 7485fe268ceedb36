using System.Globalization;

namespace LocalServer;

/// <summary>When each live event runs: the same weeks every year.</summary>
[Asset]
public sealed class EventYear : ITable
{
    public List<EventWeeks> rows = [];

    void ITable.Load(TableTexts texts) => rows = CSVReader.ReadRows(texts.Main, row => new EventWeeks(row));

    /// <summary>The events that run at this moment, one visit of each kind.</summary>
    public IEnumerable<EventData> Runs(DateTime now) =>
        from row in rows
        let run = row.At(now)
        where run != null
        select new EventData { eid = (int)row.kind, dt = [run] };
}

/// <summary>The weeks of one kind of event. Other rows may have more of the same kind.</summary>
public sealed class EventWeeks(TableRow row)
{
    /// <summary>The times of events that always run. They lie far away, so that none begins or ends while somebody plays.</summary>
    const string Ever = "20200106000000", Never = "99991231000000";

    public readonly LimitedEventType kind = row.Enum<LimitedEventType>("kind");

    /// <summary>ISO weeks. Without any the event always runs.</summary>
    public readonly int[] weeks = row.Ints("weeks");

    /// <summary>The weekday on which it begins, Monday being 1, and how long it stays.</summary>
    public readonly int day = row.Int("day"), days = row.Int("days");

    /// <summary>The numbers of the packs that it has, in turn.</summary>
    public readonly int[] packs = row.Ints("packs");

    /// <summary>The event only comes beside another one. Of all others one is always there.</summary>
    public readonly bool isBeside = row.Int("beside") == 1;

    public EventTimeData? At(DateTime now)
    {
        if (weeks.Length == 0) return new() { ts = Ever, te = Never, did = packs[0] };
        var year = ISOWeek.GetYear(now);
        return Find(year, now) ?? Find(year - 1, now);
    }

    EventTimeData? Find(int year, DateTime now)
    {
        for (var turn = 0; turn < weeks.Length; turn++)
        {
            if (weeks[turn] > ISOWeek.GetWeeksInYear(year)) continue;
            var start = ISOWeek.ToDateTime(year, weeks[turn], DayOfWeek.Monday).AddDays(day - 1);
            var end = start.AddDays(days);
            if (start <= now && now < end)
                return new() { tid = turn, ts = Calendar.Text(start), te = Calendar.Text(end), did = packs[turn % packs.Length] };
        }
        return null;
    }
}
