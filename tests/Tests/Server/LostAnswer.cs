using LocalServer;

/// <summary>The server does what it is asked for, and the line breaks before its answer is through.</summary>
static class LostAnswer
{
    /// <param name="times">So many answers get lost; later ones arrive.</param>
    public static void On(Route route, int times = 1) => Web.Answer(route.Path, request =>
    {
        var answer = Server.Now.Tell(route.Path, new(request.Form ?? []));
        return times-- > 0 ? Reply.Failed("The line is dead.") : new() { Status = 200, Bytes = answer };
    });
}
