/*
 * Shows the heaps of gems that a gem market concerns, and leads to the shop. The two pages differ
 * only in the Heaps they supply, which Init turns into shelf items. GemShop does the opening for
 * pages and windows alike.
 */
namespace Game;

/// <summary>The page of a market for gems, with the way to the shop.</summary>
public abstract class GemPage : Component, IControlLimitedEvent
{
    public ItemUIShop example = null!;
    public Grid shelves = null!;
    public Button buttonShop = null!;

    protected abstract IEnumerable<ShopItemValue> Heaps { get; }

    public void Init(ControlUILimitedEvent control, LiveEvent row)
    {
        // Each call adds copies and removes none, so Init may run only once for a page.
        foreach (var heap in Heaps) SceneObject.Make(example, shelves.Object).LoadInfo(heap);
        shelves.LayOut();
        // A purchase only moves the focus back, and the heaps stay as they were made.
        this.When(EventID.BuyMoneySuccess, ShowItem);
    }

    /// <summary>The keys begin on a button that buys nothing.</summary>
    public void ShowItem() => Focus.GoTo(buttonShop);

    public void Refresh() { }
    public void SetActive(bool isActive) => Object.On = isActive;

    public void GoToShopGem() => GemShop.Open();
}

public sealed class ControlUITabEventSaleGem : GemPage
{
    protected override IEnumerable<ShopItemValue> Heaps => ObjectDataManager.Instance.shopData.listItemShopTabSoul.Where(static heap => heap.IsOnSale);
}

public sealed class ControlUITabEventBonusGem : GemPage
{
    protected override IEnumerable<ShopItemValue> Heaps => ObjectDataManager.Instance.shopData.Shown(TypeTabShop.Soul);
}

static class GemShop
{
    public static void Open()
    {
        // Popups close first, and without a shop control that is all that happens.
        Navigator.CloseToNonePopup();
        Menu.controlShop?.OpenPanelShopGem();
    }
}
