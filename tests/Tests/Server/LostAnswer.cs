using LocalServer;

/// <summary>Lines that break.</summary>
static class LostAnswer
{
    /// <summary>The server does what it is asked for, and its answer doesn't get through. Later ones arrive.</summary>
    public static void On(Route route, int times = 1) => Break(route, times, isHeard: true);

    /// <summary>The question doesn't even get to it.</summary>
    public static void Silence(Route route, int times = 1) => Break(route, times, isHeard: false);

    static void Break(Route route, int times, bool isHeard) => Web.Answer(route.Path, request =>
    {
        var isBroken = times-- > 0;
        if (isBroken && !isHeard) return Reply.Failed("Nobody is there.");
        var answer = Server.Now.Tell(route.Path, new(request.Form ?? []));
        return isBroken ? Reply.Failed("The line is dead.") : new() { Status = 200, Bytes = answer };
    });
}
