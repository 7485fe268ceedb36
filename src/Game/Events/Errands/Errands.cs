/*
 * Runs the errand event on the progress in the account. NewDay draws matching lists of errands and
 * rewards, and missionReached is the index of the present one in both. An errand is accepted,
 * counted by Count until Target is reached, and claimed; Claim pays and moves on through
 * NextMission. Buy spends the points on the shelf. Both give their goods through Take, which
 * changes the progress only in a callback.
 */
namespace Game;

/// <summary>The witch's event: six errands a day, one at a time. Each brings points, and points buy goods from her shelf.</summary>
public static class Errands
{
    const LimitedEventType Kind = LimitedEventType.Event7ChallengeDays;
    /// <summary>
    /// ShopSource keeps the source numbers of packs apart from errand ids below 100: pack 3 is
    /// reported as "103", errand 3 as "3".
    /// </summary>
    const int ADay = 6, ShopSource = 100;

    /// <summary>
    /// Each day has at least one drawn errand of each worth, so the tables must offer errands for
    /// all three; Fault checks this.
    /// </summary>
    static readonly int[] Worths = [5, 10, 20];

    [LiveEvent]
    public static LiveEvent Row => new LiveEvent(Kind,
        static account => account.dataEvent7ChallengeDays,
        static account =>
        {
            account.dataEvent7ChallengeDays = new()
            {
                idPack = ServerManager.Instance.ModuleEvent.GetIdEvent(Kind, Data.listEvent7ChallengeDaysShop.Count),
            };
            // Must follow the new record, since NewDay writes its lists into the account's
            // progress.
            NewDay();
        })
    {
        Title = "7_challenge_days_event_title",
        StartDay = static account =>
        {
            if (account.dataEvent7ChallengeDays.timeEvent != null) NewDay();
        },
        // The content may have arrived from a server after the day had begun.
        Entered = static _ =>
        {
            // An id that the tables no longer know would leave no errand to show, or no reward to
            // find, so the whole day is drawn again. An accepted errand that still exists is kept.
            if (!Progress.listMissionId.TrueForAll(static id => Data.listEvent7ChallengeDaysMission.Exists(errand => errand.id == id))
                || !Progress.listRewardId.TrueForAll(static id => Data.listEvent7ChallengeDaysReward.Exists(reward => reward.id == id))) NewDay();
        },
        HasGift = static _ => IsDoneMission,
        Prizes = static () => Progress.listRewardId.Skip(Progress.missionReached)
            .Select(static id => Data.listEvent7ChallengeDaysReward.Find(reward => reward.id == id)?.rewardItems ?? new()),
        TakeRest = static () => Claim() is { } gift ? [gift] : [],
        Rows = static () => Data.listEvent7ChallengeDaysShop.Max(static shop => shop.Count),
        Fault = Fault,
    }.Asks(Count);

    /// <summary>
    /// The tests run in order and the first failure is returned; an empty text means none was
    /// found. Two errands of each worth are needed because a swap must find another one.
    /// </summary>
    static string Fault() =>
        Data.listEvent7ChallengeDaysMission.Exists(static errand => !IsPaid(errand)) ? "an errand has no reward of its worth, or weighs less than nothing"
        : ErrandDeeds.FaultOf(Data.listEvent7ChallengeDaysMission.Select(static errand => errand.errand)) is var fault and not "" ? fault
        : Array.Exists(Worths, static worth => OfWorth(worth).Count < 2) ? "an errand has no other of its worth"
        : Data.listEvent7ChallengeDaysShop.Exists(static shop => shop.Exists(static pack => pack.pointExchange <= 0 || pack.maxBuy <= 0))
            ? "something costs no points, or is never sold"
        : Data.listEvent7ChallengeDaysShop.Prepend<IEnumerable<EventRow>>(Data.listEvent7ChallengeDaysReward)
            .Select(EventSteps.FaultOf).FirstOrDefault(static fault => fault != "", "");

    /// <summary>
    /// A reward with a rate above 0 must exist for the errand's worth, or DrawReward would have
    /// nothing to draw from.
    /// </summary>
    static bool IsPaid(Event7ChallengeDaysMission errand) =>
        errand.rate >= 0 && Data.listEvent7ChallengeDaysReward.Exists(reward => reward.pointReward == errand.pointReward && reward.rate > 0);

