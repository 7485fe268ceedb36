namespace Game;

public sealed partial class LimitedEventData
{
    /// <summary>By pack: the offers on the umbrella.</summary>
    [EventTable("Umbrella", Written = "listEventWeekendPackOffer/packList id id_override=idOverride price originPrice=originalPrice rate=~rate idStoreAndroid=keyAndroid reward_+=bunldeBuy")]
    public List<List<EventWeekendOfferData>> listEventWeekendPackOffer = [];

    /// <summary>Offers for players who have the goods of the others.</summary>
    [EventTable("UmbrellaInstead", Written = "eventWeenkendPackOfferOverride/packList id id_override=idOverride price originPrice=originalPrice rate=~rate idStoreAndroid=keyAndroid reward_+=bunldeBuy")]
    public List<EventWeekendOfferData> eventWeenkendPackOfferOverride = [];
}

/// <summary>One offer on the umbrella.</summary>
public sealed class EventWeekendOfferData(TableRow row, EventWeekendOfferData? before) : MoneyOffer(row)
{
    const int None = -1;

    readonly int idOverride = row.Int("id_override", missing: None);

    /// <summary>The sum of its own weight and those before it.</summary>
    public readonly float rate = row.Float("rate") + (before?.rate ?? 0);

    /// <summary>The offer itself, or another one if the player has its goods already.</summary>
    public EventWeekendOfferData ForNow => IsOwned && idOverride != None ? Umbrella.Overrides[idOverride] : this;

    /// <summary>The table has the offer that replaces it.</summary>
    public bool HasInstead => idOverride < Umbrella.Overrides.Count;

    public bool IsFor(EventWeekendOfferData other) => other == this || idOverride != None && Umbrella.Overrides[idOverride] == other;

    protected override string Source => ItemSources.EventWeekendOffer;

    /// <summary>A player who has got the goods in another way since he paid gets those of the other offer.</summary>
    protected override ItemGroup Goods => ForNow == this ? base.Goods : ForNow.Goods;

    protected override string SaysSaving => "percent_off";
    protected override string SaysFullPrice => Localize.Text("hot");

    public override string Description => Localize.Text(IsBought ? "umbrella_caught" : "umbrella_offer");

    public override bool IsBought => Umbrella.Progress.idBundle >= 0;

    protected override void Bought() => Umbrella.Buy(this);
}
