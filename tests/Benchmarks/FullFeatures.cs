/// <summary>What the features keep of a player of many weeks.</summary>
static class FullFeatures
{
    const int Claimed = 20, Quests = 12, Journey = 36, Packs = 15, Offers = 12, Heroes = 12, Friends = 10;

    /// <summary>
    /// Works in two passes: the first fills fields by their type alone, the second gives named
    /// features their own lists. The feature objects must exist already, as an instance field can't
    /// be set on null.
    /// </summary>
    public static void Make(DataAccount account)
    {
        // Looks at public fields, by declared type and one level deep. A new feature with such a
        // field is filled without a change here, but objects further down, such as
        // dataEventNoel.questData, aren't reached and need a line below.
        foreach (var feature in typeof(DataAccount).GetFields())
            foreach (var field in feature.FieldType.GetFields())
                if (field.FieldType == typeof(List<int>)) field.SetValue(feature.GetValue(account), Enumerable.Range(0, Claimed).ToList());
                else if (field.FieldType == typeof(TimeEvent)) field.SetValue(feature.GetValue(account), Week());

        account.questData.allQuestState = Many(Quests, Quest);
        account.dataEventNoel.questData.allQuestState = Many(Quests, Quest);
        account.dataEventNewJourney.questData.allQuestState = Many(Journey, Quest);
        // The first pass sets single TimeEvent fields, not lists of them, so the pages are filled
        // here.
        account.dataEventNewJourney.timeEventPages = Many(6, _ => Week());
        account.starterPackData.starterPackList = Many(3, id => new UserStarterPackSate { id = id });
        account.advancePackData.advanpackList = Many(Packs, id => new UserAdvancePackState { id = id });
        account.limitedOffer.dataPackList = Many(Packs, id => new UserDataPack { id = id, numberBuy = 1 });
        account.dataEventExchange.rewardedEvent = Many(Offers, id => new RewardedExchange { id = id, times = 3 });
        account.dataEventSale.boughtEvent = Many(Offers, id => new RewardedExchange { id = id, times = 1 });
        account.dataEventAmazing.numberChangeList = Many(Offers, id => new ValueObject(id, 2));
        account.dataEventAmazing.maxScoreList = Many(9, id => new ValueObject(id, 100));
        account.dataEventLevelChallenges.historyChallenges = Many(6, hero =>
            new ChallengesEventSelected { heroId = hero, rewarded = Many(Claimed, id => id) });
        // The same ten names return as id_2 in the battles below.
        account.duelMode.listFollower = Many(Friends, friend => $"G1234567890{friend}");
        // Each of the 12 slots keeps a score against each of the 10 friends, 120 in all.
        account.duelMode.lastTimeBattle = Many(Heroes, hero => new LastBattleSlot
        {
            pvpId = $"G9876543210{hero}",
            listHistoryScore = Many(Friends, friend =>
                new OpponentFightScore
                {
                    id_f = $"{hero}-{friend}",
                    id_1 = $"G9876543210{hero}",
                    id_2 = $"G1234567890{friend}",
                    win_1 = 3,
                    win_2 = 2,
                }),
        });
    }

    /// <summary>
    /// A new object each time, so that features don't share one. The times are fixed instead of
    /// read from the clock, which keeps the saved text the same from run to run.
    /// </summary>
    static TimeEvent Week() => new() { timeStart = "20261221000000", timeEnd = "20261228000000" };

    static UserQuestState Quest(int id) => new() { id = id, value = 40 + id, wasClaim = true };

    /// <summary>
    /// Numbers run from 0 to count - 1, so the ids made from them begin at zero.
    /// </summary>
    static List<T> Many<T>(int count, Func<int, T> make) => [.. Enumerable.Range(0, count).Select(make)];
}
