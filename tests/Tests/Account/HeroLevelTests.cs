/// <summary>
/// Follows hero levels from the bare HeroLevel, through the two records that keep them, to
/// celebration, rebirth and the refund of skills. Levels are stored from 0 but shown from 1, so a
/// stored 3 is celebrated as 4. Tests that call Return read the slots again afterwards, and popups
/// need a moment of game time before they can be checked.
/// </summary>
public class HeroLevelTests
{
    /// <summary>
    /// A hero with a table of equal rows, so the expected level can be worked out by dividing by
    /// 100.
    /// </summary>
    static HeroLevel Hero(int rows = 3) => new([.. Enumerable.Repeat(new DataLevel(100, 0, 0, 0, 0, 0, 0, 0, default, 0), rows)]);

    /// <summary>Rows that ask for 100 each; past the last one nothing leads on.</summary>
    [Theory]
    [InlineData(0, 100, 0, 100)]
    [InlineData(0, 101, 1, 1)]
    [InlineData(0, 250, 2, 50)]
    [InlineData(0, 1000, 3, 700)]
    [InlineData(0, 20_000_301, 3, 20_000_001)]
    [InlineData(499, 5000, 499, 99)]
    public void Surplus_experience_climbs_level_by_level(int level, long gain, int expected, double left)
    {
        using var game = Headless.Start();
        // Level 499 needs a table that reaches that far; the other cases are to run past the end
        // of a short one.
        var hero = Hero(rows: level == 0 ? 3 : 500);
        hero.SetLevel(level);
        var told = new List<int>();
        hero.OnLevelChange.Add((_, change) => told.Add(change.NewLevel));
        // Exactly 100 is not enough, a level needs more: 101 leads to level 1 with 1 left. 1000
        // climbs the three rows and keeps 700, while at level 499 the surplus is cut to 99.
        hero.ModifyExp(gain);
        Assert.Equal((expected, left), (hero.Lv, hero.ExpCurrent));
        // Each level on the way is told once and in order, for example 1, 2, 3 for a climb from 0
        // to 3, and none if the level stays.
        Assert.Equal(Enumerable.Range(level + 1, expected - level), told);
    }

    /// <summary>It filled for 150 fights, as if another level came.</summary>
    [Fact]
    public void The_bar_of_the_last_level_is_full()
    {
        using var player = new Player();
        player.Hub.UpdateLevelPlayer(UtilityGame.MAX_HERO_LEVEL, 0);
        player.Hub.HeroLv.ModifyExp(2_000_000);
        // However much experience comes in, the share stops just below 1.
        Assert.Equal(0.99f, player.Hub.HeroLv.GetPercentExp());
    }

    [Fact]
    public void A_battle_leaves_its_level_and_experience_in_both_records()
    {
        using var player = new Player(heroes: 2);
        player.Hub.SelectPlayerStartGame(1);
        player.Hub.UpdateLevelPlayer(24, 7.5f);
        player.Return();
        var slot = player.Device.listPlayerCreated[1];
        Assert.Equal((24, 7.5f), (slot.LvPlayer, slot.ExpPlayer));
        // The slot keeps the fraction of 7.5, but the hero's own record holds whole experience.
        Assert.Equal((24, 7), (slot.dataPlayer!.Level, slot.dataPlayer.Exp));
        // Reaching the level pays and celebrates nothing by itself; that is left to CheckLevelUp.
        Assert.Equal((1, 1, 50), (player.Device.bonusLevelUp, slot.dataPlayer.lastLevelShow, player.Device.totalSlotMaterialUnlock));
    }

    [Fact]
    public void Two_heroes_of_a_kind_keep_their_levels_apart()
    {
        using var player = new Player();
        player.Hub.CreateHero(0, "Twin");
        player.Hub.UpdateLevelPlayer(24, 7);
        player.Hub.SelectPlayerStartGame(1);
        // The experience goes to the hero selected at that moment, here the twin.
        player.Ledger.AddResource(new("Resources:EXP:3"), "test", "", isBuy: false);
        player.Hub.SelectPlayerStartGame(0);
        player.Return();
        // The first hero must not have gained the twin's 3, nor the twin the first one's level 24.
        Assert.Equal([(24, 7), (0, 3)], player.Device.listPlayerCreated.Select(slot => (slot.dataPlayer!.Level, (int)slot.dataPlayer.Exp)));
    }

