/*
 * Prepares a campaign battle from the stage chosen in DataSceneManager. LoadSceneData takes over
 * the stage's place and sets the revives, then LoadStage turns its row into full rewards, star
 * limits and the record. Once the battle ends, Keep, KeepVictory and Revive work on these same
 * fields, so they must be filled before the clock runs.
 */
namespace Game;

/// <summary>The campaign: one stage on one difficulty.</summary>
public partial class ManagerPVEMode : ManagerStageMode
{
    /// <summary>
    /// Stages 0 to 4 of map 0, on whichever difficulty.
    /// </summary>
    const int QuietStages = 5;

    public TutorialWinGame? tutorialWinGame;

    static MapLevelManager Campaign => MapLevelManager.Instance;

    protected override MapLevel Stage => Campaign.GetDataStageRaw(mapId, stageId);

    protected override void OnCreated()
    {
        ModeManager.Instance.CurrentModePlay = TypeMode.PVEMode;
        base.OnCreated();
        BaseTracking.Instance.firebase.StageStart(FullIdStage);
        BaseTracking.Instance.appslyer.StartMap(typeMap, mapId, stageId);
    }

    protected override void LoadSceneData()
    {
        var battle = DataSceneManager.Instance;
        // With no map chosen, the first stage on Normal is played. This comes before the base
        // call, which copies the choice into typeMap, mapId and stageId; Stage and FullIdStage
        // depend on them.
        if (battle.map == null) battle.SaveDataPVE(TypeLevelMap.Normal, 0, 0, []);
        base.LoadSceneData();
        // One slot less than the player has: 3 slots give 2 gem revives, and without player data
        // there are none. Both start equal, as their difference picks the price.
        currentNumReviveGem = totalNumReviveGem = (Hub.dataCreatePlayer?.slotReviveGem ?? 1) - 1;
        LoadStage(Stage);
    }

    public void PlayBossTune()
    {
        var sounds = SoundManager.Instance;
        if (Stage.bossAudio is { } tune && sounds.bgmAudio != tune) sounds.AudioFadeChange(tune);
    }

    protected override List<ItemRangeAndRate> GiftsHere =>
        ObjectDataManager.Instance.listDataVideoRewardInGame.ElementAtOrDefault(mapId * UtilityGame.MAX_STAGE_IN_MAP + stageId)
            ?.itemRangeAndRates.ConvertAll(OnThisRoad) ?? [];

    /// <summary>Its gold is some of the stage's, which pays more on a harder road.</summary>
    ItemRangeAndRate OnThisRoad(ItemRangeAndRate gift)
    {
        var (range, more) = (gift.itemRange, GetGameDifficult().gold);
        if ((range.type, range.id) != (TypeResources.Resources, (int)TypeResourcesValue.Gold)) return gift;
        // The cast drops fractions: 15 gold at a factor of 1.5 becomes 22.
        var (least, most) = (range.valueRange.firstValue * more, range.valueRange.secondValue * more);
        return new(new() { type = range.type, id = range.id, valueRange = new((int)least, (int)most) }, gift.rate);
    }

    /// <summary>No videos come by themselves on the first stages, nor to a game that goes on by itself: it would wait behind them.</summary>
    protected override void ShowInterstitialAds()
    {
        if ((mapId > 0 || stageId >= QuietStages) && !GoesOnByItself) base.ShowInterstitialAds();
    }

    void LoadStage(MapLevel stage)
    {
        PlayTune(stage.bgAudio);
        // The pay for all stars; ShareBonus divides it at victory, so 150 becomes 75 for two.
        bonusGold = (int)(GetGameDifficult().gold * stage.rwGold);
        bonusEXP = (int)(GetGameDifficult().exp * stage.rwExp);
        timeToFinish = stage.timeInMap;
        timeTo2Star = stage.time2Star;
        timeTo3Star = stage.time3Star;
        var best = Campaign.GetmapDataState(typeMap, mapId, stageId)?.bestTime ?? default;
        bestTime = UtilityGame.ConvertSecond(best.X, best.Y);
        isMastered = Campaign.GetMapStar(mapId, stageId, typeMap) == MostStars;
        // Counts this fight beforehand: after 2 stored falls it is 3, and a second defeat
        // following a revive stores 3 again.
        falls = Defeats.Now.FallsAt(FullIdStage) + 1;
        hadFallen = falls > 1 && Hub.GetHeroStat() is { } hero && Defeats.Now.Warns(hero, FullIdStage);
    }

    protected override void InitMap()
    {
        // Goes first, since it counts the monsters among whom the loot is drawn.
        base.InitMap();
        (fieldLoot as StageLoot)?.InitItemDropOnPVE();
    }

    protected override void InitPlayer()
    {
        base.InitPlayer();
        mController?.autoController.CheckAutoPlayer();
    }

    protected override void UpdateUI()
    {
        SetAutoStateMode();
        controlUI?.UpdateUI();
        if (Hub.IsActiveAutoMode) controlUI?.EnableAutoMode();
    }
}
