/*
 * Runs the sale mode of the bags. OnClickSell starts it, presses or the choice window fill the
 * chosen set, and OnClickConfirm asks the player before selling. The set and isClickSell hold the
 * whole state; cells are only painted from them through Show and Mark. Cancelling, or any Refresh,
 * ends the mode and empties the set.
 */
using static Game.TypeResources;

namespace Game;

/// <summary>Many things are sold at once: presses choose them until the player confirms.</summary>
public sealed partial class InventoryUIController
{
    /// <summary>The usual buttons, and those while things are chosen.</summary>
    public SceneObject normalButtons = null!, sellButtons = null!;
    public Button btnConfirm = null!;

    /// <summary>What the chosen things bring.</summary>
    public Label txtGold = null!;

    /// <summary>
    /// Kept here and not in the cells, because a cell is given other things as rows are filled
    /// again.
    /// </summary>
    readonly HashSet<ItemAccessories> chosen = [];

    public bool isClickSell { get; private set; }
    public int countItemSell => chosen.Count;

    public void OnClickSell()
    {
        isClickSell = true;
        ShowSale();
    }

    public void OnClickCancel()
    {
        EndSale();
        ShowSale();
    }

    /// <summary>
    /// Leaves the rows as they are: OnClickCancel redraws them through ShowSale, and Refresh loads
    /// the bags anew.
    /// </summary>
    void EndSale()
    {
        isClickSell = false;
        chosen.Clear();
        ShowButtons();
    }

    /// <summary>
    /// Reloading fills the rows again, which calls Show and so Mark for each cell. The bags' Items
    /// are not read again.
    /// </summary>
    void ShowSale()
    {
        ShowButtons();
        foreach (var bag in bags) bag.wrap.Reload();
    }

    void ShowButtons()
    {
        normalButtons.On = !isClickSell;
        sellButtons.On = isClickSell;
        btnConfirm.On = countItemSell > 0;
        txtGold.Text = new Sale(chosen).Price;
    }

    /// <summary>
    /// Init comes first, since it sets the item and canSelectSell that Mark relies on, and clears
    /// the old tick.
    /// </summary>
    public void Show(ItemInventoryUI cell, ItemAccessories item)
    {
        cell.Init(item);
        cell.onSelect = Select;
        Mark(cell);
    }

    void Mark(ItemInventoryUI cell)
    {
        if (!isClickSell) cell.NonSell();
        else if (chosen.Contains(cell.item!)) cell.SelectSell();
        else cell.UnSelectSell();
    }

    void Select(ItemInventoryUI cell)
    {
        if (!isClickSell)
        {
            Menu.popupInventoryController?.Open(cell.item!);
            return;
        }
        if (!cell.canSelectSell) return;
        // Remove returns false if the thing was not chosen, so one press adds it and the next
        // takes it out.
        if (!chosen.Remove(cell.item!)) chosen.Add(cell.item!);
        Mark(cell);
        ShowButtons();
    }

    public void OnClickChoseItem() => Navigator.OpenPopupAndKeepParent(TypeWindowInMainMenu.ChoseItemSell);

    /// <summary>Adds all of these kinds and rarities. Materials have none.</summary>
    public void OnClickConfirminPopup(List<TypeResources> kinds, List<RarityType> rarities)
    {
        // Joins with what is already chosen, so earlier picks stay. The last condition must match
        // canSelectSell in ItemInventoryUI, or things could be chosen here that a press refuses.
        chosen.UnionWith(
            from item in bags.SelectMany(bag => bag.Items)
            where kinds.Contains(item.type)
            where item.type == Materials || rarities.Contains(AccessoriesHelper.GetRarity(item.type, item.idItem))
            where WornJewels.WearerOf(item) < 0 && AccessoriesHelper.IsKnown(item.type, item.idItem)
            select item);
        ShowSale();
    }

    public void OnClickConfirm()
    {
        var sale = new Sale(chosen);
        // Refresh listens for this event: it ends the sale and reads the bags again.
        sale.Ask(WantToSell(sale.Symbol, sale.Sum, sale.HasRarities), () => this.PostEvent(EventID.BuySlotInventorySuccess));
    }

    static string WantToSell(string symbol, int amount, bool hasRarities) =>
        Localize.Text("do_you_want_sell", symbol, UtilityGame.ConvertKMT(amount)) + (hasRarities ? "\n" + Localize.Text("contains_elite") : "");
}
