namespace Game;

/// <summary>What the player has gathered in the battle, told each time its screen is shown.</summary>
public class ControlUIAccessoryWinLose : LootCells
{
    /// <summary>The sums; each is left out when there is nothing of it.</summary>
    public Label itemGold = null!, itemExp = null!, itemGem = null!;

    /// <summary>Where the cells lie, and what consoles those who have lost and found nothing.</summary>
    public SceneObject things = null!, nothing = null!;

    /// <summary>Says that battles leave nothing more for the bag.</summary>
    public SceneObject full = null!;

    protected override void OnShown()
    {
        var battle = ManagerModeBase.Instance;
        Sum(itemGold, battle.goldEndGame, battle.spoils.OwnGold);
        Sum(itemExp, battle.expEndGame, battle.spoils.OwnExp);
        Sum(itemGem, battle.gemEndGame, battle.gemEndGame);
        things.On = Show(battle.resourceAccessory);
        full.On = Hub.dataCreatePlayer?.Inventory.isFullMaterial == true;
        nothing.On = !things.On && battle is { isWinGame: false, goldEndGame: < 1, expEndGame: < 1, gemEndGame: < 1 };
    }

    /// <summary>What an earlier run was paid stands in grey before what is new.</summary>
    static void Sum(Label label, long amount, long own)
    {
        label.Object.Parent!.On = amount >= 1;
        label.Text = own == amount
            ? UtilityGame.ConvertKMT(amount)
            : $"[9FB2DC]{UtilityGame.ConvertKMT(amount - own)}[-] +{UtilityGame.ConvertKMT(own)}";
    }
}
