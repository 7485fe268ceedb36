namespace Game;

public sealed partial class LimitedEventData
{
    [EventTable("NoelBank", Written = "bankNoelEventData id from to exchangeRate profitPerExchangeRate")]
    public List<BankData> bankNoelEventData = [];

    [EventTable("NoelSpend", Written = "spendNoelEventData keyRewarded=id slot=require pu idStoreAndroid=idAndroid override=overrideItem reward_+=allItem")]
    public List<AccumulateSpendData> spendNoelEventData = [];

    [EventTable("NoelShop", Written = "shopNoelEventData id reward price maxBuyTimes")]
    public List<EventShopData> shopNoelEventData = [];

    [EventTable("NoelSpin", Written = "spinNoelEventData id reward=item rate=~rate")]
    public List<EventSpinNoel> spinNoelEventData = [];

    [EventTable("NoelQuests", Written = "listNoelEventQuest id type required rewardRange_+=rewards")]
    public QuestData listNoelEventQuest = new();
}

/// <summary>The bank's rate for money between two sums of dollars.</summary>
public sealed class BankData(TableRow row)
{
    public readonly int id = row.Int("id");

    /// <summary>`to` is negative in the last band, which has no upper end.</summary>
    public readonly float from = row.Float("from"), to = row.Float("to");

    /// <summary>Each `exchangeRate` dollars bring `profitPerExchangeRate` coins.</summary>
    public readonly int exchangeRate = row.Int("exchangeRate"), profitPerExchangeRate = row.Int("profitPerExchangeRate");

    public float End => to > 0 ? to : float.MaxValue;

    public bool Holds(float spent) => spent >= from && spent < End;

    public double Coins(float dollars) => Math.Max(dollars, 0.0) * profitPerExchangeRate / exchangeRate;
}

/// <summary>A field of the winter wheel.</summary>
public sealed class EventSpinNoel(TableRow row, EventSpinNoel? before)
{
    public readonly int id = row.Int("id");

    /// <summary>The sum of its own weight and those of all fields before it.</summary>
    public readonly int rate = row.Int("rate") + (before?.rate ?? 0);

    public readonly ItemRange item = row.Read("reward", AccessoriesHelper.RewardRange);
}

/// <summary>Something that the winter stall sells. Saves count purchases by the row's place in the table, so new rows only go to the end.</summary>
public sealed class EventShopData(TableRow row)
{
    public readonly int id = row.Int("id"), maxBuyTimes = row.Int("maxBuyTimes");
    public readonly Item reward = row.Read("reward", AccessoriesHelper.Reward), price = row.Read("price", ResourcesUtil.Price);

    /// <summary>A costume without a hero is one for the selected hero.</summary>
    public Item RewardAfterPreprocess() =>
        reward is { type: TypeResources.Skin, id: < 0 } ? new(TypeResources.Skin, Hub.selectedHeroId, reward.value) : reward;
}
