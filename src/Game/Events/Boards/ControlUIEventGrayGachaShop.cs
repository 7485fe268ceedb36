namespace Game;

/// <summary>Which of the packs are shown.</summary>
public enum TypeShop { EventGrayGacha, EventSpecial }

/// <summary>Sells coins for the boards.</summary>
public sealed class ControlUIEventGrayGachaShop : AnimatorPanel
{
    public ItemUIShopAccessories itemShop1 = null!, itemShop2 = null!;

    /// <summary>Who gives one away, and the way to him.</summary>
    public Label giverText = null!;
    public Button buttonGiver = null!;

    const float Alone = 480, BesideButton = 300;

    LiveEvent? giver;

    /// <summary>Beside those who want to see money.</summary>
    static LiveEvent? Giver => LimitedEvents.Now.HereIn(TypeWindowInMainMenu.LimitedEvent).FirstOrDefault(static row =>
        row.Kind is not (LimitedEventType.EventBuyTogether or LimitedEventType.EventSpend or LimitedEventType.EventContinuousSpend)
        && row.Prizes().Any(static prize => prize.allItem.Exists(IsCoin)));

    static bool IsCoin(Item item) => item is { type: TypeResources.Resources, id: (int)TypeResourcesValue.CoinRed };

    public void Init(TypeShop type)
    {
        var packs = DynamicDataLoader.Instance.EventData.listeventGrayGachaShop;
        giver = Giver;
        buttonGiver.Object.On = giver != null;
        giverText.Width = giver == null ? Alone : BesideButton;
        giverText.Text = giver == null
            ? Localize.Text("wonder_coins_nobody")
            : Localize.Text("wonder_coins_giver", Localize.Text(giver.Title));
        itemShop1.FillDataView(packs[0]);
        itemShop2.FillDataView(packs[type == TypeShop.EventGrayGacha ? 1 : 2]);
    }

    public void GoToGiver()
    {
        if (giver is not { Kind: var kind }) return;
        Close();
        Menu.limitedEvent?.OnClickTab(kind);
    }
}