    /// <summary>The shown level that was paid for on this device, and the one that this hero was congratulated for.</summary>
    [Theory]
    [InlineData(10, 10, 12, 2)]
    [InlineData(12, 4, 5, 0)]
    [InlineData(10, 4, 12, 2)]
    [InlineData(12, 12, 12, null)]
    public void New_levels_are_celebrated_by_each_hero_and_paid_once(int paid, int shown, int reached, int? levels)
    {
        using var player = new Player();
        player.Device.bonusLevelUp = paid;
        player.Hero.lastLevelShow = shown;
        // The case gives shown levels and the hub takes stored ones, hence one less.
        player.Hub.UpdateLevelPlayer(reached - 1, 0);
        var soul = player.Ledger.GetResourceSoul;
        player.Hub.CheckLevelUp();
        // The second call must neither pay again nor leave another popup behind the first, which
        // is why all have to be closed further down.
        player.Hub.CheckLevelUp();
        player.Game.Run(1.2);
        Assert.Equal(levels != null, PopupManager.Instance.currentPopup == PopupType.BonusLevelUp);
        PopupManager.Instance.CloseCurrentPopup();
        player.Game.Run(1.2);
        Assert.True(PopupManager.Instance.IsAllPopupClose());
        // Five souls for each level above the paid one: from 10 to 12 makes 10. A second hero who
        // reaches 5 after 12 was paid is celebrated with 0 levels and gets nothing, and the paid
        // level does not sink.
        Assert.Equal((soul + 5 * (levels ?? 0), Math.Max(paid, reached), reached),
            (player.Ledger.GetResourceSoul, player.Device.bonusLevelUp, player.Hero.lastLevelShow));
    }

    [Fact]
    public void A_new_level_is_not_paid_unseen()
    {
        using var player = new Player();
        player.Hub.UpdateLevelPlayer(3, 0);
        // With the popups switched off nothing can be shown, so the level must stay uncelebrated
        // until they are back.
        PopupManager.Instance.Object.On = false;
        player.Hub.CheckLevelUp();
        player.Game.Run(1.2);
        Assert.Equal(1, player.Hero.lastLevelShow);
        PopupManager.Instance.Object.On = true;
        player.Hub.CheckLevelUp();
        player.Game.Run(1.2);
        Assert.Equal((4, PopupType.BonusLevelUp), (player.Hero.lastLevelShow, PopupManager.Instance.currentPopup));
    }

    [Fact]
    public void Only_a_hero_at_all_its_limits_is_reborn()
    {
        using var player = new Player();
        var hero = player.Hero;
        player.Hub.UpdateLevelPlayer(499, 0);
        foreach (var item in new[] { hero.itemWeapon, hero.itemArmor, hero.itemRing, hero.itemVong })
        {
            // Asked before each item is raised, so every single one of the four is shown to hold
            // rebirth back, even with the hero at 499.
            Assert.False(player.Hub.Rebirth());
            item.level = 499;
        }
        // Taken with everything at its limit, to compare with the same hero level and weapon level
        // after rebirth.
        var before = player.Hub.GetHeroStat()!;
        Assert.True(player.Hub.Rebirth());
        Assert.Equal("level 0, armour 0, reborn 1", $"level {hero.Level}, armour {hero.itemArmor.level}, reborn {hero.rebirthLevel}");
        Assert.True(player.Hub.HeroLv.UnlockAll);
        Assert.Equal(1, hero.lastLevelShow);
        player.Hub.UpdateLevelPlayer(499, 0);
        hero.itemWeapon.level = 499;
        // With hero and weapon back at 499, the greater damage has to come from the rebirth.
        Assert.True(player.Hub.GetHeroStat()![StatType.PhysicalDamage] > before[StatType.PhysicalDamage]);
    }

    [Fact]
    public void A_broken_chain_of_skills_is_taken_back_and_paid_back_at_once()
    {
        using var player = new Player();
        // Skill 0 has three levels and skill 4 has two, whose prices are summed below. Skill 5
        // adds nothing to the sum, so its 9 must not be refunded.
        player.Hero.skillData = [new(0, 3, 3, true, true), new(4, 2, 0, true, false), new(5, 9, 0, false, false)];
        var paid = Enumerable.Range(0, 3).Sum(level => ObjectDataManager.Instance.GetTier(0, level).goldUpgrade)
            + Enumerable.Range(0, 2).Sum(level => ObjectDataManager.Instance.GetTier(4, level).goldUpgrade);
        player.Hub.SelectPlayerStartGame(0);
        player.Return();
        // Prices of zero would let the next check pass without any refund.
        Assert.True(paid > 0);
        Assert.Equal(2000 + paid, player.Ledger.GetResourceGold);
        Assert.Empty(player.Hub.GetDataPlayer(0)!.skillData);
    }
}
