/*
 * Gives the spending rewards their table: the property loads it through the controller's method,
 * and the list is read from it.
 */
namespace Game;

public partial class ObjectDataManager
{
    public DataAccumulateSpend accumulateSpendData => Table(ref field, static from => from.LoadAccumulateSpend());
    public List<AccumulateSpendData> listAccumulateSpendData => accumulateSpendData.listAccumulateSpendData;
}

public sealed partial class LoadResourceController
{
    public DataAccumulateSpend? LoadAccumulateSpend() => Load<DataAccumulateSpend>();
}