    static LimitedEventData Data => DynamicDataLoader.Instance.EventData;
    public static UserDataEvent7ChallengeDays Progress => Hub.dataAccount!.dataEvent7ChallengeDays;

    /// <summary>
    /// The pack was chosen when the record was made and is kept in it, so the shelf and the counts
    /// by pack id belong together.
    /// </summary>
    public static List<Event7ChallengeDaysShopPack> Shop => LimitedEventData.Pack(Data.listEvent7ChallengeDaysShop, Progress.idPack);

    /// <summary>The present errand. Nothing when all of today are done.</summary>
    public static Event7ChallengeDaysMission? curMission => Progress.missionReached < Progress.listMissionId.Count
        ? Data.listEvent7ChallengeDaysMission.Find(static errand => errand.id == Progress.listMissionId[Progress.missionReached])
        : null;

    /// <summary>What it pays. If the content has changed since, another reward of the same worth.</summary>
    public static Event7ChallengeDaysReward curReward
    {
        get
        {
            // Needs a present errand. A replacement is written back into the list, so later reads
            // show and pay the same reward instead of drawing again.
            var (promised, place) = (Progress.listRewardId, Progress.missionReached);
            if (Data.listEvent7ChallengeDaysReward.Find(reward => reward.id == promised[place]) is { } known) return known;
            var other = DrawReward(curMission!.pointReward);
            promised[place] = other.id;
            return other;
        }
    }

    /// <summary>
    /// Counts the present errand too: with two behind the player, 6 - 2 = 4 are left.
    /// </summary>
    public static int Left => ADay - Progress.missionReached;

    /// <summary>How much the errand asks for. It grows with the hero's level until the errand is accepted.</summary>
    public static long Target => Progress is { isAppceptedChallenge: true, valueTarget: > 0 }
        ? Progress.valueTarget
        : curMission!.errand.target + curMission.errand.perLevel * ((Hub.currentDataPlayer?.Level ?? 0) + 1);

    /// <summary>
    /// The test for null must come before Target, which reads curMission while valueTarget is 0.
    /// </summary>
    public static bool IsDoneMission => Progress.isAppceptedChallenge && curMission != null && Progress.valueReached >= Target;

    static List<Event7ChallengeDaysMission> OfWorth(int worth) =>
        Data.listEvent7ChallengeDaysMission.FindAll(errand => errand.pointReward == worth && errand.rate > 0);

    static Event7ChallengeDaysMission Draw(List<Event7ChallengeDaysMission> errands) => RandNumber.Draw(errands, static errand => errand.rate);

    static Event7ChallengeDaysReward DrawReward(int worth) => RandNumber.Draw(
        Data.listEvent7ChallengeDaysReward.FindAll(reward => reward.pointReward == worth), static reward => reward.rate);

    /// <summary>Draws the day's errands: one of each worth, then any. An accepted errand stays, as the first that is left.</summary>
    /// <param name="done">So many of them were done before.</param>
    internal static void NewDay(int done = 0)
    {
        (int Errand, int Reward)? accepted = Progress.isAppceptedChallenge && curMission is { } kept ? (kept.id, curReward.id) : null;
        // Only without a kept errand is the count cleared; an accepted one carries its progress
        // into the new day.
        if (accepted == null) (Progress.isAppceptedChallenge, Progress.isChangedChallenge, Progress.valueReached) = (false, false, 0);
        // Three errands come from the worths 5, 10 and 20, and the rest from the whole table, so
        // the same errand may appear twice. One place is left free for a kept errand: 5 are drawn
        // instead of 6.
        var drawn = Worths.Select(static worth => Draw(OfWorth(worth))).ToList();
        while (drawn.Count < (accepted == null ? ADay : ADay - 1)) drawn.Add(Draw(Data.listEvent7ChallengeDaysMission));
        // Random sort keys mix the worths, so the fixed ones do not always come first. Each reward
        // is drawn for the worth of its own errand.
        var today = drawn.OrderBy(static _ => Dice.Between(0, int.MaxValue)).Select(static errand =>
            (Errand: errand.id, Reward: DrawReward(errand.pointReward).id)).ToList();
        // The kept errand goes to the index that missionReached gets below. With done 2 it stands
        // at index 2; with done 6 both are held to 5, the last place.
        if (accepted is { } first) today.Insert(Math.Min(done, today.Count), first);
        Progress.listMissionId = today.ConvertAll(static one => one.Errand);
        Progress.listRewardId = today.ConvertAll(static one => one.Reward);
        Progress.missionReached = accepted == null ? done : Math.Min(done, ADay - 1);
    }

