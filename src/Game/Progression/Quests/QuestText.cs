using static Game.QuestType;
using static Game.UtilityGame;

namespace Game;

/// <summary>What quests say.</summary>
public static class QuestText
{
    /// <summary>Its number says which stage must be won: the last one of a land.</summary>
    public static (int Map, int Stage) StageOf(int required) => ((required - 1) / MAX_STAGE_IN_MAP, MAX_STAGE_ID);

    public static string Of(QuestElement quest, UserQuestState state)
    {
        var needed = quest.required;
        return quest.type switch
        {
            UpgardeItem => Say("quest_upgarde_item_description", "", needed),
            WatchAds => Say("quest_watch_ads_description", needed),
            QuestType.WinPVP => Say("quest_win_pvp_description", needed),
            CompleteAll => Say("clear_all_quest"),
            PlayRaid => Say("quest_play_raid", needed),
            UseSkip => Say("quest_use_skips", needed),
            BuyBlackMarket => Say("quest_black_market", needed),
            PlaySurvival => Say("quest_survival_description", needed),
            PlayPVPOrLadder => Say("quest_play_pvp_or_ladder", needed),
            _ => state.type == DailyQuestType.NewJourney ? OnJourney(quest.type, needed) : Daily(quest.type, needed, state.target),
        };
    }

    static string Daily(QuestType type, int needed, int monster) => type switch
    {
        KillMonster => Say("quest_kill_monster_description", ObjectDataManager.Instance.GetEnemyNameById(monster), needed),
        Craft => Say("quest_craft", needed),
        Combine => Say("quest_combine", needed),
        UseStamina => Say("quest_use_stamina", needed),
        QuestType.OpenChest => Say("quest_open_chest", needed),
        _ => "",
    };

    static string OnJourney(QuestType type, int needed) => type switch
    {
        KillMonster => Say("quest_task_kill_enemy_new_journey", needed),
        Craft => Say("quest_craft_new_journey", needed),
        Combine => Say("quest_combine_new_journey", needed),
        LoginDay => Say("quest_login_day_new_journey", needed),
        AtkLevel => Say("quest_atk_level_new_journey", needed),
        AtkNumber => Say("quest_atk_number_new_journey", needed),
        OnlineNormal => Say("quest_online_normal_new_journey", needed),
        LevelHero => Say("quest_level_hero_new_journey", needed),
        PlayPVE => Say("quest_play_pve_new_journey", Win(StageOf(needed)), 1),
        PlayPVP => Say("quest_join_pvp_description_new_journey", needed),
        WinPVPNew => Say("quest_win_game_mode_new_journey", needed),
        PlaySurvivalNew => Say("quest_play_game_mode_new_journey", Text("feature_survival"), needed),
        CompleteDailyQuest => Say("quest_complete_daily_quest_new_journey", needed),
        UseStamina => Spend("stamina", needed),
        UseGold => Spend("gold", needed),
        UseGem => Spend("soul", needed),
        OpenChestSilver => Open("silver_chest", needed),
        OpenChestGold => Open("golden_chest", needed),
        OpenChestDiamond => Open("diamond_chest", needed),
        OpenChestLegendary => Open("legendary_chest", needed),
        _ => "",
    };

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

    static string Spend(string currency, int needed) => Say("quest_spend_resources_new_journey", needed, Text(currency));
    static string Open(string chest, int needed) => Say("quest_open_chest_new_journey", Text(chest), needed);
    static string Win((int Map, int Stage) last) => $"{Text("pass_stage")} {StageNumber(last.Map, last.Stage)}";

    static string Text(string key) => Localize.GetLocalizedString(key);
    static string Say(string key, params ReadOnlySpan<object?> values) => Format(Text(key), values);
}
