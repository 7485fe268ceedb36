using static Game.TypeResourcesValue;

namespace Game;

/// <summary>Runs through the trick rounds.</summary>
public static class TrickRuns
{
    /// <summary>Pays, counts the run and begins the battle. False when the player can't pay.</summary>
    public static bool Begin(int stamina, int soul, bool[] powerUps) =>
        PaidFight.Note(() => Pay(stamina, soul, powerUps), TypeMode.TrickMode);

    static bool Pay(int stamina, int soul, bool[] powerUps) =>
        Purchase.TryAll([new(Stamina, stamina), new(Soul, soul)], ItemSources.PlayTrickMode, "", () =>
        {
            Hub.currentDataPlayer!.isPlayedTrickMode = true;
            Hub.UpdatePlayTrickMode(1);
            MapLevelManager.Instance.StartTrickMode(powerUps);
        });

    /// <summary>The run was never played.</summary>
    public static void GiveBack(DataPlayer hero, IEnumerable<Item> potions)
    {
        foreach (var potion in potions) hero.listDataPowerUpTrickMode[potion.id].total += potion.value;
        hero.countPlayTrickMode = Math.Max(hero.countPlayTrickMode - 1, 0);
    }

    /// <summary>Begins where the last run has ended, for tickets besides.</summary>
    public static bool GoOn(int tickets, int stamina, int soul, bool[] powerUps) =>
        PaidFight.Note(() => Purchase.Try(new(Skip, tickets), ItemSources.SkipTrickMode, "", () =>
        {
            DataSceneManager.Instance.isSkipTrickMode = true;
            return Pay(stamina, soul, powerUps);
        }), TypeMode.TrickMode);
}
