namespace Game;

/// <summary>Reminders for the days after this start. No system shows them yet: they only stand in the log.</summary>
public partial class NotificationManager : SingletonMonoDontDestroy<NotificationManager>
{
    /// <summary>The hours of the day at which a reminder may come.</summary>
    public int playReminderHour0 = 12, playReminderHour1 = 21;

    /// <summary>Filled anew at each start, so the days count from the last one.</summary>
    public readonly List<Reminder> scheduled = [];

    protected override void OnStarted() => ScheduleCurrentNotifications();

    public void ScheduleCurrentNotifications()
    {
        const int week = 7;
        scheduled.Clear();
        foreach (var day in (int[])[1, 2]) Send(day, 0, "reminder_gift");
        foreach (var day in (int[])[3, 6, 9]) Send(day, 10, "reminder_return");
        for (var sunday = 1; sunday <= 3; sunday++) Send(sunday * week - (int)Clock.Local.DayOfWeek, 5, "reminder_sunday");
    }

    void Send(int days, int minute, string text)
    {
        var hour = RandNumber.Random(0, 2) == 0 ? playReminderHour0 : playReminderHour1;
        var reminder = new Reminder(Clock.Local.Date.AddDays(days).AddHours(hour).AddMinutes(minute), text);
        scheduled.Add(reminder);
        Log.Info($"Reminder at {reminder.Time:yyyy-MM-dd HH:mm}: {text}");
    }
}

/// <summary>When it is due, in local time, and the key of what it says.</summary>
public sealed record Reminder(DateTime Time, string Text);
