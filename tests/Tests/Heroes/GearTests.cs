using static Game.TypeResourcesValue;

/// <summary>Gear levels, and what they cost.</summary>
public class GearTests
{
    static ControlUIUpdateChar Window => SceneMainMenu.Instance.controlsUI.controlUpgradeEquipment!;

    static EquipmentStat Weapon => MainMenuController.Instance.EquipmentStatDict[EquipmentType.Weapon];

    static Player AtTheGear(int hero, int weapon, int gold, int soul)
    {
        var player = Player.InMenu(level: hero + 1);
        AskForGems(from: 5, to: 10);
        foreach (var item in MainMenuController.Instance.EquipmentStatDict.Values) item.LevelEquip.SetLevel(hero);
        Weapon.LevelEquip.SetLevel(weapon);
        Have(Gold, gold);
        Have(Soul, soul);
        Navigator.OpenPopupAndCloseParent(TypeWindowInMainMenu.Update);
        player.Game.Run(1);
        return player;

        void Have(TypeResourcesValue currency, int amount)
        {
            var has = currency == Gold ? player.Ledger.GetResourceGold : player.Ledger.GetResourceSoul;
            player.Ledger.AddResource(TypeResources.Resources, (int)currency, amount - has);
        }
    }

    /// <summary>The game's own rows want gold alone, but a table may name gems as another way.</summary>
    static void AskForGems(int from, int to)
    {
        var rows = ObjectDataManager.Instance.equipmentCollection.ListEquipmentDataLevel;
        for (var i = from; i < to; i++)
            rows[i] = new(rows[i].IconId, rows[i].Attack, rows[i].Defend, rows[i].Hp, rows[i].Critical, rows[i].PriceGold, priceSoul: 2);
    }

    /// <summary>The first level costs 110 gold, the sixth to the tenth 2 soul each, or gold. Nothing outgrows its hero.</summary>
    [Theory]
    [InlineData(5, 0, 110, 0, 1, 0, 0)]
    [InlineData(5, 0, 109, 99, 0, 109, 99)]
    [InlineData(20, 5, 999, 2, 6, 999, 0)]
    [InlineData(20, 5, 999, 1, 5, 999, 1)]
    [InlineData(0, 0, 999, 99, 0, 999, 99)]
    [InlineData(5, 5, 999, 99, 5, 999, 99)]
    [InlineData(2, 5, 999, 99, 5, 999, 99)]
    [InlineData(499, 499, 999, 99, 499, 999, 99)]
    public void A_level_is_paid_or_not_had(int hero, int weapon, int gold, int soul, int level, int goldLeft, int soulLeft)
    {
        using var player = AtTheGear(hero, weapon, gold, soul);
        var row = Window.rows[0];
        player.Game.Tap((row.btnUpdateGem.Object.On ? row.btnUpdateGem : row.btnUpdateGold).Get<Widget>()!);
        Assert.Equal((level, goldLeft, soulLeft), (player.Hero.itemWeapon.level, player.Ledger.GetResourceGold, player.Ledger.GetResourceSoul));
        Assert.Equal(level, player.Hub.GetDataCreatePlayerInfo().LvWeapon);
    }

    /// <summary>A sword of 49.61 gets 2.48 more, and shows 52 then.</summary>
    [Fact]
    public void A_piece_gains_what_its_row_says()
    {
        using var player = AtTheGear(20, 2, gold: 999, soul: 0);
        var row = Window.rows[0];
        var promised = int.Parse(row.txtValue.Text) + int.Parse(row.txtValueNext.Text);
        player.Game.Tap(row.btnUpdateGold.Get<Widget>()!);
        Assert.Equal((3, promised), (Weapon.LevelEquip.Lv, int.Parse(row.txtValue.Text)));
    }

