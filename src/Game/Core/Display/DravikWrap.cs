namespace Game;

/// <summary>A long list, shown by a few rows. Its owner says how long, and fills them: down a list the entries are 0, -1, -2 …</summary>
public sealed class DravikWrapContentInfo : RowList
{
    public int minIndex, maxIndex;
}

/// <summary>The same for rows that are driven by a component.</summary>
public sealed class DravikWrap<T> where T : Component
{
    /// <summary>The row, its place among the rows, and its entry.</summary>
    public Action<T, int, int>? onInitializeItem;

    public DravikWrapContentInfo? infoWrap;

    /// <summary>Shows the entries from the owner's data as they are now.</summary>
    public void StartWrap(DravikWrapContentInfo wrapInfo)
    {
        infoWrap = wrapInfo;
        wrapInfo.Fill = (row, place, entry) => onInitializeItem?.Invoke(row.Get<T>()!, place, entry);
        wrapInfo.Range(wrapInfo.minIndex, wrapInfo.maxIndex);
        ReloadContent();
    }

    public void ReloadContent() => infoWrap?.Reload();
    public void UpdateElementIndex(int index) => infoWrap?.Reload(index);
    public void GoToIndex(int index) => infoWrap?.GoTo(index);

    public void ResetScroll()
    {
        infoWrap?.ToStart();
        ReloadContent();
    }
}
