namespace Game;

/// <summary>Shows the power-up that a video has brought. From here the only way is into the fight.</summary>
public sealed class ControlUIBonusPVE : AnimatorPanel
{
    /// <summary>One for each power-up.</summary>
    public SceneObject[] pictures = [];
    public Label textBonus = null!;

    Action? closeActions;

    public override bool CanClose => false;

    /// <param name="mapLevel">The stage's number, which decides how much the power-up gives.</param>
    public void SetInfo(int bonusId, int mapLevel, Action close)
    {
        closeActions = close;
        for (var i = 0; i < pictures.Length; i++) pictures[i].On = i == bonusId;
        var percent = (int)(ObjectDataManager.Instance.GetPercentPowerUp(mapLevel, bonusId) * 100);
        textBonus.Text = DataPowerUp.GetNamePower(UtilityGame.listNamePowerUp[bonusId], percent);
    }

    public void Claim() => closeActions?.Invoke();
}
