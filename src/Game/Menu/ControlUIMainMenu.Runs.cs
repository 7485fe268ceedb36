namespace Game;

public sealed partial class ControlUIMainMenu
{
    /// <summary>Pays for a run that never came to its end, and tells about it.</summary>
    public void PayInterruptedRun()
    {
        if (Hub.currentDataPlayer is not { exitSurTrickTimeOrRound: not 0 } run) return;
        Window<ControlUISurTrickExit>(TypeWindowInMainMenu.SurvivalExit)?.Show(run);
        InterruptedRun.Pay(run);
        Navigator.OpenPopupAndCloseParent(TypeWindowInMainMenu.SurvivalExit);
    }
}
