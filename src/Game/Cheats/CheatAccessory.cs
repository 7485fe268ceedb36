/*
 * Hands items to testers through Ledger, under the source "test". On creation each row gets the
 * list of its kind to choose from, and its button comes back through Add for a single item. The
 * Full methods use the same lists, but give every entry at once through Fill.
 */
using static Game.TypeResources;

namespace Game;

/// <summary>Gives testers things for the bags: one, or all of a kind.</summary>
public sealed class CheatAccessory : Component
{
    const string Source = "test";
    /// <summary>
    /// This constant hides the imported kind of the same name, so the kind has to be written as
    /// TypeResources.Materials in this class.
    /// </summary>
    const int Materials = 99, Fragments = 50;

    public ItemCheatAccessory[] rows = [];

    static AccessoriesData Tables => ObjectDataManager.Instance.accessoriesData;

    protected override void OnCreated()
    {
        foreach (var row in rows) row.Init(Kinds(row.type));
    }

    /// <summary>
    /// A type not named here falls through to the rarity fragments, as FragmentRarityAccessory
    /// itself does.
    /// </summary>
    static IReadOnlyList<BaseItem> Kinds(TypeResources type) => type switch
    {
        Accessory => Tables.listAccessoriesData,
        Recipes => Tables.listRecipesData,
        TypeResources.Materials => Tables.listMaterialData,
        Cards => Tables.listCardData,
        Crystals => Tables.listCrystalData,
        KeyItem => Tables.listKeyItemData,
        ChestItem => Tables.ChestItemData,
        FragmentAccessory => Tables.listFragmentAccessoryData,
        _ => Tables.listFragmentRarityData,
    };

    public void FullAccessoy() => Fill(Accessory, 1);
    public void FullRecipe() => Fill(Recipes, 1);
    public void FullMaterial() => Fill(TypeResources.Materials, Materials);
    public void FullFragmentAccessoy() => Fill(FragmentAccessory, Fragments);
    public void FullFragmentRarityAccessoy() => Fill(FragmentRarityAccessory, Fragments);

    static void Fill(TypeResources type, int each)
    {
        // Makes one item per table entry, each with the same count, and books them as one group.
        var all = new ItemGroup { allItem = [.. Kinds(type).Select(kind => new Item(type, kind.id, each))] };
        Ledger.ReceiveItem(all, Source, "", isBuy: false);
    }

    public static void Add(Item item) =>
        Ledger.AddResource(item.type, item.id, item.value, Source, "", isBuy: false);
}
