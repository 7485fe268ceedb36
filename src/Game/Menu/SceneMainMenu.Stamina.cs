namespace Game;

/// <summary>Stamina comes back while the player looks on.</summary>
public sealed partial class SceneMainMenu
{
    ControlUIPanelTop Top => controlsUI.controlUITop;

    public void CheckStamina()
    {
        var left = Hub.CheckStamina();
        Hub.cdStamina = !Hub.IsFullStamina();
        if (Hub.cdStamina) Top.SetTimeCoolDownStamina(left.Minutes, left.Second);
        else Top.OpenCoolDownStamina(false);
    }

    void UpdateStamina()
    {
        if (Hub.cdStamina) CheckStamina();
    }
}
