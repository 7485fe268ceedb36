namespace Game;

/// <summary>What a battle has brought: one kind for each mode.</summary>
public abstract class ControlUIWinLose : Component
{
    public const string WIN = "stage_clear", LOSE = "glorious_death";

    public Label lbTitle = null!;

    /// <summary>A reward for a video. Not every mode has one.</summary>
    public Button? btnGift;

    protected static ManagerModeBase control => ManagerModeBase.Instance;

    static bool canShowGift => AdsManager.Instance.HaveAds();

    public abstract void UpdateUI(DataWinLose data);

    protected void SetTitle(bool isWin)
    {
        lbTitle.Text = Localize.GetLocalizedString(isWin ? WIN : LOSE);
        if (btnGift != null) btnGift.Object.On = canShowGift;
    }

    public void OnClickReplay() => control.ReplayGame();
    public void OnClickGift() => control.OnClickGift();
}
