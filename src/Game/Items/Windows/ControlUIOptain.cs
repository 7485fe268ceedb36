/*
 * Shows the chests, stages and shops that CollectionAccessoryData lists for one thing, and leads
 * to them. Open looks the thing up and fills the three sections, each with its own notice for when
 * it is empty. Every stage row is an ItemDropLocation that remembers its stage, so that a press
 * can open the map there.
 */
namespace Game;

/// <summary>Where something can be found, and the way there.</summary>
public sealed class ControlUIOptain : AnimatorPanel
{
    public Label txtName = null!;

    /// <summary>The chests that may hold it, by their id.</summary>
    public SceneObject[] chests = [];
    public Grid grirdChest = null!;
    public Button btnGoChest = null!;

    /// <summary>Lead to the shops that sell it.</summary>
    public Button btnShop = null!, btnBlackMarket = null!;

    /// <summary>Said where there are none.</summary>
    public SceneObject noChest = null!, noStage = null!, noShop = null!;

    /// <summary>The stages; the others are copies of the first.</summary>
    public ItemDropLocation example = null!;
    public Grid grirdDrop = null!;
    public ScrollArea scrollView = null!;

    readonly List<ItemDropLocation> itemDropLocation = [];

    /// <summary>
    /// Any kind but Materials is looked up among the accessories, so the id must then be that of an
    /// accessory.
    /// </summary>
    public void Open(TypeResources typeResource, int id, bool keepsParent = true)
    {
        if (keepsParent) Navigator.OpenPopupAndKeepParent(windowType);
        else Navigator.OpenPopupAndCloseParent(windowType);
        txtName.Text = AccessoriesHelper.GetItemData(typeResource, id)?.NameLocalize ?? "";
        var all = ObjectDataManager.Instance.CollectionAccessoryData;
        var kind = typeResource == TypeResources.Materials ? all.materialCollection : all.accessoryCollection;
        // An unknown id gets an empty entry, so all three sections show their notices instead of
        // failing.
        var found = kind.Find(item => item.id == id) ?? new();
        ShowChests([.. found.cratesSingle, .. found.cratesMulti]);
        ShowStages(found.GetMapDropItem());
        btnShop.Object.On = found.onShop;
        btnBlackMarket.Object.On = found.onBlackMarket;
        // Object.On tells whether the market sells it, On whether the player may go there yet. A
        // market still locked therefore counts as a source, and noShop stays off.
        btnBlackMarket.On = ModeManager.Instance.CanUnlockBlackMarket;
        noShop.On = !btnShop.Object.On && !btnBlackMarket.Object.On;
    }

    /// <summary>
    /// The ids may repeat, since single and multi openings are joined; Contains makes that
    /// harmless.
    /// </summary>
    void ShowChests(int[] ids)
    {
        // The index in chests is the chest id. With ids 1 and 3 only chest 1 shows; with 3 alone
        // none does, and noChest comes on.
        for (var i = 0; i < chests.Length; i++) chests[i].On = ids.Contains(i) && i != CrateData.Christmas;
        var any = Array.Exists(chests, chest => chest.On);
        noChest.On = !any;
        btnGoChest.Object.On = any && Menu.controlAccessory?.tabChest != null;
        btnGoChest.On = ModeManager.Instance.CanUnlockAccessory;
        grirdChest.LayOut();
    }

    /// <summary>
    /// Rows are kept between openings and only added when too few. After five stages and then two,
    /// rows 0 and 1 are filled again and rows 2 to 4 are turned off.
    /// </summary>
    void ShowStages(List<InfoMapContainItem> stages)
    {
        while (itemDropLocation.Count < stages.Count) itemDropLocation.Add(SceneObject.Make(example, grirdDrop.Object));
        for (var i = 0; i < itemDropLocation.Count; i++)
        {
            itemDropLocation[i].Object.On = i < stages.Count;
            if (i < stages.Count) itemDropLocation[i].Init(stages[i].typeMap, stages[i].mapId, stages[i].stageId);
        }
        noStage.On = stages.Count == 0;
        // Laid out only after the rows are switched on or off and filled.
        grirdDrop.LayOut();
        scrollView.ToStart();
    }

    public void GoShop() => Menu.controlShop?.OpenPanelShopAccessories();
    public void GoBlackMarket() => Navigator.OpenPopupAndCloseAllParentBefore(TypeWindowInMainMenu.BlackMarket);

    /// <summary>
    /// The accessories window comes to the front first, then its chest tab is opened.
    /// </summary>
    public void GoChest() => Navigator.Leave(() =>
    {
        Navigator.CloseToPopup(TypeWindowInMainMenu.Accessories);
        Menu.controlAccessory?.OnClickTabChest();
    });
}

/// <summary>A stage where something drops. A press leads there.</summary>
public sealed class ItemDropLocation : Component
{
    public Label textMap = null!;
    public Button btnGoTo = null!;

    public TypeLevelMap typeMap { get; private set; }
    public int mapId { get; private set; }
    public int stageId { get; private set; }

    /// <summary>
    /// Stores the stage for a later press. A locked stage is still listed, but its button is off.
    /// </summary>
    public void Init(TypeLevelMap typeMap, int mapId, int stageId)
    {
        this.typeMap = typeMap;
        this.mapId = mapId;
        this.stageId = stageId;
        textMap.Text = StageNames.Full(typeMap, mapId, stageId);
        btnGoTo.On = MapLevelManager.Instance.IsUnlocked(typeMap, mapId, stageId);
    }

    public void OnClickGoTo() => Navigator.Leave(GoTo);

    /// <summary>
    /// The order matters: the map window is opened first, LoadMap brings up the right map, and only
    /// then is stageId used as an index into its itemLevel. The difficulty is picked last, in the
    /// request window.
    /// </summary>
    void GoTo()
    {
        Navigator.OpenPopupAndCloseAllParentBefore(TypeWindowInMainMenu.MapSelect);
        if (Menu.controlMapLevel is not { } map) return;
        map.LoadMap(mapId);
        map.itemLevel[stageId].ClickStart();
        Menu.controlRequestMap?.ClickLevelMap(typeMap);
    }
}
