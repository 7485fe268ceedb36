/// <summary>
/// Checks how a TimeEvent reads the texts of its start and end: when it runs, how many days are
/// left and how such events sort.
/// </summary>
public class TimeEventTests
{
    static readonly TimeEvent Week = new() { timeStart = "20261221120000", timeEnd = "20261228000000" };

    [Theory]
    [InlineData("2026-12-21 12:00:00", false, 7)]
    [InlineData("2026-12-21 12:00:01", true, 7)]
    [InlineData("2026-12-27 23:59:59", true, 1)]
    [InlineData("2026-12-28 00:00:00", false, 0)]
    public void An_event_runs_between_its_two_times(string now, bool runs, int daysLeft)
    {
        var time = DateTime.Parse(now, System.Globalization.CultureInfo.InvariantCulture);
        // Begun days count whole: 6.5 days before the end reads 7, and one second before it reads
        // 1. Both ends lie outside.
        Assert.Equal((runs, daysLeft, 7), (Week.isInTime(time), Week.GetRemainingDay(time), Week.GetTotalDayEvent()));
        Assert.False(new TimeEvent().isInTime(time));
    }

    [Fact]
    public void A_later_event_is_greater_and_none_is_the_least() =>
        Assert.Equal(["", "20251231000000", "20261221120000"],
            new[] { Week, new(), new() { timeStart = "20251231000000" } }.Order().Select(time => time.timeStart));
}
