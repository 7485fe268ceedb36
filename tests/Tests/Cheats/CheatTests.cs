/// <summary>What testers may, and players not.</summary>
public class CheatTests
{
    static CheatController Cheats => Scenes.Find<CheatController>()!;

    [Fact]
    public void A_player_sees_nothing_of_it()
    {
        using var player = Player.InMenu();
        Assert.False(Cheats.levelUpButton!.On);
        player.Jewels(static () => { });
        Assert.False(Navigator.GetPanelControl<ControlUIAccessories>(TypeWindowInMainMenu.Accessories)!.tabCheat!.Object.On);
        Cheats.LevelUp();
        Assert.Equal(0, player.Hub.HeroLv.Lv);
        Assert.Contains("SetCheat", player.Game.Order("SetGold 500"));
    }

    /// <summary>The second time takes it back, and a restart does, too.</summary>
    [Fact]
    public void Test_mode_is_never_saved()
    {
        using var player = Player.InMenu();
        Commands.Run("SetCheat");
        player.Game.Press("Level up");
        Assert.Equal((1, true), (player.Hub.HeroLv.Lv, player.Hub.debug!.On));
        player.Return();
        Assert.False(player.Hub.isTest);
        player.Hub.SelectPlayerStartGame(0);
        player.EnterMenu();
        Commands.Run("SetCheat");
        Commands.Run("SetCheat");
        Assert.Equal((false, false), (Cheats.levelUpButton!.On, player.Hub.debug!.On));
    }

    [Theory]
    [InlineData(0, 0)]
    [InlineData(0.5f, 2)]
    [InlineData(1, 4)]
    public void The_slider_goes_from_the_first_thing_to_the_last(float value, int place)
    {
        using var player = Player.InMenu(level: 50);
        Commands.Run("SetCheat");
        player.Jewels(static () => Scenes.Find<ControlUIAccessories>()!.tabCheat!.OnSelectTab());
        var row = Scenes.FindAll<ItemCheatAccessory>().Find(row => row.type == TypeResources.KeyItem)!;
        var keys = ObjectDataManager.Instance.accessoriesData.listKeyItemData;
        row.slider.Value = value;
        var before = player.Count(TypeResources.KeyItem, row.id);
        row.AddResource();
        Assert.Equal(keys[(keys.Count - 1) * place / 4].id, row.id);
        Assert.Equal(before + row.number, player.Count(TypeResources.KeyItem, row.id));
    }

    [Fact]
    public void All_of_a_kind_come_at_once()
    {
        using var player = Player.InMenu(level: 50);
        Commands.Run("SetCheat");
        player.Jewels(static () => Scenes.Find<ControlUIAccessories>()!.tabCheat!.OnSelectTab());
        player.Game.Press("All materials");
        Assert.All(ObjectDataManager.Instance.accessoriesData.listMaterialData, kind => Assert.Equal(99, player.Count(TypeResources.Materials, kind.id)));
    }

    [Fact]
    public void A_jewel_rises_to_its_last_level()
    {
        using var player = Player.InMenu(level: 50);
        Commands.Run("SetCheat");
        player.Ledger.AddResource(TypeResources.Accessory, 0, 1);
        var popup = Menu.popupInventoryController!;
        popup.Open(player.Ledger.GetItems(TypeResources.Accessory)[0]);
        player.Game.Press("+1");
        Assert.Equal("+1", popup.txtTier.Text);
        for (var more = 0; more < 20; more++) popup.OnClickChestLevelAccessory();
        Assert.Equal(("+10", AccessoriesHelper.GetAccessoryData(0).GetStat(10)), (popup.txtTier.Text, popup.txtStat.Text));
    }

    /// <summary>Whoever begins a battle as a player ends it as one.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_battle_has_its_panel_from_the_start_or_never(bool isTest)
    {
        using var game = Headless.Start(1, PracticeGround.Sources);
        SceneLoadData.BringUpServices();
        Hub.isTest = isTest;
        game.Load(PracticeGround.Name);
        game.Run(1);
        Hub.isTest = true;
        game.Run(0.1);
        Assert.Equal(isTest, Scenes.Find<CheatGamePlay>() != null);
        if (!isTest) return;
        var (battle, health) = (ManagerModeBase.Instance, ManagerModeBase.Instance.mController!.stat.health);
        var (time, full) = (battle.TotalTimePlay, health.GetFinal());
        game.Press("+10 s");
        game.Press("-10 % health");
        Assert.InRange(battle.TotalTimePlay, time + 10, time + 13);
        Assert.Equal(full * 0.9f, health.Hp, full * 0.01f);
    }

