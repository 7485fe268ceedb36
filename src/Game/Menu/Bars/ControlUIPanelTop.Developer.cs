namespace Game;

/// <summary>For the developer console. Without test mode nothing happens.</summary>
public sealed partial class ControlUIPanelTop
{
    const int HighestTier = 6;

    [Command("raises the hero by a level")]
    public void AddLevelUp() => Test(() => Hub.HeroLv.SetLevel(Hub.HeroLv.Lv + 1));

    /// <summary>`level` counts from 1, as players see it.</summary>
    [Command("sets the level of the hero")]
    public void SetLevelHero(int level) => Test(() => Hub.HeroLv.SetLevel(Math.Clamp(level - 1, 0, UtilityGame.MAX_HERO_LEVEL)));

    [Command("adds ladder points")]
    public void SetLadderPoint(int points) => Credit(TypeResourcesValue.LadderPoint, points);

    [Command("adds gold")]
    public void SetGold(long gold) => Credit(TypeResourcesValue.Gold, gold);

    [Command("adds gems")]
    public void SetGem(int gems) => Credit(TypeResourcesValue.Soul, gems);

    [Command("sets the rank of the member, 0 to 6")]
    public void SetVip(int tier) => Test(() =>
    {
        Hub.premiumUserTest = Math.Clamp(tier, 0, HighestTier);
        Hub.TrySetPremiumUser();
    });

    [Command("deletes all that was ever saved, after a question")]
    public void ClearData() => Test(() => PopupManager.Instance.OpenLossQuestion(Localize.Text("clear_data"), () =>
    {
        Preferences.DeleteAll();
        UtilityGame.QuitGame();
    }));

    static void Credit(TypeResourcesValue currency, long amount) =>
        Test(() => Ledger.AddResource(TypeResources.Resources, (int)currency, amount, "test", "", isBuy: false));

    static void Test(Action action)
    {
        if (Hub.isTest) action();
    }
}
