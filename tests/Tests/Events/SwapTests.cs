using static Game.TypeResources;

/// <summary>At the swap table things go and come together, and only what the player has laid down.</summary>
public sealed class SwapTests : IDisposable
{
    Player player = new();

    public SwapTests()
    {
        player.GoTo(4);
        player.Ledger.AddResource(Recipes, -1, 7);
    }

    public void Dispose() => player.Dispose();

    static ControlTabLimitedEventExchange Table => Scenes.Find<ControlTabLimitedEventExchange>()!;
    static ControlUIChooseItem Bag => SceneMainMenu.Instance.controlsUI.chooseItems!;
    static int Made => Hub.dataAccount!.dataEventExchange.NumberTimesClaim(0);

    int Common => player.Ledger.GetItemsByRarityItem(Recipes, RarityType.COMMON).Count;
    int Elite => player.Ledger.GetItemsByRarityItem(Recipes, RarityType.ELITE).Count;

    void Pick()
    {
        player.Game.Press("Choose");
        player.Game.Run(1);
        Bag.QuickFill();
        Bag.ConfirmOnClick();
        player.Game.Run(1);
    }

    [Fact]
    public void Three_recipes_make_a_better_one_as_often_as_is_told()
    {
        player.Visit(LimitedEventType.EventExchange);
        for (var swap = 1; swap <= 2; swap++)
        {
            Pick();
            player.Game.Press("Swap");
            player.Game.Press("Yes");
            player.Game.Run(2);
            Assert.Equal((7 - 3 * swap, swap, swap), (Common, Elite, Made));
            player.Game.Keys("!");
            player.Game.Run(1);
        }
        player.ReturnKilled();
        Assert.Equal((1, 2, 2), (Common, Elite, Made));
        player.Ledger.AddResource(Recipes, -1, 5);
        player.EnterMenu();
        player.Game.Frames(5);
        player.Visit(LimitedEventType.EventExchange);
        Pick();
        Assert.NotNull(SwapTable.Offers[0].Swap());
        PickedThings.Now.SetCurrentChoose(0, 0, [.. player.Ledger.GetItemsByRarityItem(Recipes, RarityType.COMMON)]);
        Assert.Null(SwapTable.Offers[0].Swap());
        Assert.Equal((3, 3, 3), (Common, Elite, Made));
    }

    /// <summary>A schedule that is late may come to a menu that was left: the next one looks for news before the visit has begun.</summary>
    [Fact]
    public void The_table_stays_for_who_looks_too_early()
    {
        Hub.dataAccount!.dataEventExchange.timeEvent = null;
        Assert.DoesNotContain(LimitedEvents.Now.HereIn(SwapTable.Row.Window), row => row.Kind == LimitedEventType.EventExchange);
        player.EnterMenu();
        player.Game.Frames(5);
        Assert.True(SwapTable.Row.IsHere);
    }

    /// <summary>He sells one of them while the question stands there.</summary>
    [Fact]
    public void What_is_gone_by_now_pays_nothing()
    {
        player.Visit(LimitedEventType.EventExchange);
        Pick();
        player.Game.Press("Swap");
        player.Ledger.GiveItem([PickedThings.Now.CurrentChoose(0)[0]], "test", "");
        player.Game.Press("Yes");
        player.Game.Run(1);
        Assert.Equal((6, 0, 0), (Common, Elite, Made));
    }

    /// <summary>Whoever has worked on a thing is asked twice.</summary>
    [Theory]
    [InlineData(0, "Swap these for good?")]
    [InlineData(3, "Swap these for good?\nOne of them is level 3!")]
    [InlineData(10, "Swap these for good?\nOne of them is level Max!")]
    public void The_question_names_the_best_of_them(int level, string question)
    {
        player.Visit(LimitedEventType.EventExchange);
        Pick();
        PickedThings.Now.CurrentChoose(0)[1].level = level;
        player.Game.Press("Swap");
        Assert.Equal(question, PopupManager.Instance.controlNotification.txtDes.Text);
    }

    /// <summary>He has it from elsewhere.</summary>
    [Fact]
    public void Of_what_he_owns_none_is_left()
    {
        player.GoTo(43);
        player.Hub.SetSkinOwned(0, 7);
        player.Visit(LimitedEventType.EventExchange);
        Table.offers[4].OnClick();
        Assert.Equal("0 left for you", Table.left.Text);
    }

    /// <summary>He comes with the feast and takes pumpkins, but none that lay in the cellar since the last one.</summary>
    [Fact]
    public void Pumpkins_are_swapped_while_they_are_fresh()
    {
        player.Put(TypeResourcesValue.Pumpkin, 90);
        player.GoTo(43);
        Assert.Equal(0, player.Has(TypeResourcesValue.Pumpkin));
        player.Put(TypeResourcesValue.Pumpkin, 90);
        var keys = player.Count(TypeResources.KeyItem, 0);
        player.Visit(LimitedEventType.EventExchange);
        player.Game.Press("Swap");
        player.Game.Press("Yes");
        player.Game.Run(1);
        Assert.Equal((70, keys + 1), (player.Has(TypeResourcesValue.Pumpkin), player.Count(TypeResources.KeyItem, 0)));
        player.GoTo(45);
        Assert.False(LimitedEvents.Now.IsHere(LimitedEventType.EventExchange));
    }

    /// <summary>Another server may take coins of the Long Night. They are seen there, and only the Long Night takes away what is left.</summary>
    [Fact]
    public void Winter_coins_outlive_the_swap_table()
    {
        player.Dispose();
        player = new(more: new OtherEvents(static content => content.allDataEventExchange =
        [
            .. content.allDataEventExchange[..3],
            [new(new TableRow("test", 1) { ["id"] = "0", ["maxClaim"] = "1", ["price_0"] = "Resources:EventCoin:5", ["reward_0"] = "KeyItem:0:1" })],
        ]));
        player.Put(TypeResourcesValue.EventCoin, 90);
        player.GoTo(43);
        player.Visit(LimitedEventType.EventExchange);
        Assert.Equal((90, true, "90"), (player.Has(TypeResourcesValue.EventCoin), Table.lanternObj.Shown, Table.textLantern.Text));
    }
}
