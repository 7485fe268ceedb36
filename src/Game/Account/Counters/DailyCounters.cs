namespace Game;

public sealed class DailyCounterData
{
    /// <summary>In seconds.</summary>
    public int bestSurvivalTime;
    public int bestCombo;
    public int winPVPBattleCount, watchAdsCount, watchAdsRewardMainCount;

    /// <summary>Only feats start anew each day.</summary>
    public void Reset() => bestSurvivalTime = bestCombo = 0;
}

/// <summary>What the player did today with friends.</summary>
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

    public int PumkinScore { get => pumkinScore; set => pumkinScore = value; }
}

/// <summary>Real money, as the catalogue prices it.</summary>
public sealed class SpentMoneyCounter
{
    [Stored] float spentMoney;

    public float SpentMoney { get => spentMoney; set => spentMoney = value; }
}

/// <summary>The premium packages bought today.</summary>
public sealed class BuyItemPremiumUserData
{
    public List<int> listId = [];

    public void Reset() => listId = [];
}
