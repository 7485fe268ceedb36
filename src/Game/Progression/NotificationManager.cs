namespace Game;

/// <summary>Reminders for the days after this start, and what else the player wants to be reminded of.</summary>
public partial class NotificationManager : SingletonMonoDontDestroy<NotificationManager>
{
    public const string ChannelId = "game_channel0", NewsChannelId = "news_channel0", ReminderChannelId = "reminder_channel0";

    const string GiftWaits = "reminder_gift";

    /// <summary>The hours of the day at which a reminder may come.</summary>
    public int playReminderHour0 = 12, playReminderHour1 = 21;

    /// <summary>Delivers them. Without it they only stand in the log.</summary>
    public IReminders? manager;

    /// <summary>Filled anew at each start, so the days count from the last one.</summary>
    public readonly List<Reminder> scheduled = [];

    /// <summary>On his first day nobody is reminded of anything, nor asked about it.</summary>
    public bool MayRemind => manager != null && GameCounter.Instance.FirstPlayTime.Date != Clock.Local.Date;

    protected override void OnStarted()
    {
        manager?.Open(
            reminder => End(reminder, "was shown."),
            reminder => End(reminder, "expired and was not displayed."));
        manager?.CancelAll();
        ScheduleCurrentNotifications();
    }

    public void ScheduleCurrentNotifications()
    {
        const int week = 7;
        scheduled.Clear();
        foreach (var day in (int[])[1, 2]) SendNotificationResetCheckin(day);
        foreach (var day in (int[])[3, 6, 9]) SendNotificationOffline3Day(day);
        for (var sunday = 1; sunday <= 3; sunday++) SendNotificationWeekendSunday(sunday * week - (int)Clock.Local.DayOfWeek);
    }

    void SendNotificationResetCheckin(double day) => CallBack(day, 0, GiftWaits, ChannelId);
    void SendNotificationOffline3Day(double day) => CallBack(day, 10, "reminder_return", ReminderChannelId);
    void SendNotificationWeekendSunday(double day) => CallBack(day, 5, "reminder_sunday", NewsChannelId);

    void CallBack(double days, int minute, string text, string channel)
    {
        var hour = RandNumber.Random(0, 2) == 0 ? playReminderHour0 : playReminderHour1;
        SendNotification(new(Clock.Local.Date.AddDays(days).AddHours(hour).AddMinutes(minute), text, channel, CallsBack: true));
    }

    void SendNotification(Reminder reminder)
    {
        scheduled.Add(reminder);
        manager?.Schedule(reminder);
        Log.Info($"Reminder at {reminder.Time:yyyy-MM-dd HH:mm}: {reminder.Text}");
    }

    /// <summary>Who has taken today's gift isn't told any more that it waits.</summary>
    public void ForgetGift()
    {
        foreach (var reminder in scheduled.FindAll(static reminder => reminder.Text == GiftWaits && reminder.Time.Date <= Clock.Local.Date)) TakeBack(reminder);
    }

    void TakeBack(Reminder reminder)
    {
        scheduled.Remove(reminder);
        manager?.Cancel(reminder);
    }

    void End(Reminder reminder, string how)
    {
        scheduled.Remove(reminder);
        Log.Info($"The reminder {reminder.Text} of {reminder.Time:yyyy-MM-dd HH:mm} {how}");
    }
}
