/*
 * Gives access to the two name tables; a loaded one stays in its property's field, while a null is
 * asked for again.
 */
namespace Game;

public partial class ObjectDataManager
{
    public DataName nameData => Table(ref field, static from => from.LoadName());
    public DataAllName allnameData => Table(ref field, static from => from.LoadAllName());
}

public sealed partial class LoadResourceController
{
    public DataName? LoadName() => Load<DataName>();
    public DataAllName? LoadAllName() => Load<DataAllName>();
}
