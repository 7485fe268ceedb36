/// <summary>
/// Pins down how TimeInGame and TimeOnDay are saved, read, compared and printed, including numbers
/// that form no valid date or time.
/// </summary>
public class CalendarTests
{
    [Fact]
    public void An_unset_time_lies_in_the_far_future_and_survives_saving()
    {
        // The order of the fields counts, as the texts are compared whole. Reading an empty record
        // keeps the same defaults.
        const string text = """{"Day":31,"Month":12,"Year":9999,"Minutes":59,"Hours":23,"Second":59}""";
        Assert.Equal(text, Records.Write(new TimeInGame()));
        Assert.Equal(new DateTime(9999, 12, 31, 23, 59, 59), Records.Read<TimeInGame>("{}").DateTime);
    }

    [Fact]
    public void Numbers_that_are_no_date_read_as_now()
    {
        using var game = Headless.Start();
        // There is no 31 February. The numbers are kept as given and printed so, DateTime falls
        // back to the clock, and comparing throws instead of using that fallback.
        var time = new TimeInGame(2021, 2, 31, 10, 20, 30);
        Assert.Equal(Clock.Local, time.DateTime);
        Assert.Equal("31/2/2021", time.ToString());
        Assert.Throws<ArgumentOutOfRangeException>(() => time.CompareTo(new TimeInGame()));
    }

    [Fact]
    public void Times_compare_as_dates()
    {
        // Only two hours lie between them, but midnight does too, so they are different days.
        TimeInGame early = new(2021, 3, 5, 23, 0, 0), late = new(new DateTime(2021, 3, 6, 1, 0, 0));
        Assert.True(early.CompareTo(late) < 0 && late.CompareTo(early) > 0);
        Assert.True(late.IsSameDay(new DateTime(2021, 3, 6, 22, 0, 0)) && !early.IsSameDay(late.DateTime));
    }

    [Fact]
    public void A_time_of_day_is_read_from_three_numbers()
    {
        var time = new TimeOnDay("7:5:0");
        Assert.Equal(("07:05:00", new TimeSpan(7, 5, 0)), (time.ToString(), time.GetTime()));
        Assert.Throws<FormatException>(() => new TimeOnDay("7:5"));
        Assert.Throws<FormatException>(() => new TimeOnDay("7:5:x"));
    }
}
