using System.Globalization;

namespace Game;

/// <summary>The time in which an event runs once, by the server's clock: 14 digits each, or nothing while it hasn't run.</summary>
[Short("ts=timeStart te=timeEnd")]
public sealed class TimeEvent : IComparable<TimeEvent>
{
    public string timeStart = "", timeEnd = "";

    DateTime Start => UtilityGame.ConvertStringTime(timeStart);
    DateTime End => UtilityGame.ConvertStringTime(timeEnd);

    public bool isInTime(DateTime now) => timeStart != "" && timeEnd != "" && Start < now && now < End;

    /// <summary>One that can't be read is long over.</summary>
    public DateTime EndTime => TimeText.TryRead(timeEnd, out var end) ? end : default;

    /// <summary>The day of the event, counted from 0. After its end it stays the last day.</summary>
    public int DayOf(DateTime now) => Math.Min((now.Date - Start.Date).Days, (End.AddSeconds(-1).Date - Start.Date).Days);

    public int GetTotalDayEvent() => (End.Date - Start.Date).Days;

    public int GetRemainingDay(DateTime now) => (End.Date - now.Date).Days;

    /// <summary>The later one is greater.</summary>
    public int CompareTo(TimeEvent? other) => Number(this).CompareTo(Number(other));

    static long Number(TimeEvent? time) => long.TryParse(time?.timeStart, CultureInfo.InvariantCulture, out var number) ? number : 0;
}
