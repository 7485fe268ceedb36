namespace Game;

[Short("c=countAds clw=countAdsLuckyWheel t=timeEnd")]
public sealed class UserDataAds
{
    public int countAds;
    /// <summary>How many turns of the lucky wheel were paid by videos today.</summary>
    public int countAdsLuckyWheel;
    public TimeInGame timeEnd = new();
}
