namespace Game;

/// <summary>The best that there is to have.</summary>
public sealed class TabIntroduce : BaseTabContent
{
    public List<UiItemIntroduce> listAllItem = [];

    public override void Init()
    {
        foreach (var item in listAllItem) item.Init();
    }
}

/// <summary>One of them. A press leads to where it is.</summary>
public sealed class UiItemIntroduce : Component
{
    public Item data = new();
    public ItemviewEndGameBase view = null!;

    /// <summary>Only things have one.</summary>
    public Label? description;

    /// <summary>The stall may have it; else the wheel has costumes and companions, and the chest all other things.</summary>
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
