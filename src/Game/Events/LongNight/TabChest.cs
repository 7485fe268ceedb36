/*
 * Opens the winter chest with its keys, one or several at a time. `Refresh` puts the chest's entry
 * into `dataOpen` and sets the key count and buttons; `Open` adds the mode to the same object,
 * buys the draw and posts it with `OpenChest`. `Init` calls `Refresh`, so the entry is there
 * before a button needs it.
 */
using static Game.TypeResources;

namespace Game;

/// <summary>The winter chest. Only its own keys open it.</summary>
public sealed class TabChest : BaseTabContent
{
    public int idChest = LongNight.Key;
    public Button buttonOpenSingle = null!, buttonOpenMulti = null!;
    public Label keyNumberText = null!;

    readonly OpenBoxData dataOpen = new();

    long Keys => Ledger.GetCountItemByIdItem(KeyItem, idChest);

    public override bool IsNotification => Keys > 0;

    public override void Init() => Refresh();

    public override void Refresh()
    {
        dataOpen.dataChest = ObjectDataManager.Instance.accessoriesData.CratesDataDict[idChest];
        keyNumberText.Text = $"x{Keys}";
        buttonOpenSingle.On = Keys > 0;
        buttonOpenMulti.On = Keys >= CrateData.Many;
        this.PostEvent(EventID.UpdateNotiEventNoel);
    }

    protected override void OnShown() => Focus.GoTo(buttonOpenSingle);

    public void OpenSingle() => Open(isMulti: false);
    public void OpenMulti() => Open(isMulti: true);

    /// <summary>
    /// A full inventory is asked about first, before any key is spent. Keys are counted again here
    /// rather than relying on the buttons, and `OpenChest` is posted only when the purchase
    /// succeeds.
    /// </summary>
    void Open(bool isMulti)
    {
        // Must be set before `dataOpen` is read for its count and handed on.
        dataOpen.isMultiChest = isMulti;
        if (Ledger.Inventory.IsFullSlot(Recipes)) this.PostEvent(EventID.ShowFullSlotPopup, new FullSlotOutbound(null, Recipes));
        else if (Keys >= dataOpen.Count && ChestDraws.Buy(dataOpen, new(KeyItem, idChest, dataOpen.Count)))
            this.PostEvent(EventID.OpenChest, dataOpen);
        Refresh();
    }

    public void ShowPercent() => UIItemChest.ShowPercent(dataOpen.dataChest);
}
