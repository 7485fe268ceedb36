namespace Game;

/// <summary>What the player has gathered in the battle, told each time its screen is shown.</summary>
public class ControlUIAccessoryWinLose : LootCells
{
    /// <summary>The sums; each is left out when there is nothing of it.</summary>
    public Label itemGold = null!, itemExp = null!, itemGem = null!;

    /// <summary>Where the cells lie, and what is said when there is nothing at all.</summary>
    public SceneObject things = null!, nothing = null!;

    /// <summary>Says that battles leave nothing more for the bag.</summary>
    public SceneObject full = null!;

    protected override void OnShown()
    {
        var battle = ManagerModeBase.Instance;
        Sum(itemGold, battle.goldEndGame);
        Sum(itemExp, battle.expEndGame);
        Sum(itemGem, battle.gemEndGame);
        things.On = Show(battle.resourceAccessory);
        full.On = GameManager.Instance.dataCreatePlayer?.Inventory.isFullMaterial == true;
        nothing.On = !things.On && battle is { goldEndGame: < 1, expEndGame: < 1, gemEndGame: < 1 };
    }

    static void Sum(Label label, long amount)
    {
        label.Object.Parent!.On = amount >= 1;
        label.Text = UtilityGame.ConvertKMT(amount);
    }
}
