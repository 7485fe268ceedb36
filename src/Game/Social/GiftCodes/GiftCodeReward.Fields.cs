/*
 * Turns the fields of a GiftCode into the parts of a reward. Currencies and packed things are
 * added as single rewards, plans and growth packages as a deed with something to show for it, and
 * marks as a change with a highest number and an action. The lambdas look up the hero and the
 * account when they run, not when the reward is built, so they act on whoever is present then.
 */
using static Game.TypeResources;
using static Game.TypeResourcesValue;

namespace Game;

/// <summary>The fields that come in rows.</summary>
public sealed partial class GiftCodeReward
{
    const int MostElo = 100_000;

    void AddCurrencies(GiftCode code)
    {
        Currency("event_coin", TypeResourcesValue.EventCoin, code.event_coin);
        Currency("gold", Gold, code.gold);
        Currency("soul", Soul, code.soul);
        Currency("skip", Skip, code.skip);
        Currency("coin_normal", CoinNormal, code.coin_normal);
        Currency("coin_vip", CoinVip, code.coin_vip);
        Currency("stamina", Stamina, code.stamina);
        // Kept as a number on the gift itself, not as a reward of its own. Outside 1 to MostAmount
        // it is left as it was.
        if (code.pu_full is > 0 and <= MostAmount) gift.pu = code.pu_full;
    }

    void Currency(string field, TypeResourcesValue currency, int amount)
    {
        // Zero and negative amounts add nothing, so a code can't take currency away through these
        // fields.
        if (amount > 0) Add(field, new(currency, amount));
    }

    void AddPlans(GiftCode code)
    {
        // The order matters, because the loop works out tier and package from the position: two
        // entries for each tier, 7 days before 30.
        int[] plans =
        [
            code.investment_0_7, code.investment_0_30, code.investment_1_7, code.investment_1_30, code.investment_2_7, code.investment_2_30,
            code.investment_3_7, code.investment_3_30, code.investment_4_7, code.investment_4_30, code.investment_5_7, code.investment_5_30,
        ];
        for (var i = 0; i < plans.Length; i++)
        {
            // For example, investment_3_30 stands at position 7, which gives tier 3 and package 1.
            // Both are declared inside the loop so that each deed keeps its own pair; a lambda
            // using i itself would see its final value, 12.
            var (tier, package) = (i / 2, i % 2);
            // Any positive number brings the plan once; 3 doesn't bring three.
            if (plans[i] > 0) AddShown(() => Hub.ReceiveInvestment(tier, package), PlanOf(tier));
        }
        if (code.grow_up_package > 0) AddShown(() => Tables.growUpData.Receive(Hub.currentDataPlayer), new("gem_4", "grow_up_0"));
        if (code.grow_up_package2 > 0) AddShown(() => Tables.growUpDataSkip.Receive(Hub.currentDataPlayer), new("tickets_many", "grow_up_1"));
    }

    static OtherReward PlanOf(int tier)
    {
        // The tier is the position in the table, from 0 to 5, so the table must keep the order of
        // the code's fields.
        var plan = Tables.investmentData.listInvestmentData[tier];
        return new(plan.Icon, plan.NameKey);
    }

    void AddShown(Action deed, OtherReward shown)
    {
        // Both lists grow together, so that each deed added here has a picture and a name to show.
        deeds.Add(deed);
        besides.Add(shown);
    }

    void AddThings(GiftCode code)
    {
        // Each number packs id and amount as GiftCode describes: 30025 is 25 pieces of id 3. The
        // numbered fields let one code bring up to three different things of a kind.
        AddPacked("materials_1", Materials, code.materials_1);
        AddPacked("materials_2", Materials, code.materials_2);
        AddPacked("materials_3", Materials, code.materials_3);
        AddPacked("recipes_1", Recipes, code.recipes_1);
        AddPacked("recipes_2", Recipes, code.recipes_2);
        AddPacked("recipes_3", Recipes, code.recipes_3);
        AddPacked("accessories_1", Accessory, code.accessories_1);
        AddPacked("accessories_2", Accessory, code.accessories_2);
        AddPacked("accessories_3", Accessory, code.accessories_3);
        AddPacked("scrolls_1", Cards, code.scrolls_1);
        AddPacked("scrolls_2", Cards, code.scrolls_2);
        AddPacked("scrolls_3", Cards, code.scrolls_3);
        AddPacked("crystals_1", Crystals, code.crystals_1);
        AddPacked("crystals_2", Crystals, code.crystals_2);
        AddPacked("crystals_3", Crystals, code.crystals_3);
        AddPacked("itemkeys_1", KeyItem, code.itemkeys_1);
        AddPacked("itemkeys_2", KeyItem, code.itemkeys_2);
        AddPacked("itemkeys_3", KeyItem, code.itemkeys_3);
        AddPacked("fragment_1", FragmentAccessory, code.fragment_1);
        AddPacked("fragment_2", FragmentAccessory, code.fragment_2);
        AddPacked("fragment_3", FragmentAccessory, code.fragment_3);
        AddPacked("fragmentRandom_1", FragmentRarityAccessory, code.fragmentRandom_1);
        AddPacked("fragmentRandom_2", FragmentRarityAccessory, code.fragmentRandom_2);
        AddPacked("fragmentRandom_3", FragmentRarityAccessory, code.fragmentRandom_3);
        AddPacked("chestItem_1", ChestItem, code.chestItem_1);
    }

    void AddMarks(GiftCode code)
    {
        // The number replaces the hero's value and isn't added to it. Without a present hero the
        // assignment does nothing.
        Change("soulStreak", code.soulStreak, MostAmount, streak => Hub.currentDataPlayer?.SoulStreak = streak);
        Change("elo_life_time", code.elo_life_time, MostElo, elo => Hub.currentDataPlayer?.EloLifeTime = elo);
        Change("elo_week", code.elo_week, MostElo, elo => Hub.currentDataPlayer?.EloWeek = elo);
        Change("attendance_continuous_spend", code.attendance_continuous_spend, MostAmount,
            days => Hub.dataAccount!.dataEventContinuousSpend.numberDaycomplete = days);
        // This action and the two resets for bm_reset and sale_reset ignore the number. This one
        // does nothing unless a service is set and has an action for it.
        Change("cheatadmin", code.cheatadmin, MostAmount, _ => GiftCodeOption.Instance?.CheatAdmin?.Invoke());
        if (code.bm_reset > 0) news.Add(Localize.Text("gift_code_night"));
        Change("bm_reset", code.bm_reset, MostAmount, _ => Shelf.GetRandomItemReview(Hub.dataAccount!.dataBlackMarket.itemsIdCurrent));
        Change("sale_reset", code.sale_reset, MostAmount, _ => LostProperty.Restock());
        // Replaces the list of spending rewards taken with the first steps: 3 gives 0, 1, 2. The
        // table's size is the limit, since a larger number would mark steps that it doesn't have.
        Change("premium_reset", code.premium_reset, Tables.listAccumulateSpendData.Count,
            steps => Hub.dataCreatePlayer!.rewardedListSpend = [.. Enumerable.Range(0, steps)]);
    }
}
