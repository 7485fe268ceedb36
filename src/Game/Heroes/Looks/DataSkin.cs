/*
 * Reads the costumes and groups them by hero, in the order of the table.
 */
namespace Game;

/// <summary>All costumes, by hero.</summary>
[Table("Data/SkinsData")]
public sealed class DataSkin : ITable
{
    public List<ListSkinData> listSkinsData = [];

    void ITable.Load(TableTexts texts)
    {
        var rows = CSVReader.Read(texts.Main).ConvertAll(row => row.Record<SkinData>());
        // The place in the list is the hero's id, so a hero without costumes still gets an empty
        // entry. Rows with another playerId are dropped.
        listSkinsData =
        [
            .. Enumerable.Range(0, UtilityGame.MAX_HERO).Select(hero => new ListSkinData(rows.FindAll(row => row.playerId == hero))),
        ];
    }
}

/// <summary>The costumes of one hero.</summary>
public sealed record ListSkinData(List<SkinData> listSkinsData)
{
    public SkinData? GetSkinById(int id) => listSkinsData.Find(skin => skin.id == id);
}
