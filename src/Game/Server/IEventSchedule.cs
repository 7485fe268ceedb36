namespace Game;

/// <summary>Where the times of the live events come from.</summary>
public interface IEventSchedule
{
    /// <summary>Answers with a result code, and with all planned events if that is good.</summary>
    void Ask(Action<int, List<EventData>> told);
}

/// <summary>The schedule of the game server.</summary>
public sealed class ServerSchedule : IEventSchedule
{
    public static (string Key, string Value) TriedTime => ("ct", UtilityGame.ConvertTimeToString(Today.Now));

    public void Ask(Action<int, List<EventData>> told)
    {
        // Testers may have another date than the server.
        if (Hub.isTest)
            ServerManager.Instance.Ask(Routes.EventsToTry, Tell, TriedTime);
        else ServerManager.Instance.Ask(Routes.Events, Tell);

        void Tell(int code, ServerEventResult? answer)
        {
            if (code == Answer.Good) ServerManager.Instance.ModuleEvent.TakeNews(answer!);
            var events = code == Answer.Good ? Packed.Read<List<EventData>>(answer!.dt) : [];
            told(events == null ? Answer.Disconnected : code, events ?? []);
        }
    }
}

/// <summary>When one kind of event runs. Only the first entry of a kind counts.</summary>
public sealed class EventData
{
    /// <summary>A `LimitedEventType`.</summary>
    public int eid;
    public List<EventTimeData> dt = [];

    /// <summary>The entry can be read. Otherwise it is left out, as it would stop the menu.</summary>
    public bool IsSound => dt is not [var time, ..]
        || time.did >= 0
        && TimeText.TryRead(time.ts, out var start)
        && TimeText.TryRead(time.te, out var end)
        && start < end;
}

public sealed class EventTimeData
{
    public int tid;
    /// <summary>Start and end in UTC, 14 digits each.</summary>
    public string ts = "", te = "";
    /// <summary>The number of the pack that the event has this time.</summary>
    public int did;
}
