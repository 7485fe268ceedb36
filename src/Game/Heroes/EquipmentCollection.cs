/*
 * Reads two tables: the main one gives the level rows that all kinds of gear share, "Looks" gives
 * the icons and skins, grouped by kind and hero. Lookups go by position, so the order of the rows
 * is the order of the levels. Before loading, the lists are empty and the lookups log and return
 * null.
 */
using System.Globalization;

namespace Game;

/// <summary>All gear: one table of levels for every kind, and the looks.</summary>
[Table("Equipment/EquipmentCollection")]
public sealed class EquipmentCollection : ITable
{
    const int Cells = 7;

    public Equipment Ring { get; private set; } = new([]);
    public Equipment Armulet { get; private set; } = new([]);
    /// <summary>By hero id.</summary>
    public List<Equipment> ListWeapon { get; private set; } = [];
    public List<Equipment> ListArmor { get; private set; } = [];
    /// <summary>By gear level.</summary>
    public List<EquipmentDataLevel> ListEquipmentDataLevel { get; } = [];

    public Equipment? GetWeapon(int heroId) => Of(heroId, ListWeapon, "Weapon");

    public Equipment? GetArmor(int heroId) => Of(heroId, ListArmor, "Armor");

    static Equipment? Of(int heroId, List<Equipment> list, string kind)
    {
        if (heroId < list.Count) return list[heroId];
        Log.Error($"Can't find {kind} of hero Id: {heroId}");
        return null;
    }

    /// <summary>Past the last row it is the last one.</summary>
    public EquipmentDataLevel GetDataLevel(int level)
    {
        if (level < ListEquipmentDataLevel.Count) return ListEquipmentDataLevel[level];
        // With no rows at all the result below is null, hence an error; otherwise the last row
        // stands in and a warning is enough.
        if (ListEquipmentDataLevel.Count == 0) Log.Error($"Equip data is not exist: {level}");
        else Log.Warning($"Equip data is not exist: {level}");
        return ListEquipmentDataLevel.LastOrDefault()!;
    }

    /// <summary>Rows without a header; short lines are skipped.</summary>
    public void LoadDataEquipment(TextAsset data)
    {
        // The list stays the same object, so a second load must empty it first.
        ListEquipmentDataLevel.Clear();
        var lines = data.Text.Split('\n');
        for (var line = 0; line < lines.Length; line++)
        {
            var cells = lines[line].Trim().Split(',');
            // This also passes over the empty piece after a final line break. Cells beyond the
            // seventh are ignored.
            if (cells.Length < Cells) continue;
            var row = new TableRow(data.Name, line + 1);
            // Columns are named by position, "1" to "7", as there is no header to name them.
            for (var i = 0; i < Cells; i++) row[(i + 1).ToString(CultureInfo.InvariantCulture)] = cells[i];
            ListEquipmentDataLevel.Add(
                new(row.Int("1"), row.Float("2"), row.Float("3"), row.Float("4"), row.Float("5"), row.Int("6"), row.Int("7")));
        }
    }

    void ITable.Load(TableTexts texts)
    {
        LoadDataEquipment(texts.Main);
        var looks = CSVReader.Read(texts["Looks"]);
        (Ring, Armulet) = (Looks("Ring")[0], Looks("Amulet")[0]);
        (ListWeapon, ListArmor) = (Looks("Weapon"), Looks("Armor"));

        // Sorted by hero, a list's position equals the hero id only if ids run from 0 without
        // gaps: 0, 1, 3 would put hero 3 at 2. Ring and amulet take the first group, so each needs
        // at least one row.
        List<Equipment> Looks(string kind) =>
            [.. looks.Where(row => row.Text("kind") == kind)
                .GroupBy(row => row.Int("hero", 0)).OrderBy(hero => hero.Key)
                .Select(hero => new Equipment([.. hero.Select(row => new EquipmentLink(row.Text("icon"), row.Text("skin")))]))];
    }
}
