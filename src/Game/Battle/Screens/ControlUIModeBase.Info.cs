namespace Game;

/// <summary>Tells about a thing that the player has pressed, over the battle or its result.</summary>
public abstract partial class ControlUIModeBase
{
    PopupInfoItemEndGame? info;

    PopupInfoItemEndGame Info
    {
        get
        {
            info ??= Assets.Make("UI/GamePlay/PopupInfoItemEndGame", Object)!.Get<PopupInfoItemEndGame>()!;
            info.Object.ToFront();
            return info;
        }
    }

    void TellOfItems()
    {
        this.When<AccessoryDataItem>(EventID.ShowInfoItem, item => Info.ShowInfoItem(item));
        this.When<Item>(EventID.ShowInfoItemCoin, item => Info.ShowInfoItemCoin(item));
    }

    /// <summary>What the back key takes away before anything else. False when there is nothing to read.</summary>
    public virtual bool CloseInfo()
    {
        if (info is not { panel.IsOpen: true }) return false;
        info.Close();
        return true;
    }
}
