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

    /// <summary>In the place of the result, which counts no more.</summary>
    public void OpenPanelSpinReward()
    {
        dialogWinLose.Close(isImidiate: true);
        spinRewardController.Open();
    }

    /// <summary>A player who gives up keeps what he has gathered.</summary>
    public override void AskToLeave() => ((ManagerTrickMode)Battle).OnClickGetLost();
}
