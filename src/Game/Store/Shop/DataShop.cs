/*
 * Sorts the rows of one table into a list for each tab, which the shelves then read through Of.
 */
namespace Game;

/// <summary>Currencies for sale, a list for each tab, in the order of the shelves.</summary>
[Table("Data/ShopData")]
public sealed class DataShop : ITable
{
    public List<ShopItemValue> listItemShopTabSoul = [], listItemShopTabSkip = [], listItemShopTabStamina = [];

    public IEnumerable<ShopItemValue> Rows => [.. listItemShopTabSoul, .. listItemShopTabSkip, .. listItemShopTabStamina];

    public List<ShopItemValue> Of(TypeTabShop tab) => tab switch
    {
        TypeTabShop.Soul => listItemShopTabSoul,
        TypeTabShop.Skip => listItemShopTabSkip,
        TypeTabShop.Stamina => listItemShopTabStamina,
        _ => [],
    };

    public IEnumerable<ShopItemValue> Shown(TypeTabShop tab) => Of(tab).Where(static row => row.IsShown);

    public void LoadItemValue(TextAsset table)
    {
        // Of gives its own list for a known tab, so Add fills it. For another tab it makes a new
        // empty list, and the row is dropped. Nothing is cleared first.
        foreach (var row in CSVReader.Read(table).Select(row => new ShopItemValue(row))) Of(row.Tab).Add(row);
    }

    void ITable.Load(TableTexts texts) => LoadItemValue(texts.Main);
}
