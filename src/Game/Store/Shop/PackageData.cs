using System.Globalization;

namespace Game;

/// <summary>Bundles that are always for sale, in the order of the shop.</summary>
[Asset]
public sealed class DataPackage : ITable
{
    public List<PackageData> listPackageData = [];

    void ITable.Load(TableTexts texts) => listPackageData = [.. CSVReader.Read(texts.Main).Select(row => new PackageData(row))];
}

public sealed class PackageData : ItemGroup
{
    const int MostRewards = 50;

    public readonly int id;
    public readonly string icon;
    readonly string name;

    /// <summary>In US dollars.</summary>
    public readonly float price;
    public readonly string idStore;

    public PackageData(TableRow row)
    {
        id = row.Int("id");
        name = row.Text("name");
        icon = row.Text("icon");
        price = row.Float("price");
        idStore = row.Text("idStoreAndroid");
        for (var i = 0; i < MostRewards; i++)
            if (row.Text($"reward_{i}", missing: "") != "") allItem.Add(row.Read($"reward_{i}", cell => new Item(cell)));
    }

    public string Name => Localize.GetLocalizedString(name.ToLower(CultureInfo.InvariantCulture).Replace(' ', '_'));

    public Product Product => new(idStore, Name, price, () => AccessoriesHelper.Drawn(this), "package", $"{id}")
    {
        Bought = goods =>
        {
            SoundManager.Instance.PlayAudioSE(TypeSoundSE.BuyPackage);
            PopupManager.Instance.PostEvent(EventID.ReceiveItemData, new ItemDataPost(goods, Name, UtilityGame.NotificationRecieved));
        },
    };
}
