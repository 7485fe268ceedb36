namespace Game;

/// <summary>Reminders that the player can switch off in the settings.</summary>
public partial class NotificationManager
{
    /// <summary>The clocks of server and player aren't read at the same moment.</summary>
    static readonly TimeSpan Same = TimeSpan.FromMinutes(1);

    readonly List<(string Text, Func<bool> IsWanted, DateTime? Time)> wishes = [];

    /// <summary>Sets when a reminder is due, in local time. One that is due already stays until it was shown, or gets another time.</summary>
    public void Remind(string text, Func<bool> isWanted, DateTime? time)
    {
        wishes.RemoveAll(wish => wish.Text == text);
        wishes.Add((text, isWanted, time));
        FollowSettings();
    }

    public void FollowSettings()
    {
        foreach (var (text, isWanted, time) in wishes)
        {
            var (old, next) = (scheduled.Find(reminder => reminder.Text == text), isWanted() ? time : null);
            if (old?.Time == next || (old?.Time - next)?.Duration() < Same) continue;
            if (next == null && isWanted() && old!.Time <= Clock.Local) continue;
            if (old != null) TakeBack(old);
            if (next is { } due && due > Clock.Local && due.Date != GameCounter.Instance.FirstPlayTime.Date) SendNotification(new(due, text, ChannelId));
        }
    }
}
