/// <summary>What heroes wear over their gear, and how they begin again.</summary>
public class CostumeTests
{
    /// <summary>
    /// Levels and gear are counted from 0 here, while InMenu takes the shown level, hence the 1
    /// added: the defaults are shown as 21 and 11. Soul is brought to the exact amount by adding
    /// the difference, so a test can compare what is left.
    /// </summary>
    static Player At(TypeWindowInMainMenu window, int soul, int level = 20, int gear = 10)
    {
        var player = Player.InMenu(level + 1, heroes: 2);
        foreach (var item in MainMenuController.Instance.EquipmentStatDict.Values) item.LevelEquip.SetLevel(gear);
        player.Ledger.AddResource(TypeResources.Resources, (int)TypeResourcesValue.Soul, soul - player.Ledger.GetResourceSoul);
        player.Game.Run(0.5);
        Navigator.OpenPopupAndCloseParent(window);
        return player;
    }

    [Fact]
    public void A_costume_is_bought_worn_and_taken_off()
    {
        using var player = At(TypeWindowInMainMenu.Costume, soul: 700);
        Assert.All(Menu.controlUICostum!.store.skins, static skin => Assert.True(skin.IsForSale));
        player.Game.Press("Lamplighter");
        // The label is the price. From 700 gems it leaves the 100 expected below.
        player.Game.Press("600");
        player.Game.Press("Yes");
        player.Game.Press("OK");
        player.Game.Press("Wear");
        // The costume is noted twice, in the hero's own data and in the device's list of heroes,
        // and the two have to agree. The figure in the menu must wear it as well.
        Assert.Equal((100, 1, true), (player.Ledger.GetResourceSoul, player.Hero.activeSkinId, player.Hub.GetDataCreatePlayerInfo().isActiveSkin));
        Assert.Equal(1, MainMenuController.Instance.MyController!.SkinController!.SkinId);
        player.Game.Press("Store");
        Assert.Empty(Menu.controlUICostum!.store.skins);
        player.Game.Press("Wardrobe");
        player.Game.Press("Take off");
        // -1 stands for no costume. Taking it off doesn't give it up: it is still owned at the
        // end.
        Assert.Equal((-1, false), (player.Hero.activeSkinId, player.Hub.GetDataCreatePlayerInfo().isActiveSkin));
        player.Return();
        Assert.True(player.Hub.IsOwnedSkin(0, 1));
    }

    [Fact]
    public void The_shop_leads_to_the_wardrobe_where_a_costume_hangs()
    {
        // Exactly the price, so the purchase must go through with nothing to spare.
        using var player = At(TypeWindowInMainMenu.Shop, soul: 600);
        player.Game.Press("Costumes");
        player.Game.Press("600");
        player.Game.Press("Yes");
        player.Game.Press("OK");
        player.Game.Press("Wardrobe");
        player.Game.Press("Wear");
        Assert.Equal(1, player.Hero.activeSkinId);
    }

    [Fact]
    public void The_keys_stay_with_the_page_that_they_have_turned_to()
    {
        using var player = At(TypeWindowInMainMenu.Costume, soul: 0);
        player.Game.Keys("Next Next !");
        player.Game.Run(0.5);
        Assert.True(Menu.controlUICostum!.collection.Shown);
    }

    [Fact]
    public void Who_lacks_gems_keeps_them()
    {
        // One gem short of 600: the price leads to another popup, and neither gems nor ownership
        // change.
        using var player = At(TypeWindowInMainMenu.Costume, soul: 599);
        player.Game.Press("Lamplighter");
        player.Game.Press("600");
        Assert.Equal((PopupType.BuyItem, 599, false), (PopupManager.Instance.currentPopup, player.Ledger.GetResourceSoul, player.Hub.IsOwnedSkin(0, 1)));
    }

