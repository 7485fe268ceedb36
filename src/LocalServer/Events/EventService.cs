namespace LocalServer;

/// <summary>Tells which live events run now.</summary>
sealed class EventService : Service
{
    public override void Open(Server server)
    {
        server.On(Routes.Events, _ => Running(Calendar.Now));
        server.On(Routes.EventsToTry, form => Running(UtilityGame.TryReadTime(form["ct"], out var time) ? time : Calendar.Now));
    }

    static DataResult Running(DateTime now) => new()
    {
        dt = Packed.Write(Assets.Get<EventYear>("Data/EventYearData")!.Runs(now).ToList()),
    };
}
