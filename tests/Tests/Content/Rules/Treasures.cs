/// <summary>Whatever a chest, a stage, a monster or a recipe names is there, and can be had again and again.</summary>
class Treasures : ContentRule
{
    /// <summary>
    /// An accessory's property passes only with exactly this many entries in valuePerLevel. An id
    /// unknown to PropertiesDataDict yields null, which differs from 11 as well, so a dangling id
    /// and a list of the wrong length give the same message.
    /// </summary>
    const int Values = 11;

    /// <summary>
    /// The checks run one after another while the list is built, and each adds one line per fault,
    /// so an empty result means the tables agree. Map and stage numbers count from 0 in the data
    /// and are printed from 1: mapId 0 with stageId 4 reads as 1-5. The check for Hell covers the
    /// stages together and adds a single line that doesn't say which stage lacks it.
    /// </summary>
    public override IEnumerable<string> Breaches()
    {
        var tables = Data.accessoriesData;
        // The drops for one and for several openings are joined, since an item may stand in only
        // one of the two lists. An item named in many places is reported once, because the query
        // below keeps one of each type and id.
        var crates = tables.listCratesData.SelectMany(crate => crate.rateSingle.Concat(crate.rateMulti)).Select(drop => drop.itemRange);
        var chests = tables.ChestItemRateData.SelectMany(chest => chest.itemAndRate).Select(drop => drop.itemRange);
        var stages = tables.allMapDropData.SelectMany(stage => stage.dataDrop).SelectMany(drops => drops.dropGroup)
            .SelectMany(group => group.reward);
        // An accessory counts as makeable only when one recipe has both its id and its idAccessory
        // equal to the accessory's id. A recipe 7 that makes accessory 8 therefore helps neither 7
        // nor 8.
        var recipes = tables.listRecipesData;
        return
        [
            .. from item in crates.Concat(chests).Concat<ItemBase>(stages).DistinctBy(item => (item.type, item.id))
               where UtilityGame.IsItemInventory(item.type) && Missing(item.type, item.id)
               select $"there is no {item.type} {item.id} to be found",
            .. from recipe in recipes
               from needed in recipe.materialsRequired
               where needed.count < 1 || Missing(TypeResources.Materials, needed.idMat)
               select $"recipe {recipe.id} needs no real material",
            .. from accessory in tables.listAccessoriesData from id in accessory.listIdsPropertype
               where tables.PropertiesDataDict.GetValueOrDefault(id)?.valuePerLevel.Count != Values
               select $"accessory {accessory.id}: property {id} has no value for each level",
            .. from accessory in tables.listAccessoriesData
               where recipes.All(recipe => recipe.id != accessory.id || recipe.idAccessory != accessory.id)
               select $"nobody can make accessory {accessory.id}",
            .. from accessory in Data.CollectionAccessoryData.accessoryCollection
               where accessory.dropAccessoryCollectionMap.Count == 0
               select $"no stage leaves recipe {accessory.id}",
            .. from stage in tables.allMapDropData from drops in stage.dataDrop from drawn in drops.dropGroup
               where drawn.IsSure && drawn.reward.Count > 1
               select $"{drops.typeMap} {stage.mapId + 1}-{stage.stageId + 1} leaves one of several things, and then none of them ever again",
            .. Unless(tables.allMapDropData.TrueForAll(stage => stage.dataDrop.Exists(drops => drops.typeMap == TypeLevelMap.Hell)),
                "a stage leaves nothing"),
            .. Unless(tables.ChestItemRateData.Count == tables.ChestItemData.Count, "a chest item is empty"),
            // Below 0 a recipe is any one of that rarity, but there is nothing below 0 for Basic.
            .. from path in GameContent.Tables.Paths
               where GameContent.Tables.Open(path).Text.Contains("Recipes:-0:", StringComparison.Ordinal)
               select $"{path}: Recipes:-0 is recipe 0, not any Basic one",
            .. from monster in tables.listMonsterDropData from difficulty in Enum.GetValues<TypeLevelMap>()
               where difficulty != TypeLevelMap.None
               where AccessoriesHelper.GetDropRateMaterialData(difficulty, monster.monsterId).dropRate.Count == 0
                   || AccessoriesHelper.GetDropRateRecipeData(difficulty, monster.monsterId).dropRate.Count == 0
               select $"monster {monster.monsterId} leaves nothing on {difficulty}",
        ];

        // Looks the id up in the dictionary that belongs to the type. A type without an arm here
        // counts as missing, so a new inventory type needs its own arm, or its drops are reported
        // although they exist.
        bool Missing(TypeResources type, int id) => type switch
        {
            TypeResources.Materials => !tables.MaterialsDataDict.ContainsKey(id),
            TypeResources.Recipes => !tables.RecipesDataDict.ContainsKey(id),
            TypeResources.Accessory => !tables.AccessoriesDataDict.ContainsKey(id),
            TypeResources.ChestItem => !tables.DataChestItemDict.ContainsKey(id),
            TypeResources.Cards => !tables.CardsDataDict.ContainsKey(id),
            TypeResources.Crystals => !tables.CrystalsDataDict.ContainsKey(id),
            TypeResources.KeyItem => !tables.DataKeyItemDataDict.ContainsKey(id),
            TypeResources.FragmentRarityAccessory => !tables.DataFragmentRarityDict.ContainsKey(id),
            _ => true,
        };
    }
}
