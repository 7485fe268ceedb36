namespace Game;

/// <summary>Stamina comes back while the player looks on.</summary>
public sealed partial class SceneMainMenu
{
    /// <summary>Left until the next point.</summary>
    public TimeCoolDown timeCDSta = new(0, 0, 0);

    ControlUIPanelTop Top => controlsUI.controlUITop;

    public void CheckStamina()
    {
        var left = Hub.CheckStamina();
        timeCDSta = new(0, left.Minutes, left.Second);
        Hub.cdStamina = !Hub.IsFullStamina();
        ShowStamina();
    }

    void UpdateStamina()
    {
        if (!Hub.cdStamina) return;
        timeCDSta.CoolDownSec();
        if (timeCDSta.isFinishCount())
        {
            timeCDSta = ObjectDataManager.Instance.maxTimeCDStamina;
            Hub.UpdateStamina(UtilityGame.MAX_STAMINA_REVIVE);
        }
        Hub.cdStamina = !Hub.IsFullStamina();
        ShowStamina();
    }

    void ShowStamina()
    {
        if (Hub.cdStamina) Top.SetTimeCoolDownStamina(timeCDSta.minute, timeCDSta.second);
        else Top.OpenCoolDownStamina(false);
    }
}
