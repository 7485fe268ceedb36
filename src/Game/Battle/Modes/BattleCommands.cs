/*
 * Gives the console access to battle methods, each routed through Order, which runs it only if the
 * current battle is of the mode that the command needs.
 */
namespace Game;

/// <summary>For the developer console, in a battle: what no battle does by itself.</summary>
static class BattleCommands
{
    [TesterCommand("gives the gold of who sees no videos")]
    static void AddResourceNoAds() => Order<ManagerModeBase>(static battle => battle.AddResourceNoAds());

    [Command("draws how strong the monsters of a trick round are who are still to come")]
    static void RandomDifficult() => Order<ManagerTrickMode>(static battle => Log.Info($"{battle.RandomDifficult()}"));

    [Command("draws how much gold the monsters of a trick round leave")]
    static void RandomDifficultGold() => Order<ManagerTrickMode>(static battle => Log.Info($"{battle.RandomDifficultGold()}"));

    [TesterCommand("pays the survival run, and begins another")]
    static void ConfirmReplayYes() => Order<ManagerSurvivalMode>(static battle => battle.ConfirmReplayYes());

    static void Order<T>(Action<T> order) where T : ManagerModeBase
    {
        // The type test also fails when there is no battle, since null matches no type; the log
        // then names the mode that is needed.
        if (ManagerModeBase.Instance is T battle) order(battle);
        else Log.Info($"That takes a battle with the {typeof(T).Name}.");
    }
}
