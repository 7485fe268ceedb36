namespace Game;

/// <summary>Reminders that the player can switch off in the settings.</summary>
public partial class NotificationManager
{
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
            if (old?.Time == next || next == null && isWanted() && old!.Time <= Clock.Local) continue;
            if (old != null)
            {
                scheduled.Remove(old);
                manager?.Cancel(old);
            }
            if (next is { } due && due.Date != GameCounter.Instance.FirstPlayTime.Date) SendNotification(new(due, text, ChannelId));
        }
    }
}
