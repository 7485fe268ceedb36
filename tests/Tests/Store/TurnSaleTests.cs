/*
 * Checks the popups that sell turns and resources by driving the game as a player would and
 * reading back the money left, the turns handed over and the popup then showing. Each test gets
 * its player from Rich, opens an offer through the shared PopupManager, acts on it, and compares
 * the outcome. Rich has to come first, since the offers act on the state it loads.
 */
using static Game.TypeResourcesValue;

public class TurnSaleTests
{
    const int Money = 1000;

    /// <summary>
    /// Filled by the callback given to each offer. xUnit makes a new instance for every case, so it
    /// starts empty.
    /// </summary>
    readonly List<int> bought = [];

    static PopupManager Popups => PopupManager.Instance;

    static Player Rich(TypeResourcesValue currency = Soul)
    {
        var player = new Player();
        LanguageManager.Instance.InitLanguage();
        _ = Popups;
        player.Game.Load("menu");
        player.Ledger.GetResource<UserResourceItem>(TypeResources.Resources)!.AddOrOverrideValue((int)currency, Money);
        return player;
    }

    static long Left(Player player, TypeResourcesValue currency = Soul) => player.Ledger.GetResource(TypeResources.Resources)!.GetValue((int)currency);

    /// <summary>
    /// With least equal to most the number of turns is fixed, so a test can go straight to Buy
    /// without pressing anything.
    /// </summary>
    void Sell(int price, int least, int most, TypeResourcesValue currency = Soul) =>
        Popups.OpenBuyTurn(new(new(currency, price), least, most, bought.Add, "test", static () => { }));

    static void Tap(Player player, Button button)
    {
        player.Game.Run(0.5);
        player.Game.Tap(button.Get<Widget>()!);
    }

    /// <summary>
    /// The number stays between 1 and 3: "+++++" stops at 3, and "++---+" goes 2, 3, 2, 1, 1, 2,
    /// which costs 100.
    /// </summary>
    [Theory]
    [InlineData("", 1, 50)]
    [InlineData("+++++", 3, 150)]
    [InlineData("++---+", 2, 100)]
    public void The_chosen_number_is_paid_and_handed_over_once(string presses, int turns, int total)
    {
        using var player = Rich();
        Sell(price: 50, least: 1, most: 3);
        foreach (var press in presses) player.Game.Press(press == '+' ? "+" : "−");
        Assert.Equal(($"{turns}", $":soul:\u00a0{total}"), (Popups.popupBuyTurn!.numberBuy.Text, Popups.popupBuyTurn.price.Text));
        player.Game.Keys("v !");
        Popups.popupBuyTurn.Buy();
        Assert.Equal([turns], bought);
        Assert.Equal((Money - total, PopupType.None), (Left(player), Popups.currentPopup));
    }

    /// <summary>
    /// Each total exceeds the 1000 held. Four times 1 &lt;&lt; 30 is 2^32, which wraps to 0 in an
    /// int and would pass for affordable. EventCoin has no shop tab, so only a notification is
    /// expected.
    /// </summary>
    [Theory]
    [InlineData(Soul, Money + 1, 1, PopupType.BuyItem, TypeTabShop.Soul)]
    [InlineData(Skip, Money, 2, PopupType.BuyItem, TypeTabShop.Skip)]
    [InlineData(Stamina, 1 << 30, 4, PopupType.BuyItem, TypeTabShop.Stamina)]
    [InlineData(EventCoin, Money, 2, PopupType.Notification, null)]
    public void Who_lacks_money_is_told_where_to_get_it(TypeResourcesValue currency, int price, int turns, PopupType told, TypeTabShop? tab)
    {
        using var player = Rich(currency);
        Sell(price, turns, turns, currency);
        Popups.popupBuyTurn!.Buy();
        Assert.Equal((told, Money), (Popups.currentPopup, Left(player, currency)));
        // He is offered as much as they cost.
        if (tab != null) Assert.Equal((tab, (int)Math.Min((long)price * turns, int.MaxValue)), (Popups.popupBuyItem!.typeTabShop, Popups.popupBuyItem.requireValue));
        // The first Back returns to the offer of turns beneath, the second closes that too.
        foreach (var left in (PopupType[])[PopupType.BuyTurn, PopupType.None])
        {
            Controls.Tap(Controls.Back);
            player.Game.Frames(2);
            Assert.Equal(left, Popups.currentPopup);
        }
        Assert.Empty(bought);
    }

    /// <summary>
    /// Five videos already watched reach the limit, so the last turn comes from a count below it.
    /// </summary>
    [Theory]
    [InlineData(true, 0, 1)]
    [InlineData(true, 5, 0)]
    [InlineData(false, 0, 0)]
    public void A_video_pays_for_one_turn_a_few_times_a_day(bool ready, int watched, int turns)
    {
        using var player = Rich();
        AdvertisementManager.Instance.Videos = new Videos(ready);
        var seen = player.Hub.dataAccount!.dataAds;
        seen.countAdsLuckyWheel = watched;
        Popups.OpenBuyTurnHaveAds(new(new(Soul, 50), 3, 9, bought.Add, "test", static () => { }));
        Tap(player, ((ControlUiBuyTurnHaveAds)Popups.popupBuyTurnHaveAds!).buttonWatch);
        player.Game.Frames(Videos.Frames);
        Assert.Equal(Enumerable.Repeat(1, turns), bought);
        // A video costs no money and gives one turn, though the offer's least is 3. The offer
        // closes only when a turn was given.
        Assert.Equal((Money, watched + turns, turns == 0), (Left(player), seen.countAdsLuckyWheel, Popups.popupBuyTurnHaveAds!.IsOpen));
        Controls.Tap(Controls.Back);
        player.Game.Frames(2);
        Assert.False(Popups.popupBuyTurnHaveAds.IsOpen);
    }

    [Fact]
    public void A_purchase_closes_the_offer()
    {
        using var player = Rich();
        Action back = () => { };
        Action? suggested = null;
        EventDispatcher.Instance.When<Action>(EventID.SuggestBuyGold, then => suggested = then);
        Popups.OpenBuyItems(TypeResources.Resources, (int)Gold, 10, back);
        // Gold opens no shop offer: the caller's own callback is passed on with the event, and a
        // notification shows.
        Assert.Equal((back, PopupType.Notification), (suggested, Popups.currentPopup));
        Popups.CloseNotificationPopUp(isImidiate: true);

        Popups.OpenBuyItems(TypeResources.Resources, (int)Soul, 10);
        Assert.True(Popups.popupBuyItem!.IsOpen);
        // Posting the event stands for a finished purchase, with no store involved.
        Popups.PostEvent(EventID.BuyMoneySuccess, new Item(TypeResources.Resources, (int)Soul, 120));
        Assert.Equal((false, PopupType.Notification), (Popups.popupBuyItem.IsOpen, Popups.currentPopup));
    }
}
