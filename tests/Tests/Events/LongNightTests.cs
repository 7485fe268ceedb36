using StandIns;
using static Game.TypeResourcesValue;

/// <summary>Three weeks in winter, with coins that melt. Nothing is paid twice, and nothing that was paid for is lost.</summary>
public sealed class LongNightTests : IDisposable
{
    readonly Player player = new(more: new KnownPrices());
    readonly string receipts = Path.GetTempFileName();
    PracticeStore store = null!;

    public void Dispose()
    {
        player.Dispose();
        File.Delete(receipts);
    }

    static UserDataEventNoel Progress => Hub.dataAccount!.dataEventNoel;
    static bool HasDot(UiTabNoel tab) => ((UITabNoel)Menu.controlNoel!.controlUiTab.allTabButton[(int)tab]).notiObj.On;

    long Coins => player.Has(EventCoin);

    void OpenStore() => store = Till.Open(receipts);

    /// <summary>By the menu, to one of the tabs. Thanks for a purchase are read.</summary>
    void Visit(string page = "Tonight")
    {
        player.Game.Run(1);
        PopupManager.Instance.CloseCurrentPopup();
        player.Game.Run(1);
        var way = Menu.controlPanelRight.buttonNoel!;
        if (way.Object.Shown) player.Game.Tap(way.Get<Widget>()!);
        else player.Game.PressInSatchel("Winter");
        player.Game.Run(1);
        player.Game.Press(page);
        player.Game.Run(0.5);
    }

    [Fact]
    public void The_bank_pays_once_for_each_dollar()
    {
        player.GoTo(51, 2);
        OpenStore();
        store.Sell("gems_1");
        Visit("Bank");
        Assert.True(HasDot(UiTabNoel.Bank));
        player.Game.Press("Take it");
        Menu.controlNoel!.controlUiTab.allTabButton[(int)UiTabNoel.Bank].content!.Get<TabBank>()!.ClaimButton();
        // 100 coins for a dollar.
        Assert.Equal((499L, false), (Coins, HasDot(UiTabNoel.Bank)));
        player.Enter(killed: true);
        OpenStore();
        Assert.Equal((499L, 0), (Coins, LongNight.Interest));
        store.Sell("gems_3");
        // On to 24.98 dollars: from 5 to 20 at 60 coins, then 40.
        Assert.Equal(1100, LongNight.Interest);
    }

    /// <summary>Enter takes what is on a page, E leads to the next. What he buys meanwhile counts at once.</summary>
    [Fact]
    public void Keys_take_all_that_waits()
    {
        player.GoTo(51, 2);
        OpenStore();
        store.Sell("gems_1");
        QuestManager.AddValueToQuest(QuestType.WatchAds, 2, 0);
        Visit("Prizes");
        Press("Next ! ! ! !");
        Assert.Equal([0, 1], Progress.rewardedListSpend);
        Press("Next ! !");
        Assert.Equal(499, Coins);
        store.Sell("gems_0");
        Press("! ! !");
        Assert.Equal(559, Coins);
        Press("Next !");
        Assert.Equal(569, Coins);

        void Press(string keys)
        {
            foreach (var key in keys.Split(' '))
            {
                player.Game.Keys(key);
                player.Game.Run(1);
            }
        }
    }

    /// <summary>On a slow machine both presses may come in one frame.</summary>
    [Fact]
    public void E_turns_the_page_as_soon_as_the_window_is_there()
    {
        player.GoTo(51, 2);
        player.Game.Run(1);
        PopupManager.Instance.CloseCurrentPopup();
        player.Game.Run(1);
        var way = Menu.controlPanelRight.buttonNoel!.Get<Widget>()!;
        player.Game.Touch(way);
        player.Game.LetGo(way);
        Controls.Tap(Controls.Next);
        player.Game.Run(1);
        Assert.Equal([false, true], Menu.controlNoel!.controlUiTab.allTabButton.Take(2).Select(static tab => tab.content is { Shown: true }));
    }

    /// <summary>In a currency that nobody knows a dollar might be anything.</summary>
    [Fact]
    public void Without_a_price_the_bank_owes_nothing()
    {
        player.GoTo(51, 2);
        Progress.AddMoney(5000, "");
        Visit("Bank");
        Assert.Equal((0, false, 0L), (LongNight.Interest, HasDot(UiTabNoel.Bank), Coins));
    }

    /// <summary>Bought in autumn; bought in winter, and delivered before the server has said what runs.</summary>
    [Fact]
    public void Money_counts_from_the_first_night_on()
    {
        player.GoTo(50, 6);
        OpenStore();
        store.Sell("gems_2");
        player.GoTo(51, 1);
        Assert.Equal(0, Progress.currentMoney);
        player.ReturnKilled();
        OpenStore();
        store.Sell("gems_1");
        player.Enter();
        Assert.Equal((4.99f, 4.99f), (Progress.currentMoney, LongNight.Dollars));
        Visit("Presents");
        Assert.True(HasDot(UiTabNoel.AccumulateSpend));
        for (var present = 0; present < 2; present++)
        {
            player.Game.Press("Take it");
            player.Game.Run(1);
            Navigator.BackGlobalWindow();
        }
        Assert.False(HasDot(UiTabNoel.AccumulateSpend));
        player.Enter(killed: true);
        Assert.Equal([0, 1], Progress.rewardedListSpend);
        Assert.Equal(3, player.Ledger.GetCountItemByIdItem(TypeResources.KeyItem, LongNight.Key));
    }

