/*
 * Compares three stats with and without the bonus, then runs the callback that belongs to the
 * player's choice. The window itself grants nothing: that is up to the continue callback, for
 * which the command passes Take.
 */
namespace Game;

/// <summary>Offers the hero more strength for his next fights, and shows what that makes of him.</summary>
public sealed class ControlUIPowerUpVideo : BasePopup
{
    public StatPowerUp atk = new(), def = new(), hp = new();

    Action? actionContinue, actionClose;

    [Command("offers the hero a fifth more damage, defence and health, until the menu opens again")]
    static void LoadPowerUpVideo() => PopupManager.Instance.GetPoup<ControlUIPowerUpVideo>(PopupType.PowerUpVideo)?.Open(Take, null);

    static void Take()
    {
        var battle = DataSceneManager.Instance;
        // The flag keeps a second call from applying the bonus again to a running battle.
        if (battle.isPowerUpVideo) return;
        battle.isPowerUpVideo = true;
        // Without a running battle this does nothing, and only the flag is left set.
        ManagerModeBase.Instance?.mController?.statPlayer.LoadPowerUpVideo();
    }

    public void Open(Action? actionContinue, Action? actionClose)
    {
        (this.actionContinue, this.actionClose) = (actionContinue, actionClose);
        Open();
    }

    public override void Open(Action? callbackClose = null)
    {
        if (Hub.GetHeroStat() is not { } stats) return;
        Show(atk, StatType.PhysicalDamage);
        Show(def, StatType.PhysicalDefense);
        Show(hp, StatType.Health);
        base.Open(callbackClose);

        // The cast drops the fraction: with a share of 0.2, 104 becomes 124.
        void Show(StatPowerUp stat, StatType type) => stat.Show(stats[type], (int)(stats[type] * (1 + StatPlayerController.VideoShare)));
    }

    public void OnClickContinue() => Leave(actionContinue);
    public void OnClickClose() => Leave(actionClose);

    void Leave(Action? then)
    {
        Close();
        then?.Invoke();
    }
}
