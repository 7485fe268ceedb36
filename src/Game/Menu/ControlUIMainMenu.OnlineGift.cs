using static Game.TypeWindowInMainMenu;

namespace Game;

/// <summary>The way to the gifts for staying tells how long the next one takes.</summary>
public sealed partial class ControlUIMainMenu
{
    static UserDataOnlineGift Staying => GameManager.Instance.dataAccount!.dataOnlineGift;

    [Dot(OnlineGift)]
    static bool OnlineGiftWaits() => Staying.IsReady;

    void CheckNotiOnlineGift()
    {
        var isOn = Settings.EnableFeatureOnlineGift;
        controlPanelRight.SetActiveOnlineGiftButton(isOn);
        if (isOn) Every(0, 1, ShowOnlineGift);
    }

    void ShowOnlineGift()
    {
        if (controlPanelRight.buttonOnlineGift is not { } way) return;
        var before = way.Remaining;
        if (Staying.Left > 0) way.ShowRemaining(TimeSpan.FromSeconds(Staying.Left));
        else if (Staying.IsReady) way.ShowReady();
        else way.ShowEnd();
        if (way.Remaining > before || way.Remaining == TimeSpan.Zero && before > TimeSpan.Zero) controlPanelRight.shelf.LayOut();
    }
}
