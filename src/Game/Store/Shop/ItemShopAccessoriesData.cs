/*
 * Turns the accessories table into offers of one item each, whose purchase is announced by an
 * event that carries the offer, not the goods.
 */
namespace Game;

/// <summary>Keys and other things for the bags, which never sell out.</summary>
[Table("Data/ItemShopAccessories")]
public sealed class DataItemShopAccessories : ITable
{
    public List<ItemShopAccessoriesData> listItemShopAccessories = [];

    /// <summary>
    /// Replaces the whole list, so a second load leaves no duplicates.
    /// </summary>
    void ITable.Load(TableTexts texts) =>
        listItemShopAccessories = [.. CSVReader.Read(texts.Main).Select(row => new ItemShopAccessoriesData(row))];
}

public sealed class ItemShopAccessoriesData(TableRow row)
    : BagOffer(row, new(row.Enum<TypeResources>("type"), row.Int("idItem"), row.Int("count")), "moneyPrice")
{
    protected override string Source => "accessories";

    protected override void Bought(ItemGroup goods) => PopupManager.Instance.PostEvent(EventID.BuyItemShopAccessoriesSuccess, this);
}
