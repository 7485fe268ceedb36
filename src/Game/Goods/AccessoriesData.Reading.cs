/*
 * Fills the item tables from CSV texts. Load reads them in turn, makes cumulative chances from the
 * accessory weights as soon as those rows exist, then adds the drops by difficulty and by stage.
 * Several lists are appended to rather than replaced, so loading twice into one instance would
 * double their rows.
 */
namespace Game;

public partial class AccessoriesData
{
    /// <summary>
    /// Load counts maps and stages from 0, but the text names count from 1: map 5, stage 0 reads
    /// MapDrop/Map 6/MapDropLucky_6_1.
    /// </summary>
    const int Maps = 6;

    /// <summary>By difficulty. The list of `None` is empty.</summary>
    readonly List<List<DropRateData>> dropMaterials = [], dropRecipes = [];

    void ITable.Load(TableTexts texts)
    {
        listPropertiesData = CSVReader.ReadRows(texts["Properties"], row => new PropertyData(row));
        listAccessoriesData = Rows("Accessories", row => new AccessoryData(row));
        foreach (var rarity in Enum.GetValues<RarityType>()) FixRate(rarity);
        listRecipesData = Rows("Recipes/Recipes", row => new RecipeData(row));
        listMaterialData = Rows("Materials/Materials", row => new MaterialData(row));
        listCardData = Rows("Cards", row => new CardData(row));
        listCrystalData = Rows("Crystals", row => new CrystalData(row));
        listKeyItemData = Rows("KeyItem", row => new KeyItemData(row));
        listFragmentAccessoryData = Rows("Fragment", row => new FragmentAccessoryData(row));
        listFragmentRarityData = Rows("RandomFragment", row => new FragmentRarityData(row));
        RarityItemData = Rows("RarityItem", row => new ItemRarityData(row));
        ReadDataUpgradeAccessories(texts["UpgradeAccessory"]);

        listCratesData = Rows("CrateData/Openrate", row => new CrateData(row, RowsIfAny($"CrateData/Chest_Drop_{row.Int("id")}")));
        ChestItemData = Rows("ChestItem/ChestItem", row => new ChestItemData(row));
        ChestItemRateData =
            [.. texts.Numbered("ChestItem/ChestItemRate_").Select((text, id) => new ChestItemRate(id, CSVReader.Read(text)))];
        listMonsterDropData = Rows("MonsterDrop", row => new MonsterDropData(row));
        // Both lists get one entry per difficulty in ascending enum order. None adds an empty list
        // to hold its place, and no text is requested for it.
        foreach (var difficulty in Enum.GetValues<TypeLevelMap>())
        {
            dropMaterials.Add(Drops($"Materials/Materials{difficulty}DropRate", difficulty));
            dropRecipes.Add(Drops($"Recipes/Recipes{difficulty}DropRate", difficulty));
        }
        // Stages without a text leave nothing.
        for (var map = 0; map < Maps; map++)
            for (var stage = 0; stage < UtilityGame.MAX_STAGE_IN_MAP; stage++)
                allMapDropData.Add(new(map, stage, RowsIfAny($"MapDrop/Map {map + 1}/MapDropLucky_{map + 1}_{stage + 1}")));

        slotInventoryData = Rows("SlotInventory", row => row.Record<SlotInventoryData>());
        slotPurchaseData = Rows("SlotPrice", row => new SlotPurchaseData(row));

        List<T> Rows<T>(string name, Func<TableRow, T> read) => [.. CSVReader.Read(texts[name]).Select(read)];

        // A missing text gives an empty list, so a crate or stage without drops doesn't stop the
        // loading.
        IReadOnlyList<TableRow> RowsIfAny(string name) => texts.Find(name) is { } text ? CSVReader.Read(text) : [];

        List<DropRateData> Drops(string name, TypeLevelMap difficulty) =>
            difficulty == TypeLevelMap.None ? [] : CSVReader.ReadRows(texts[name], row => new DropRateData(row));
    }

    /// <summary>Turns the weights of one rarity into chances that rise to 100.</summary>
    void FixRate(RarityType rarity)
    {
        var rows = listAccessoriesData.FindAll(row => row.rarity == rarity);
        var (total, sum) = (rows.Sum(row => row.fragmentRate), 0f);
        // Weights 1, 3 and 4 make a total of 8 and become 12.5, 50 and 100. A total of 0 would
        // divide by zero, so those rows stay as they are. The weights are overwritten, so a second
        // run would distort them.
        if (total > 0)
            foreach (var row in rows) row.fragmentRate = (sum += row.fragmentRate) / total * 100;
    }

    /// <summary>The rows of a rarity stand in the order of their levels.</summary>
    void ReadDataUpgradeAccessories(TextAsset text)
    {
        foreach (var row in CSVReader.Read(text))
        {
            var rarity = (RarityType)row.Int("idRarity");
            // Rows of one rarity needn't be adjacent: rarities 1, 2, 1 make two groups, the first
            // with two rows in table order.
            var prices = listUpgradeAccessoryData.Find(known => known.rarity == rarity);
            if (prices == null) listUpgradeAccessoryData.Add(prices = new() { rarity = rarity });
            prices.Add(row);
        }
    }
}
