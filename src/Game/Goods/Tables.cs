/*
 * Exposes the accessories table, handing Table its backing field and the loader to use.
 */
namespace Game;

public partial class ObjectDataManager
{
    public AccessoriesData accessoriesData => Table(ref field, static from => from.LoadAccessories());
}

public sealed partial class LoadResourceController
{
    public AccessoriesData? LoadAccessories() => Load<AccessoriesData>();
}
