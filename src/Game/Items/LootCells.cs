using System.Collections.Immutable;
using static Game.TypeResources;

namespace Game;

/// <summary>Cells for what was found: recipes piece by piece, of all else the number.</summary>
public class LootCells : Component
{
    static readonly ImmutableArray<TypeResources> Kinds = [Recipes, Materials, ChestItem];

    /// <summary>The first cell. The others are copies of it.</summary>
    public ItemAccessoryWinLose item = null!;
    public Grid gridMaterial = null!;

    readonly List<ItemAccessoryWinLose> cells = [];
    int shown;

    /// <summary>What a battle has left.</summary>
    /// <param name="more">So many times the player gets all of it once more.</param>
    /// <returns>Whether there is anything.</returns>
    public bool Show(Dictionary<TypeResources, Dictionary<int, int>> found, int more = 0)
    {
        shown = 0;
        foreach (var kind in Kinds)
            foreach (var (id, quantity) in found.GetValueOrDefault(kind) ?? [])
                Add(kind, id, quantity, more + (kind == Materials ? ObjectDataManager.Instance.MyPremium.multiplierLootMaterials : 1));
        return LayOut();
    }

    /// <summary>What lies in the bags by now.</summary>
    public bool Show(List<Item> items)
    {
        shown = 0;
        foreach (var item in items) Add(item.type, item.id, item.value, 1);
        return LayOut();
    }

    void Add(TypeResources kind, int id, int quantity, int multiplier)
    {
        for (var i = kind == Recipes ? quantity : 1; i > 0; i--)
        {
            if (shown == cells.Count) cells.Add(SceneObject.Make(item, gridMaterial.Object));
            cells[shown].Object.On = true;
            cells[shown++].UpdateInfo(kind, id, quantity, multiplier);
        }
    }

    bool LayOut()
    {
        for (var i = shown; i < cells.Count; i++) cells[i].Object.On = false;
        gridMaterial.LayOut();
        return shown > 0;
    }
}
