/*
 * Lists the features that are not won yet, one row each, and selects the first. OpenPanel runs on
 * each opening and reuses the rows already in the grid.
 */
namespace Game;

/// <summary>What the campaign will open, stage by stage.</summary>
public sealed class ControlUIModeUnlock : AnimatorPanel
{
    public ScrollArea scrollView = null!;
    public Grid grid = null!;

    /// <summary>The first row; the others are its copies.</summary>
    public ItemModeUnlock item = null!;

    /// <summary>Says that all is open.</summary>
    public SceneObject none = null!;

    public ItemModeUnlock[] items = [];

    protected override void OnOpen() => OpenPanel();

    public void OpenPanel()
    {
        var closed = ObjectDataManager.Instance.unlockData.listDataUnlock.FindAll(feature => !feature.IsWon);
        // This has to be the live list of children, or the loop below would not end.
        var rows = grid.Object.Children;
        while (rows.Count < closed.Count) SceneObject.Make(item, grid.Object);
        items = [.. rows.Select(row => row.Get<ItemModeUnlock>()!)];
        for (var i = 0; i < items.Length; i++)
        {
            // Spare rows are only hidden: with 5 rows and 3 closed features, rows 3 and 4 go off.
            items[i].Object.On = i < closed.Count;
            if (i < closed.Count) items[i].Init(closed[i], items);
        }
        none.On = closed.Count == 0;
        grid.LayOut();
        scrollView.ToStart();
        if (closed.Count > 0) items[0].OnSelect();
    }
}