    /// <summary>
    /// Deeds count only for an accepted errand that they match. The sum stops at the target: 8 of
    /// 10 and 5 more gives 10.
    /// </summary>
    static void Count(Predicate<EventPuzzleMission> isFor, long value)
    {
        if (Progress.isAppceptedChallenge && curMission is { } current && isFor(current.errand))
            Progress.valueReached = Math.Min(Target, Progress.valueReached + value);
    }

    public static void Accept()
    {
        // Read while the errand is not yet accepted, so Target works from the hero's present level
        // and not from an older valueTarget. With target 10, perLevel 2 and level 4 it stores 10 +
        // 2 * 5 = 20, and later levels do not raise it.
        Progress.valueTarget = Target;
        (Progress.isAppceptedChallenge, Progress.isChangedChallenge) = (true, true);
    }

    /// <summary>Swaps the errand for another one of the same worth, once.</summary>
    public static void ChangeMission()
    {
        if (Progress.isChangedChallenge || curMission is not { } current) return;
        // The worth must stay the same because the reward already drawn for this place is kept.
        // Without another errand the swap is not used up.
        var others = OfWorth(current.pointReward).FindAll(errand => errand.id != current.id);
        if (others.Count == 0) return;
        Progress.listMissionId[Progress.missionReached] = Draw(others).id;
        Progress.isChangedChallenge = true;
    }

    internal static void ChangeMission(int errand)
    {
        if (curMission == null || errand < 0 || errand >= Data.listEvent7ChallengeDaysMission.Count) return;
        Progress.listMissionId[Progress.missionReached] = errand;
        Progress.isChangedChallenge = true;
    }

    /// <summary>Goes on to the next errand.</summary>
    public static void NextMission()
    {
        (Progress.isAppceptedChallenge, Progress.isChangedChallenge, Progress.valueReached, Progress.valueTarget) = (false, false, 0, 0);
        // After the last errand the index equals the length of the list, and curMission becomes
        // null until new errands are drawn.
        Progress.missionReached++;
    }

    /// <summary>Takes the reward of the errand. Returns what the player has got, or nothing.</summary>
    public static ItemGroup? Claim()
    {
        if (!IsDoneMission) return null;
        // Errand and gift are fixed before the callback, as NextMission makes curMission and
        // curReward mean the next errand.
        var (errand, gift) = (curMission!, AccessoriesHelper.Drawn(Gift.Of(curReward.rewardItems.allItem)));
        return Take(gift, errand.id, () =>
        {
            Progress.curPoint += errand.pointReward;
            NextMission();
        });
    }

    /// <summary>
    /// The list grows only when something is bought, so an id beyond its end counts as 0.
    /// </summary>
    public static int Bought(Event7ChallengeDaysShopPack pack) => Progress.listBuyQuantity.ElementAtOrDefault(pack.id);

    /// <summary>
    /// A pack is also sold out when the player owns all of its contents, even if maxBuy is not
    /// reached.
    /// </summary>
    public static bool IsSoldOut(Event7ChallengeDaysShopPack pack) =>
        Bought(pack) >= pack.maxBuy || pack.rewardItems.allItem.TrueForAll(Hub.IsOwned);

    public static ItemGroup? Buy(Event7ChallengeDaysShopPack pack)
    {
        if (IsSoldOut(pack) || Progress.curPoint < pack.pointExchange) return null;
        var gift = AccessoriesHelper.Drawn(Gift.Of(pack.rewardItems.allItem));
        return Take(gift, pack.id + ShopSource, () =>
        {
            // The list is indexed by pack id and filled with zeros up to it: with two entries, the
            // first purchase of pack 4 adds three.
            Progress.curPoint -= pack.pointExchange;
            while (Progress.listBuyQuantity.Count <= pack.id) Progress.listBuyQuantity.Add(0);
            Progress.listBuyQuantity[pack.id]++;
        });
    }

    static ItemGroup? Take(ItemGroup gift, int source, Action mark)
    {
        if (!Gift.Take(gift, ItemSources.Event7ChallengeDays, $"{source}", mark)) return null;
        // Reached only when the gift was taken, so a refused one starts no backup.
        SaveCloudManager.Instance.AutoBackupData();
        return gift;
    }
}
