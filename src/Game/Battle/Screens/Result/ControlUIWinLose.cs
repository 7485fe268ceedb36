namespace Game;

/// <summary>What a battle has brought: one kind for each mode.</summary>
public abstract class ControlUIWinLose : Component
{
    public const string WIN = "stage_clear", LOSE = "glorious_death";

    public Label lbTitle = null!;

    /// <summary>He cheers, or gathers himself.</summary>
    public SkinPlayer hero = null!;

    /// <summary>A reward for a video. Not every mode has one.</summary>
    public Button? btnGift;

    protected static ManagerModeBase control => ManagerModeBase.Instance;

    static bool canShowGift => DynamicDataLoader.Instance.remoteConfigValue.EnableVideoAdsEndGame && AdsManager.Instance.HaveAds();

    public abstract void UpdateUI(DataWinLose data);

    protected void SetTitle(bool isWin) => SetTitle(isWin ? WIN : LOSE);

    protected void SetTitle(string key)
    {
        lbTitle.Text = Localize.Text(key);
        if (btnGift != null) btnGift.Object.On = control.Gifts.Count > 0 && canShowGift;
    }

    protected void ShowHero(bool isWin)
    {
        hero.Show(control.dataHero);
        if (isWin) hero.PlayVictory();
        else hero.PlayLose();
    }

    public void OnClickReplay() => control.ReplayGame();
    public void OnClickGift() => control.OnClickGift();
}
