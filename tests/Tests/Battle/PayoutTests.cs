/*
 * Checks how gold, souls, experience and items from a battle are added up and paid to the player.
 * Some tests gather through the battle manager and pay with SaveBonusPlayer, others fill a Spoils
 * directly and call Pay, and two grant experience during a fight or its loading and then go back
 * to the menu. A Player or a Headless game is started first in each test, and the purse is read
 * before the payment, so that only the difference counts.
 */
using static Game.TypeResourcesValue;

/// <summary>What was gathered in a battle reaches the purse, whole and once.</summary>
public class PayoutTests
{
    const long Most = long.MaxValue;

    static ManagerModeBase Battle(TypeMode mode = TypeMode.PVEMode)
    {
        // The mode is set before the arena is made, so the manager already finds it when it comes
        // up.
        ModeManager.Instance.CurrentModePlay = mode;
        SceneObject.Make(new SceneObject("manager").With(new Battlefield.Arena()));
        return ManagerModeBase.Instance;
    }

    [Theory]
    [InlineData(new long[] { }, 0, 0, 0)]
    [InlineData(new long[] { 23 }, 0, 23, 23)]
    [InlineData(new long[] { 4, 4, 4, 4, 4, 3 }, 300, 23, 323)]
    [InlineData(new long[] { 3_000_000_000, 3_000_000_000 }, 1, 6_000_000_000, 6_000_000_001)]
    [InlineData(new[] { Most, 1 }, 0, Most, Most)]
    [InlineData(new[] { Most }, 300, Most, Most)]
    public void Gold_adds_up_and_never_wraps(long[] coins, int bonus, long tally, long paid)
    {
        using var player = new Player();
        var before = player.Ledger.GetResourceGold;
        var battle = Battle();
        // The tally holds the coins alone, and the bonus joins at payment: five times 4 and a 3
        // make 23, and with 300 more 323 are paid. Two coins of 3,000,000,000 go beyond an int,
        // and one coin on top of Most leaves the tally at Most.
        foreach (var coin in coins) battle.AddValueResourcesCommon(Gold, coin);
        battle.bonusGold = bonus;
        Assert.Equal(tally, battle.goldEndGame);

        battle.SaveBonusPlayer();
        // The second call must add nothing to the purse.
        battle.SaveBonusPlayer();
        player.Return();
        // A plain sum of the old purse and Most would overflow as soon as the purse held a single
        // coin, so the expected value is built with CheckedAdd.
        Assert.Equal(ValueChecking.CheckedAdd(before, paid), player.Ledger.GetResourceGold);
    }

    /// <summary>Midnight hands over prizes, also during a fight. There the hero has a level of his own.</summary>
    [Theory]
    [InlineData(TypeMode.PVEMode)]
    [InlineData(TypeMode.PVPMode)]
    public void Experience_from_elsewhere_outlives_the_fight(TypeMode mode)
    {
        using var player = Player.InMenu(20);
        AnyFight.Begin(mode);
        player.Ledger.AddResource(TypeResources.Resources, (int)EXP, 50_000);
        var learned = (player.Hero.Level, player.Hero.Exp);
        ManagerModeBase.Instance.BackMenu();
        player.Game.RunUntil(static () => Scenes.Current == "mainMenu", 20);
        Assert.Equal(learned, (player.Hero.Level, player.Hero.Exp));
        // Comparing the two readings alone would also pass if both showed some low level.
        Assert.True(learned.Level > 19);
    }

    /// <summary>A payment may arrive between "Fight" and his entrance.</summary>
    [Fact]
    public void Experience_that_comes_while_a_fight_loads_outlives_it()
    {
        using var player = Player.InMenu(20);
        MapLevelManager.Instance.StartMapLevel(TypeLevelMap.Normal, 0, 0, []);
        player.Ledger.AddResource(TypeResources.Resources, (int)EXP, 50_000);
        var learned = (player.Hero.Level, player.Hero.Exp);
        // The pattern also copes with a manager that is still null, and leaving waits until the
        // controller has control.
        player.Game.RunUntil(static () => ManagerModeBase.Instance is { mController.isControl: true }, 20);
        ManagerModeBase.Instance.BackMenu();
        player.Game.RunUntil(static () => Scenes.Current == "mainMenu", 20);
        Assert.Equal(learned, (player.Hero.Level, player.Hero.Exp));
    }