    /// <summary>A player can't press them, nor does he reach them by keys.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_best_tell_a_tester_who_they_are(bool isTest)
    {
        using var player = Player.InMenu(level: 12);
        player.Hub.isTest = isTest;
        Menu.controlRequestMap!.RequestSelectMap(TypeLevelMap.Normal, 0, 0);
        player.Game.Run(1);
        var row = Menu.controlRequestMap.rankingPVE.viewTopPVE[0];
        row.Show(new() { Name = "[b]Ada", UserId = "ada-1" });
        var log = player.Game.Listen();
        player.Game.Tap(row.Get<Widget>()!);
        player.Game.Frames(1);
        Assert.Equal(isTest, log.Contains("Info: [b]Ada: ada-1"));
    }

    [Theory]
    [InlineData(false, 0)]
    [InlineData(true, 3)]
    public void The_stage_that_is_shown_is_won_for_testers(bool isTest, int stars)
    {
        using var player = Player.InMenu(level: 12);
        player.Hub.isTest = isTest;
        Commands.Run("CheatPassStage");
        Menu.controlRequestMap!.RequestSelectMap(TypeLevelMap.Normal, 0, 2);
        player.Game.Run(1);
        Commands.Run("CheatPassStage");
        Assert.Equal(stars, MapLevelManager.Instance.GetMapStar(0, 2, TypeLevelMap.Normal));
    }

    [Theory]
    [InlineData(false, 0)]
    [InlineData(true, 100)]
    public void Royal_coins_are_for_testers(bool isTest, int coins)
    {
        using var player = Player.InMenu(level: 12);
        player.Hub.isTest = isTest;
        ControlUILuckyPrizeWheel.Open(TypeLuckyPrize.Royal);
        player.Game.Run(1);
        var wheel = Menu.controlLuckyPrizeWheel!;
        Assert.Equal(isTest, wheel.addCoin.On);
        wheel.OnClickBuyCoin();
        Assert.Equal(coins, player.Has(TypeResourcesValue.CoinVip));
    }

    /// <summary>They end by themselves, and leave what a member has for good.</summary>
    [Theory]
    [InlineData("SetRatioExp")]
    [InlineData("SetRatioGold")]
    public void More_for_some_days_ends_by_itself(string command)
    {
        using var player = Player.InMenu();
        Assert.Contains("SetCheat", player.Game.Order(command + " 7 2"));
        player.Hub.isTest = true;
        var usual = Ratio();
        Commands.Run(command + " 9 30");
        Commands.Run(command + " 7 2");
        Assert.Equal(7, Ratio());
        player.Game.Later(TimeSpan.FromDays(3));
        Assert.Equal(usual, Ratio());

        int Ratio() => command == "SetRatioExp" ? player.Device.RatioExp : player.Device.RatioGold;
    }

    [Fact]
    public void The_list_of_what_is_saved_tells_no_text()
    {
        using var player = Player.InMenu();
        player.Hub.isTest = true;
        Preferences.Set("secret", "opensesame");
        Preferences.Set("number", 42);
        Preferences.Set("share", 0.5f);
        var told = player.Game.Order("AddAllKeys");
        Assert.DoesNotContain("opensesame", told);
        Assert.All((string[])["secret: 10 letters", "number: 42", "share: 0.5"], line => Assert.Contains(line, told.Split('\n')));
    }

    /// <summary>Whatever chance takes, worn jewels stay.</summary>
    [Fact]
    public void Things_come_and_go_by_chance()
    {
        using var player = Player.InMenu(level: 12);
        player.Hub.isTest = true;
        for (var i = 0; i < 3; i++) Assert.Contains("\"idItem\"", player.Game.Order("AddTest"));
        var worn = player.Ledger.GetItems(TypeResources.Accessory)[0];
        WornJewels.EquipItem(worn);
        for (var i = 0; i < 60; i++)
        {
            Commands.Run("SubTest");
            Commands.Run("yes");
        }
        Assert.Equal([worn.idOnInventory], player.Ledger.GetItems(TypeResources.Accessory).Select(static jewel => jewel.idOnInventory));
        Assert.Contains("Accessory", player.Game.Order("GetTest"));
    }
}
