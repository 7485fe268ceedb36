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

/// <summary>For dollars between two sums the bank pays so many coins each.</summary>
public sealed class BankData(TableRow row)
{
    public readonly int id = row.Int("id");

    /// <summary>The last band has no upper end: it is negative.</summary>
    public readonly float from = row.Float("from"), to = row.Float("to");

    /// <summary>So many dollars bring so many coins.</summary>
    public readonly int exchangeRate = row.Int("exchangeRate"), profitPerExchangeRate = row.Int("profitPerExchangeRate");

    public float End => to > 0 ? to : float.MaxValue;

    public bool Holds(float spent) => spent >= from && spent < End;

    public double Coins(float dollars) => Math.Max(dollars, 0.0) * profitPerExchangeRate / exchangeRate;
}

/// <summary>A field of the winter wheel.</summary>
public sealed class EventSpinNoel(TableRow row, EventSpinNoel? before)
{
    public readonly int id = row.Int("id");

    /// <summary>Its own weight, and that of all fields before it.</summary>
    public readonly int rate = row.Int("rate") + (before?.rate ?? 0);

    public readonly ItemRange item = row.Read("reward", static cell => new ItemRange(cell));
}

/// <summary>Something that the winter stall sells. How often it was bought is kept by its place in the table: new rows only at the end.</summary>
public sealed class EventShopData(TableRow row)
{
    public readonly int id = row.Int("id"), maxBuyTimes = row.Int("maxBuyTimes");
    public readonly Item reward = row.Read("reward", static cell => new Item(cell)), price = row.Read("price", static cell => new Item(cell));

    /// <summary>A costume of no hero is one for whoever is played.</summary>
    public Item RewardAfterPreprocess() =>
        reward is { type: TypeResources.Skin, id: < 0 } ? new(TypeResources.Skin, GameManager.Instance.selectedHeroId, reward.value) : reward;
}
