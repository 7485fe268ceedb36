namespace Game;

/// <summary>All things of a kind that there are, in groups, whether the player has them or not. A press tells more.</summary>
public sealed class ThingCatalogue : Component
{
    public TypeResources kind;
    public ScrollArea scrollView = null!;
    public CatalogueGroup[] groups = [];

    static AccessoriesData Tables => ObjectDataManager.Instance.accessoriesData;

    protected override void OnCreated()
    {
        IEnumerable<BaseItem> rows = kind == TypeResources.Accessory ? Tables.listAccessoriesData : Tables.listMaterialData;
        List<int> ids = [.. rows.Select(row => row.id)];
        foreach (var group in groups) group.Show(kind, [.. ids.Where(id => AccessoriesHelper.GetRarity(kind, id) == group.rarity).Order()]);
    }

    protected override void OnShown() => scrollView.ToStart();
}

/// <summary>All things of one rarity.</summary>
public sealed class CatalogueGroup : Component
{
    public RarityType rarity;
    public Label? txtRarity;
    public Grid grid = null!;

    /// <summary>Its height grows with the rows.</summary>
    public Widget cells = null!;

    /// <summary>Shows the chosen thing beside the cells. Without it a press opens a window.</summary>
    public ThingDetail? detail;

    /// <summary>The first cell; the others are copies of it.</summary>
    public ItemInventoryUI example = null!;

    public void Show(TypeResources kind, List<int> ids)
    {
        Object.On = ids.Count > 0;
        txtRarity?.Text = UtilityGame.GetLocalizeRarity(rarity);
        txtRarity?.Colour = Tints.OfName(rarity);
        for (var i = 1; i < ids.Count; i++) SceneObject.Make(example, grid.Object);
        foreach (var (cell, id) in grid.Object.AllBelow<ItemInventoryUI>(hidden: true).Zip(ids))
        {
            cell.Init(kind, id);
            if (detail != null) detail.Add(cell, kind, id);
            else cell.onSelect = _ => Menu.popupInventoryController?.Open(kind, id, activeOptain: true);
        }
        cells.Height = grid.CellHeight * ((ids.Count + grid.PerLine - 1) / grid.PerLine);
        grid.LayOut();
    }
}
