/*
 * Console commands that act on the running player's state: the level and the rank are set to a
 * clamped value, while points, gold and gems are added through Credit, though their methods are
 * named Set.
 */
namespace Game;

/// <summary>For the developer console.</summary>
public sealed partial class ControlUIPanelTop
{
    const int HighestTier = 6;

    /// <summary>
    /// Lv counts from 0, so it needs no shift such as SetLevelHero makes.
    /// </summary>
    [TesterCommand("raises the hero by a level")]
    public void AddLevelUp() => Hub.HeroLv.SetLevel(Hub.HeroLv.Lv + 1);

    /// <summary>`level` counts from 1, as players see it.</summary>
    [TesterCommand("sets the level of the hero")]
    public void SetLevelHero(int level) => Hub.HeroLv.SetLevel(Math.Clamp(level - 1, 0, UtilityGame.MAX_HERO_LEVEL));

    [TesterCommand("adds ladder points")]
    public void SetLadderPoint(int points) => Credit(TypeResourcesValue.LadderPoint, points);

    [TesterCommand("adds gold")]
    public void SetGold(long gold) => Credit(TypeResourcesValue.Gold, gold);

    [TesterCommand("adds gems")]
    public void SetGem(int gems) => Credit(TypeResourcesValue.Soul, gems);

    [TesterCommand("sets the rank of the member, 0 to 6")]
    public void SetVip(int tier)
    {
        // Stored before the call, which takes no argument; 9 becomes 6 and -1 becomes 0.
        Hub.premiumUserTest = Math.Clamp(tier, 0, HighestTier);
        Hub.TrySetPremiumUser();
    }

    [TesterCommand("deletes all that was ever saved, after a question")]
    public void ClearData() => PopupManager.Instance.OpenLossQuestion(Localize.Text("clear_data"), () =>
    {
        Preferences.DeleteAll();
        UtilityGame.QuitGame();
    });

    /// <summary>
    /// Books the amount in the ledger as "test" and not as bought.
    /// </summary>
    static void Credit(TypeResourcesValue currency, long amount) =>
        Ledger.AddResource(TypeResources.Resources, (int)currency, amount, "test", "", isBuy: false);
}
