namespace Game;

/// <summary>A gift for whoever comes back after days.</summary>
public sealed class ControlUIGiftRetention : AnimatorPanel
{
    public UIShowItemsData items = null!;

    ItemGroup? data;
    int id;

    public void GenerateItems(ItemGroup data, int id)
    {
        (this.data, this.id) = (data, id);
        items.GenerateItems(data);
    }

    public void OnClickReceiveAll() => Close();

    /// <summary>The gift is handed out however the window closes.</summary>
    protected override void OnClose()
    {
        ReceiveItem();
        base.OnClose();
    }

    /// <summary>The absence ends when the gift is handed out: until then it waits, even over a restart.</summary>
    void ReceiveItem()
    {
        if (data is not { } gift) return;
        data = null;
        Gift.Take(gift, ItemSources.RetensionGift, $"{id}", GameCounter.Instance.UpdateLastPlayTime);
    }
}
