using StandIns;

/// <summary>The practice shop takes pocket money, and says how much of it.</summary>
public sealed class PocketMoneyTests : IDisposable
{
    const string Pouch = "gems_1", Heap = "gems_2";

    readonly Player player = Player.InMenu(more: new KnownPrices());
    readonly string receipts = Path.GetTempFileName();

    public PocketMoneyTests()
    {
        Till.Open(receipts);
        player.Hub.dataAccount!.pocketMoney = new();
    }

    public void Dispose()
    {
        player.Dispose();
        File.Delete(receipts);
    }

    int Cents => player.Hub.dataAccount!.pocketMoney.cents;

    static string Says => PopupManager.Instance.controlNotification.txtDes.Text;

    static string Written(int cents) => PracticeStore.Text(cents);

    /// <summary>A pouch costs 499 buttons, a heap 999.</summary>
    [Fact]
    public void It_buys_what_it_can_pay_and_goods_and_price_are_saved_together()
    {
        Products.Find(Heap)!.Buy();
        Assert.Contains($"costs {Written(999)}, and your pocket money is {Written(500)}. Each Monday brings {Written(200)}", Says);
        player.Game.Press("OK");
        var gems = player.Has(TypeResourcesValue.Soul);

        Products.Find(Pouch)!.Buy();
        Assert.Contains($"for {Written(499)}? Then {Written(1)} of your pocket money is left. Each Monday brings {Written(200)} more. No real money is taken.", Says);
        player.Game.Press("Yes");
        player.Game.Frames(2);
        player.ReturnKilled();
        Assert.Equal((1, gems + 1100), (Cents, player.Has(TypeResourcesValue.Soul)));
    }

    /// <summary>From a Thursday on: the next Monday, each one after it, and four at most for who was away. A clock that goes back and forth brings none twice.</summary>
    [Theory]
    [InlineData("3", 500)]
    [InlineData("4", 700)]
    [InlineData("4 2 5", 900)]
    [InlineData("700", 1300)]
    [InlineData("4 -4 4", 700)]
    [InlineData("-700 704", 700)]
    [InlineData("-700 1 699 4", 700)]
    [InlineData("-7 7", 500)]
    [InlineData("-4 4 -9000 9000 -9031 9031 4", 700)]
    public void It_grows_on_Mondays(string days, int cents)
    {
        var thursday = new DateTime(2026, 5, 7, 12, 0, 0);
        player.Game.Later(thursday - Clock.Utc);
        player.EnterMenu();
        var purse = player.Hub.dataAccount!.pocketMoney = new();
        purse.Collect();
        foreach (var step in days.Split(' '))
        {
            player.Game.Later(TimeSpan.FromDays(int.Parse(step)));
            player.ReturnKilled();
            player.EnterMenu();
        }
        Assert.Equal(cents, Cents);
    }

    /// <summary>
    /// A number brings back the heroes from before that deed. Whatever the order: his money, his gems and what he has bought for good
    /// are together worth what he began with.
    /// </summary>
    [Theory]
    [InlineData("friend 0 0 1")]
    [InlineData("gems 0 friend 1 0 3")]
    [InlineData("friend gems 1 0 2")]
    public void Heroes_from_before_bring_back_no_money_that_was_spent(string deeds)
    {
        const string friend = "companion_8";
        player.SignIn();
        var (gems, dear, cheap) = (player.Has(TypeResourcesValue.Soul), Price(friend), Price(Pouch));
        player.Hub.dataAccount!.pocketMoney.cents = dear;
        List<string> before = [];
        foreach (var deed in deeds.Split(' '))
        {
            before.Add(Copies.Packed());
            if (int.TryParse(deed, out var number))
            {
                Copies.Bring(before[number]);
                player.Game.Run(4);
                player.Hub.SelectPlayerStartGame(0);
                player.EnterMenu();
            }
            else ((PracticeStore)IAPManager.Instance.Store!).Sell(deed == "gems" ? Pouch : friend);
            var (purse, worth) = (player.Hub.dataAccount!.pocketMoney, 0);
            if (player.Device.ownedPetSupport.Contains(8)) worth += dear;
            if (player.Has(TypeResourcesValue.Soul) > gems) worth += cheap;
            Assert.Equal(dear, purse.cents - purse.owed + worth);
        }

        static int Price(string product) => (int)MathF.Round(Products.Find(product)!.Dollars * 100);
    }

    /// <summary>His receipts have just brought back what he had bought in months.</summary>
    [Fact]
    public void The_fifth_Monday_pays_again_whatever_he_owes()
    {
        var purse = player.Hub.dataAccount!.pocketMoney;
        purse.Collect();
        purse.Pay(7282);
        for (var week = 0; week < 5; week++)
        {
            player.Game.Later(TimeSpan.FromDays(7));
            purse.Collect();
        }
        Assert.Equal(PocketMoney.EachMonday, Cents);
    }

    /// <summary>His bag is full: what he has bought waits for room, and its price is spoken for.</summary>
    [Fact]
    public void Nobody_spends_it_twice()
    {
        var (store, pouch) = (new PracticeStore(receipts), Products.Find(Pouch)!);
        store.Open([pouch], static _ => { });
        store.Buy(pouch);
        player.Game.Press("Yes");
        store.Buy(pouch);
        Assert.Contains($"your pocket money is {Written(1)}.", Says);
    }

    /// <summary>It hangs in the shop, and follows each purchase. Older saves remember prices in dollars.</summary>
    [Fact]
    public void Nothing_there_looks_like_dollars()
    {
        var step = ObjectDataManager.Instance.listAccumulateSpendData[0];
        Preferences.Set(AccumulateSpendData.KeyPrice + step.keyIap, (float)IAPManager.Instance.GetPriceById(step.keyIap));
        Preferences.Set(AccumulateSpendData.KeyPriceText + step.keyIap, "$0.99");
        Assert.Equal(Written(99), step.RequireStringLocal);

        Menu.controlShop!.OpenPanelShopGem();
        player.Game.Run(1);
        Assert.Equal("Pocket money  " + Written(500), Scenes.Find<StorePurse>()!.money.Text);
        Products.Find(Pouch)!.Buy();
        player.Game.Press("Yes");
        Assert.Equal("Pocket money  " + Written(1), Scenes.Find<StorePurse>()!.money.Text);
        Assert.DoesNotContain(Scenes.FindAll<Label>(), static label => label.Shown && label.Text.Contains('$'));
    }

    /// <summary>They look at everything.</summary>
    [Fact]
    public void Testers_pay_nothing()
    {
        player.Hub.isTest = true;
        Products.Find("gems_5")!.Buy();
        Assert.DoesNotContain("pocket", Says);
        player.Game.Press("Yes");
        Assert.Equal(500, Cents);
    }
}
