/*
 * Lists what a stage may drop by searching the accessory and material collections for items whose
 * places include it. Show gathers the drops, fills one cell for each and switches to the other
 * object when there are none; Fill ties a cell to its item and to the popup that a press opens.
 */
using static Game.TypeResources;

namespace Game;

/// <summary>What may drop at a stage: jewels by their recipes, the rarest first, then materials. A press tells more about one.</summary>
public sealed class StageDrops : Component
{
    /// <summary>The first cell; the others are copies of it.</summary>
    public ItemInventoryUI example = null!;
    public Grid grid = null!;
    public ScrollArea scroll = null!;
    public SceneObject things = null!, nothing = null!;

    readonly List<ItemInventoryUI> cells = [];

    public void Show(TypeLevelMap difficulty, int mapId, int stageId)
    {
        var all = ObjectDataManager.Instance.CollectionAccessoryData;
        (TypeResources Kind, int Id)[] drops =
        [
            .. From(all.accessoryCollection)
                .OrderByDescending(id => AccessoriesHelper.GetRarity(Accessory, id))
                .Select(id => (Accessory, id)),
            .. From(all.materialCollection).Select(id => (Materials, id)),
        ];
        while (cells.Count < drops.Length) cells.Add(SceneObject.Make(example, grid.Object));
        // Cells are reused and never removed: after a stage with 5 drops, one with 3 fills the
        // first three and hides the other two.
        for (var i = 0; i < cells.Count; i++)
        {
            cells[i].Object.On = i < drops.Length;
            if (i < drops.Length) Fill(cells[i], drops[i]);
        }
        things.On = drops.Length > 0;
        nothing.On = !things.On;
        grid.LayOut();
        scroll.ToStart();

        // An item with several matching places is still listed once, since Exists only asks
        // whether there is one.
        IEnumerable<int> From(List<AccessoryCollection> items) =>
            items.Where(item => item.dropAccessoryCollectionMap.Exists(IsHere)).Select(item => item.id);

        bool IsHere(InfoMapContainItem place) => (place.typeMap, place.mapId, place.stageId) == (difficulty, mapId, stageId) && !place.IsGone;
    }

    static void Fill(ItemInventoryUI cell, (TypeResources Kind, int Id) drop)
    {
        cell.Init(drop.Kind, drop.Id);
        // Set anew at each fill, so a reused cell opens its present item.
        cell.onSelect = _ => Menu.popupInventoryController?.Open(drop.Kind, drop.Id, activeOptain: false);
    }
}
