namespace Game;

/// <summary>One thing of a catalogue, large, and the way to where it comes from.</summary>
public sealed class ThingDetail : Component
{
    const int Size = 96;

    public Picture icon = null!;
    public Label name = null!, owned = null!, says = null!;

    (ItemInventoryUI Cell, TypeResources Kind, int Id) chosen;

    /// <summary>The keys choose a cell by reaching it. The first one added is chosen at the start.</summary>
    public void Add(ItemInventoryUI cell, TypeResources kind, int id)
    {
        cell.btn.Get<TapArea>()!.ChosenByKeys = true;
        cell.onSelect = _ => Choose((cell, kind, id));
        if (chosen.Cell == null) Choose((cell, kind, id));
    }

    void Choose((ItemInventoryUI, TypeResources, int) thing)
    {
        if (chosen.Cell != null) Mark(false);
        chosen = thing;
        Mark(true);
        Show();
    }

    void Mark(bool on) => chosen.Cell.outLine.On = chosen.Cell.btn.Get<TapArea>()!.Chosen = on;

    /// <summary>The player may own more of it by now.</summary>
    protected override void OnShown()
    {
        if (chosen.Cell != null) Show();
    }

    void Show()
    {
        var row = AccessoriesHelper.GetItemData(chosen.Kind, chosen.Id)!;
        icon.Sprite = row.spriteName;
        icon.SetNativeSizeSprite(Size, Size);
        (name.Text, says.Text) = (row.NameLocalize, row.GetDescription());
        owned.Text = UtilityGame.Format(
            Localize.Text("in_your_bag"), Ledger.GetCountItemByIdItem(chosen.Kind, chosen.Id));
    }

    public void WhereFrom() => Menu.controlUIOptain?.Open(chosen.Kind, chosen.Id);
}