    /// <summary>Some fly still when the battle is won.</summary>
    [Fact]
    public void The_companion_multiplies_the_last_souls_too()
    {
        using var player = new Player();
        player.Hero.activePetSupportId = 2;
        var (factor, before, battle) = (ObjectDataManager.Instance.GetPetSuportData(2)!.bonusSoulEndGame, player.Ledger.GetResourceSoul, Battle());
        battle.AddValueResourcesCommon(Soul, 100);
        battle.CheckToWin();
        player.Game.Run(3);
        // These souls come three seconds after CheckToWin and must be multiplied like the first
        // hundred, so the purse grows by 200 times the factor.
        battle.AddValueResourcesCommon(Soul, 100);
        battle.SaveBonusPlayer();
        Assert.Equal(before + 200 * factor, player.Ledger.GetResourceSoul, 0.01);
    }

    /// <summary>Wick finds a twentieth more, and hardly any run brings twenty souls.</summary>
    [Fact]
    public void The_companion_multiplies_a_few_souls_as_well()
    {
        using var game = Headless.Start(1);
        // Ten souls times 1.05 are 10.5. Dropping the fraction would give 10 in each run and
        // rounding up 11, so only the average over many runs shows that the half soul isn't lost.
        // To one decimal it has to come out at 10.5.
        Assert.Equal(10.5, Enumerable.Range(0, 4000).Average(static _ =>
        {
            var spoils = new Spoils();
            spoils.Add(Soul, 10);
            spoils.Share(1.05f);
            return spoils.Sum(Soul);
        }), 1);
    }

    /// <summary>The fourth tier gets materials twice.</summary>
    [Theory]
    [InlineData(0, 3)]
    [InlineData(3, 6)]
    public void Premium_players_get_more_materials(int tier, int materials)
    {
        using var player = new Player();
        player.Device.lastPremiumUser = (TypePremiumUser)tier;
        var battle = Battle();
        // Tiers count from 0, so 3 is the fourth, where 3 materials become 6. The two recipes stay
        // two in both cases.
        battle.AddAccessory(TypeResources.Materials, 0, 3);
        battle.AddAccessory(TypeResources.Recipes, 4, 2);
        battle.SaveBonusPlayer();
        player.Return();
        Assert.Equal((materials, 2), (player.Ledger.GetCountItemByIdItem(TypeResources.Materials, 0), player.Ledger.GetItems(TypeResources.Recipes).Count));
    }

    [Fact]
    public void What_an_earlier_run_was_paid_is_shown_and_not_paid_again()
    {
        using var player = new Player();
        var before = player.Ledger.GetResourceGold;
        var spoils = new Spoils { BonusGold = 300 };
        // Carried amounts show up in Sum and Exp but leave the spoils empty. With 40 gold and 7
        // experience added, 20,040 and 5,007 are shown, while OwnExp is only 7.
        spoils.Carry(20_000, 5_000);
        Assert.True(spoils.IsEmpty);
        spoils.Add(Gold, 40);
        spoils.AddExp(7);
        Assert.Equal((20_040, 5_007, 7), (spoils.Sum(Gold), spoils.Exp, spoils.OwnExp));
        // Without the prize only the 40 gold are paid, and the bonus of 300 stays due. The first
        // full Pay below adds it, and the second adds nothing yet still returns true.
        Assert.True(spoils.Pay("", "", withPrize: false));
        Assert.Equal(before + 40, player.Ledger.GetResourceGold);
        for (var again = 0; again < 2; again++) Assert.True(spoils.Pay("", ""));
        Assert.Equal(before + 340, player.Ledger.GetResourceGold);
    }

    /// <summary>What comes once for ever hasn't come, however often the rest is paid.</summary>
    [Fact]
    public void What_the_bags_refuse_is_never_told_as_taken()
    {
        using var player = new Player();
        var spoils = new Spoils();
        spoils.Add(TypeResources.Accessory, 7, 10_000);
        // A refused payment stays refused when tried again, and no part of the 10,000 pieces gets
        // into the bags.
        for (var again = 0; again < 2; again++) Assert.False(spoils.Pay("", ""));
        Assert.Empty(player.Ledger.GetItems(TypeResources.Accessory));
    }

    [Fact]
    public void Nothing_is_paid_for_a_hero_on_trial()
    {
        using var player = new Player();
        var before = player.Ledger.GetResourceGold;
        var battle = Battle(TypeMode.TryingHero);
        player.Hub.isTryingHero = true;
        battle.AddValueResourcesCommon(Gold, 50);
        battle.SaveBonusPlayer();
        Assert.Equal(before, player.Ledger.GetResourceGold);
    }
}
