using static Game.TypeResourcesValue;

/// <summary>Battles that are skipped for tickets.</summary>
public class SkipTests
{
    const int Stage = 4;

    static ControlUISkipBattle Window => Menu.controlUISkipBattle!;
    static MapLevelManager Campaign => MapLevelManager.Instance;

    /// <summary>Before a stage that he knows by heart.</summary>
    static Player AtTheSkips(int stage = Stage, int used = 0, TypeLevelMap difficulty = TypeLevelMap.Normal)
    {
        var player = new Player();
        for (var won = 0; won <= stage; won++) Campaign.DoneLevelStateGame(difficulty, 0, won, 3, 40, 35, 1200, 90);
        player.EnterMenu();
        Campaign.GetDataStage(difficulty, 0, stage)!.skipState = used;
        player.Put(Skip, 100);
        Navigator.OpenPopupAndKeepParent(TypeWindowInMainMenu.MapSelect);
        Menu.controlRequestMap!.RequestSelectMap(difficulty, 0, stage);
        Menu.controlRequestMap.SkipButtonOnClick();
        player.Game.Run(0.5);
        return player;
    }

    /// <summary>Then what is left of tickets and stamina, and the day's count. A stage may be skipped ten times, and each costs two stamina.</summary>
    [Theory]
    [InlineData(0, 100, 100, 1, "99 98 1/10")]
    [InlineData(0, 100, 100, 10, "90 80 10/10")]
    [InlineData(9, 100, 100, 1, "99 98 10/10")]
    [InlineData(10, 100, 100, 1, "100 100 10/10")]
    [InlineData(1, 100, 100, 10, "100 100 1/10")]
    [InlineData(0, 0, 100, 1, "0 100 0/10")]
    [InlineData(0, 1, 1, 1, "1 1 0/10")]
    public void A_skip_keeps_to_the_days_limit_and_takes_its_price_or_nothing(int used, int tickets, int stamina, int order, string left)
    {
        using var player = AtTheSkips(used: used);
        player.Put(Skip, tickets);
        player.Put(Stamina, stamina);
        var gold = player.Has(Gold);
        Window.SkipExecute(order);
        Assert.Equal(left, $"{player.Has(Skip)} {player.Has(Stamina)} {Window.textSkip.Text}");
        Assert.Equal((player.Has(Skip) < tickets, Window.stage.dataMap.skipState < 10), (player.Has(Gold) > gold, Window.btnSkip1.On));
    }

    [Fact]
    public void Who_buys_tickets_on_the_way_finds_the_window_again_with_them_in_it()
    {
        using var player = AtTheSkips();
        player.Put(Skip, 1);
        Window.OpenPanelShopSkip();
        player.Game.Run(0.5);
        Assert.Equal((TypeWindowInMainMenu.Shop, TypeTabShop.Skip), (Navigator.currentWindow, Menu.controlShop!.typeShopSelect));
        player.Put(Skip, 51);
        player.Game.Keys("x");
        player.Game.Run(0.5);
        Assert.Equal((TypeWindowInMainMenu.SkipBattlePVE, "51", Stage), (Navigator.currentWindow, Window.txtTickets.Text, Window.stageId));
    }

    /// <summary>As much gold as was won there, and the stage's own, which the difficulty multiplies.</summary>
    [Theory]
    [InlineData(TypeLevelMap.Normal, 1)]
    [InlineData(TypeLevelMap.Hard, 1)]
    [InlineData(TypeLevelMap.Hard, 10)]
    public void It_brings_what_a_fight_would(TypeLevelMap difficulty, int times)
    {
        using var player = AtTheSkips(difficulty: difficulty);
        Window.stage.maxSkip = times;
        var (gold, own) = (player.Has(Gold), (int)(Journey.Factors(difficulty).gold * Campaign.GetDataStageRaw(0, Stage).rwGold));
        Window.SkipExecute(times);
        Assert.Equal(gold + times * (1200 + own), player.Has(Gold));
        player.ReturnKilled();
        Assert.Equal((gold + times * (1200 + own), 100 - times, times), (player.Has(Gold), player.Has(Skip), Campaign.GetDataStage(difficulty, 0, Stage)!.skipState));
    }

    /// <summary>Ten at once draw ten times, yet what is sure comes once for ever. The first stage leaves nothing.</summary>
    [Theory]
    [InlineData(0, 0)]
    [InlineData(Stage, 1)]
    public void What_is_sure_to_drop_comes_once(int stage, int chests)
    {
        using var player = AtTheSkips(stage);
        Window.stage.maxSkip = 20;
        Window.SkipExecute(10);
        Assert.Equal((chests, chests > 0), (Found(TypeResources.ChestItem), Found(TypeResources.Materials) > 10));
        Window.SkipExecute(10);
        Assert.Equal(0, Found(TypeResources.ChestItem));

        static int Found(TypeResources kind) => Window.resourceAccessory.GetValueOrDefault(kind)?.Values.Sum() ?? 0;
    }

    /// <summary>Ten skips cost twenty points; the smallest that is enough comes first.</summary>
    [Fact]
    public void Who_lacks_a_little_is_offered_a_little()
    {
        using var player = AtTheSkips();
        player.Put(Stamina, 19);
        Window.OnClickSkip(10);
        Assert.Equal(30, PopupManager.Instance.popupBuyItem!.listItems[0].item!.Given.value);
    }

    [Fact]
    public void A_full_bag_asks_first_and_whoever_goes_on_keeps_to_the_limit()
    {
        using var player = AtTheSkips(used: 9);
        while (!player.Device.Inventory.isFullMaterial) player.Ledger.AddResource(TypeResources.Recipes, 0, 10);
        player.Game.Press("Skip");
        player.Game.Frames(2);
        Assert.Equal((TypeWindowInMainMenu.PopupFullSlot, 100), (Navigator.currentWindow, player.Has(Skip)));
        var question = Menu.controlUiFullSlot!.outbound!;
        player.Game.Press("Fight anyway");
        question.callBackPlay!();
        Assert.Equal((99, 10), (player.Has(Skip), Window.stage.dataMap.skipState));
    }

    /// <summary>Pressing on leaves; it doesn't skip again.</summary>
    [Fact]
    public void Enter_skips_once()
    {
        using var player = AtTheSkips();
        player.Game.Keys("!");
        Assert.Equal(99, player.Has(Skip));
        player.Game.Keys("!");
        Assert.Equal((99, TypeWindowInMainMenu.MapRequest), (player.Has(Skip), Navigator.currentWindow));
    }
}
