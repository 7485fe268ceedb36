namespace Game;

public partial class ServerManager
{
    /// <summary>In UTC, as 14 digits; "" when there is no answer. Without a server the machine's clock answers.</summary>
    public void GetTime(Action<string> onGetTimeComplete) => onGetTimeComplete(UtilityGame.ConvertTimeToString(Clock.Utc));
}
