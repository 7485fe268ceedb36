namespace Game;

/// <summary>Messages that carry amounts and names. Currencies stand in them as small pictures.</summary>
public static partial class UtilityGame
{
    public static string SoulSymbol => Text("soul_symbol");
    public static string GoldSymbol => Text("gold_symbol");
    public static string StaminaSymbol => Text("stamina_symbol");
    public static string SkipSymbol => Text("skip_symbol");
    public static string EventCoinSymbol => Text("pumpkin_symbol");
    public const string LadderPointSymbol = ":ladderpoint:";
    public const string EventVideoSymbol = ":postcard:";

    public static string NotificationNotEnoughGold => NotEnough(GoldSymbol);
    public static string NotificationNotEnoughSoul => NotEnough(SoulSymbol);
    public static string NotificationNotEnoughSkip => NotEnough(SkipSymbol);
    public static string NotificationNotEnoughStamina => NotEnough(StaminaSymbol);
    public static string NotificationBuyAllStamina => Format(Text("warning_buy_all_stamamina"), StaminaSymbol);

    /// <summary>For currencies that no shop sells.</summary>
    public static string DontHaveEnough(string symbol) => Format(Text("you_dont_have_enough"), symbol);

    static string NotEnough(string symbol) => Format(Text("warning_not_enough_resource"), symbol);

    /// <summary>For a thing, or for any of a kind.</summary>
    public static string RecipeOf(string what) => Format(Text("recipe_of"), what);
    public static string FragmentOf(string what) => Format(Text("fragment_of"), what);

    /// <summary>Of a share: 0.295 is 30%, with the digits "0.0" 29.5%.</summary>
    public static string Percent(double share, string digits = "0") =>
        Format(Text("percent"), (share * 100).ToString(digits, Writing.Culture));

    /// <summary>How many of his fights somebody has won. Who hasn't fought has won none and lost none.</summary>
    public static string WonShare(float rate, int fights) => fights > 0 ? Percent(rate, "0.0") : "–";

    public static string MustComplete(string difficulty) => Format(Text("notification_must_complete"), difficulty);

    public static string SellForGold(string symbol, int amount) => Format(Text("sell_for"), symbol, ConvertKMT(amount));
    public static string SellItemAccessory(string name) => Format(Text("sell_accessories"), name);
    public static string SellItemAccessory(int count, string name) => Format(Text("sell_material"), count, name);

    public static string CraftFragmentAccessory(int count, string name) => Format(Text("craft_fragment_accessory"), count, name);
    public static string CraftFragmentAccessoryRandom(int count, string rarity) => Format(Text("craft_fragment_random"), count, rarity);

    public static string LevelRequired(int level) => Format(Text("need_level_to_equip"), level);
    public static string EquippedBuyName(string hero) => Format(Text("equipped_by"), AsWritten(hero));
    public static string EquippedAccessory => Format(Text("equip_same_accessory"));
    public static string NoPlaceToWear => Text("no_place_to_wear");

    public static string InternetRequired => Text("internet_required");
    public static string YouReceive(string name) => Format(Text("you_receive"), name);
    public static string Roll(int times) => $"{Text("roll")} {times}";
    public static string FreeAfter(int seconds) => $"{FreeIn} {TimeLeft(TimeSpan.FromSeconds(seconds))}";
    public static string CraftAsk(string name) => Format(Text("craft_ask"), name);

    /// <summary>What a crystal adds stands apart. Both are shares.</summary>
    public static string ChanceOf(float rate, float bonus) =>
        $"{SuccessRate} {Percent(Whole(rate))}" + (bonus > 0 ? $" [9DF27A]+{Percent(Whole(bonus))}[-]" : "");

    // Shares such as 0.29 are a little less than they say.
    static double Whole(float share) => (int)(share * 100 + 0.001f) / 100.0;

    /// <param name="risksLevel">A failure costs the one that grows a level.</param>
    public static string CombineAsk(string second, string main, bool risksLevel) =>
        Format(Text("combine_ask"), second, main) + (risksLevel ? "\n" + Text("combine_risk") : "");

    public static string BuyAsk(string name) => Format(Text("buy_ask"), name);

    public static string OpenChestAsk(string chest, int count, Item price) =>
        Format(Text(count > 1 ? "open_ten_ask" : "open_one_ask"), chest, Amount(price.id, price.value));

    public static string BagIsFull(string bag) => Format(Text("full_inventory"), bag);

    /// <summary>A bag that holds as much as any can.</summary>
    public static string CantExpandMore(string bag) => Format(Text("cant_expand_more"), bag);
    public static string BagHasGrown(int places, string bag) => Format(Text("you_expand_invent"), places, bag);
    public static string UnlockAtLevel(int level) => Format(Text("unlock_at_level"), level);
    public static string WantToSell(string symbol, int amount, bool hasRarities) =>
        Format(Text("do_you_want_sell"), symbol, ConvertKMT(amount)) + (hasRarities ? "\n" + Text("contains_elite") : "");

    public static string MaxSlots => Format(Text("max_slots"), MAX_NUMBER_SLOT);
    public static string FarewellTo(string hero, int level) => Format(NotiDeleteHero, AsWritten(hero), level);
    public static string MapName(int map) => Text("map_name_" + map);

    /// <summary>A land has one for the first stages, and one for those near its thief.</summary>
    public static string StageDescription(int map, bool late) => Text($"stage_description_map_{map}_group_{(late ? 1 : 0)}");

    /// <summary>As it stands on the lamps: the first of land 2 is 2-1.</summary>
    public static string StageNumber(int map, int stage) => $"{map + 1}-{stage + 1}";

    /// <summary>By which players speak of it.</summary>
    public static string StageName(int map, int stage) => Text("stage_name_" + StageNumber(map, stage));
    public static string AfterStage(int map, int stage) => Format(Text("after_stage"), StageNumber(map, stage));

    /// <summary>For who lacks something.</summary>
    public static string WhereToGet(TypeTabShop tab) => Text($"where_{tab.ToString().ToLowerInvariant()}");

    /// <summary>How often the night shop still fills its shelf today.</summary>
    public static string ShelvesLeft(int count) => Format(Text("shelves_left"), count);

    public static string ModeNeedsLevel => Text("noti_level_condition_to_unlock_suvirval");
    public static string ModeComesLater => Text("noti_mode_comming_soon");
    public static string NeedsMember(TypePremiumUser tier) => Format(Text("you_need_premium_member"), GetMemberStringAndColor(tier));
    public static string NoTurnLeft => Text("you_have_no_turn");
    public static string RaidName(int raid) => Text("raid_name_" + raid);
    public static string PassStageFirst(int map, int stage) => Format(Text("pass_stage_unlock_feature"), map, stage);

    /// <summary>Levels count from 0; players see them from 1.</summary>
    public static string LevelShort(int level) => Format(Text("level_short"), level + 1);
    public static string LevelOf(int shown, int most) => Format(Text("level_short"), $"{shown}/{most}");

    /// <summary>Keeps what players wrote from being read as markup within a message.</summary>
    public static string AsWritten(string text) => text.Replace("[", "[\u200b").Replace(":", ":\u200b");

    public const string GiftCodeNoHero = "We coundn't find hero Id: {0}. Contact PRODUCER to get more infomation. Thanks";
}
