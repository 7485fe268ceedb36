using static Game.QuestType;
using static Game.TypeWindowInMainMenu;

namespace Game;

/// <summary>Leads to where a quest is done, or says what opens that place.</summary>
public static class QuestWay
{
    static ModeManager Modes => ModeManager.Instance;

    /// <summary>Nothing when there is no such place.</summary>
    public static Action? Of(QuestElement quest, UserQuestState state) => quest.type switch
    {
        // Any monster counts there: on he goes.
        KillMonster when state.type == DailyQuestType.NewJourney => To(UseStamina),
        KillMonster => () => ToStage(ObjectDataManager.Instance.GetMapAndStageNerarestContainMonster(state.target) ?? default),
        PlayPVE => () => ToStage(QuestText.StageOf(quest.required)),
        UseStamina when state.type != DailyQuestType.NewJourney => null,
        _ => To(quest.type),
    };

    /// <summary>The way for quests that can be done in one place only.</summary>
    public static Action? To(QuestType type) => type switch
    {
        UseStamina => static () => Menu.controlUIBottom.StartPVEOnClick(),
        UpgardeItem or AtkLevel or UseGold or AtkNumber => static () => Menu.controlUIBottom.UpgradeOnclick(),
        Craft => () => ToJewels(static jewels => jewels.OnClickTabCraft()),
        Combine => () => ToJewels(static jewels => jewels.OnClickTabCombine()),
        QuestType.OpenChest or OpenChestSilver or OpenChestGold or OpenChestDiamond or OpenChestLegendary =>
            () => ToJewels(static jewels => jewels.OnClickTabChest()),
        PlayRaid => ToRaids,
        PlaySurvival or PlaySurvivalNew => ToSurvival,
        QuestType.WinPVP or PlayPVPOrLadder or PlayPVP or WinPVPNew when Built.Has(ArenaMode) => ToArena,
        WatchAds when Built.Has(AdsRewardMain) => static () => Menu.controlPanelRight.VideoOnClick(),
        BuyBlackMarket when Built.Has(BlackMarket) => ToNightShop,
        UseGem when Built.Has(Shop) => static () => Menu.controlShop?.OpenPanelShopStamina(),
        CompleteDailyQuest => ToDailyQuests,
        _ => null,
    };

    /// <summary>The place where such a quest is done has opened.</summary>
    public static bool IsOpen(QuestType type) => type switch
    {
        Craft or Combine or QuestType.OpenChest or OpenChestSilver or OpenChestGold or OpenChestDiamond or OpenChestLegendary =>
            Modes.CanUnlockAccessory,
        PlayRaid => Modes.CanUnlockRaidMode,
        PlaySurvival or PlaySurvivalNew => Modes.CanUnlockSurvivalMode && Modes.CanPlaySurvivalMode,
        QuestType.WinPVP or PlayPVPOrLadder or PlayPVP or WinPVPNew => Modes.CanPlayPVPMode || Modes.CanPlayLadder,
        BuyBlackMarket => Modes.CanUnlockBlackMarket,
        _ => true,
    };

    /// <summary>On the difficulty that is asked for. Where all count: the hardest that the hero can win, as it pays the most.</summary>
    public static void ToStage((int Map, int Stage) place, TypeLevelMap asked = TypeLevelMap.None)
    {
        if (!MapLevelManager.Instance.IsUnlocked(TypeLevelMap.Normal, place.Map, place.Stage))
        {
            // The one before opens it.
            var (map, stage) = place.Stage > 0 ? (place.Map, place.Stage - 1) : (place.Map - 1, UtilityGame.MAX_STAGE_ID);
            PopupManager.Instance.OpenNotification(Localize.Text("pass_stage_unlock_feature", map + 1, stage + 1));
            return;
        }
        Navigator.OpenPopupAndCloseParent(MapSelect);
        if (Menu.controlMapLevel is not { } road) return;
        road.LoadMap(place.Map);
        road.itemLevel[place.Stage].ClickStart();
        var difficulty = asked != TypeLevelMap.None && MapLevelManager.Instance.IsUnlocked(asked, place.Map, place.Stage)
            ? asked : MapLevelManager.Instance.DifficultyToOffer(place.Map, place.Stage);
        Menu.controlRequestMap?.ClickLevelMap(difficulty);
    }

