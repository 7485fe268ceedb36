/*
 * Turns a quest into its sentence and the name of its icon. Of looks at the type first; types that
 * it doesn't name go on to OnJourney or Daily, depending on the list in the state, because the
 * same deed can be worded differently there. StageOf serves both the sentence here and the
 * journey's check for stages won before, so that they mean the same stage. Nothing is kept between
 * calls.
 */
using static Game.QuestType;
using static Game.UtilityGame;

namespace Game;

/// <summary>The texts and icons of quests.</summary>
public static class QuestText
{
    /// <summary>The last stage of a land, which such a quest asks to win.</summary>
    public static (int Map, int Stage) StageOf(int required) => ((required - 1) / MAX_STAGE_IN_MAP, MAX_STAGE_ID);

    public static string Of(QuestElement quest, UserQuestState state)
    {
        // Taken from the field and not from Required(): the two differ only for CompleteAll, whose
        // sentence gets no number.
        var needed = quest.required;
        // The named types read the same in each list, so they are matched before the list is
        // asked. A line for one of them in Daily or OnJourney would never be reached.
        return quest.type switch
        {
            UpgardeItem => Localize.Text("quest_upgarde_item_description", "", needed),
            WatchAds => Localize.Text("quest_watch_ads_description", needed),
            QuestType.WinPVP => Localize.Text("quest_win_pvp_description", needed),
            CompleteAll => Localize.Text("clear_all_quest"),
            PlayRaid => Localize.Text("quest_play_raid", needed),
            UseSkip => Localize.Text("quest_use_skips", needed),
            BuyBlackMarket => Localize.Text("quest_black_market", needed),
            PlaySurvival => Localize.Text("quest_survival_description", needed),
            PlayPVPOrLadder => Localize.Text("quest_play_pvp_or_ladder", needed),
            _ => state.type == DailyQuestType.NewJourney ? OnJourney(quest.type, needed) : Daily(quest.type, needed, state.target),
        };
    }

    /// <summary>
    /// Serves the daily and the Noel list. Only KillMonster needs the target: CreditDaily counts no
    /// other monster, so the sentence has to name it. A type without a line here gives an empty
    /// sentence, not an error.
    /// </summary>
    static string Daily(QuestType type, int needed, int monster) => type switch
    {
        KillMonster => Localize.Text("quest_kill_monster_description", ObjectDataManager.Instance.GetEnemyNameById(monster), needed),
        Craft => Localize.Text("quest_craft", needed),
        Combine => Localize.Text("quest_combine", needed),
        UseStamina => Localize.Text("quest_use_stamina", needed),
        QuestType.OpenChest => Localize.Text("quest_open_chest", needed),
        _ => "",
    };

    /// <summary>
    /// KillMonster names no monster, since the journey counts them all. For PlayPVE the number is a
    /// place and not an amount, so it goes through StageOf, and a fixed 1 is passed in its stead.
    /// </summary>
    static string OnJourney(QuestType type, int needed) => type switch
    {
        KillMonster => Localize.Text("quest_task_kill_enemy_new_journey", needed),
        Craft => Localize.Text("quest_craft_new_journey", needed),
        Combine => Localize.Text("quest_combine_new_journey", needed),
        LoginDay => Localize.Text("quest_login_day_new_journey", needed),
        AtkLevel => Localize.Text("quest_atk_level_new_journey", needed),
        AtkNumber => Localize.Text("quest_atk_number_new_journey", needed),
        OnlineNormal => Localize.Text("quest_online_normal_new_journey", needed),
        LevelHero => Localize.Text("quest_level_hero_new_journey", needed),
        PlayPVE => Localize.Text("quest_play_pve_new_journey", Win(StageOf(needed)), 1),
        PlayPVP => Localize.Text("quest_join_pvp_description_new_journey", needed),
        WinPVPNew => Localize.Text("quest_win_game_mode_new_journey", needed),
        PlaySurvivalNew => Localize.Text("quest_play_game_mode_new_journey", Text("feature_survival"), needed),
        CompleteDailyQuest => Localize.Text("quest_complete_daily_quest_new_journey", needed),
        UseStamina => Spend("stamina", needed),
        UseGold => Spend("gold", needed),
        UseGem => Spend("soul", needed),
        OpenChestSilver => Open("silver_chest", needed),
        OpenChestGold => Open("golden_chest", needed),
        OpenChestDiamond => Open("diamond_chest", needed),
        OpenChestLegendary => Open("legendary_chest", needed),
        _ => "",
    };

    /// <summary>
    /// Depends on the type alone, so a quest looks alike in each list. Types without a line, such
    /// as CompleteAll and CompleteDailyQuest, get the scroll.
    /// </summary>
    public static string IconOf(QuestType type) => type switch
    {
        LoginDay => "camp",
        OnlineNormal => "icon_loading",
        KillMonster or AtkNumber => "sword",
        AtkLevel => "hammer",
        UpgardeItem => "armour",
        LevelHero => "bonusexp",
        PlayPVE => "clear_map",
        Craft or Combine => "feature_accessories",
        UseStamina => "stamina",
        UseSkip => "ticket",
        UseGold => "coin",
        UseGem => "soul",
        WatchAds => "postcard",
        PlayRaid => "feature_raid",
        PlaySurvival or PlaySurvivalNew => "feature_survival",
        BuyBlackMarket => "feature_black_market",
        OpenChestGold => "crate_1",
        OpenChestDiamond => "crate_2",
        OpenChestLegendary => "crate_4",
        QuestType.OpenChest or OpenChestSilver => "crate_0",
        QuestType.WinPVP or PlayPVPOrLadder or PlayPVP or WinPVPNew => "feature_ladder",
        _ => "scroll",
    };

    /// <summary>
    /// The number comes before the name here, while Open passes the name first: each order belongs
    /// to its own text key.
    /// </summary>
    static string Spend(string currency, int needed) => Localize.Text("quest_spend_resources_new_journey", needed, Text(currency));
    static string Open(string chest, int needed) => Localize.Text("quest_open_chest_new_journey", Text(chest), needed);
    /// <summary>
    /// Takes the pair from StageOf, whose maps count from 0: a quest with 1 to MAX_STAGE_IN_MAP
    /// gives map 0, one more gives map 1.
    /// </summary>
    static string Win((int Map, int Stage) last) => Localize.Text("pass_stage", StageNames.Number(last.Map, last.Stage));

    static string Text(string key) => Localize.Text(key);
}
