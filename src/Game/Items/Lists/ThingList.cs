namespace Game;

/// <summary>Things in rows, few cells for many of them. A press tells which.</summary>
public sealed class ThingList : Component
{
    public RowList wrap = null!;

    /// <summary>Said when there is nothing.</summary>
    public SceneObject empty = null!;

    public Action<ItemAccessories>? onSelect;

    /// <summary>Says which things are outlined.</summary>
    public Predicate<ItemAccessories>? isChosen;

    /// <summary>Says which things have a dot.</summary>
    public Predicate<ItemAccessories>? isReady;

    public List<ItemAccessories> Items { get; private set; } = [];

    /// <summary>Keys begin at the chosen one, or else at the first.</summary>
    public void LeadKeys()
    {
        var begin = Items.Find(item => isChosen?.Invoke(item) == true) ?? Items.FirstOrDefault();
        var cell = wrap.Object.AllBelow<ItemInventoryUI>().Find(cell => begin != null && cell.item == begin);
        if (cell != null) Focus.GoTo(cell.btn);
    }

    /// <summary>Brings the first of these things into view.</summary>
    public void GoTo(Predicate<ItemAccessories> which)
    {
        if (Items.FindIndex(which) is >= 0 and var place) wrap.GoTo(place / PerRow);
    }

    protected override void OnCreated() => wrap.Fill = Fill;

    public void Show(List<ItemAccessories> items)
    {
        Items = items;
        empty.On = items.Count == 0;
        wrap.Range(1 - Math.Max(1, (items.Count + PerRow - 1) / PerRow), 0);
        wrap.Reload();
    }

    int PerRow => wrap.Object.Children[0].Get<ThingRow>()!.cells.Length;

    void Fill(SceneObject row, int place, int entry)
    {
        var cells = row.Get<ThingRow>()!.cells;
        for (var i = 0; i < cells.Length; i++)
        {
            var (cell, at) = (cells[i], -entry * cells.Length + i);
            cell.Object.On = at < Items.Count;
            if (!cell.Object.On) continue;
            cell.Init(Items[at]);
            cell.onSelect = chosen => onSelect?.Invoke(chosen.item!);
            if (isChosen?.Invoke(Items[at]) == true) cell.SelectItem();
            cell.ready.On = isReady?.Invoke(Items[at]) == true;
        }
    }
}

/// <summary>Cells side by side.</summary>
public sealed class ThingRow : Component
{
    public ItemInventoryUI[] cells = [];
}
