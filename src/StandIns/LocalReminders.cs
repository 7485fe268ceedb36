using System.Globalization;
using Game;

namespace StandIns;

/// <summary>
/// Stands in for a system that shows reminders. It can do so only while the game runs: a short text in the next quiet moment of the menu,
/// after its window has asked for attention if another one is in front.
/// </summary>
public sealed class LocalReminders(string file) : IReminders
{
    const float Step = 1;

    /// <summary>Seconds that a text stays alone.</summary>
    const double Pause = 6;

    readonly List<Reminder> waiting = [];
    Action<Reminder> delivered = null!, expired = null!;
    bool isChanged, hasCalled;
    double next;

    static Host Host => Application.Current.Host;

    public void Open(Action<Reminder> delivered, Action<Reminder> expired)
    {
        (this.delivered, this.expired) = (delivered, expired);
        Read();
        foreach (var missed in waiting.FindAll(IsDue)) End(missed, expired);
        NotificationManager.Instance.Every(Step, Step, Look, real: true);
    }

    public void Schedule(Reminder reminder)
    {
        waiting.Add(reminder);
        isChanged = true;
    }

    public void Cancel(Reminder reminder) => isChanged |= waiting.Remove(reminder);

    public void CancelAll()
    {
        waiting.Clear();
        isChanged = true;
    }

    /// <summary>Runs each second, and while the window is minimised.</summary>
    public void Look()
    {
        if (isChanged) Write();
        if (waiting.FindLast(IsDue) is not { } reminder) hasCalled = false;
        else if (Host.LiesAside) Call();
        else if (reminder.CallsBack && !hasCalled) End(reminder, expired);
        else if (Clock.Real >= next && PopupManager.Instance.isQuiet()) Show(reminder);
    }

    void Call()
    {
        if (hasCalled) return;
        hasCalled = true;
        Host.AskForAttention();
    }

    void Show(Reminder reminder)
    {
        (hasCalled, next) = (false, Clock.Real + Pause);
        Host.Toast(Localize.Text(reminder.Text), isLong: true);
        End(reminder, delivered);
    }

    void End(Reminder reminder, Action<Reminder> answer)
    {
        Cancel(reminder);
        answer(reminder);
    }

    static bool IsDue(Reminder reminder) => reminder.Time <= Clock.Local;

    void Read()
    {
        try
        {
            if (!File.Exists(file)) return;
            foreach (var line in File.ReadAllLines(file))
                if (line.Split(' ') is [var time, var text, var channel]
                    && DateTime.TryParseExact(time, "s", CultureInfo.InvariantCulture, DateTimeStyles.None, out var due))
                    waiting.Add(new(due, text, channel));
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException) { Complain(error); }
    }

    void Write()
    {
        isChanged = false;
        // A rehearsal keeps nothing.
        if (!Directory.Exists(Path.GetDirectoryName(file))) return;
        try
        {
            WholeFile.Write(file, string.Join('\n', waiting.Select(static reminder => $"{reminder.Time:s} {reminder.Text} {reminder.Channel}")));
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException) { Complain(error); }
    }

    static void Complain(Exception error) => Log.Error($"The reminders can't be kept: {error.Message}");
}
