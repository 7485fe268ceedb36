/// <summary>The store tells products apart, knows their price, and a buyer gets something.</summary>
class ProductsAreSold : ContentRule
{
    public override IEnumerable<string> Breaches()
    {
        // What a buyer gets depends on what he has bought before.
        GameManager.Instance.Init();
        LanguageManager.Instance.InitLanguage();
        var products = Products.All.ToList();
        return
        [
            .. from same in products.GroupBy(product => product.Id) where same.Count() > 1 select $"\"{same.Key}\" is sold as two things",
            .. from product in products where product.Dollars <= 0 select $"\"{product.Id}\" has no price",
            .. from product in products
               where !product.Goods().allItem.Exists(item => item.value > 0 || item.type == TypeResources.Skin)
               select $"\"{product.Id}\" holds nothing",
            .. from product in products where product.Name == "" select $"\"{product.Id}\" has no name",
            .. from package in Data.packageData.listPackageData
               where new Picture { Sprite = package.icon }.Missing
               select $"{package.Name} has no picture",
        ];
    }
}
