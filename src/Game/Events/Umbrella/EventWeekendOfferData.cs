namespace Game;

/// <summary>A bundle that the umbrella may stop at.</summary>
/// <param name="rate">The sum of the weights up to this one.</param>
public sealed class EventWeekendOfferData(TableRow row, float rate) : MoneyOffer(row)
{
    const int None = -1;

    readonly int idOverride = row.Int("id_override", missing: None);

    public readonly float rate = rate;

    /// <summary>What there is for somebody who has this already.</summary>
    public EventWeekendOfferData ForNow => IsOwned && idOverride != None ? Umbrella.Overrides[idOverride] : this;

    /// <summary>What it names for that is there.</summary>
    public bool HasInstead => idOverride < Umbrella.Overrides.Count;

    public bool IsFor(EventWeekendOfferData other) => other == this || idOverride != None && Umbrella.Overrides[idOverride] == other;

    protected override string Source => ItemSources.EventWeekendOffer;

    /// <summary>Who has got it in another way since he paid isn't left with nothing.</summary>
    protected override ItemGroup Goods => ForNow == this ? base.Goods : ForNow.Goods;

    public override string Description => Localize.Text(IsBought ? "umbrella_caught" : "umbrella_offer");

    public override bool IsBought => Umbrella.Progress.idBundle >= 0;

    protected override void Bought() => Umbrella.Buy(this);
}
