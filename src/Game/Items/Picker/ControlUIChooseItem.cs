/*
 * Lets the player tick up to numberChoose accessories and hands them to the caller's actionChoose.
 * Open prepares the request, copies its lists and fills the grid; ChooseItem and QuickFill then
 * change allItemChoose, which the ticks and the counter are drawn from. ConfirmOnClick filters
 * that list once more, closes the window and answers.
 */
namespace Game;

/// <summary>The player ticks some of his things, for whoever asks.</summary>
public sealed class ControlUIChooseItem : AnimatorPanel
{
    /// <summary>What the others are made of; it stays hidden.</summary>
    public ChooseItemInventoryView example = null!;
    public Grid itemsGrid = null!;
    public ScrollArea scroll = null!;
    public Label numberSelected = null!, noticeDonthaveAnyItem = null!;

    readonly List<ChooseItemInventoryView> listItemViews = [];
    DataChooseItem request = new();

    /// <summary>Ticked now.</summary>
    public List<ItemAccessories> allItemChoose = [];
    List<ItemAccessories> cannotChoose = [];

    protected override void OnCreated() => example.Object.On = false;

    public void Open(DataChooseItem data)
    {
        // Has to run before the lists are copied: it adds worn accessories to cannotChoose and
        // puts the items that can be chosen first.
        data.PreProcess();
        request = data;
        // Copies, so ticking here leaves the lists of the request as they were.
        allItemChoose = [.. data.currentChoose];
        cannotChoose = [.. data.cannotChoose];
        if (data.isKeepParent) Navigator.OpenPopupAndKeepParent(windowType);
        else Navigator.OpenPopupAndCloseParent(windowType);
        Fill();
        ShowNumber();
        noticeDonthaveAnyItem.Object.On = data.items.Count == 0;
        noticeDonthaveAnyItem.Text = Localize.Text("you_dont_have_enough", Localize.Text("item_word"));
    }

    void Fill()
    {
        while (listItemViews.Count < request.items.Count) listItemViews.Add(SceneObject.Make(example, itemsGrid.Object));
        // Views are reused and those left over only hidden: with 8 views and 5 items, the last 3
        // are turned off.
        for (var i = 0; i < listItemViews.Count; i++)
        {
            var view = listItemViews[i];
            view.Object.On = i < request.items.Count;
            if (!view.Object.On) continue;
            var item = request.items[i];
            var state = IsWornHere(item) ? Localize.Text("equipped") : "";
            view.SetItem(item, allItemChoose.Contains(item), IsCanChoose(item), state);
            view.SetCallBack(ChooseItem);
        }
        itemsGrid.LayOut();
        scroll.ToStart();
    }

    static bool IsWornHere(ItemAccessories item) =>
        item.type == TypeResources.Accessory && Hub.GetDataCreatePlayerInfo().IdAccessory.Contains(item.idOnInventory);

    public bool IsCanChoose(ItemAccessories item) => allItemChoose.Contains(item) || !cannotChoose.Contains(item);

    /// <summary>Whatever was ticked once can be ticked again.</summary>
    public void ChooseItem(ItemAccessories item, ChooseItemInventoryView view)
    {
        // Unticking also lifts the ban, or a worn item that came in ticked could not be ticked
        // again. At the limit a new item isn't added, and its tick stays off.
        if (allItemChoose.Remove(item)) cannotChoose.Remove(item);
        else if (allItemChoose.Count < request.numberChoose) allItemChoose.Add(item);
        view.ShowTick(allItemChoose.Contains(item));
        ShowNumber();
    }

    /// <summary>The first ones of the list, as many as are asked for.</summary>
    public void QuickFill()
    {
        // Before Clear, while it is still known which banned items were ticked.
        cannotChoose.RemoveAll(allItemChoose.Contains);
        allItemChoose.Clear();
        // Take counts before the ban is checked, so fewer may be ticked than asked for. ToArray
        // ends the filter, which reads allItemChoose, before that list grows.
        allItemChoose.AddRange(request.items.Take(request.numberChoose).Where(IsCanChoose).ToArray());
        foreach (var view in listItemViews) view.ShowTick(allItemChoose.Contains(view.item!));
        ShowNumber();
    }

    void ShowNumber() => numberSelected.Text = $"{allItemChoose.Count}/{request.numberChoose}";

    /// <summary>Leaves out what a hero wears by now, and what is gone.</summary>
    public void ConfirmOnClick()
    {
        if (!IsOpened) return;
        // Items from currentChoose can be ticked while a hero wears them, so worn ones are dropped
        // here.
        var chosen = allItemChoose.FindAll(item => IsThere(item) && !IsWorn(item));
        Close();
        request.actionChoose?.Invoke(chosen);
    }

    /// <summary>
    /// Compares idItem too: a place in the bag that now holds another item counts as gone, as does
    /// an empty one.
    /// </summary>
    static bool IsThere(ItemAccessories item) => Ledger.GetItemByIdOnInventory(item.type, item.idOnInventory)?.idItem == item.idItem;

    static bool IsWorn(ItemAccessories item) => WornJewels.WearerOf(item) >= 0;
}
