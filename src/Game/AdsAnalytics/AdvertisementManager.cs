namespace Game;

/// The videos that the game may show.
public partial class AdvertisementManager : SingletonMonoDontDestroy<AdvertisementManager>;
