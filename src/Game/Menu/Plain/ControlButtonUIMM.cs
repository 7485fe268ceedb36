namespace Game;

/// <summary>A way to the videos that waits until there is one to see. Only the plain menu has it.</summary>
public sealed class ControlButtonUIMM : ButtonWithNotification
{
    const float Often = 2;

    protected override void OnShown()
    {
        OpenNotificaiton(false);
        Run(CheckAds());
    }

    IEnumerator<Wait> CheckAds()
    {
        do yield return Wait.RealSeconds(Often);
        while (Hub.cdGift || !AdsManager.Instance.HaveAds());
        OpenNotificaiton(true);
    }

    void OpenNotificaiton(bool value) => button.On = notification.On = value;
}
