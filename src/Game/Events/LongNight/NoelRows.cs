namespace Game;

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
/// <param name="rate">Its own weight, and that of all fields before it.</param>
public sealed class EventSpinNoel(TableRow row, int rate)
{
    public readonly int id = row.Int("id"), rate = rate;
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
