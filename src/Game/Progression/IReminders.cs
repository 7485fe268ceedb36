namespace Game;

/// <summary>Reminds the player of the game, also while that is closed. Answers may come late.</summary>
public interface IReminders
{
    /// <param name="delivered">The player has seen it.</param>
    /// <param name="expired">Its time went by, and nobody saw it.</param>
    void Open(Action<Reminder> delivered, Action<Reminder> expired);

    void Schedule(Reminder reminder);
    void Cancel(Reminder reminder);
    void CancelAll();
}

/// <param name="Time">When it is due, in local time.</param>
/// <param name="Text">The key of what it says.</param>
/// <param name="Channel">Its kind: systems let players silence each of them.</param>
/// <param name="CallsBack">Nothing for somebody who is playing.</param>
public sealed record Reminder(DateTime Time, string Text, string Channel, bool CallsBack = false);
