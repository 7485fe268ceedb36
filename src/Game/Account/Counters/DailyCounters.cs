namespace Game;

public sealed class DailyCounterData
{
    /// In seconds.
    public int bestSurvivalTime;
    public int winPVPBattleCount, watchAdsCount, watchAdsRewardMainCount;

    /// Only the survival time starts anew each day.
    public void Reset() => bestSurvivalTime = 0;
}

/// What the player did today with friends.
public sealed class AllSlotDailyCounterData
{
    [Stored] int shareNumber, inviteNumber;

    public int ShareNumber { get => shareNumber; set => shareNumber = value; }
    public int InviteNumber { get => inviteNumber; set => inviteNumber = value; }

    public void Reset() => shareNumber = inviteNumber = 0;
}

public sealed class AllTimeAllSlotCounterData
{
    [Stored] int pumkinScore;

    public int PumkinScore
    {
        get => pumkinScore;
        set
        {
            pumkinScore = value;
            Preferences.SetRecord(GameCounter.KeyAllTimeAllSlotCounterData, this);
        }
    }
}

/// Real money, as the catalogue prices it.
public sealed class SpentMoneyCounter
{
    [Stored] float spentMoney;

    public float SpentMoney { get => spentMoney; set => spentMoney = value; }
}

/// The premium packages bought today.
public sealed class BuyItemPremiumUserData
{
    public List<int> listId = [];

    public void Reset() => listId = [];
}
