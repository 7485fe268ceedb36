using static Game.TypeResourcesValue;

namespace Game;

/// <summary>A survival or trick run that never came to its end.</summary>
static class InterruptedRun
{
    const string Source = "exit_surtrick";

    /// <summary>Pays what the run has brought, and forgets it in the same save.</summary>
    public static void Pay(DataPlayer run)
    {
        Pay(Gold, run.exitSurTrickGold);
        Pay(Soul, run.exitSurTrickSoul);
        Ledger.ReceiveLoot(new() { allItem = run.exitSurTrickItems }, ItemSources.EndGame, Source);
        run.exitSurTrickTimeOrRound = 0;
    }

    static void Pay(TypeResourcesValue currency, long amount) => Ledger.AddResource(
        TypeResources.Resources, (int)currency, amount, ItemSources.EndGame, Source, isBuy: false);
}
