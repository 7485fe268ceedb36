/*
 * Drops coins, items and potions onto a road and checks when they are paid out, vanish or go back
 * to their pool. A test opens its own Road, whose hero moves just when the test moves him, then
 * spawns through Drop, throws the pickup and lets game time pass with Run. Results are read from
 * the battle: gold from goldEndGame, items from resourceAccessory. Two things outlive a single
 * pickup, the pool and the static CoinInGame.count, so several tests go through a second life to
 * catch what the first one left behind.
 */
using Content;

/// <summary>What lies on the field, and who gets it.</summary>
public class PickupTests
{
    const float Inside = 8;
    /// <summary>
    /// Given to Road as its spawns. While this monster lives, what lies on the field stays there;
    /// once it is killed, everything comes to the hero.
    /// </summary>
    const string OneMonster = "1,1,0,False,1,1,0";

    /// <summary>
    /// Comes out of SmartPool, so a second drop of the same template can be the very object that
    /// was despawned before, with its old state unless that was reset.
    /// </summary>
    static T Drop<T>(string template, Vector3 at) where T : PickupInGame => SmartPool.Spawn(Assets.Get<SceneObject>("Battle/" + template)!, at).Get<T>()!;

    static long Gold(Road road) => road.Battle.goldEndGame;

    [Fact]
    public void A_coin_is_paid_once_and_comes_out_of_its_pool_as_new()
    {
        using var road = new Road();
        for (var life = 1; life <= 2; life++)
        {
            var coin = Drop<CoinInGame>("Coin", new(1, 1, 0));
            coin.ThrowCoin(7);
            Assert.Equal(1, CoinInGame.count);
            road.Run(0.4);
            // Not paid yet 0.4 seconds after the throw: the first life reads 0 here, and the
            // second reads the 7 of the first.
            Assert.Equal((life - 1) * 7, Gold(road));
            road.Run(4);
            // The total is 7 after the first life and 14 after the second. A coin that was paid
            // twice, or never switched off, would break one of the three values.
            Assert.Equal((life * 7, 0, false), (Gold(road), CoinInGame.count, coin.Object.On));
        }
    }

    /// <summary>Out of the pool each has its own number again.</summary>
    [Fact]
    public void Coins_that_are_taken_together_show_their_sum()
    {
        using var road = new Road();
        for (var life = 1; life <= 2; life++)
        {
            // They lie 30 away from the hero and are collected by hand below, so that all three
            // are taken in the same moment.
            CoinInGame[] coins = [.. Enumerable.Range(0, 3).Select(_ => Drop<CoinInGame>("Coin", new(30, 1, 0)))];
            foreach (var coin in coins) coin.ThrowCoin(7);
            foreach (var coin in coins) coin.Collect(road.Hero);
            road.Run(0.1);
            // Joins the texts of all coins that show one. Three coins of 7 give "+21" just when a
            // single coin speaks for all; two texts would run together into one longer string.
            Assert.Equal("+21", string.Concat(coins.Where(static coin => coin.text!.Shown).Select(static coin => coin.text!.Text)));
            road.Run(1);
        }
    }

    [Fact]
    public void A_coin_that_he_leaves_lying_vanishes_unless_the_battle_is_won()
    {
        using var road = new Road(OneMonster);
        road.Go(Inside);
        Drop<CoinInGame>("Coin", new(Inside + 5, 1, 0)).ThrowCoin(7);
        road.Run(9);
        // Nine seconds are enough for it to vanish: nothing was paid, and the count of coins is
        // back at zero.
        Assert.Equal((0, 0), (Gold(road), CoinInGame.count));
        Drop<CoinInGame>("Coin", new(Inside + 15, 1, 0)).ThrowCoin(7);
        // His last arrow may fly on after his own fall.
        road.Hero.isDead = road.Battle.isWinGame = true;
        road.Run(4);
        // Exactly 7, from the second coin alone. It lay 15 away and still came, though he counts
        // as dead by then.
        Assert.Equal(7, Gold(road));
    }

