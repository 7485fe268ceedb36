/*
 * Gives access to the table for creating players, which LoadResourceController loads.
 */
namespace Game;

public partial class ObjectDataManager
{
    public DataCreatedPlayer createplayerData => Table(ref field, static from => from.LoadCreatePlayer());
    /// <summary>
    /// Null when there is no table, though its type doesn't say so.
    /// </summary>
    public CSVDataCreateplayer dataCreatePlayer => createplayerData?.dataCreatePlayer!;
}

public sealed partial class LoadResourceController
{
    public DataCreatedPlayer? LoadCreatePlayer() => Load<DataCreatedPlayer>();
}
