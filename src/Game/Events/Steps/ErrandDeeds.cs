using static Game.EventPuzzleMissionType;

namespace Game;

/// <summary>Counts deeds for events that send players on errands.</summary>
public static class ErrandDeeds
{
    /// <summary>Calls `count` for each deed: with the errands that it counts for, and how much it counts.</summary>
    public static LiveEvent Asks(this LiveEvent guest, Action<Predicate<EventPuzzleMission>, long> count) => guest with
    {
        Earned = gift => count(errand => errand.IsFor(EarnResources, gift), gift.Amount),
        Paid = price => count(errand => errand.IsFor(SpendResources, price), price.Amount),
        Bought = (_, _) => count(static errand => errand.missionType == IAP, 1),
        Played = (mode, times) =>
        {
            count(errand => errand.IsFor(PlayGame, (int)mode), times);
            if (mode == TypeMode.PVEMode) count(static errand => errand.IsFor(UseCharacter, Hub.selectedHeroId), times);
        },
        Deed = deed =>
        {
            if (KindOf(deed.Type) is { } kind) count(errand => errand.IsFor(kind, deed.Target), deed.Value);
        },
    };

    /// <summary>What is wrong with the first errand that can't be done; "" when all can.</summary>
    public static string FaultOf(IEnumerable<EventPuzzleMission> errands) =>
        errands.Select(static errand => errand.Fault).FirstOrDefault(static fault => fault != "", "");

    static EventPuzzleMissionType? KindOf(QuestType deed) => deed switch
    {
        QuestType.Combine => Combine,
        QuestType.Craft => Craft,
        QuestType.OpenChest => OpenChest,
        QuestType.WatchAds => WatchADS,
        _ => null,
    };
}
