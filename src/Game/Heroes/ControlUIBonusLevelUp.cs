namespace Game;

/// <summary>Celebrates a new level: what the hero gained, and what the player gets for it.</summary>
public sealed class ControlUIBonusLevelUp : BasePopup
{
    public StatPowerUp atk = new(), def = new(), hp = new();
    public Label levelBefore = null!, levelAfter = null!;
    public Label gem = null!, stamina = null!;
    public SceneObject reward = null!;
    public SkinPlayer hero = null!;

    /// <summary>Levels as the player sees them.</summary>
    public void Open(int lv1, int lv2, int gemValue, int staminaValue)
    {
        var (before, after) = (StrengthAt(lv1), StrengthAt(lv2));
        atk.Show(before[StatType.PhysicalDamage], after[StatType.PhysicalDamage]);
        def.Show(before[StatType.PhysicalDefense], after[StatType.PhysicalDefense]);
        hp.Show(before[StatType.Health], after[StatType.Health]);
        levelBefore.Text = $"{lv1}";
        levelAfter.Text = $"{lv2}";
        reward.On = gemValue > 0 || staminaValue > 0;
        gem.Text = $"+{gemValue}";
        stamina.Text = $"+{staminaValue}";
        hero.Dress();
        Open();
    }

    /// <summary>With all that he has on now, as the menu shows it.</summary>
    static Dictionary<StatType, int> StrengthAt(int level)
    {
        var hero = Hub.GetDataPlayerInGamePlay();
        hero.l = Math.Max(level - 1, 0);
        return Hub.GetStatsByDataPlayerInGame(hero);
    }
}

/// <summary>A value before and after.</summary>
public sealed class StatPowerUp
{
    public Label before = null!, after = null!;

    public void Show(int old, int now)
    {
        before.Text = $"{old}";
        after.Text = $"{now}";
    }
}
