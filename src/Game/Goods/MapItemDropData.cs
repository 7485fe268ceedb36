/*
 * Sorts a stage's drop rows into difficulties and groups in a single pass, comparing each row with
 * the latest difficulty and group alone. A difficulty that came back after another would get a
 * second entry, which GetDataDropByTypeMap doesn't reach, as it stops at the first.
 */
namespace Game;

/// <summary>What a stage of the campaign may leave, on each difficulty.</summary>
public sealed class MapItemDropData
{
    public int mapId, stageId;
    public List<MapItemDropTypeMapData> dataDrop = [];

    /// <summary>Rows of one difficulty stand together, and within it those of one group.</summary>
    public MapItemDropData(int mapId, int stageId, IEnumerable<TableRow> rows)
    {
        this.mapId = mapId;
        this.stageId = stageId;
        // Has key 0. If the first row has another key, this group stays empty and drops nothing.
        var group = new MapItemDropGroupData();
        var drops = new MapItemDropTypeMapData(TypeLevelMap.Normal) { dropGroup = { group } };
        dataDrop.Add(drops);
        foreach (var row in rows)
        {
            var difficulty = row.Enum<TypeLevelMap>("typeMap");
            // Difficulty number 2 and group 3 give 2003. Group numbers must stay below 1000, or
            // keys of two difficulties could meet.
            var key = (int)difficulty * MapItemDropGroupData.KeysEachDifficulty + row.Int("group");
            if (difficulty != drops.typeMap) dataDrop.Add(drops = new(difficulty));
            if (key != group.group) drops.dropGroup.Add(group = new() { group = key });
            group.Add(row.Read("reward_range", item => new Item(item)), row.Float("rate"));
        }
    }

    public List<MapItemDropGroupData>? GetDataDropByTypeMap(TypeLevelMap difficulty) =>
        dataDrop.Find(drops => drops.typeMap == difficulty)?.dropGroup;
}

public sealed class MapItemDropTypeMapData(TypeLevelMap typeMap)
{
    public readonly TypeLevelMap typeMap = typeMap;
    public List<MapItemDropGroupData> dropGroup = [];
}
