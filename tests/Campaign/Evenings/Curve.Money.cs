/*
 * Plays what an evening holds beside the campaign's fights: pocket money, survival, raids, ticket
 * wins, and rebirth or the next hero. Play spends the pocket money first, calls Run before or
 * after the fights, and BeginAgain before Walk, so that a rebirth comes before tickets are bought
 * with the same gems. Pay, Earn and Buy book through Ledger.
 */
using static Game.TypeResourcesValue;

/// <summary>What he earns beside the campaign, and what he buys with all that is left.</summary>
sealed partial class Curve
{
    /// <summary>
    /// Both levels are compared with Hero.Level + 1, so survival opens when Hero.Level is 11 and
    /// the raids when it is 15.
    /// </summary>
    const int RunStamina = 5, RaidStamina = 10, RunsFrom = 12, RaidsFrom = 16;
    public const int WalksADay = 30;
    const string Gems = "gems_1";

    /// <summary>The most that he uses in an evening.</summary>
    int tickets = WalksADay;

    /// <summary>Ten minutes of survival, and the free turns of the raids.</summary>
    static void Run()
    {
        var level = Hero.Level + 1;
        if (level >= RunsFrom && Pay(RunStamina))
        {
            var (gold, experience) = Journey.Survival(level, LongestRun);
            Earn(Gold, gold);
            Earn(EXP, experience);
            Earn(Soul, ObjectDataManager.Instance.survivalPrize.For(Journey.Stands(level, LongestRun)).Y);
        }
        if (level < RaidsFrom) return;
        // FindLast takes the last stage in list order whose level he has reached. Pay stands last
        // in the condition, so a raid without such a stage costs no stamina.
        foreach (var raid in Campaign.listRaidMap)
            for (var turn = 0; turn < UtilityGame.FreeTurnRaid; turn++)
                if (raid.listMapState.FindLast(stage => stage.levelRequier <= level) is { } stage && Pay(RaidStamina))
                {
                    foreach (var item in stage.reward) Ledger.AddResource(item, ItemSources.EndPVE, "", isBuy: false);
                    var (gold, experience) = Journey.Carried(stage);
                    Earn(Gold, gold);
                    Earn(EXP, experience);
                }
    }

    static bool Pay(int stamina)
    {
        if (!Ledger.Has(Stamina, stamina)) return false;
        Ledger.SubResource(new Item(Stamina, stamina), ItemSources.PlayPVE, "");
        return true;
    }

    /// <summary>
    /// The cast drops fractions: 12.9 is booked as 12.
    /// </summary>
    static void Earn(TypeResourcesValue currency, double amount) =>
        Ledger.AddResource(TypeResources.Resources, (int)currency, (long)amount, ItemSources.EndPVE, "", isBuy: false);

    void SpendPocketMoney()
    {
        var (purse, gems) = (Hub.dataAccount!.pocketMoney, Products.All.First(static product => product.Id == Gems));
        purse.Collect();
        // In cents, as the purse counts. Without rounding, a product like 498.99997 would be cut
        // to 498.
        var price = (int)MathF.Round(gems.Dollars * 100);
        if (purse.cents < price) return;
        player.Store.Buy(gems);
        purse.Pay(price);
    }

    /// <summary>A ticket wins a lamp again that he has lit. Gems that he saves for nothing else buy tickets, and the stamina for them.</summary>
    void Walk()
    {
        for (var walk = 0; walk < tickets && lights.Count > 0; walk++)
        {
            // Keep adds only a lamp stronger than all before, so the last one is the strongest he
            // has won.
            var (difficulty, map, stage) = lights[^1];
            var stamina = Campaign.GetDataStageRaw(map, stage).stamina;
            // He stops when a ticket or the stamina is missing and can't be bought: 450 gems bring
            // 120 tickets, 10 bring 30 stamina.
            if (!Ledger.Has(Skip, 1) && !Buy(450, Skip, 120) || !Ledger.Has(Stamina, stamina) && !Buy(10, Stamina, 30)) return;
            Ledger.SubResource(new Item(Skip, 1), ItemSources.SkipPVE, "");
            Traveller.Fight(difficulty, map, stage);
            Workbench.Find(difficulty, map, stage);
        }
    }

    /// <summary>
    /// Refuses while Wardrobe.Next names something, or if the next rebirth's price would not
    /// remain: with a price of 1000, spending 450 needs 1450.
    /// </summary>
    static bool Buy(int gems, TypeResourcesValue currency, int amount)
    {
        if (Wardrobe.Next != "-" || !Ledger.Has(Soul, gems + (NextRebirth?.value ?? 0))) return false;
        Ledger.SubResource(new Item(Soul, gems), ItemSources.ShopGem, "");
        return Ledger.AddResource(new Item(currency, amount), ItemSources.ShopGem, "", isBuy: false);
    }

    /// <summary>
    /// Null at the highest rebirth level: Buy then holds nothing back, and BeginAgain turns to the
    /// next hero.
    /// </summary>
    static Item? NextRebirth => ObjectDataManager.Instance.rebirthData is var all && Hero.rebirthLevel < all.levelMax
        ? all.GetRebirthLeveData(Hero.rebirthLevel + 1).price : null;

    /// <summary>Who can't become better leaves the road to the next hero.</summary>
    void BeginAgain()
    {
        if (!Hub.CanRebirth()) return;
        if (NextRebirth is not { } price)
        {
            // Ids count from 0, so the last hero is MAX_HERO - 1, and he stays with that one.
            if (Hub.selectedHeroId + 1 >= UtilityGame.MAX_HERO) return;
            player.Traveller.Change(Hub.selectedHeroId + 1);
            Reach($"hero {Hub.selectedHeroId + 1}");
            return;
        }
        if (!Ledger.CheckResource(price)) return;
        Ledger.SubResource(price, ItemSources.Rebirth, "");
        Hub.Rebirth();
        Reach($"rebirth {Hero.rebirthLevel} of hero {Hub.selectedHeroId + 1}");
    }
}
