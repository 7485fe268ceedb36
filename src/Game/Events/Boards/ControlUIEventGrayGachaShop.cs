namespace Game;

/// <summary>Which packs of coins are for sale.</summary>
public enum TypeShop { EventGrayGacha, EventSpecial }

/// <summary>Sells coins for the boards.</summary>
public sealed class ControlUIEventGrayGachaShop : AnimatorPanel
{
    public ItemUIShopAccessories itemShop1 = null!, itemShop2 = null!;

    /// <summary>Names an event that gives coins away, and leads there.</summary>
    public Label giverText = null!;
    public Button buttonGiver = null!;

    const float Alone = 480, BesideButton = 300;

    LiveEvent? giver;

    /// <summary>The first event with coins among its prizes. Events that ask for money are left out.</summary>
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
        Show(itemShop1, 0);
        Show(itemShop2, type == TypeShop.EventGrayGacha ? 1 : 2);

        // Another server may sell fewer, or none.
        void Show(ItemUIShopAccessories card, int pack)
        {
            card.Object.On = pack < packs.Count;
            if (card.Object.On) card.FillDataView(packs[pack]);
        }
    }

    public void GoToGiver()
    {
        if (giver is not { Kind: var kind }) return;
        Close();
        Menu.controlUILimitedEvent?.OnClickTab(kind);
    }
}
