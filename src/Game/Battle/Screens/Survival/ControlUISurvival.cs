/*
 * Polls the battle for its count of monsters twice a second, and redraws the bar and the label
 * when the number has changed. The bar shows the count as a share of the limit in the survival
 * table.
 */
namespace Game;

/// <summary>The screen of a survival run: how many monsters there are, and how many are too many.</summary>
public class ControlUISurvival : ControlUIModeBase
{
    const float BetweenCounts = 0.5f;
    const int FastestTest = 10;

    public Bar SliderCountEnemies = null!;
    public Label txtCountEnemies = null!;

    /// <summary>
    /// No count is -1, so the first poll draws even when the map is empty.
    /// </summary>
    int shown = -1;

    protected override string LeaveQuestion => Battle is ManagerSurvivalMode { IsPaid: true } ? "leave_survival" : base.LeaveQuestion;

    protected override void OnStarted()
    {
        base.OnStarted();
        Every(0, BetweenCounts, SetCountEnemies);
    }

    public void SetCountEnemies()
    {
        var count = Battle.CountEnemiesInMap;
        if (count == shown) return;
        shown = count;
        // The cast keeps the fraction: 30 monsters of 120 fill 0.25.
        SliderCountEnemies.Value = (float)count / ObjectDataManager.Instance.dataSurvivalMechanic.enemyOverNumber;
        txtCountEnemies.Text = $"{count} {(count == 1 ? UtilityGame.StringMonster : UtilityGame.StringMonsters)}";
    }

    public override void UpdateUI()
    {
        base.UpdateUI();
        if (Hub.IsActiveAutoMode) EnableAutoMode();
    }

    /// <summary>
    /// A scale of 50 becomes 10, and -1 becomes 0.
    /// </summary>
    [TesterCommand("makes survival runs so many times as fast")]
    public static void setTimeScale(int scale) => UtilityGame.SetTimeScale(Math.Clamp(scale, 0, FastestTest));
}
