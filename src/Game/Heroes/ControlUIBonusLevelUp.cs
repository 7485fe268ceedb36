using System.Globalization;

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
        var (design, heroId) = (ObjectDataManager.Instance, GameManager.Instance.selectedHeroId);
        var (before, after) = (design.GetHeroDataLevel(heroId, Math.Max(lv1 - 1, 0)), design.GetHeroDataLevel(heroId, Math.Max(lv2 - 1, 0)));
        atk.Show(before.Attack, after.Attack);
        def.Show(before.Def, after.Def);
        hp.Show(before.HpMax, after.HpMax);
        (levelBefore.Text, levelAfter.Text) = (StatPowerUp.Text(lv1), StatPowerUp.Text(lv2));
        reward.On = gemValue > 0 || staminaValue > 0;
        (gem.Text, stamina.Text) = ($"+{StatPowerUp.Text(gemValue)}", $"+{StatPowerUp.Text(staminaValue)}");
        hero.Dress();
        Open();
    }
}

/// <summary>A value before and after.</summary>
public sealed class StatPowerUp
{
    public Label before = null!, after = null!;

    public void Show(float old, float now) => (before.Text, after.Text) = (Text(old), Text(now));

    public static string Text(float number) => number.ToString("#,0", CultureInfo.InvariantCulture);
}
