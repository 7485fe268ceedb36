using static Game.TypeWindowInMainMenu;

namespace Game;

public sealed partial class ControlUIMainMenu
{
    /// <summary>To those that the player has, or to where he can buy some.</summary>
    public void OpenSavings()
    {
        if (GameManager.Instance.KnownInvestments.Any()) Navigator.OpenPopupAndKeepParent(InvestmentDailyMultiPackage);
        else controlShop?.OpenPanelShopSavings();
    }

    /// <summary>They pay today. They may open by themselves, but not at the visit that begins with a gift.</summary>
    public void OfferSavings()
    {
        var isLater = Preferences.Text(KeyOpenedByItself) == DayOfServer;
        if (isLater && GameManager.Instance.IsHaveInvestmentCanClaim()) Every(1, 1, OpenSavingsByThemselves, real: true);
    }

    void OpenSavingsByThemselves()
    {
        if (!IsQuiet || IsJourneyDue) return;
        Cancel(OpenSavingsByThemselves);
        if (GameManager.Instance.IsHaveInvestmentCanClaim() && WindowOfTheDay.Take(InvestmentDaily)) OpenSavings();
    }

    /// <summary>The choice is made: its first gems wait.</summary>
    void ShowBoughtSavings()
    {
        if (Navigator.currentWindow == InvestmentChoose) Navigator.CloseCurrentPopupAndOpenOrigin();
        Navigator.OpenPopupAndKeepParent(InvestmentDaily);
    }
}
