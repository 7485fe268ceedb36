using System.Collections.Immutable;

namespace Game;

/// <summary>Shows the power-up that a video has brought. From here the only way is into the fight.</summary>
public sealed class ControlUIBonusPVE : AnimatorPanel
{
    static readonly ImmutableArray<string> Icons = ["power_up_tangdame", "power_up_tangmau", "power_up_tocdodanh", "power_up_tanggiap"];

    public Picture sprItem = null!;
    public Label textBonus = null!;

    Action? closeActions;

    public override bool CanClose => false;

    /// <param name="mapLevel">The stage: it decides how much the power-up gives.</param>
    public void SetInfo(int bonusId, int mapLevel, Action close)
    {
        closeActions = close;
        sprItem.Sprite = Icons[bonusId];
        var percent = (int)(ObjectDataManager.Instance.GetPercentPowerUp(mapLevel, bonusId) * 100);
        textBonus.Text = DataPowerUp.GetNamePower(UtilityGame.listNamePowerUp[bonusId], percent);
    }

    public void Claim() => closeActions?.Invoke();
}
