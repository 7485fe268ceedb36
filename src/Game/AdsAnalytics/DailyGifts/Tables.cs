/*
 * Gives access to the table of gifts for videos, which LoadResourceController loads.
 */
namespace Game;

public partial class ObjectDataManager
{
    public DataVideoRewardMain videorewardmainData => Table(ref field, static from => from.LoadVideoRewardMain());
}

public sealed partial class LoadResourceController
{
    public DataVideoRewardMain? LoadVideoRewardMain() => Load<DataVideoRewardMain>();
}
