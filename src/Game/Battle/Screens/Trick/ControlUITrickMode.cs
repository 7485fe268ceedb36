namespace Game;

/// <summary>The screen of the trick arena. The lucky wheel waits behind it.</summary>
public sealed class ControlUITrickMode : ControlUIBossBase
{
    public ControlSpinTrickMode controlSpinTrickMode = null!;
    public SpinRewardController spinRewardController = null!;

    public override void UpdateUI()
    {
        base.UpdateUI();
        if (Hub.IsActiveAutoMode) EnableAutoMode();
    }

    /// <summary>Opens the winnings of the lucky wheel in place of the result.</summary>
    public void OpenPanelSpinReward()
    {
        dialogWinLose.Close(isImidiate: true);
        spinRewardController.Open();
    }

    /// <summary>A player who gives up keeps what he has gathered.</summary>
    public override void AskToLeave() => ((ManagerTrickMode)Battle).OnClickGetLost();
}
