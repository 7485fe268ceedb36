/*
 * Lists goods at fixed prices, each `PumkinWare` reading its treat and price from `TrickOrTreat`
 * by `slot`. A purchase redraws the whole shop.
 */
namespace Game;

/// <summary>Sells what lies on the pumpkin wheel.</summary>
public sealed class ControlUIPumkinShop : AnimatorPanel
{
    public List<PumkinWare> wares = [];
    public Label pumpkins = null!;

    protected override void OnOpen() => Show();

    public void Show()
    {
        pumpkins.Text = $"{ResourcesUtil.Instance.GetResourceEventCoin}";
        foreach (var ware in wares) ware.Show();
    }
}

/// <summary>One of its goods.</summary>
public sealed class PumkinWare : Component
{
    public ControlUIPumkinShop shop = null!;
    public ItemGiftCode item = null!;
    public Button buttonBuy = null!;
    public Label price = null!;

    /// <summary>Its place on the wheel.</summary>
    public int slot;

    /// <summary>
    /// The slot must not hold a trick, which has no treat. The amount is the plain one, without the
    /// wheel's bonus for tricks.
    /// </summary>
    Item Treat => TrickOrTreat.Rows[slot].Treat!;

    public void Show()
    {
        item.SetItem(Treat, isXValue: true, 0);
        // With rates that sum to 100, a slot of rate 5 costs 20 * 100 / 5 = 400.
        price.Text = $"{TrickOrTreat.PriceAt(slot)}";
        buttonBuy.On = !GameManager.Instance.IsOwned(Treat);
    }

    public void Buy()
    {
        if (!TrickOrTreat.Buy(slot)) return;
        shop.Show();
        Gift.Tell(new() { allItem = [Treat] }, "shop");
    }
}
