/*
 * Runs the feast's start window: a pumpkin count, a countdown to `endDate`, and buttons that lead
 * to the wheel, the shop, the leaderboard and the rules. The count is drawn on opening and again
 * at each `ChangeEventCoin`; the countdown runs only between `OnOpen` and `OnClose`.
 */
namespace Game;

/// <summary>The first pumpkin feast. It is long over: only the developer console still opens it.</summary>
public sealed class ControlUIHaloweenPopup : AnimatorPanel
{
    public Label txtPumkinCount = null!, txtCountdownTimeEnd = null!;

    /// <summary>More pumpkins, for testers.</summary>
    public Button pumkinButton = null!;

    public DateTime endDate = new(2017, 11, 4);

    const int TestPumpkins = 1000;

    /// <summary>
    /// Without server time the countdown falls back on the local clock; `OnClickLucky` refuses to
    /// open the wheel then.
    /// </summary>
    static DateTime Now => UtilityGame.haveTimeServer ? Today.Now : Clock.Utc;

    protected override void OnCreated() => this.RegisterListener(EventID.ChangeEventCoin, (_, _) => ShowPumpkins());

    protected override void OnOpen()
    {
        pumkinButton.Object.On = GameManager.Instance.isTest;
        ShowPumpkins();
        // Stops a countdown that may still run, so that opening again doesn't leave two.
        Cancel(CountDown);
        Every(0, 1, CountDown);
    }

    protected override void OnClose()
    {
        base.OnClose();
        Cancel(CountDown);
    }

    void CountDown()
    {
        var left = endDate - Now;
        // At exactly zero, as after the end, a dash is shown instead of a negative time.
        txtCountdownTimeEnd.Text = left > TimeSpan.Zero ? UtilityGame.TimeLeft(left) : "-";
    }

    void ShowPumpkins() => txtPumkinCount.Text = $"{ResourcesUtil.Instance.GetResourceEventCoin}";

    public void OnClickLucky()
    {
        if (UtilityGame.haveTimeServer) Navigator.OpenPopupAndKeepParent(TypeWindowInMainMenu.HaloweenTrickOrTreat);
        else PopupManager.Instance.OpenNotification(UtilityGame.DisconnectServer);
    }

    public void OnClickShop() => Navigator.OpenPopupAndKeepParent(TypeWindowInMainMenu.HaloweenPumkinShop);

    /// <summary>Signs in first.</summary>
    public void OnClickLeaderboard() => SceneMainMenu.Instance.TryOpenLeaderboardUi();

    public void OnClickHelp()
    {
        PopupManager.Instance.UpdateBigInfo(UtilityGame.TrickOrTreatRuleTitle, UtilityGame.TrickOrTreatRule, 0);
        PopupManager.Instance.OpenBigInfo();
    }

    public void OnClickPumkin()
    {
        // Checked here too, so a press gives nothing outside test mode even if the button is
        // visible.
        if (GameManager.Instance.isTest)
            ResourcesUtil.Instance.AddResource(
                TypeResources.Resources, (int)TypeResourcesValue.EventCoin, TestPumpkins, "test", "", isSave: true, isBuy: false);
    }
}
