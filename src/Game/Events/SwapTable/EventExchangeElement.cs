namespace Game;

/// <summary>One swap in the list: what it gives, and how often it was made.</summary>
public sealed class EventExchangeElement : Component
{
    public ControlTabLimitedEventExchange control = null!;
    public ItemviewEndGameBase reward = null!;
    public Label numberRewarded = null!;
    public SceneObject tick = null!, frame = null!;

    public EventExchangeData? offer { get; private set; }

    public void GeneralReward(EventExchangeData offer)
    {
        this.offer = offer;
        reward.SetItem(offer.rewardItems.allItem[0], false, 0);
        numberRewarded.Text = $"{offer.Claimed}/{offer.maxClaim}";
        tick.On = offer.IsDone;
    }

    public void OnClick() => control.Choose(offer!);
}

/// <summary>One price of the chosen swap. A press lets the player pick what he gives.</summary>
public sealed class ItemViewEventExchange : ItemGiftCode
{
    public ControlTabLimitedEventExchange control = null!;

    /// <summary>Covers a price that the player can't pay.</summary>
    public SceneObject fade = null!;

    int index;
    bool isPicked;

    public void SetControl(EventExchangeData offer, int place)
    {
        var (price, has) = (offer.prices[place], offer.Has(place));
        (index, isPicked) = (place, EventExchangeData.IsPicked(price) && !offer.IsDone);
        fade.On = !offer.IsDone && !Ledger.CheckResource(price);
        txtValue.Text = offer.IsDone ? $"{price.value}" : $"{UtilityGame.ConvertKMT(has)}/{UtilityGame.ConvertKMT(price.value)}";
    }

    public override void OnClick()
    {
        if (isPicked) control.Pick(index);
        else base.OnClick();
    }
}
