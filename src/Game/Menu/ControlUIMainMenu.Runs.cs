using static Game.TypeResourcesValue;

namespace Game;

public sealed partial class ControlUIMainMenu
{
    const string Source = "exit_surtrick";

    /// <summary>Pays for a run that never came to its end, and tells about it. Once: payment and record change together.</summary>
    public void PayInterruptedRun()
    {
        if (GameManager.Instance.currentDataPlayer is not { exitSurTrickTimeOrRound: not 0 } run) return;
        Window<ControlUISurTrickExit>(TypeWindowInMainMenu.SurvivalExit)?.Show(run);
        Pay(Gold, run.exitSurTrickGold);
        Pay(Soul, run.exitSurTrickSoul);
        ResourcesUtil.Instance.ReceiveLoot(new() { allItem = run.exitSurTrickItems }, ItemSources.EndGame, Source);
        run.exitSurTrickTimeOrRound = 0;
        controllerPanel.OpenPopupAndCloseParent(TypeWindowInMainMenu.SurvivalExit);

        static void Pay(TypeResourcesValue currency, long amount) =>
            ResourcesUtil.Instance.AddResource(
                TypeResources.Resources, (int)currency, amount, ItemSources.EndGame, Source, isBuy: false);
    }
}
