/*
 * Registers the answers to two routes; each request reads the calendar anew, and a season's end is
 * told as the start of the next one.
 */
namespace LocalServer;

sealed class TimeService : Service
{
    public override void Open(Server server)
    {
        server.On(Routes.Time, static _ => new() { ti = Calendar.Text(Calendar.Now), iad = Config.Instance?.Interstitials ?? 0, rad = 1 });
        server.On(Routes.LadderTime, _ => new()
        {
            ss = Calendar.Season,
            ts = Calendar.Text(Calendar.Start(Calendar.Season)),
            te = Calendar.Text(Calendar.Start(Calendar.Season + 1)),
            ti = Calendar.Text(Calendar.Now),
        });
    }
}
