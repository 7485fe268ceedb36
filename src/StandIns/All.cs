using Game;

namespace StandIns;

/// <summary>Starts the stand-ins for outside services, which the game knows only by their interfaces.</summary>
public static class All
{
    /// <param name="data">The folder of the saved game.</param>
    /// <returns>Who must still look at the clock while the game rests.</returns>
    public static LocalReminders Begin(string data)
    {
        var reminders = new LocalReminders(Path.Combine(data, "reminders"));
        NotificationManager.Instance.manager = reminders;
        IAPManager.Instance.Store = new PracticeStore(Path.Combine(data, "purchases"));
        (AdvertisementManager.Instance.Videos, AdvertisementManager.Instance.Offerwall) = (new QuietVideos(), new PracticeWall());
        SocialManager.Instance.Service = new LocalProfile(Path.Combine(data, "profile"));
        FacebookManager.Instance.Service = new PracticeNetwork();
        NamePages(FBManager.Instance);
        ServerManager.Instance.ClockPages = Pages("DUSKROAD_CLOCK_PAGES");
        OpenGiftCodes();
#if DEBUG
        GiftCodeOption.Instance!.CheatAdmin = static () => Scenes.Find<CheatController>()?.SetCheat();
        BaseTracking.Instance.Analytics = BaseTracking.Instance.Attribution = new TrackingLog();
#endif
        return reminders;
    }

    /// <summary>Pages on the web. Buttons without a page are hidden.</summary>
    static void NamePages(FBManager community)
    {
        community.Fanpage = Page("DUSKROAD_PAGE");
        community.Group = Page("DUSKROAD_GROUP");
        community.StorePage = Page(Application.Current.Host.IsPaid ? "DUSKROAD_PAID_STORE_PAGE" : "DUSKROAD_STORE_PAGE");
        community.Others = Pages("DUSKROAD_OTHER_PAGES");
        community.Games = Pages("DUSKROAD_OTHER_GAMES");
    }

    /// <summary>Several addresses, with spaces between them.</summary>
    static string[] Pages(string setting) =>
        [.. Page(setting).Split(' ').Where(static page => Uri.TryCreate(page, UriKind.Absolute, out var address) && address.Scheme == Uri.UriSchemeHttps)];

    static string Page(string setting) => Environment.GetEnvironmentVariable(setting) ?? "";

    /// <summary>The gift codes of a service that the environment names, else our own.</summary>
    static void OpenGiftCodes()
    {
        const string service = "DUSKROAD_GIFT_CODES", key = "DUSKROAD_GIFT_CODES_KEY";
        if (Uri.TryCreate(Environment.GetEnvironmentVariable(service), UriKind.Absolute, out var address))
            GiftCodeOption.Instance = new(address.Host, address.Port) { SecretKey = Environment.GetEnvironmentVariable(key) ?? "" };
        else PracticeCodes.Open();
    }
}
