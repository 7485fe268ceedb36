namespace Game;

/// <summary>The best prizes of the Long Night.</summary>
public sealed class TabIntroduce : BaseTabContent
{
    public List<UiItemIntroduce> listAllItem = [];

    public override void Init()
    {
        foreach (var item in listAllItem) item.Init();
    }
}

/// <summary>One of these prizes. A press leads to the page where it is to be had.</summary>
public sealed class UiItemIntroduce : Component
{
    public Item data = new();
    public ItemviewEndGameBase view = null!;

    /// <summary>Heroes and costumes have none.</summary>
    public Label? description;

    /// <summary>Prizes that the stall doesn't sell are won: costumes and companions at the wheel, all else in the chest.</summary>
    UiTabNoel Place =>
        DynamicDataLoader.Instance.EventData.shopNoelEventData.Exists(row => (row.reward.type, row.reward.id) == (data.type, data.id)) ? UiTabNoel.Shop
        : data.type is TypeResources.Skin or TypeResources.PetSupport ? UiTabNoel.Spin
        : UiTabNoel.Chest;

    public void Init()
    {
        view.SetItem(data, isXValue: false, level: 0);
        description?.Text = Localize.Text(AccessoriesHelper.GetItemData(data.type, data.id)?.localize ?? "");
    }

    public void Info() => Menu.controlNoel!.controlUiTab.Focus(Place);
}
