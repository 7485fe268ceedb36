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
        Remind("reminder_offer_ends", static () => Hub.IsEnableNotiBeforeEndLimitedOffer, Next(Ends.Select(static end => end?.AddHours(-Hours))));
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

    /// <summary>The time of what nobody has seen yet doesn't run.</summary>
    static IEnumerable<DateTime?> Ends
    {
        get
        {
            var now = Today.Now;
            foreach (var pack in Data.listLimitedOfferData)
                if (Account.limitedOffer.IsActive(pack, now) && Account.limitedOffer.GetDataUserPack(pack.id)!.isSeen
                    && Account.limitedOffer.GetTimeEnd(pack, now) is var end && pack.IsInReach(end)) yield return end;
            foreach (var pack in Data.starterPackData.starterPackageData)
                if (Account.starterPackData.isAvailablePack(pack, now)) yield return EndOf(pack, Account.starterPackData.Find(pack.id));
            foreach (var pack in Data.advancePackData.advancePackageData) yield return EndOf(pack, Account.advancePackData.Find(pack.id));
            if (Account.userDataLegendarySquad is { isValidEvent: true, timeEvent.EndTime: var left }
                && Data.dataLegendarySquadPackage.listData.Exists(pack => pack.IsInReach(left))) yield return left;
        }
    }

    static DateTime? EndOf(MilestonePack pack, PackOnOffer? state) =>
        state?.End(pack.lifeHours) is { } end && pack.IsInReach(end) ? end : null;
}
