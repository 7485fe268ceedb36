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
}