    /// <summary>A third of what fell was gone: who goes on never looks back.</summary>
    [Fact]
    public void Once_nobody_is_left_all_that_lies_around_comes_to_him()
    {
        using var road = new Road(OneMonster);
        road.Go(Inside);
        Drop<CoinInGame>("Coin", new(Inside + 12, 1, 0)).ThrowCoin(7);
        Drop<AccessoryInGame>("Accessory", new(Inside + 9, 1, 0)).ThrowAccessory(TypeResources.Recipes, 0, 1);
        // They are on their way when their time is up.
        road.Run(7.8);
        // After 7.8 seconds neither has been paid, so what arrives below is due to the kill.
        Assert.Equal((0, 0), (Gold(road), road.Battle.resourceAccessory.Count));
        // The only monster goes. One second is then enough for both to cross the 12 and 9 that
        // part them from the hero.
        road.Kill();
        road.Run(1);
        Assert.Equal((7, 1), (Gold(road), road.Battle.resourceAccessory[TypeResources.Recipes][0]));
    }

    /// <summary>The land's thief always has some on him.</summary>
    [Theory]
    [InlineData(false, true, 5)]
    [InlineData(true, true, 3)]
    [InlineData(false, false, 1)]
    public void Coins_of_an_event_fall_by_rank(bool isSpecial, bool isBoss, int coins)
    {
        using var road = new Road();
        road.Battle.rateDropEventCoin = ObjectDataManager.Instance.eventCoinMapData.GetPVERate(TypeLevelMap.Normal, 0, UtilityGame.MAX_STAGE_ID);
        // A bare monster without clips or health is enough, as the loot is thrown by a direct
        // call. With both flags set, isSpecial goes before isBoss: 3 coins and not 5.
        var monster = new EnemyController { isSpecial = isSpecial, isBoss = isBoss };
        _ = new SceneObject("Monster").With(monster);
        new FieldLoot { objEventCoin = Assets.Get<SceneObject>("Battle/EventCoin") }.ThrowEventCoin(monster);
        Assert.Equal(coins, Scenes.FindAll<EventCoinInGame>().Count);
    }

    [Fact]
    public void An_item_can_be_taken_once_it_has_landed()
    {
        using var road = new Road();
        var item = Drop<AccessoryInGame>("Accessory", new(1, 1.5f, 0));
        item.ThrowAccessory(TypeResources.Resources, 0, 3);
        // Puts the hero right onto the item while it is still in the air, where it must not be
        // taken.
        road.Go(item.Object.ScenePlace.X, item.Object.ScenePlace.Y);
        Assert.Empty(road.Battle.resourceAccessory);
        // He steps far away, so that it can land without touching him. Its place is read again
        // afterwards, because the throw may have carried it along.
        road.Go(-10);
        road.Run(2);
        road.Go(item.Object.ScenePlace.X);
        road.Run(1);
        Assert.Equal(3, road.Battle.resourceAccessory[TypeResources.Resources][0]);
        Assert.False(item.Object.On);
    }

    [Fact]
    public void A_potion_bounces_twice_and_breaks()
    {
        using var road = new Road();
        var potion = Drop<BonusInGame>("PotionHealth", new(12, 1, 0));
        potion.ThrowBonus();
        // Nobody comes near it, as the hero stands at 0 and it falls at 12. It is whole after 1.5
        // seconds and gone after 5.5.
        road.Run(1.5);
        Assert.True(potion.Object.On);
        road.Run(4);
        Assert.False(potion.Object.On);
    }

    [Fact]
    public void A_reward_is_a_potion_again_in_its_next_life()
    {
        using var road = new Road();
        var potion = Drop<BonusInGame>("PotionHealth", default);
        // Has to be read before Dress, which changes the look.
        var own = (potion.look.Sprite, potion.look.Height);
        potion.Dress("drop_reward");
        potion.Despawn();
        // Proves that the pool gave back the dressed object. With a new one, the comparison below
        // would pass without testing anything.
        Assert.Same(potion, Drop<BonusInGame>("PotionHealth", default));
        Assert.Equal(own, (potion.look.Sprite, potion.look.Height));
    }

    [Fact]
    public void Coins_that_fly_leave_no_garbage()
    {
        using var road = new Road();
        for (var i = 0; i < 20; i++) Drop<CoinInGame>("Coin", new(14 + i * 0.1f, 1, 0)).ThrowCoin(1);
        // Lets the throws and whatever is set up on first use pass before measuring; just the half
        // second below has to be free of garbage.
        road.Run(1);
        Assert.Equal(0, Garbage.Of(() => road.Run(0.5)));
    }
}
