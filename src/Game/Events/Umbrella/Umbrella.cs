namespace Game;

/// <summary>An umbrella with eight offers. It is turned once, for nothing, and the offer where it stops is for sale until the event ends.</summary>
public static class Umbrella
{
    public const int Panels = 8;

    const LimitedEventType Kind = LimitedEventType.EventWeekendOffer;

    [LiveEvent]
    public static LiveEvent Row => LiveEvent.Of(Kind, static account => ref account.dataEventWeekendOffer) with
    {
        Title = "weekend_offer_event_title",
        HasGift = static account => account.dataEventWeekendOffer.idBundleSpin < 0,
        Sells = static () => Packs.SelectMany(static pack => pack).Concat(Overrides).Select(static offer => offer.Product),
        Fault = static () => Packs.Select(FaultOf).FirstOrDefault(static fault => fault != "", ""),
    };

    static string FaultOf(List<EventWeekendOfferData> offers) =>
        offers.Count != Panels ? $"it has {offers.Count} offers for {Panels} panels"
        : offers[0].rate <= 0 || offers.Zip(offers.Skip(1)).Any(static pair => pair.First.rate > pair.Second.rate) ? "an offer weighs too little"
        : offers.Concat(Overrides).Any(static offer => !offer.IsSound) ? "something is free, empty, or without a product"
        : offers.Exists(static offer => !offer.HasInstead) ? "nothing is there in place of what the player owns" : "";

    static LimitedEventData Data => DynamicDataLoader.Instance.EventData;
    static List<List<EventWeekendOfferData>> Packs => Data.listEventWeekendPackOffer;

    public static UserDataEventWeekendOffer Progress => Hub.dataAccount!.dataEventWeekendOffer;

    /// <summary>Offers for players who have the goods of the others.</summary>
    public static List<EventWeekendOfferData> Overrides => Data.eventWeenkendPackOfferOverride;

    /// <summary>The offers in the order in which they lie around the tip.</summary>
    public static List<EventWeekendOfferData> Offers =>
        LimitedEventData.Pack(Packs, Progress.idPack >= 0 ? Progress.idPack : ServerManager.Instance.ModuleEvent.GetIdEvent(Kind, Packs.Count));

    /// <summary>The offer where it stopped. Nothing before it was turned. Once bought it stays, although the player has its goods then.</summary>
    public static EventWeekendOfferData? Offer =>
        Progress.idBundleSpin < 0 ? null
        : Progress.isBuyOrigin ? Offers[Progress.idBundleSpin]
        : Offers[Progress.idBundleSpin].ForNow;

    /// <summary>Draws where the umbrella stops, before it turns. -1 when it was turned before.</summary>
    public static int Turn()
    {
        if (Progress.idBundleSpin >= 0) return -1;
        Progress.idPack = ServerManager.Instance.ModuleEvent.GetIdEvent(Kind, Packs.Count);
        Progress.idBundleSpin = Draw();
        return Progress.idBundleSpin;
    }

    /// <summary>For tests: the umbrella has stopped here, and nothing was bought.</summary>
    public static void StopAt(int place) =>
        (Progress.isBuyOrigin, Progress.idBundle, Progress.idBundleSpin) = (false, -1, Math.Clamp(place, 0, Panels - 1));

    /// <summary>Draws a place. It changes nothing.</summary>
    public static int Draw()
    {
        var drawn = RandNumber.Random(0, Offers[^1].rate);
        return Math.Max(0, Offers.FindIndex(offer => drawn <= offer.rate));
    }

    /// <summary>A purchase from an earlier visit may arrive late: it doesn't count for the present offer.</summary>
    internal static void Buy(EventWeekendOfferData offer)
    {
        if (Progress.idBundleSpin < 0 || !Offers[Progress.idBundleSpin].IsFor(offer)) return;
        Progress.idBundle = offer.id;
        Progress.isBuyOrigin = offer == Offers[Progress.idBundleSpin];
    }

    [TesterCommand("turns the umbrella to what it shall offer")]
    static void packIdTest(int place)
    {
        StopAt(place);
        Scenes.Find<ControlUITabLimitedEventWeekendOffer>()?.ShowItem();
    }
}