    [Fact]
    public void Each_day_has_ten_new_lights()
    {
        player.GoTo(51, 2);
        QuestManager.AddValueToQuest(QuestType.WatchAds, 2, 0);
        Visit("Lights");
        Assert.True(HasDot(UiTabNoel.Quest));
        player.Game.Press("Take it");
        player.Game.Run(1);
        Assert.Equal((10L, false), (Coins, HasDot(UiTabNoel.Quest)));
        player.Enter(killed: true);
        Assert.True(Progress.questData.allQuestState.Single(static light => light.wasClaim).IsComplete);
        player.GoTo(51, 3, 0.1);
        Assert.Equal(TabQuestEvent.Lights, Progress.questData.allQuestState.Count(static light => light is { wasClaim: false, value: 0 }));
        Assert.Equal(10, Coins);
    }

    /// <summary>A year later. What was done on its first morning, before the server answered, stays done.</summary>
    [Fact]
    public void Another_winter_melts_the_coins_and_leaves_the_lights()
    {
        player.GoTo(51, 2);
        player.Put(EventCoin, 777);
        (Progress.currentMoney, Progress.numberSpin, Progress.rewardedListSpend) = (50, 4, [0, 1]);
        player.GoTo(53, 7, 23);
        Assert.Equal((777L, 4), (Coins, Progress.numberSpin));
        player.Game.Later(TimeSpan.FromDays(7 * 51));
        player.Game.Load("mainMenu");
        player.Game.RunUntil(() => UtilityGame.haveTimeServer, 1);
        QuestManager.AddValueToQuest(QuestType.WatchAds, 2, 0);
        player.Game.Run(1);
        Assert.True(Menu.controlPanelRight.buttonNoel!.Object.On);
        Assert.Equal(
            "0 coins, $0, 0 turns, 0 presents",
            $"{Coins} coins, ${Progress.currentMoney}, {Progress.numberSpin} turns, {Progress.rewardedListSpend.Count} presents");
        Assert.Equal(2, Progress.questData.allQuestState.Single(static light => light.Quest!.type == QuestType.WatchAds).value);
        player.Enter(killed: true);
        Assert.Equal((0L, 0f), (Coins, Progress.currentMoney));
    }

    /// <summary>Its last second passes while he looks on, or while the wheel turns: then he sees first what it brings.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void It_ends_before_the_players_eyes(bool isSpinning)
    {
        player.GoTo(53, 7, 23.997);
        Assert.False(player.Hub.IsEndNoelEvent);
        Visit();
        Assert.EndsWith("- 03/01/2027", Scenes.Find<TabSummary>()!.labelTimeEvent.Text);
        Menu.controlNoel!.isSpinning = isSpinning;
        player.Game.Run(10);
        Assert.Equal(isSpinning, Menu.controlNoel.IsOpened);
        Menu.controlNoel.isSpinning = false;
        player.Game.Run(1.1);
        Assert.Equal((true, false, true), (Menu.IsAllPopupClose, Menu.controlPanelRight.buttonNoel!.Object.On, player.Hub.IsEndNoelEvent));
    }

    [Fact]
    public void The_button_that_sells_shows_what_is_paid()
    {
        player.GoTo(51, 2);
        player.Ledger.AddResource(TypeResources.Materials, 0, 50);
        player.Jewels(static () => { });
        var bags = Scenes.Find<InventoryUIController>()!;
        bags.OnClickSell();
        bags.OnClickConfirminPopup([TypeResources.Materials], []);
        Assert.Contains(UtilityGame.EventCoinSymbol, bags.txtGold.Text);
    }

    /// <summary>The program goes on with another save: both count what is spent once.</summary>
    [Fact]
    public void A_restored_winter_goes_on()
    {
        player.GoTo(51, 2);
        (player.Device.isLoggedGoogle, player.Device.idGoogle) = (true, "1234567890");
        player.Put(EventCoin, 300);
        Progress.rewardedListSpend = [0];
        player.Game.Frames(1);
        var copy = Copies.Packed();
        player.Put(EventCoin, 0);
        Copies.Bring(copy);
        player.Game.Run(4);
        player.Hub.SelectPlayerStartGame(0);
        player.Enter();
        GameCounter.Instance.AddSpendLocalMoney(5);
        Assert.Equal((300L, 5f), (Coins, Progress.currentMoney));
        Assert.Equal([0], Progress.rewardedListSpend);
    }

    /// <summary>It is on before the server answers, and off when he comes again after the end.</summary>
    [Fact]
    public void The_menu_remembers_its_winter_dress()
    {
        bool IsWinter() => SceneMainMenu.Instance.uiNoelControl!.showObject.TrueForAll(static piece => piece.On);
        player.GoTo(53, 7, 23);
        Assert.True(IsWinter());
        player.ReturnKilled();
        player.Game.Load("mainMenu");
        Assert.True(IsWinter());
        // In April he comes back to no snow, though the server hasn't answered yet.
        player.Game.Later(TimeSpan.FromDays(100));
        player.ReturnKilled();
        player.Game.Load("mainMenu");
        Assert.False(IsWinter());
    }
}
