namespace Content;

static class AdsAnalytics
{
    [Template("Managers/BaseTracking")]
    static SceneObject BaseTracking() => Service.Of<BaseTracking>();

    [Template("Managers/AdvertisementManager")]
    static SceneObject AdvertisementManager() => Service.Of<AdvertisementManager>();
}