    /// <summary>Gear of level 11 has reached the second look. Both at -1: the hero goes on looking like his gear.</summary>
    [Theory]
    [InlineData(0, 1, 0, 1)]
    [InlineData(1, 0, 1, 0)]
    [InlineData(0, 0, 0, 0)]
    [InlineData(1, 1, -1, -1)]
    public void Looks_are_chosen_apart_from_the_gear(int weapon, int armour, int weaponId, int armorId)
    {
        using var player = At(TypeWindowInMainMenu.Costume, soul: 0);
        // The hero starts out in a costume, so the -1 expected for it shows that choosing a look
        // takes it off.
        player.Hub.SetSkinOwned(0, 1);
        MainMenuController.Instance.EquipSkin(1);
        var window = Menu.controlUICostum!;
        window.weapons.WhenClick(weapon);
        window.armours.WhenClick(armour);
        // At gear 10, shown as 11, look 1 is what the gear gives by itself. Choosing it for both
        // stores -1 twice, while a choice that differs in either piece stores both indexes.
        Assert.Equal((weaponId, armorId, -1), (player.Hero.weaponId, player.Hero.armorId, player.Hero.activeSkinId));
        Assert.Equal([true, true, false, false, false], window.weapons.listIcon.Select(icon => icon.button.On));
        // The mark follows the look that is worn, even when -1 is stored for it.
        Assert.Equal(weapon, window.weapons.listIcon.FindIndex(icon => icon.effectOnClick.On));
    }

    [Theory]
    [InlineData(499, 499, 600, true)]
    [InlineData(499, 499, 499, false)]
    [InlineData(499, 498, 600, false)]
    [InlineData(498, 498, 600, false)]
    public void A_hero_at_his_limits_begins_again(int level, int gear, int soul, bool reborn)
    {
        using var player = At(TypeWindowInMainMenu.Rebirth, soul, level, gear);
        Scenes.Find<ControlUIRebirth>()!.RebirthOnClick();
        // The question comes up only with level and gear both at 499 and at least 500 gems. In the
        // other rows there is no yes to press, and everything must stay as it was.
        if (reborn) player.Game.Press("Yes");
        player.Return();
        var hero = player.Hub.GetDataPlayer(0)!;
        // The ring speaks for the gear, which was set to one level. Of 600 gems a rebirth leaves
        // 100.
        Assert.Equal(reborn ? (1, 0, 0, soul - 500) : (0, level, gear, soul), (hero.rebirthLevel, hero.Level, hero.itemRing.level, player.Ledger.GetResourceSoul));
    }

    /// <summary>
    /// "~" parts the entries, and the first number before a colon is the hero: "2:1:3" gives him
    /// costumes 1 and 3. A lone number is a costume without a hero, who is then -1. Blank entries
    /// are skipped.
    /// </summary>
    [Theory]
    [InlineData("2:1:3~5", "2:1 2:3 -1:5")]
    [InlineData(" 0:4 ~ ~7", "0:4 -1:7")]
    [InlineData("", "")]
    public void Costumes_are_written_behind_their_hero(string text, string skins) =>
        Assert.Equal(skins, string.Join(' ', UtilityGame.GetSkinIds(text).Select(static skin => $"{skin.heroId}:{skin.skinId}")));

    /// <summary>Those that there are, once each.</summary>
    [Fact]
    public void Testers_give_costumes()
    {
        using var player = Player.InMenu();
        Commands.Run("GiveSkins 2:1");
        Assert.False(player.Hub.IsOwnedSkin(2, 1));
        player.Hub.isTest = true;
        // Costume 1 is named twice and kept once, 99 is dropped, and the lone 5 goes to hero 0.
        // The result is sorted, so the order in the record doesn't matter.
        Commands.Run("GiveSkins 2:1:1:99~5");
        Assert.Equal(["0:5", "2:1"], player.Device.dataSkinHeroes.dataSkinHero
            .SelectMany(static hero => hero.ownedSkinsId.Select(skin => $"{hero.heroId}:{skin}")).Order());
    }
}
