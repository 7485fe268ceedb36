/*
 * Hands out the unlock table, which `LoadUnLock` loads through the resource controller.
 */
namespace Game;

public partial class ObjectDataManager
{
    public DataUnLock unlockData => Table(ref field, static from => from.LoadUnLock());
}

public sealed partial class LoadResourceController
{
    public DataUnLock? LoadUnLock() => Load<DataUnLock>();
}
