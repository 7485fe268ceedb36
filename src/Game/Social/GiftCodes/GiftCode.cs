namespace Game;

/// <summary>What a code brings, as the service writes it. 0 and "" bring nothing.</summary>
public sealed class GiftCode
{
    public int event_coin, gold, soul, skip, coin_normal, coin_vip, stamina;

    /// <summary>How many of each power-up, for survival and trick rounds.</summary>
    public int pu_full;

    /// <summary>A hero and his costume, as "hero:costume".</summary>
    public string skin = "";
    public string pet_support = "";
    public int hero;

    /// <summary>The new level of the hero, and of all his gear.</summary>
    public int level, item;

    /// <summary>Counts as money spent, in dollars.</summary>
    public float spent_money;

    /// <summary>The number of a package in the shop, from 1.</summary>
    public int pk;

    /// <summary>Savings plans, by price and days.</summary>
    public int
        investment_0_7, investment_0_30, investment_1_7, investment_1_30, investment_2_7, investment_2_30,
        investment_3_7, investment_3_30, investment_4_7, investment_4_30, investment_5_7, investment_5_30;

    public int grow_up_package, grow_up_package2, starter_package;

    /// <summary>Things for the bags, as id × 10000 + amount.</summary>
    public int
        materials_1, materials_2, materials_3, recipes_1, recipes_2, recipes_3, accessories_1, accessories_2, accessories_3,
        scrolls_1, scrolls_2, scrolls_3, crystals_1, crystals_2, crystals_3, itemkeys_1, itemkeys_2, itemkeys_3,
        fragment_1, fragment_2, fragment_3, fragmentRandom_1, fragmentRandom_2, fragmentRandom_3, chestItem_1;

    /// <summary>The player has to choose a new name for the arena.</summary>
    public int change_name;

    public int soulStreak, elo_life_time, elo_week, attendance_continuous_spend;
    public int cheatadmin, bm_reset, sale_reset, premium_reset;

    /// <summary>Any single reward, as "type:id:amount".</summary>
    public string resource = "";

    /// <summary>It changes the present hero himself.</summary>
    public bool IsForHero =>
        (level, item, change_name, grow_up_package, grow_up_package2, soulStreak, elo_life_time, elo_week) is not (0, 0, 0, 0, 0, 0, 0, 0);
}
