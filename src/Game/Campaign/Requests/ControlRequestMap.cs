/*
 * Fills the request window for one campaign stage and starts the battle from it. Ask selects the
 * stage in the campaign, scales its rewards by difficulty and passes them to SetInfoRequest. That
 * keeps the stage in stageId, indexMap and typeMap, which the tabs and the start read later.
 * PlayGame checks the land and the cost before StartGame sets out; success sets isClickedStart,
 * which blocks closing until a stage is filled in again.
 */
namespace Game;

/// <summary>The request for a stage of the campaign: how hard, for what, and the way into it.</summary>
public sealed partial class ControlRequestMap : ControlRequestMapBase
{
    /// <summary>
    /// Stage id 5 still gets the first description of its land, 6 the second.
    /// </summary>
    const int LastOfFirstHalf = 5;

    public int stageId, indexMap;
    public TypeLevelMap typeMap;

    /// <summary>A tab for each difficulty, the easiest first.</summary>
    public LevelMapButtonView[] buttonLevelMap = [];

    public Label txttitleMap = null!, stageName = null!, txtdesMap = null!, txtRewardGold = null!, txtRewardExp = null!, txtSign = null!;

    /// <summary>Why the signpost leads here. Its own road needs no reason.</summary>
    public SceneObject sign = null!;

    /// <summary>Warns that the hero would fall at once.</summary>
    public SceneObject tooHard = null!;

    public StageView view = null!;
    public BestTimes bestTimes = null!;
    public RankingPVEOut rankingPVE = null!;
    public StageDrops drops = null!;

    static MapLevelManager Campaign => MapLevelManager.Instance;

    /// <summary>Once the battle is paid there is no way back.</summary>
    public override bool CanClose => !isClickedStart;

    protected override void OnCreated()
    {
        for (var i = 0; i < buttonLevelMap.Length; i++)
        {
            // InitButtonStatePerStage pairs tab and list by the same index, so listTypeMap needs
            // an entry for each tab.
            buttonLevelMap[i].valueAction = UtilityGame.listTypeMap[i];
            buttonLevelMap[i].callBackClick = ClickLevelMap;
        }
    }

    void Ask(StageOnOffer asked)
    {
        var (difficulty, mapId, stageId) = asked;
        ModeManager.Instance.CurrentModePlay = TypeMode.PVEMode;
        Campaign.mapIdSelected = mapId;
        Campaign.stageIdSelected = stageId;
        var (stage, rows) = (Campaign.GetDataStageRaw(mapId, stageId), ObjectDataManager.Instance.listDataGameDifficult);
        // A difficulty without a row of its own takes the factors of the first row, so the list
        // must not be empty.
        var factors = rows.ElementAtOrDefault(UtilityGame.GetTypeMapId(difficulty)) ?? rows[0];
        SetInfoRequest(difficulty, mapId, stageId,
            StageNames.Land(mapId), StageNames.Description(mapId, stageId > LastOfFirstHalf),
            stage.rwGold * factors.bonusGold, stage.rwExp * factors.bonusExp, stage.stamina);
        sign.On = asked.Why != "";
        txtSign.Text = asked.Sign;
    }

    void SetInfoRequest(
        TypeLevelMap difficulty, int mapId, int stageId, string title, string description, float gold, float exp, int stamina)
    {
        isClickedStart = false;
        // InitButtonStatePerStage reads these fields, not the parameters, so they are set before
        // it runs.
        this.stageId = stageId;
        indexMap = mapId;
        typeMap = difficulty;
        txttitleMap.Text = $"{title} {StageNames.Number(mapId, stageId)}";
        stageName.Text = StageNames.Stage(mapId, stageId);
        txtdesMap.Text = description;
        txtRewardGold.Text = UpTo(gold);
        txtRewardExp.Text = UpTo(exp);
        SetStamina(stamina);
        ShowSkip(Campaign.GetMapStar(mapId, stageId, difficulty) == MapLevelManager.MostStars);
        tooHard.On = Campaign.IsFarTooHard(difficulty, mapId, stageId);
        InitButtonStatePerStage();
        OnSelectButtonLevelMap(difficulty);
        view.Show(mapId, stageId);
        bestTimes.Show(mapId, stageId);
        rankingPVE.GetRankPVE(difficulty, mapId, stageId);
        drops.Show(difficulty, mapId, stageId);
        btnWithVideo.On = AdsManager.Instance.HaveAds();
        ShowVideoBonus();
    }

    /// <summary>Fewer stars bring less, so the prize reads "up to".</summary>
    static string UpTo(float prize) => Localize.Text("up_to", UtilityGame.ConvertKMT((long)prize));

    /// <summary>A difficulty opens with three stars on the one before.</summary>
    void InitButtonStatePerStage()
    {
        var harder = -1;
        // Runs from the hardest tab down, so that a tab's own pass can't lock it again after the
        // easier one has opened it. With full stars on tab 0 and none on 1 and 2, both are locked
        // first, then tab 0 opens tab 1, and 2 stays locked. The -1 keeps the last tab from
        // reaching past the array.
        for (var i = buttonLevelMap.Length - 1; i >= 0; i--)
        {
            var (tab, stars) = (buttonLevelMap[i], Campaign.GetMapStar(indexMap, stageId, UtilityGame.listTypeMap[i]));
            tab.ShowStars(stars);
            tab.EnableButton(stars > 0 || i == 0 && Campaign.IsEarned(TypeLevelMap.Normal, indexMap, stageId));
            if (harder == 0 && stars == MapLevelManager.MostStars) buttonLevelMap[i + 1].EnableButton(true);
            harder = stars;
        }
    }

    void OnSelectButtonLevelMap(TypeLevelMap difficulty)
    {
        foreach (var tab in buttonLevelMap) tab.OnClickSelect(tab.valueAction == difficulty);
    }

    public void ClickLevelMap(TypeLevelMap difficulty)
    {
        // The new request carries no reason, so the signpost disappears when the player changes
        // the difficulty.
        if (difficulty != TypeLevelMap.None) RequestSelectMap(difficulty, indexMap, stageId);
    }

    public override void PlayGame()
    {
        // StartGame hands this array to SetOut, so a choice left from an earlier try must not
        // remain in it.
        Array.Clear(powerUps);
        TryToPlay(StartGame);
    }

    void TryToPlay(Action play)
    {
        if (MapLevelManager.IsBuilt(indexMap)) CheckPlayCondition(play);
        else PopupManager.Instance.OpenNotification(Localize.Text("not_available_yet"));
    }

    public override void StartGame()
    {
        // The flag is tested first, so a second press never reaches SetOut. When SetOut returns
        // false the flag stays unset and the player can try again.
        if (!isClickedStart && Campaign.SetOut(stamina, typeMap, indexMap, stageId, powerUps)) ShowStart();
    }

    [TesterCommand("wins the stage whose window is open, with all stars")]
    static void CheatPassStage()
    {
        if (Menu.controlRequestMap is not { IsOpened: true } asked) return;
        Campaign.DoneLevelStateGame(asked.typeMap, asked.indexMap, asked.stageId, MapLevelManager.MostStars, 180, 180, 1000, 100);
        // Asks for the same stage again, so that its stars, tabs and skip button are read anew.
        asked.ClickLevelMap(asked.typeMap);
    }
}
