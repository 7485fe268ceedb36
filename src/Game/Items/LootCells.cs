using static Game.TypeResources;

namespace Game;

/// <summary>Cells for what was found: recipes piece by piece, of all else the number.</summary>
public class LootCells : Component
{
    /// <summary>The first cell. The others are copies of it.</summary>
    public ItemAccessoryWinLose item = null!;
    public Grid gridMaterial = null!;

    readonly List<ItemAccessoryWinLose> cells = [];
    int shown;

    /// <returns>How many cells there are.</returns>
    public int Show(Dictionary<TypeResources, Dictionary<int, int>> found)
    {
        shown = 0;
        foreach (var (id, quantity) in Of(Recipes))
            for (var i = 0; i < quantity; i++) Add(Recipes, id, 0, 1);
        foreach (var (id, quantity) in Of(Materials)) Add(Materials, id, quantity, ObjectDataManager.Instance.MyPremium.multiplierLootMaterials);
        foreach (var (id, quantity) in Of(ChestItem)) Add(ChestItem, id, quantity, 1);
        for (var i = shown; i < cells.Count; i++) cells[i].Object.On = false;
        gridMaterial.LayOut();
        return shown;

        IReadOnlyDictionary<int, int> Of(TypeResources kind) => found.GetValueOrDefault(kind) ?? [];
    }

    void Add(TypeResources kind, int id, int quantity, int multiplier)
    {
        if (shown == cells.Count) cells.Add(SceneObject.Make(item, gridMaterial.Object));
        cells[shown].Object.On = true;
        cells[shown++].UpdateInfo(kind, id, quantity, multiplier);
    }
}
