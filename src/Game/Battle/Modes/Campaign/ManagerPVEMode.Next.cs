using static Game.TypeResourcesValue;

namespace Game;

/// <summary>On from a stage: by the player's choice, or by itself.</summary>
public partial class ManagerPVEMode
{
    const float UntilNext = 5;

    /// <summary>The stage that automatic play goes on with.</summary>
    TypeLevelMap typeAutoNext;
    int mapidAutoNext, stageidAutoNext;

    /// <summary>Before this fight: when he was about as strong; and all stars were won.</summary>
    bool hadFallen, isMastered;

    public override bool IsMastered => isMastered;

    public override void ReplayGame()
    {
        if (isLockChange) return;
        if (HasStamina(Stage)) AskForRoom(Replay);
        else
        {
            PopupManager.Instance.UpdateBuyItems(Stage.stamina, UtilityGame.NotificationNotEnoughStamina, TypeTabShop.Stamina);
            PopupManager.Instance.OpenBuyItems();
        }
    }

    /// <summary>With a full bag the player may fight without finding anything, or open his bags.</summary>
    void AskForRoom(Action fight)
    {
        if (!Hub.dataCreatePlayer!.Inventory.isFullMaterial)
        {
            fight();
            return;
        }
        PopupManager.Instance.OpenNotification2(
            Localize.Text("bag_is_full"),
            Localize.Text("full_inventory_pve"),
            Localize.Text("open_bags"), OpenBags,
            Localize.Text("fight_anyway"), fight);
    }

    void OpenBags() => LeaveFor(TypeEventScene.OpenBags);

    static bool HasStamina(MapLevel stage) => Ledger.Has(Stamina, stage.stamina);

    static string TooTired => $"\n{UtilityGame.NotificationNotEnoughStamina}";

    void AutoReaplayGame()
    {
        if (isLockChange) return;
        if (HasStamina(Stage)) Replay();
        else Tell("repeat_fail", TooTired);
    }

    void Replay()
    {
        BaseTracking.Instance.firebase.ButtonClick("PVE", "Replay", FullIdStage);
        Enter(typeMap, mapId, stageId);
    }

    /// <summary>Takes the stamina and leaves for the stage, once. Power-ups are used up.</summary>
    void Enter(TypeLevelMap difficulty, int map, int stage)
    {
        if (isLockChange) return;
        SaveDataPlayerInGamePlay();
        var (stamina, id) = (Campaign.GetDataStageRaw(map, stage).stamina, UtilityGame.GetStageId(difficulty, map, stage));
        isLockChange = PaidFight.Note(() => Purchase.Try(
            new(Stamina, stamina), ItemSources.PlayPVE, $"{id}", () => Campaign.StartMapLevel(difficulty, map, stage, [])));
        if (isLockChange) controlUI?.TurnOnLoading();
    }

    /// <summary>He had fallen here before, is no stronger, and has fallen again: the signpost names another stage.</summary>
    public bool IsLedElsewhere => !isWinGame && hadFallen && !Hub.isTryingHero && Campaign.WhereHeGoesOn().Id != FullIdStage;

    /// <summary>On from the result screen: after a win to the next stage, after a defeat to the map. The back key leads to the menu.</summary>
    public void NextToMap()
    {
        var way = isWinGame || IsLedElsewhere ? TypeEventScene.OpenStage : TypeEventScene.OpenMap;
        MeetFirst(() => LeaveFor(way));
    }

    /// <summary>Seconds for the end of a land, where the game goes on by itself.</summary>
    const float LandSeen = 10;

    /// <summary>After a win, when the player has read all that opened.</summary>
    IEnumerator<Wait> GoOn()
    {
        yield return Wait.FrameEnd;
        yield return Read();
        if (isLandFree && PopupManager.Instance.GetPoup<LandEnd>(PopupType.LandEnd) is { } end)
        {
            end.Show(typeMap, mapId);
            // Before a new hero is announced the game waits anyway.
            if (GoesOnByItself && OpenedHero() == null) After(LandSeen, end.CloseWithButton, real: true);
            yield return Read();
        }
        if (OpenedHero() == null)
        {
            CheckAuto();
            yield break;
        }
        yield return Wait.RealSeconds(ResultSeen);
        yield return Read();
        if (OpenedHero() is { } hero) Announce(hero.heroId);
        Hub.CheckLevelUp();
    }

    /// <summary>Automatic play leaves this screen soon: nobody may be there to read a message.</summary>
    bool GoesOnByItself => Hub.isActivedAutoRepeat || Hub.isActivedAutoNextMap && mapId < Campaign.NumberMap - 1;

    static Wait Read() =>
        Wait.Until(() => PopupManager.Instance.IsAllPopupClose() && TutorialUiManager.Instance is not { isPlaying: true });

    /// <summary>A full bag doesn't stop automatic play, since nobody may be there to answer a question. The result says that it is full.</summary>
    void CheckAuto()
    {
        if (Hub.isActivedAutoNextMap) AutoNextMapPlayGame();
        else if (Hub.isActivedAutoRepeat) CountDownToRepeat();
        else Hub.CheckLevelUp();
    }

    void CountDownToRepeat() => CountDown("wait_time_repeat", AutoReaplayGame);

    void CountDown(string text, Action next)
    {
        (controlUI?.controlUIWinLose as ControlUIPVEWinLose)?.StartCountAutoNext(text);
        After(UntilNext, () => Run(GoOnWithout(next)), real: true);
    }

    /// <summary>Waits while the gift is open.</summary>
    IEnumerator<Wait> GoOnWithout(Action next)
    {
        yield return Wait.Until(() => controlUI is not { IsGiftOpen: true });
        next();
    }

    void AutoNextMapPlayGame()
    {
        if (!ChooseNext())
        {
            if (Hub.isActivedAutoRepeat) CountDownToRepeat();
            else Tell("auto_next_map_fail");
        }
        else if (!HasStamina(Campaign.GetDataStageRaw(mapidAutoNext, stageidAutoNext)))
        {
            Tell("auto_next_map_fail", TooTired);
            if (Hub.isActivedAutoRepeat) After(UntilNext, static () => PopupManager.Instance.CloseNotificationPopUp(false), real: true);
        }
        else CountDown("wait_time_auto", AutoNextMapStartGame);
    }

    void AutoNextMapStartGame() => Enter(typeAutoNext, mapidAutoNext, stageidAutoNext);

    /// <summary>
    /// The next stage on the hardest difficulty that is open, up to the one that the player has picked;
    /// then the same stage harder, until that one is won.
    /// False when there is no way on.
    /// </summary>
    bool ChooseNext()
    {
        var battle = DataSceneManager.Instance;
        var picked = battle.origintypeLevelMap;
        mapidAutoNext = mapId;
        stageidAutoNext = stageId;
        if (battle.isStillStage)
        {
            if (Campaign.GetMapStar(mapId, stageId, typeMap) < MostStars) return false;
        }
        else if (stageId < UtilityGame.MAX_STAGE_ID) stageidAutoNext++;
        else
        {
            mapidAutoNext = mapId + 1;
            stageidAutoNext = 0;
            if (mapidAutoNext >= Campaign.NumberMap) return false;
        }
        typeAutoNext = Campaign.GetTypeMapAutoNext(picked, mapidAutoNext, stageidAutoNext);
        battle.isStillStage = typeAutoNext != picked;
        return true;
    }
}
