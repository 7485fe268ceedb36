/*
 * Loads the packages in table order, which sets both the pages of their window and the package
 * that a week's number picks in the shop.
 */
using System.Globalization;

namespace Game;

/// <summary>Bundles that are always for sale, in the order of the shop.</summary>
[Table("Data/PackageData")]
public sealed class DataPackage : ITable
{
    public List<PackageData> listPackageData = [];

    void ITable.Load(TableTexts texts) => listPackageData = [.. CSVReader.Read(texts.Main).Select(row => new PackageData(row))];
}

public sealed class PackageData(TableRow row) : MoneyOffer(row)
{
    public readonly string icon = row.Text("icon");
    readonly string name = row.Text("name");

    public override string Name => Localize.Text(name.ToLower(CultureInfo.InvariantCulture).Replace(' ', '_'));

    protected override string Source => "package";

    protected override void Bought()
    {
        SoundManager.Instance.PlayAudioSE(TypeSoundSE.BuyPackage);
        PopupManager.Instance.PostEvent(EventID.BuyPackageSuccess, this);
    }
}
