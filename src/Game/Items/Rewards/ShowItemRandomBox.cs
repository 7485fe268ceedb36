namespace Game;

/// <summary>Shows rewards that may come, and what a surprise among them may hold. It gives nothing.</summary>
public sealed class ShowItemRandomBox : RewardPanel
{
    public void Open(ItemRandomBoxDataPost data)
    {
        if (!MakeRoom()) return;
        data.data = Sorted(data.data);
        Show(data, data.data);
    }

    /// <summary>In the order of the box.</summary>
    public void OpenBoxRandom(ItemRandomBoxDataPost data)
    {
        if (MakeRoom()) Show(data, data.dataRandomBox);
    }

    bool MakeRoom()
    {
        Close();
        return !IsOpened;
    }

    void Show(ItemRandomBoxDataPost data, ItemGroup group) => Show(data.title, data.descriptions, group, data.isKeepParent, data);
}
