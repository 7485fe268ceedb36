namespace Game;

public sealed class UserDataAds
{
    public int countAds;
    /// Turns of the lucky wheel that videos have paid today.
    public int countAdsLuckyWheel;
    public TimeInGame timeEnd = new();
}
