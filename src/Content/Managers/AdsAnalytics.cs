/*
 * Provides templates for tracking and ads, each a new object that Service.Of names after its one
 * component.
 */
namespace Content;

static class AdsAnalytics
{
    [Template("Managers/BaseTracking")]
    static SceneObject BaseTracking() => Service.Of<BaseTracking>();

    [Template("Managers/AdsManager")]
    static SceneObject AdsManager() => Service.Of<AdsManager>();

    [Template("Managers/AdvertisementManager")]
    static SceneObject AdvertisementManager() => Service.Of<AdvertisementManager>();
}
