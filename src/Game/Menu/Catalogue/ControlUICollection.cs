namespace Game;

/// <summary>All monsters in one list, by their numbers. `open UI/AllMonsters` in the developer console shows it.</summary>
public sealed class ControlUICollection : AnimatorPanel
{
    public RowList wrapContent = null!;

    protected override void OnCreated()
    {
        wrapContent.Fill = static (row, _, entry) =>
        {
            var monster = row.Get<ItemCollection>()!;
            monster.SetInfo(-entry);
            monster.objInfo.Object.On = entry == 0;
        };
        wrapContent.Range(1 - ObjectDataManager.Instance.listEnemiesName.Count, 0);
    }

    protected override void OnOpen() => wrapContent.Reload();
}
