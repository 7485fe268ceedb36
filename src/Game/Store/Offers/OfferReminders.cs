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
        Remind("reminder_offer", static () => Hub.IsEnableNotiHaveLimitedOffer, NextBegin);
        Remind("reminder_offer_ends", static () => Hub.IsEnableNotiBeforeEndLimitedOffer, Next(Ends.Select(static end => end?.AddHours(-Hours))));
    }

    static void Remind(string text, Func<bool> isWanted, DateTime? time) =>
        NotificationManager.Instance.Remind(text, isWanted, time == null ? null : Clock.Local + (time - Today.Now));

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
                if (Account.limitedOffer.IsActive(pack, now) && Account.limitedOffer.GetDataUserPack(pack.id)!.isSeen)
                    yield return Account.limitedOffer.GetTimeEnd(pack, now);
            foreach (var pack in Data.starterPackData.starterPackageData)
                if (Account.starterPackData.isAvailablePack(pack, now)) yield return Account.starterPackData.Find(pack.id)!.End(pack.lifeHours);
            foreach (var pack in Data.advancePackData.advancePackageData) yield return Account.advancePackData.Find(pack.id)?.End(pack.lifeHours);
            if (Account.userDataLegendarySquad.isValidEvent) yield return Account.userDataLegendarySquad.timeEvent.EndTime;
        }
    }
}
