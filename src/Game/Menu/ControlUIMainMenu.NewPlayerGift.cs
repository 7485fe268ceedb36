/*
 * Runs the wait for the newcomer's next gift. CalculatorNewPlayerGift, called from OfferGifts,
 * decides whether the button is there and restarts the countdown. CalculatorTimeServer then
 * updates button and window once a second, and at the end sets isActiveClaimNewPlayerGift, which
 * stays false until then.
 */
namespace Game;

/// <summary>The way to the newcomer's gifts. It is gone when he has them all.</summary>
public sealed partial class ControlUIMainMenu
{
    /// <summary>The next one can be taken.</summary>
    public bool isActiveClaimNewPlayerGift { get; private set; }

    Routine? waitForGift;

    public void CalculatorNewPlayerGift()
    {
        var device = Hub.dataCreatePlayer!;
        var progress = Hub.dataAccount!.playGiftData;
        progress.SetState(Settings.EnableFeaturePlayGift);
        var isOn = progress.Enable && !device.isClamNewPlayerGift;
        isActiveClaimNewPlayerGift = false;
        controlPanelRight.SetActiveNewPlayerGift(isOn);
        // Stopped before the return below, or an earlier countdown would go on marking a button
        // that is now hidden.
        waitForGift?.Stop();
        if (!isOn) return;
        if (device.lastTimeClaimPlayGift is not { IsNever: false }) device.lastTimeClaimPlayGift = new(Today.Now);
        Restart(ref waitForGift, CalculatorTimeServer());
    }

    IEnumerator<Wait> CalculatorTimeServer()
    {
        var ready = Hub.dataCreatePlayer!.lastTimeClaimPlayGift!.DateTime
            .AddSeconds(ObjectDataManager.Instance.currentPlayGiftData!.timeRequired);
        // Taken anew from the clock at each turn, so late turns add no error. With 300 seconds
        // required and a last claim at 12:00, 12:04 shows one minute; from 12:05 on the loop is
        // skipped and the gift is ready at once.
        for (var left = ready - Today.Now; left > TimeSpan.Zero; left = ready - Today.Now)
        {
            controlPanelRight.SetNotificationNewPlayerGift(false);
            controlPanelRight.buttonNewPlayerGift?.ShowRemaining(left);
            NewPlayerGift?.labelTime.Text = TimeText.ClaimIn(left);
            yield return UtilityGame.OneSecond;
        }
        isActiveClaimNewPlayerGift = true;
        controlPanelRight.buttonNewPlayerGift?.ShowReady();
        controlPanelRight.shelf.LayOut();
        controlPanelRight.SetNotificationNewPlayerGift(true);
        NewPlayerGift?.CheckButton();
    }

    /// <summary>The window of these gifts. Nothing until it was first opened.</summary>
    ControlUINewPlayerGift? NewPlayerGift => Navigator.GetControllerUI(TypeWindowInMainMenu.NewPlayerGift) as ControlUINewPlayerGift;
}
