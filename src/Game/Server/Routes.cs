namespace Game;

/// <summary>A question that the game server understands, with the kind of its answer.</summary>
public sealed record Route<T>(string Path) where T : Answer;

/// <summary>All of them: the game asks and the server answers by the same list.</summary>
public static class Routes
{
    public static readonly Route<TimeData> Time = new("/pvp/time");
    public static readonly Route<VersionRequiredData> Version = new("/ranking/getVersion");
}
