using static Game.TypeWindowInMainMenu;

namespace Game;

public sealed partial class ControlUIMainMenu
{
    /// <summary>Opens the player's plans. Without one it opens the shop, which sells them.</summary>
    public void OpenSavings()
    {
        if (Hub.KnownInvestments.Any()) Navigator.OpenPopupAndKeepParent(InvestmentDailyMultiPackage);
        else controlShop?.OpenPanelShopSavings();
    }

    /// <summary>Plans that pay today may open by themselves, but not at the visit that begins with the day's gift.</summary>
    public void TryShowInvestmentDaily()
    {
        var isLater = Preferences.Text(KeyOpenedByItself) == DayOfServer;
        if (isLater && Hub.IsHaveInvestmentCanClaim()) Every(1, 1, TryShowInvestmentDailyNewDay, real: true);
    }

    void TryShowInvestmentDailyNewDay()
    {
        if (!IsArriving || IsJourneyDue) return;
        Cancel(TryShowInvestmentDailyNewDay);
        if (Hub.IsHaveInvestmentCanClaim() && WindowOfTheDay.Take(InvestmentDaily)) OpenSavings();
    }

    /// <summary>The plan was bought: its first gems can be taken.</summary>
    void BuyCompleteInvestment()
    {
        if (Navigator.currentWindow == InvestmentChoose) Navigator.CloseCurrentPopupAndOpenOrigin();
        Navigator.OpenPopupAndKeepParent(InvestmentDaily);
    }
}
