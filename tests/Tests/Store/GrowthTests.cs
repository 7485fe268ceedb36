using static Game.TypeResourcesValue;

/// <summary>Packages that pay as a hero grows belong to the hero they were bought for.</summary>
public sealed class GrowthTests : IDisposable
{
    readonly Player player = Player.InMenu(level: 22, heroes: 2);
    readonly string receipts = Path.GetTempFileName();

    public void Dispose()
    {
        player.Dispose();
        File.Delete(receipts);
    }

    StandIns.PracticeStore OpenShop() => Till.Open(receipts);

    static GrowUpData Gems => ObjectDataManager.Instance.growUpData;

    static void TakeAll()
    {
        foreach (var reward in Gems.listRewardData)
            for (var press = 0; press < 2; press++) Gems.Claim(reward);
    }

    /// <summary>Paid, killed, and another hero is played when it arrives: it is his who asked for it. Each level pays once.</summary>
    [Fact]
    public void It_pays_the_hero_who_asked_for_it()
    {
        var store = OpenShop();
        store.Sell("gems_0");
        var before = player.Has(Soul);
        Assert.True(Gems.IsCanBuy);
        Gems.Buy();
        // Paid, and the game doesn't hear of it any more.
        store.Open(Products.All, _ => { });
        store.Sell(Gems.Product.Id);
        player.ReturnKilled();
        player.Hub.SelectPlayerStartGame(1);
        OpenShop();
        player.Game.Run(6);
        Assert.False(Gems.IsOwned);
        player.Hub.SelectPlayerStartGame(0);
        Assert.True(Gems.IsOwned);
        TakeAll();
        player.Game.Frames(1);
        player.ReturnKilled();
        TakeAll();
        Assert.Equal(before + 30 + 40, player.Has(Soul));
    }

    /// <summary>The first is for every member, the second from the next tier on.</summary>
    [Theory]
    [InlineData("", false, false)]
    [InlineData("gems_0", true, false)]
    [InlineData("gems_2", true, true)]
    public void Members_may_buy_it(string bought, bool first, bool second)
    {
        var store = OpenShop();
        if (bought != "") store.Sell(bought);
        Assert.Equal([first, second], ObjectDataManager.Instance.growUpDatas.Select(package => package.IsCanBuy));
    }

    /// <summary>A dot in the menu has called him to these pages.</summary>
    [Theory]
    [InlineData(EventTab.AccumulateSpend)]
    [InlineData(EventTab.AccumulateSpend, true)]
    [InlineData(EventTab.LevelUpPackage)]
    [InlineData(EventTab.LevelUpPackageSkip)]
    public void Whoever_only_presses_on_gets_all_that_waits(EventTab page, bool fromMembers = false)
    {
        if (page == EventTab.AccumulateSpend) player.Device.accumulateSpendLocal = 5;
        (player.Hero.isBoughtGrowUpPackage, player.Hero.isBoughtGrowUpPackageSkip) =
            (page == EventTab.LevelUpPackage, page == EventTab.LevelUpPackageSkip);
        player.Hub.ClampDailyReward();
        Assert.True(Waits());
        if (fromMembers)
        {
            Navigator.OpenPopupAndCloseParent(TypeWindowInMainMenu.PremiumUser);
            player.Game.Keys("!");
        }
        else ControlUIDailyReward.CheckToOpen();
        // Two gifts, and a word of thanks for each.
        for (var press = 0; press < 4; press++) player.Game.Keys("!");
        Assert.False(Waits());

        static bool Waits() => SpendingRewards.Normal.HasGift || ObjectDataManager.Instance.growUpDatas.Exists(static package => package.HasGift);
    }

    /// <summary>Most of its levels he has reached before.</summary>
    [Fact]
    public void Whoever_has_just_bought_it_presses_on_to_what_it_pays()
    {
        player.Hub.ClampDailyReward();
        ControlUIDailyReward.OpenOn(EventTab.LevelUpPackage);
        OpenShop().Sell(Gems.Product.Id);
        Assert.True(Gems.HasGift);
        // Words of thanks for the purchase and for both gifts.
        for (var press = 0; press < 6; press++) player.Game.Keys("!");
        Assert.False(Gems.HasGift);
    }
}
