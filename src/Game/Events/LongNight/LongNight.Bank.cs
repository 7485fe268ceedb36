namespace Game;

/// <summary>The bank pays coins for money spent. Higher sums have better rates, band by band.</summary>
public static partial class LongNight
{
    /// <summary>The coins for what was spent since the last payout.</summary>
    public static int Interest => Math.Max(0, GetRewardBySpendMoney(Dollars) - GetRewardBySpendMoney(Progress.moneyBankLastReceive));

    public static int GetRewardBySpendMoney(float spend) =>
        ToCoins(Data.bankNoelEventData.Sum(band => band.Coins(Math.Min(spend, band.End) - band.from)));

    /// <summary>The coins that a band pays for money between two sums.</summary>
    public static int GetRewardByBlock(BankData band, float spendNew, float spendOld) =>
        ToCoins(band.Coins(Math.Min(band.End, spendNew) - Math.Max(band.from, spendOld)));

    /// <summary>Pays what is due. False when that is nothing.</summary>
    public static bool TakeInterest(out int paid)
    {
        (paid, var spent) = (Interest, Dollars);
        if (paid <= 0) return false;
        var coins = new ItemGroup { allItem = [new(TypeResourcesValue.EventCoin, paid)] };
        return Gift.Take(coins, ItemSources.Noel + "bank", $"{Data.bankNoelEventData.Count}", () => Progress.moneyBankLastReceive = spent);
    }

    static int ToCoins(double coins) => (int)Math.Min(Math.Round(coins), int.MaxValue);
}
