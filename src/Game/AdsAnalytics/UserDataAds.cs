namespace Game;

[Short("c=countAds clw=countAdsLuckyWheel t=timeEnd")]
public sealed class UserDataAds
{
    public int countAds;
    /// <summary>Turns of the lucky wheel that videos have paid today.</summary>
    public int countAdsLuckyWheel;
    public TimeInGame timeEnd = new();
}
