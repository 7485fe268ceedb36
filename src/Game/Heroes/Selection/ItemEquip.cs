namespace Game;

/// <summary>One of a group that shares a chosen place. It looks chosen exactly while its own place is that one.</summary>
public abstract class ItemEquip : Component
{
    public DataIndex? dataIndex;
    public int index;
    public bool isEquip;

    public abstract void Normal();
    public abstract void Equip();
    public abstract void UnEquip();

    public void InitEquip(int index)
    {
        dataIndex?.changeIndex.Remove(CheckEquip);
        this.index = index;
        UpdateInfo();
        dataIndex?.changeIndex.Add(CheckEquip);
    }

    public void InitEquip(DataIndex dataIndex, int index)
    {
        this.dataIndex?.changeIndex.Remove(CheckEquip);
        this.dataIndex = dataIndex;
        InitEquip(index);
    }

    public virtual void UpdateInfo()
    {
        isEquip = false;
        Normal();
        CheckEquip();
    }

    public void CheckEquip()
    {
        var chosen = dataIndex?.Index == index;
        if (Get<TapArea>() is { ChosenByKeys: true } area) area.Chosen = chosen;
        if (chosen == isEquip) return;
        isEquip = chosen;
        if (chosen) Equip();
        else UnEquip();
    }

    /// <summary>The player has tapped it.</summary>
    public void ButtonEquip()
    {
        if (dataIndex == null) Log.Error("Call InitEquip() on Awake and RemoveEquip() on Destroy");
        else dataIndex.Index = index;
    }

    /// <summary>None of the group is chosen then.</summary>
    public void ButtonUnEquip()
    {
        if (dataIndex == null) Log.Error("Call InitEquip() on Awake and RemoveEquip() on Destroy");
        else if (dataIndex.Index == index) dataIndex.Index = -1;
    }
}
