/*
 * Hub.cdStamina links the parts: CheckStamina() sets it while stamina isn't full, and
 * UpdateStamina(), called every second, refreshes the countdown only then. A ChangeStamina event
 * calls CheckStamina() directly, which starts or ends the countdown.
 */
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

    static void RemindOfStamina() => NotificationManager.Instance.Remind("reminder_stamina", static () => Hub.IsEnableNotiFullStamina,
        Hub.IsFullStamina() ? null : Clock.Local + Hub.TimeToFullStamina);

    void UpdateStamina()
    {
        if (Hub.cdStamina) CheckStamina();
    }
}