    /// <summary>The line below says why a piece can't grow, and only if one can't.</summary>
    [Theory]
    [InlineData(0, 999, "A piece can grow once your hero's level is higher than its own.")]
    [InlineData(9, 100, "You lack :coin:\u00a010.")]
    [InlineData(9, 110, "The arrows raise a piece by several levels at once.")]
    [InlineData(499, 0, "You lack :coin:\u00a0160M.", 499, 498)]
    [InlineData(499, 0, "There is no better gear than this.", 499, 499)]
    public void Grey_gear_has_a_reason(int hero, int gold, string told, int others = 0, int weapon = 0)
    {
        using var player = AtTheGear(hero, 0, gold, soul: 99);
        Navigator.CloseToNonePopup();
        Window.SetLevel(others);
        Weapon.LevelEquip.SetLevel(weapon);
        Navigator.OpenPopupAndCloseParent(TypeWindowInMainMenu.Update);
        Assert.Equal(told, Window.hint.Text);
    }

    /// <summary>The first seven levels cost 1190 gold, the 22 that the hero allows 8450. Gems that could buy some of them stay. The slider begins at the present level, and doesn't go below it.</summary>
    [Theory]
    [InlineData(7, 0, 1200, 5, 7, 10, 5)]
    [InlineData(7, 0, 1189, 99, 0, 1189, 99)]
    [InlineData(9, 2, 1200, 5, 7, 10, 5)]
    [InlineData(2, 9, 3000, 11, 0, 3000, 11)]
    [InlineData(40, 0, 8450, 10, 22, 0, 10)]
    public void Many_levels_are_paid_or_not_had(int forward, int back, int gold, int soul, int level, int goldLeft, int soulLeft)
    {
        using var player = AtTheGear(22, 0, gold, soul);
        player.Game.Keys("> !");
        player.Game.Keys(string.Join(' ', [.. Enumerable.Repeat(">", forward), .. Enumerable.Repeat("<", back), "!"]));
        Assert.Equal((level, goldLeft, soulLeft), (player.Hero.itemWeapon.level, player.Ledger.GetResourceGold, player.Ledger.GetResourceSoul));
        Assert.Equal(level > 0, !Window.fastUpgrade.On);
    }

    /// <summary>The last levels cost billions each dozen, more than a price can be.</summary>
    [Fact]
    public void Many_levels_cost_as_much_as_one_by_one()
    {
        using var player = AtTheGear(499, 256, int.MaxValue, soul: 0);
        Window.OnClickFastUpgrade(Window.rows[0]);
        Window.fastUpgradeSlider.Value = 1;
        Window.OnClickConfirmFastUpgrade();
        var (level, paid) = (Weapon.LevelEquip.Lv, int.MaxValue - player.Ledger.GetResourceGold);
        Assert.True(level > 256);
        Assert.Equal(Enumerable.Range(256, level - 256).Sum(static row => (long)ObjectDataManager.Instance.equipmentCollection.GetDataLevel(row).PriceGold), paid);
    }

    /// <summary>More sword, until it has the hero's level; then the next piece. What costs gems isn't bought by pressing on.</summary>
    [Theory]
    [InlineData(20, 23, "20 3 0 0")]
    [InlineData(2, 8, "2 2 2 2")]
    public void Enter_goes_on_raising_what_costs_gold(int hero, int presses, string levels)
    {
        using var player = AtTheGear(hero, 0, 99999, 99);
        foreach (var item in MainMenuController.Instance.EquipmentStatDict.Values) item.LevelEquip.SetLevel(0);
        player.Game.KeepPressingEnter(presses);
        Assert.Equal(levels, string.Join(' ', Window.rows.Select(row => row.Item.LevelEquip.Lv)));
        Assert.Equal(99, player.Ledger.GetResourceSoul);
    }

    [Fact]
    public void Who_presses_fast_raises_no_other_piece()
    {
        using var player = AtTheGear(2, 0, 99999, 99);
        Window.SetLevel(0);
        player.Game.Keys("! ! ! ! !");
        Assert.Equal((2, 0), (Weapon.LevelEquip.Lv, Window.rows[1].Item.LevelEquip.Lv));
    }

