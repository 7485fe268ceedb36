/// <summary>The store tells products apart, knows their price, and a buyer gets something.</summary>
class ProductsAreSold : ContentRule
{
    const int GemsOfADollar = 100;

    public override IEnumerable<string> Breaches()
    {
        // What a buyer gets depends on what he has bought before.
        Hub.Init();
        LanguageManager.Instance.InitLanguage();
        var products = Products.All.ToList();
        return
        [
            .. from same in products.GroupBy(product => product.Id) where same.Count() > 1 select $"\"{same.Key}\" is sold as two things",
            .. from product in products where product.Dollars <= 0 select $"\"{product.Id}\" has no price",
            .. from product in products
               where product is { PaysLater: false, Note: null } && !product.Goods().allItem.Exists(item => item.value > 0 || item.type == TypeResources.Skin)
               select $"\"{product.Id}\" holds nothing",
            .. from product in products where product.Name() == "" select $"\"{product.Id}\" has no name",
            .. from price in (Item[])
               [
                   .. Data.shopData.Rows.Where(row => !row.IsIAP).Select(row => row.cost),
                   .. Data.itemshopaccessoriesData.listItemShopAccessories.Where(row => row.Product == null).Select(row => row.price),
                   .. DesignTables.Of<DataBlackMarket>().rows.Where(row => row.Product == null).Select(row => row.price),
               ]
               where price is not { type: TypeResources.Resources, id: (int)TypeResourcesValue.Soul, value: > 0 }
               select $"the shops show all prices in gems, but something costs {price}",
            .. from offer in DesignTables.Of<DataBlackMarket>().rows
               from same in DesignTables.Of<DataBlackMarket>().rows
               where offer.Product != null && same.Product == null && (offer.reward.type, offer.reward.id) == (same.reward.type, same.reward.id)
               where offer.money_price * GemsOfADollar / offer.reward.value > 2f * same.price.value / same.reward.value
               select $"\"{offer.Product!.Id}\" costs more than twice what gems buy it for",
            .. from package in Data.packageData.listPackageData
               where new Picture { Sprite = package.icon }.Missing
               select $"{package.Name} has no picture",
        ];
    }
}
