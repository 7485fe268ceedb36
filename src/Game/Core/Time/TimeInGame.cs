namespace Game;

/// <summary>A calendar time that saves keep as six plain numbers.</summary>
[Short("d=Day mo=Month y=Year mi=Minutes h=Hours s=Second")]
public sealed class TimeInGame : IComparable<TimeInGame>
{
    public int Day, Month, Year, Minutes, Hours, Second;

    /// <summary>Not set: it lies in the far future.</summary>
    public TimeInGame() : this(DateTime.MaxValue) { }

    public TimeInGame(DateTime time) => SetTime(time);

    public TimeInGame(int year, int month, int day, int hours, int minutes, int second) =>
        SetTime(day, month, year, minutes, hours, second);

    /// <summary>For what hasn't happened yet: six zeros.</summary>
    public static TimeInGame Never => new(0, 0, 0, 0, 0, 0);

    /// <summary>It was never set, whichever way a save says so.</summary>
    public bool IsNever => Month == 0 || Year == 0 || Year == DateTime.MaxValue.Year;

    /// <summary>The device's local time when the numbers are no date.</summary>
    public DateTime DateTime
    {
        get
        {
            try
            {
                return Exact;
            }
            catch (ArgumentOutOfRangeException error)
            {
                Log.Warning($"{this} is no date: {error.Message}");
                return Clock.Local;
            }
        }
    }

    DateTime Exact => new(Year, Month, Day, Hours, Minutes, Second);

    public void SetTime(DateTime time) =>
        SetTime(time.Day, time.Month, time.Year, time.Minute, time.Hour, time.Second);

    public void SetTime(int day, int month, int year, int minutes, int hours, int second) =>
        (Day, Month, Year, Minutes, Hours, Second) = (day, month, year, minutes, hours, second);

    public bool IsSameDay(DateTime time) => (Day, Month, Year) == (time.Day, time.Month, time.Year);

    /// <exception cref="ArgumentOutOfRangeException">One of the two is no date.</exception>
    public int CompareTo(TimeInGame? other) => other == null ? 1 : Exact.CompareTo(other.Exact);

    public override string ToString() => $"{Day}/{Month}/{Year}";
}