    /// <summary>With his hero's new level each piece can grow by one, and each takes one press. After two levels at once he has to keep on pressing.</summary>
    [Theory]
    [InlineData(1, 4, 0.6)]
    [InlineData(1, 4, 0.3)]
    [InlineData(2, 17, 0.3)]
    public void Enter_raises_piece_after_piece(int hero, int presses, double pace)
    {
        using var player = AtTheGear(hero, 0, 99999, 99);
        Window.SetLevel(0);
        for (; presses > 0; presses--)
        {
            Controls.Tap(Controls.Confirm);
            player.Game.Run(pace);
        }
        Assert.All(Window.rows, row => Assert.Equal(hero, row.Item.LevelEquip.Lv));
    }

    [Fact]
    public void Gear_follows_its_hero()
    {
        using var player = AtTheGear(5, 5, 999, 0);
        Assert.False(Window.rows[0].btnUpdateGold.On);
        player.Hub.HeroLv.SetLevel(6);
        Assert.True(Window.rows[0].btnUpdateGold.On);
        player.Return();
        Assert.Equal(5, player.Hub.dataCreatePlayer!.listPlayerCreated[0].LvWeapon);
    }

    /// <summary>With his level the slider reaches farther.</summary>
    [Fact]
    public void What_is_bought_is_what_was_told()
    {
        using var player = AtTheGear(5, 0, 99999, 99);
        Window.OnClickFastUpgrade(Window.rows[0]);
        Window.OnClickFwdFastUpdate();
        player.Hub.HeroLv.SetLevel(40);
        var told = Window.fastUpgradeLvLabel.Text;
        Window.OnClickConfirmFastUpgrade();
        Assert.Equal(told, NumberText.Level(Weapon.LevelEquip.Lv));
    }

    /// <summary>New looks come at the shown levels 5, 15, 50 and 150.</summary>
    [Theory]
    [InlineData(4, 3, "weapon_2 ")]
    [InlineData(13, 14, "weapon_2 armour_3")]
    [InlineData(149, 49, "weapon_5 armour_4")]
    public void Heroes_wear_their_gear_in_the_menu_and_in_battle(int weapon, int armour, string worn)
    {
        using var player = AtTheGear(150, weapon, 0, 0);
        MainMenuController.Instance.EquipmentStatDict[EquipmentType.Armor].LevelEquip.SetLevel(armour);
        Assert.Equal(worn, MainMenuController.Instance.MyController!.Get<Figure>()!.Skin);
        MapLevelManager.Instance.StartMapLevel(TypeLevelMap.Normal, 0, 0, []);
        using var battle = new StageFight(player);
        Assert.Equal(worn, battle.Hero.Get<Figure>()!.Skin);
    }

    /// <summary>The hero cheers, and the page says so, until the next press. Several levels at once may hold one.</summary>
    [Theory]
    [InlineData(3, 0, true)]
    [InlineData(4, 0, false)]
    [InlineData(5, 6, true)]
    public void Each_fifth_level_is_a_new_piece(int weapon, int more, bool isNew)
    {
        using var player = AtTheGear(20, weapon, 99999, 0);
        if (more == 0) Window.rows[0].ClickButtonGold();
        else
        {
            Window.OnClickFastUpgrade(Window.rows[0]);
            for (var i = 0; i < more; i++) Window.OnClickFwdFastUpdate();
            Window.OnClickConfirmFastUpgrade();
        }
        Assert.Equal(isNew, Window.hint.Text == Localize.Text("gear_new_piece"));
        Assert.Equal(isNew, MainMenuController.Instance.MyController!.Get<Figure>()!.Current(1).Clip != "");
    }

    /// <summary>Its dot says whether a press brings something now.</summary>
    [Theory]
    [InlineData(5, 4, 999, true)]
    [InlineData(5, 4, 189, false)]
    [InlineData(5, 5, 999, false)]
    public void The_door_says_when_there_is_something_to_buy(int hero, int weapon, int gold, bool told)
    {
        using var player = AtTheGear(hero, weapon, gold, 0);
        Assert.Equal(told, SceneMainMenu.Instance.controlsUI.controlUIBottom.notiUpdate!.On);
    }
}
