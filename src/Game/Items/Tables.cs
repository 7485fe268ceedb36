/*
 * Gives access to the pet support table and to two indexes of where accessories and materials come
 * from, one by stage and one by monster. Each index is built at its first use and then kept.
 */
namespace Game;

public partial class ObjectDataManager
{
    public DataPetSupport petSupportData => Table(ref field, static from => from.LoadPetSupportData());

    /// <summary>Stages leave things, or, as it once was, monsters do.</summary>
    public CollectionAccessoryData CollectionAccessoryData =>
        DynamicDataLoader.Instance.remoteConfigValue.EnableOldDropRateOld ? collectionAccessoryDataByMonster : collectionAccessoryDataByMap;

    CollectionAccessoryData collectionAccessoryDataByMap => field ??= Sources(DropPlaces.ByMap(accessoriesData));

    /// <summary>
    /// The map list must be filled before the first read, because the result is not built again.
    /// </summary>
    CollectionAccessoryData collectionAccessoryDataByMonster =>
        field ??= Sources(DropPlaces.ByMonster(accessoriesData, MapLevelManager.Instance.listAllMap));

    /// <summary>
    /// The constructor walks through the drops at once, so no lazy query outlives this call.
    /// </summary>
    CollectionAccessoryData Sources(IEnumerable<(InfoMapContainItem Place, ItemBase Item)> drops) =>
        new(accessoriesData, drops, [.. SoldInShop], [.. SoldOnBlackMarket]);
}

public sealed partial class LoadResourceController
{
    public DataPetSupport? LoadPetSupportData() => Load<DataPetSupport>();
}
