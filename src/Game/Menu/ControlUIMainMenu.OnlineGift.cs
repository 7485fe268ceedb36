/*
 * Looks once a second at the gifts for staying and gives their button one of three faces: time
 * left, ready or ended. OfferGifts starts this through CheckNotiOnlineGift if the feature is on;
 * otherwise the button is hidden.
 */
using static Game.TypeWindowInMainMenu;

namespace Game;

/// <summary>The way to the gifts for staying tells how long the next one takes.</summary>
public sealed partial class ControlUIMainMenu
{
    static UserDataOnlineGift Staying => Hub.dataAccount!.dataOnlineGift;

    [Dot(OnlineGift)]
    static bool OnlineGiftWaits() => Staying.IsReady;

    void CheckNotiOnlineGift()
    {
        if (Settings.EnableFeatureOnlineGift) Every(0, 1, ShowOnlineGift);
        else controlPanelRight.SetActiveOnlineGiftButton(false);
    }

    void ShowOnlineGift()
    {
        if (controlPanelRight.buttonOnlineGift is not { } way) return;
        controlPanelRight.SetActiveOnlineGiftButton(
            FirstUse.HasCome($"{OnlineGift}", static () => FirstUse.KnowsTheRoad() || Staying.IsReady));
        var before = way.Remaining;
        if (Staying.Left > 0) way.ShowRemaining(TimeSpan.FromSeconds(Staying.Left));
        else if (Staying.IsReady) way.ShowReady();
        else way.ShowEnd();
        // The shelf is laid out again only when a wait ends or a longer one begins: 5 to 4 seconds
        // changes nothing, 1 to 0 or 0 to 600 does.
        if (way.Remaining > before || way.Remaining == TimeSpan.Zero && before > TimeSpan.Zero) controlPanelRight.shelf.LayOut();
    }
}
