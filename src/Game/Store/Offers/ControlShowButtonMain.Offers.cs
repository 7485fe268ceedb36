/*
 * Decides whether the menu's right panel shows the buttons for limited packs and for the squad.
 * The limited packs' saved state is brought up to date before it is read, and IsDue tells when a
 * pack that isn't saved yet may begin.
 */
namespace Game;

public static partial class ControlShowButtonMain
{
    static DataAccount Account => Hub.dataAccount!;
    static ObjectDataManager Data => ObjectDataManager.Instance;

    public static void TryShowLimitedOffer()
    {
        // Has to come before the check below: a pack that falls due now is added here, and its
        // button would otherwise stay off until the next call.
        ReCalculateLimitedOffer();
        var now = Today.Now;
        Menu.controlPanelRight.SetLimitedOffer(
            Data.listLimitedOfferData.Exists(pack => pack.IsForHim && Account.limitedOffer.IsActive(pack, now)));
    }

    /// <summary>Begins packs that are due, repeats them after their pause, and drops those that are nothing for the player.</summary>
    static void ReCalculateLimitedOffer()
    {
        var offers = Account.limitedOffer;
        // The order of the cases matters. A pack that is already saved only goes through the
        // repeat check, so IsDue is asked just for new ones. Pack 9 comes from a battle and is
        // added as seen, pack 8 as unseen.
        foreach (var pack in Data.listLimitedOfferData)
            if (!pack.IsForHim) offers.RemovePack(pack);
            else if (offers.GetDataUserPack(pack.id) != null) offers.TrySetRepeatPack(pack, Today.Now);
            else if (IsDue(pack, Today.Now)) offers.AddPack(pack, Today.Now, isSeen: pack.IsAfterBattle);
    }

    /// <summary>Packs for after a battle are due in the menu once they were shown there and not bought.</summary>
    public static bool IsDue(LimitedOfferPackData pack, DateTime now) =>
        pack.IsAfterBattle
            ? !Account.limitedOffer.OpenEndGames[pack.id] && !Account.limitedOffer.BuyEndGames[pack.id]
            : Account.userTrackingData.LevelMax + 1 >= pack.levelRequired
                && (pack.Stage is not { } stage || MapLevelManager.Instance.IsUnlocked(stage.Difficulty, stage.Map, stage.Stage))
                && Hub.dataCreatePlayer!.firstTimeEnterGame is { IsNever: false } first
                && first.DateTime.AddSeconds(pack.timeRequired) < now;

    public static void TryShowButtonLegendarySquad()
    {
        var squad = Account.userDataLegendarySquad;
        if (Hub.HasCompany) squad.Stop();
        // Worked out after the stop above, so that it reads the state which that leaves. An offer
        // that ends exactly now is off.
        var isOn = squad.isValidEvent && squad.timeEvent.EndTime > Today.Now && Data.dataLegendarySquad.IsOpen;
        Menu.controlPanelRight.SetActiveLegendarySquadButton(isOn);
        // The countdown is registered only while the button is on; when it reaches zero it ends
        // the squad's event and hides the button.
        if (isOn) Menu.ShowTimeLegendarySquadEvent();
    }
}
