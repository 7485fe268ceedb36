/*
 * Pairs places in the campaign with the things that fall there, as CollectionAccessoryData expects
 * them. ByMap reads the pairs from the stage tables; ByMonster joins each stage's monsters with
 * what ThingsByMonster lists for them, once per difficulty. Both are lazy queries, so the tables
 * are read only when the receiver walks through the result.
 */
namespace Game;

/// <summary>What falls where in the campaign.</summary>
static class DropPlaces
{
    /// <summary>The very first stage leaves nothing: nobody has a bag yet.</summary>
    public static IEnumerable<(InfoMapContainItem Place, ItemBase Item)> ByMap(AccessoriesData tables) =>
        from stage in tables.allMapDropData.Skip(1)
        from drops in stage.dataDrop
        from draw in drops.dropGroup
        from item in draw.reward
        select (new InfoMapContainItem(drops.typeMap, stage.mapId, stage.stageId) { gift = draw.IsSure ? draw.@group : 0 }, (ItemBase)item);

    /// <summary>Whatever a monster may leave falls wherever it comes. Each thing stands once for a stage.</summary>
    public static IEnumerable<(InfoMapContainItem Place, ItemBase Item)> ByMonster(AccessoriesData tables, List<MapTotalLevel> maps) =>
        from difficulty in Enum.GetValues<TypeLevelMap>()
        let things = ThingsByMonster(tables, difficulty)
        from place in maps.SelectMany(static (map, mapId) => map.listMapState.Select((stage, stageId) => (mapId, stageId, stage))).Skip(1)
        from thing in place.stage.listEnemyId.Keys.SelectMany(monster => things[monster]).Distinct()
        select (new InfoMapContainItem(difficulty, place.mapId, place.stageId), new ItemBase { type = thing.Kind, id = thing.Id });

    /// <summary>
    /// A monster without rows gives an empty sequence here, so ByMonster needs no check for missing
    /// keys. Repeated things stay in; ByMonster drops them per stage.
    /// </summary>
    static ILookup<int, (TypeResources Kind, int Id)> ThingsByMonster(AccessoriesData tables, TypeLevelMap difficulty)
    {
        var materials = tables.GetDropRateMaterialsData(difficulty)
            .Where(row => tables.MonsterDropDict.GetValueOrDefault(row.monsterID) is { materialDrop: > 0 })
            .SelectMany(static row => row.dropRate.Select(drop => (row.monsterID, Thing: (TypeResources.Materials, drop.idItem))));
        // A recipe counts only if recipeDrop lies above materialDrop: 30 and 45 keep the row, 30
        // and 30 leave it out. Monsters missing from MonsterDropDict are skipped.
        var recipes = tables.GetDropRateRecipesData(difficulty)
            .Where(row => tables.MonsterDropDict.GetValueOrDefault(row.monsterID) is { } rates && rates.recipeDrop > rates.materialDrop)
            .SelectMany(static row => row.dropRate.Select(drop => (row.monsterID, Thing: (TypeResources.Recipes, drop.idItem))));
        return materials.Concat(recipes).ToLookup(static drop => drop.monsterID, static drop => drop.Thing);
    }
}
