namespace Game;

/// <summary>One of the goods of the winter stall, and what it costs.</summary>
public sealed class ItemUIShopEvent : Component
{
    public ItemGiftCode item = null!;
    public Label txtPrice = null!, txtBuyCount = null!;
    public Button buyButton = null!;

    /// <summary>Shown instead of the button when no more can be bought.</summary>
    public SceneObject tickObj = null!;

    /// <summary>Runs when the button goes away, as the keys need another one.</summary>
    public Action? SoldOut;

    public WinterGoods goods { get; private set; } = null!;

    protected override void OnCreated() => this.When(EventID.ChangeEventCoin, ShowWhetherPaid);

    public void Init(int id, EventShopData data)
    {
        goods = new(id, data);
        item.SetItem(goods.Reward, false, 0);
        txtPrice.Text = UtilityGame.ConvertKMT(data.price.value);
        ShowWhetherPaid();
        Refresh();
    }

    void ShowWhetherPaid() => txtPrice.Colour = Price.ColourOf((TypeResourcesValue)goods.Row.price.id, goods.Row.price.value);

    public void Refresh()
    {
        buyButton.Object.On = goods.CanBuy;
        tickObj.On = !goods.CanBuy;
        txtBuyCount.Object.On = !goods.IsSingle;
        txtBuyCount.Text = $"{goods.Left}/{goods.Row.maxBuyTimes}";
        if (!goods.CanBuy) SoldOut?.Invoke();
    }

    public void OnClickBuyItem()
    {
        if (Ledger.GetResourceEventCoin < goods.Row.price.value)
            PopupManager.Instance.OpenNotification(UtilityGame.NotiNotEnoughtPumkin);
        else Purchase.Ask(Question, goods.Row.price, Buy);
    }

    /// <summary>It says first what the thing is good for.</summary>
    string Question =>
        $"{ItemInfo.SayingOf(goods.Reward)}\n{(GameManager.FitsNobody(goods.Reward) ? Localize.Text("ask_buy_skin_without_hero") : item.BuyAsk)}";

    void Buy()
    {
        if (goods.Buy() is not { } bought) return;
        Refresh();
        if (goods.Reward is { type: TypeResources.Hero, id: var hero })
            PopupManager.Instance.OpenNotification(GameManager.HeroCame(hero));
        else Gift.Tell(bought, "reward");
    }
}
