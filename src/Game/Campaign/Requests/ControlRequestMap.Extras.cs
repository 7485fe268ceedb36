using static Game.TypeWindowInMainMenu;

namespace Game;

/// <summary>Other ways than a plain fight: skipping it, or a power-up for a video.</summary>
public sealed partial class ControlRequestMap
{
    /// <summary>The text keys of what each power-up strengthens, by its id.</summary>
    static readonly string[] BonusTexts = ["attack", "health", "attack_speed", "defence"];

    public SceneObject btnWithVideo = null!;
    public Label txtVideoStamina = null!, txtVideoBonus = null!;

    /// <summary>By the id of the power-up.</summary>
    public SceneObject[] videoBonusPictures = [];

    /// <summary>The power-up that a video brings at this stage.</summary>
    public int videoBonusId;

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

    void WatchVideo() => AdsManager.Instance.ShowRewardedAds(AdsPlacement.ADS_POWERUP, ItemSources.PowerPVE, ShowPowerUp);

    /// <summary>No fight begins if the player has left the window during the video.</summary>
    void ShowPowerUp()
    {
        if (!this.IsAlive() || !IsOpened || isClickedStart) return;
        Array.Clear(powerUps);
        powerUps[videoBonusId] = true;
        Navigator.OpenPopupOnly(BonusPVE);
        Menu.controlUIBonusVideo?.SetInfo(videoBonusId, Campaign.GetLevelMap(), StartGame);
    }

    void ShowVideoBonus()
    {
        videoBonusId = stageId % BonusTexts.Length;
        txtVideoBonus.Text = Localize.Text(BonusTexts[videoBonusId]);
        for (var i = 0; i < videoBonusPictures.Length; i++) videoBonusPictures[i].On = i == videoBonusId;
    }
}
