namespace Game;

/// <summary>Runs of a day: a few are for everybody, and members may buy more. Each costs more stamina than the last.</summary>
public static class SurvivalTurns
{
    public const int Free = 3;

    static DataPlayer Hero => Hub.currentDataPlayer!;

    public static int Left => Hero.turnSurvivalBuy + Free - Hero.turnSurvivalWasPlay;

    /// <summary>In stamina.</summary>
    public static int Price => ObjectDataManager.Instance.survivalPlayCondition.staminaCost * (Hero.turnSurvivalWasPlay + 1);

    public static void Add(int turns) => Hero.turnSurvivalBuy += turns;

    /// <summary>Pays, counts the turn and begins the battle. False when the player can't pay.</summary>
    public static bool Begin(int stamina, bool[] powerUps) =>
        PaidFight.Note(() => Pay(stamina, powerUps), TypeMode.SurvivalMode);

    static bool Pay(int stamina, bool[] powerUps) =>
        Purchase.Try(new(TypeResourcesValue.Stamina, stamina), ItemSources.PlaySurvival, "", () =>
        {
            Hero.turnSurvivalWasPlay++;
            Hub.UpdatePlaySurvival();
            MapLevelManager.Instance.StartSurvival(powerUps);
        });

    /// <summary>The run was never played.</summary>
    public static void GiveBack(DataPlayer hero, IEnumerable<Item> potions)
    {
        foreach (var potion in potions) hero.listDataPowerUpServival[potion.id].total += potion.value;
        hero.turnSurvivalWasPlay = Math.Max(hero.turnSurvivalWasPlay - 1, 0);
    }

    /// <summary>Begins where the last run has ended, for tickets besides.</summary>
    public static bool GoOn(int tickets, int stamina, bool[] powerUps) =>
        PaidFight.Note(() => Purchase.Try(new(TypeResourcesValue.Skip, tickets), ItemSources.SkipSurvival, "", () =>
        {
            ManagerSurvivalMode.Skip.Take(Hero);
            return Pay(stamina, powerUps);
        }), TypeMode.SurvivalMode);
}
