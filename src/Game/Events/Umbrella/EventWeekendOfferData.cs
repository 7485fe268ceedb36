namespace Game;

public sealed partial class LimitedEventData
{
    /// <summary>One of them is offered, by pack.</summary>
    [EventTable("Umbrella", Written = "listEventWeekendPackOffer/packList id id_override=idOverride price originPrice=originalPrice rate=~rate idStoreAndroid=keyAndroid reward_+=bunldeBuy")]
    public List<List<EventWeekendOfferData>> listEventWeekendPackOffer = [];

    /// <summary>For who has got what is in the others.</summary>
    [EventTable("UmbrellaInstead", Written = "eventWeenkendPackOfferOverride/packList id id_override=idOverride price originPrice=originalPrice rate=~rate idStoreAndroid=keyAndroid reward_+=bunldeBuy")]
    public List<EventWeekendOfferData> eventWeenkendPackOfferOverride = [];
}

/// <summary>A bundle that the umbrella may stop at.</summary>
public sealed class EventWeekendOfferData(TableRow row, EventWeekendOfferData? before) : MoneyOffer(row)
{
    const int None = -1;

    readonly int idOverride = row.Int("id_override", missing: None);

    /// <summary>The sum of the weights up to this one.</summary>
    public readonly float rate = row.Float("rate") + (before?.rate ?? 0);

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
