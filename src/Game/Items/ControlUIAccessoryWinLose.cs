using static Game.TypeResources;

namespace Game;

/// <summary>What the player has gathered in the battle, told each time its screen is shown.</summary>
public class ControlUIAccessoryWinLose : Component
{
    /// <summary>The sums; each is left out when there is nothing of it.</summary>
    public Label itemGold = null!, itemExp = null!, itemGem = null!;

    /// <summary>The first cell. The others are copies of it.</summary>
    public ItemAccessoryWinLose item = null!;
    public Grid gridMaterial = null!;

    /// <summary>Where the cells lie, and what is said when there is nothing at all.</summary>
    public SceneObject things = null!, nothing = null!;

    readonly List<ItemAccessoryWinLose> cells = [];
    int shown;

    protected override void OnShown()
    {
        var battle = ManagerModeBase.Instance;
        Sum(itemGold, battle.goldEndGame);
        Sum(itemExp, battle.expEndGame);
        Sum(itemGem, battle.gemEndGame);
        shown = 0;
        foreach (var (id, quantity) in Loot(Recipes))
            for (var i = 0; i < quantity; i++) Add(Recipes, id, 0);
        foreach (var (id, quantity) in Loot(Materials)) Add(Materials, id, quantity);
        foreach (var (id, quantity) in Loot(ChestItem)) Add(ChestItem, id, quantity);
        for (var i = shown; i < cells.Count; i++) cells[i].Object.On = false;
        things.On = shown > 0;
        nothing.On = shown == 0 && battle is { goldEndGame: < 1, expEndGame: < 1, gemEndGame: < 1 };
        gridMaterial.LayOut();

        IReadOnlyDictionary<int, int> Loot(TypeResources kind) => battle.resourceAccessory.GetValueOrDefault(kind) ?? [];
    }

    static void Sum(Label label, long amount)
    {
        label.Object.Parent!.On = amount >= 1;
        label.Text = UtilityGame.ConvertKMT(amount);
    }

    void Add(TypeResources kind, int id, int quantity)
    {
        if (shown == cells.Count) cells.Add(SceneObject.Make(item.Object, gridMaterial.Object).Get<ItemAccessoryWinLose>()!);
        cells[shown].Object.On = true;
        cells[shown++].UpdateInfo(kind, id, quantity, 1);
    }
}
