using static Game.TypeWindowInMainMenu;

namespace Game;

/// <summary>Other ways than a plain fight: skipping it, or a power-up for a video.</summary>
public sealed partial class ControlRequestMap
{
    static readonly string[] BonusTexts = ["ATK", "HP", "A.S", "DEF"];

    public SceneObject btnWithVideo = null!;
    public Label txtVideoStamina = null!, txtVideoBonus = null!;

    /// <summary>Of each power-up, by its id: who doesn't know the letters knows the bottle.</summary>
    public SceneObject[] videoBonusPictures = [];

    /// <summary>The power-up that the video brings now.</summary>
    public int videoBonusId;

    Routine? updateBonus;
    readonly bool[] powerUps = new bool[BonusTexts.Length];

    protected override void SetStamina(int stamina)
    {
        base.SetStamina(stamina);
        txtVideoStamina.Text = txtNumStatmina.Text;
    }

    public void SkipButtonOnClick() => Navigator.OpenPopupAndCloseParent(SkipBattlePVE);

    public void OpenNotiSkipPVE() => Menu.OpenInfoPopup(UtilityGame.NotificationSkipBattleInfo, UtilityGame.NotificationSkipPve, 50);

    public void StartGameWithVideo()
    {
        if (!isClickedStart) TryToPlay(WatchVideo);
    }

    void WatchVideo()
    {
        StopUpdateBonus();
        AdsManager.Instance.ShowRewardedAds(AdsPlacement.ADS_POWERUP, ItemSources.PowerPVE, ShowPowerUp, StartUpdateBonus);
    }

    /// <summary>Whoever has left meanwhile goes into no fight.</summary>
    void ShowPowerUp()
    {
        if (!this.IsAlive() || !IsOpened || isClickedStart) return;
        Array.Clear(powerUps);
        powerUps[videoBonusId] = true;
        Navigator.OpenPopupOnly(BonusPVE);
        Menu.controlUIBonusVideo?.SetInfo(videoBonusId, Campaign.GetLevelMap(), StartGame);
    }

    void StartUpdateBonus()
    {
        if (this.IsAlive() && txtVideoBonus.Shown) updateBonus ??= Run(UpdateVideoBonus());
    }

    void StopUpdateBonus()
    {
        updateBonus?.Stop();
        updateBonus = null;
    }

    IEnumerator<Wait> UpdateVideoBonus()
    {
        while (true)
        {
            videoBonusId = Dice.Between(0, BonusTexts.Length);
            txtVideoBonus.Text = BonusTexts[videoBonusId];
            for (var i = 0; i < videoBonusPictures.Length; i++) videoBonusPictures[i].On = i == videoBonusId;
            yield return Wait.RealSeconds(1);
        }
    }
}
