namespace Game;

/// <summary>Reminds the player of what the menu may offer by itself: that something begins, and that something is about to end.</summary>
public static class OfferReminders
{
    /// <summary>Before the end.</summary>
    const double Hours = 3;

    static DataAccount Account => Hub.dataAccount!;
    static ObjectDataManager Data => ObjectDataManager.Instance;

    /// <summary>When the next one begins. Nothing while that isn't known.</summary>
    public static DateTime? NextBegin => Next(Data.listLimitedOfferData.Where(static pack => pack.IsForHim).Select(BeginOf));

    public static void Set()
    {
        Remind("reminder_offer", static () => Hub.IsEnableNotiHaveLimitedOffer, Next(Data.listLimitedOfferData.Where(WillBeInReach).Select(BeginOf)));
        Remind("reminder_offer_ends", static () => Hub.IsEnableNotiBeforeEndLimitedOffer,
            Next(OfferInReach.All.Where(static offer => offer.Runs).Select(static offer => (DateTime?)offer.End.AddHours(-Hours))));
    }

    static void Remind(string text, Func<bool> isWanted, DateTime? time) =>
        NotificationManager.Instance.Remind(text, isWanted, Clock.Local + (time - Today.Now));

    /// <summary>Nobody is called for what he can't pay.</summary>
    static bool WillBeInReach(LimitedOfferPackData pack) => pack.IsForHim && BeginOf(pack) is { } begin && pack.IsInReach(begin.AddSeconds(pack.duration));

    static DateTime? Next(IEnumerable<DateTime?> times) => times.Where(static time => time > Today.Now).Min();

    static DateTime? BeginOf(LimitedOfferPackData pack)
    {
        if (Account.limitedOffer.GetDataUserPack(pack.id) is { } state) return state.timeStart.DateTime;
        if (pack.IsAfterBattle || Hub.dataCreatePlayer!.firstTimeEnterGame is not { IsNever: false } first) return null;
        var begin = first.DateTime.AddSeconds(pack.timeRequired + 1);
        return ControlShowButtonMain.IsDue(pack, begin) ? begin : null;
    }
}