    static void ToJewels(Action<ControlUIAccessories> turnTo)
    {
        if (!IsOpen(Modes.CanUnlockAccessory, Modes.dataUnlockAccessory)) return;
        Navigator.OpenPopupAndCloseParent(Accessories);
        if (Menu.controlAccessory is { } jewels) turnTo(jewels);
    }

    /// <summary>The way to where a thing is spent. Without such a place it leads to the road.</summary>
    public static Action? ToSpend(TypeResources kind, int id) => (kind, id) switch
    {
        (TypeResources.Resources, (int)TypeResourcesValue.Gold) => ToGrowth,
        (TypeResources.Resources, (int)TypeResourcesValue.Soul) => To(UseGem),
        (TypeResources.KeyItem, _) => To(QuestType.OpenChest),
        _ => To(UseStamina),
    };

    /// <summary>To the gear, or to the skills when gold raises nothing but them.</summary>
    static void ToGrowth()
    {
        var hero = MainMenuController.Instance;
        if (hero.CanUpdateSkill() && !hero.CanUpdateEquipment()) Menu.controlUIBottom.SkillOnClick();
        else Menu.controlUIBottom.UpgradeOnclick();
    }

    public static Action? ToPlay(TypeMode mode) => mode switch
    {
        TypeMode.SurvivalMode => ToSurvival,
        TypeMode.TrickMode => ToTrickRounds,
        TypeMode.RaidMode => ToRaids,
        TypeMode.PVPMode => ToArena,
        TypeMode.Ladder => ToLadder,
        TypeMode.AutoDuelMode => static () => ToRivals(static rivals => rivals.friendMode),
        _ => To(UseStamina),
    };

    static void ToRaids()
    {
        if (!IsOpen(Modes.CanUnlockRaidMode, Modes.dataUnlockRaid)) return;
        Menu.controlPanelMode?.OpenInstead(window => window.SelectRaidMode());
    }

    public static void ToSurvival()
    {
        var open = Modes.CanUnlockSurvivalMode && Modes.CanPlaySurvivalMode;
        if (IsOpen(open, Modes.dataUnlockSurvival)) Menu.controlPanelMode?.ButtonPlayOnClick();
    }

    public static void ToTrickRounds()
    {
        var open = Modes.CanUnlockTrickMode && Modes.CanPlayTrickMode;
        if (IsOpen(open, Modes.dataUnlockTrickMode)) Menu.controlPanelMode?.ButtonPlayOnClickTrickMode();
    }

    static void ToNightShop()
    {
        if (IsOpen(Modes.CanUnlockBlackMarket, Modes.dataUnlockBlackMarket)) Navigator.OpenPopupAndCloseParent(BlackMarket);
    }

    public static void ToArena()
    {
        if (IsOpen(Modes.CanPlayPVPMode || Modes.CanPlayLadder, Modes.dataUnlockLadder)) Menu.controlUIBottom.PVPOnClick();
    }

    public static void ToLadder() => ToRivals(static rivals => rivals.ladderMode);

    /// <summary>All fights of heroes stand side by side: the keys begin on the one that counts.</summary>
    static void ToRivals(Func<ControlUIPVPMode, ControlUnlockMode> asked)
    {
        ToArena();
        if (Menu.controlUIArenaMode is { IsOpened: true } rivals && asked(rivals).btnPlay is { Shown: true } way) Focus.GoTo(way);
    }

    public static void ToShop() => Menu.controlShop?.OpenPanelShopGem();

    static void ToDailyQuests()
    {
        Menu.controlUIQuestAchievement?.OpenInstead(window => window.OpenQuest());
    }

    /// <summary>If not, says which stage opens the place, or which level it needs.</summary>
    static bool IsOpen(bool open, DataUnlock opens)
    {
        if (!open)
            PopupManager.Instance.OpenNotification(opens.IsWon
                ? Localize.Text("noti_level_condition_to_unlock_suvirval", opens.levelRequired)
                : Localize.Text("pass_stage_unlock_feature", opens.mapId + 1, opens.stageRequired + 1));
        return open;
    }
}
