using static Game.TypeWindowInMainMenu;

namespace Game;

/// <summary>Dots for what was bought and pays now. What is for sale has none.</summary>
static class StoreDots
{
    [Dot(InvestmentDaily)]
    static bool SavingsPay() => Hub.IsHaveInvestmentCanClaim();

    [Dot(PremiumUser)]
    [Dot(Event)]
    static bool SpendingPays() => SpendingRewards.Normal.HasGift;

    [Dot(Event)]
    static bool GrowthPays() => ObjectDataManager.Instance.growUpDatas.Exists(package => package.HasGift);
}
