/*
 * Posts rewards, purchases and choices to the menu and reads what its windows then show. Most
 * tests build a message with Post, send it through Menu.PostEvent, let the game run for half a
 * second and look at the icons of Menu.rewardItems. A single item is read from its alone part,
 * several from its items, and bought goods also from bought. Shown tells which reward is open, and
 * it is the usual proof that a key did or didn't close the window. The last tests turn to the
 * pickers and to the table of lands.
 */
using static Game.TypeResources;
using static InMenu;

/// <summary>Windows that show rewards, and those that let the player choose.</summary>
public class RewardWindowTests
{
    static ItemDataPost Post(string title, params Item[] items) => new(new() { allItem = [.. items] }, title, "");

    /// <summary>
    /// A closed window gives an empty text, whatever title it showed last, so one comparison covers
    /// both whether it is open and what it shows.
    /// </summary>
    static string Shown => Menu.rewardItems!.IsOpened ? Menu.rewardItems.title.Text : "";

    /// <summary>Each close action runs once: with its own window, or when another takes its place.</summary>
    [Fact]
    public void Of_several_rewards_the_last_one_waits()
    {
        using var player = With();
        var seen = new List<string>();
        // No time passes between the three calls. The first opens, the second waits behind it, and
        // the third takes the place of the second, whose close action runs at that moment. That is
        // why "second" has been seen while "first" is still on show.
        foreach (var title in (string[])["first", "second", "third"]) Menu.rewardItems!.Open(Post(title, new Item(Resources, Gold, 5)), () => seen.Add(title));
        Assert.Equal(("first", "second"), (Shown, string.Join(' ', seen)));
        player.Game.Keys("!");
        player.Game.Run(0.5);
        // Enter closed the first, which adds its own action, and the one that waited has moved up.
        // Nothing was waiting behind it, so the next Enter leaves the window closed.
        Assert.Equal(("third", "second first"), (Shown, string.Join(' ', seen)));
        player.Game.Keys("!");
        Assert.Equal(("", "second first third"), (Shown, string.Join(' ', seen)));
    }

    [Fact]
    public void Nobody_leaves_before_the_last_reward_has_appeared()
    {
        using var player = With();
        Menu.PostEvent(EventID.ReceiveItemData, Post("gift", new(Accessory, 7, 1), new(Resources, Gold, 5), new(Materials, 2, 1)));
        Menu.rewardItems!.ShowEffect();
        // Both keys come before any time has passed, and neither may close the window. After 1.5
        // seconds the same Enter does.
        player.Game.Keys("! x");
        Assert.Equal("gift", Shown);
        // Gold was posted second but is shown first; the jewel and the material keep their order
        // behind it.
        Assert.Equal([Resources, Accessory, Materials], Menu.rewardItems.items.Icons.Select(icon => icon.ItemData!.type));
        player.Game.Run(1.5);
        player.Game.Keys("!");
        Assert.Equal("", Shown);
    }

    /// <summary>Also where something waits until the player has seen them.</summary>
    [Fact]
    public void Power_ups_are_among_the_rewards()
    {
        using var player = With();
        // A single number, pu = 2, becomes four pictures in this fixed order.
        Gift.Tell(new() { pu = 2 }, "accumulate_spend", static () => { });
        Assert.Equal(["power_up_tangdame", "power_up_tanggiap", "power_up_tocdodanh", "power_up_tangmau"],
            Menu.rewardItems!.items.Icons.Select(icon => icon.sprItem.Sprite));
    }

    /// <summary>One of any kind goes by its rarity, below 0.</summary>
    [Theory]
    [InlineData(-3, 1, "Unique recipe", "rarityAccessory3", "")]
    [InlineData(-1, 2, "Common recipe", "rarityAccessory1", "x2")]
    [InlineData(7, 1, "Leftover Soup Recipe", "treasure_7", "")]
    public void A_recipe_says_what_it_is(int id, int count, string name, string makes, string number)
    {
        using var player = With();
        // Listening starts before the message is posted, so that whatever is logged by showing the
        // icon or by tapping it makes the last check fail.
        var log = player.Game.Listen();
        Menu.PostEvent(EventID.ReceiveItemData, Post("gift", new Item(Recipes, id, count)));
        player.Game.Run(0.5);
        var icon = Menu.rewardItems!.alone.icon;
        // A count of 1 shows no number, a count of 2 shows "x2". The negative ids are named by
        // rarity, and 7 by the jewel that it makes.
        Assert.Equal((name, makes, number), (icon.txtName.Text, icon.spriteAccessory!.Sprite, icon.txtValue.Text));
        player.Game.Tap(icon.face.Get<Widget>()!);
        Assert.Equal(name, Menu.popupInfoItem!.info.nameLabel.Text);
        Assert.Empty(log);
    }

    /// <summary>Other tables may bring them, and no bag knows them.</summary>
    [Theory]
    [InlineData(PowerUp, 2, "power_up_tocdodanh", "Power-up", "x3")]
    [InlineData(TypeResources.Level, 0, "bonusexp", "Level", "x3")]
    [InlineData(TypeResources.EventCoin, 0, "icon_socks", "Festival Coins", "x3")]
    public void What_lies_in_no_bag_has_a_picture_and_a_name(TypeResources kind, int id, string picture, string name, string number)
    {
        using var player = With();
        Menu.PostEvent(EventID.ReceiveItemData, Post("gift", new Item(kind, id, 3)));
        player.Game.Run(0.5);
        var icon = Menu.rewardItems!.alone.icon;
        Assert.Equal((picture, name, number), (icon.sprItem.Sprite, icon.txtName.Text, icon.txtValue.Text));
        // The name comes from two places, the icon and the general lookup by type and id, and they
        // have to agree.
        Assert.Equal(name, UtilityGame.GetLocalizeFromType(kind, id));
    }

    /// <summary>The coins of winter said that they turn a wheel.</summary>
    [Fact]
    public void Each_currency_says_what_it_alone_is_good_for()
    {
        using var player = With();
        // Groups the counted currencies by their saying. Two that share a text would land in one
        // group of two, and Assert.Single would fail on it.
        var said = Enum.GetValues<TypeResourcesValue>().Where(static currency => ResourcesUtil.IsCounted(Resources, (int)currency))
            .ToLookup(static currency => ItemInfo.SayingOf(new(currency, 1)));
        Assert.All(said, static same => Assert.Single(same));
    }

    [Theory]
    [InlineData(TypeResources.Hero, 1, 1, TypeWindowInMainMenu.CharacterInfomation, "Berta")]
    [InlineData(TypeResources.Skin, 0, 1, TypeWindowInMainMenu.SkinEquip, "Lamplighter")]
    [InlineData(TypeResources.Skin, -1, 1, TypeWindowInMainMenu.SkinEquip, "Lamplighter")]
    [InlineData(PetSupport, 1, 1, TypeWindowInMainMenu.PetSupportDetail, "Wick")]
    public void Who_comes_as_a_reward_is_known_by_name_and_can_be_looked_at(TypeResources kind, int id, int value, TypeWindowInMainMenu window, string name)
    {
        using var player = With();
        Menu.PostEvent(EventID.ReceiveItemData, Post("gift", new Item(kind, id, value)));
        player.Game.Run(0.5);
        var icon = Menu.rewardItems!.alone.icon;
        // For a costume the ids 0 and -1 both lead to the same name and the same window.
        Assert.Equal(name, icon.txtName.Text);
        Assert.NotEqual("", Menu.rewardItems.alone.saying.Text);
        player.Game.Tap(icon.face.Get<Widget>()!);
        Assert.Equal(window, Navigator.currentWindow);
        // Closing the detail window must lead back to the reward, which stayed open behind it.
        player.Game.Keys("x");
        Assert.Equal("gift", Shown);
    }

    /// <summary>Heroes step into the sun, else a chest stands there. All that was bought lies below.</summary>
    [Fact]
    public void Who_was_bought_comes()
    {
        using var player = With();
        Assert.Equal("1 3, 3 things", Buy(new(TypeResources.Hero, 1, 1), new(Resources, (int)TypeResourcesValue.Soul, 100), new(TypeResources.Hero, 3, 1)));
        Assert.Equal(", 2 things", Buy(new(Resources, (int)TypeResourcesValue.Soul, 100), new(Resources, Gold, 100)));

        // Sends one purchase and sums up what is seen: the ids of the heroes in the sun, a comma,
        // and the number of icons below. Heroes 1 and 3 with gems give "1 3, 3 things"; without a
        // hero the first half is empty, which gives ", 2 things". It closes the window before it
        // returns, or the second purchase would wait behind the first.
        string Buy(params Item[] goods)
        {
            Menu.PostEvent(EventID.ReceiveItemData, Post("gift", goods) with { isBought = true });
            player.Game.Run(0.5);
            var (sun, shelf) = (Menu.rewardItems!.bought.sun!, Menu.rewardItems.items);
            var seen = sun.guests.Where(static hero => hero.Object.Shown).Select(static hero => hero.heroId).ToList();
            // The picture stands there exactly when no hero does, so both at once is as wrong as
            // neither.
            Assert.Equal(seen.Count == 0, sun.picture.Shown);
            var told = $"{string.Join(' ', seen)}, {shelf.Icons.Count(static icon => icon.Object.Shown)} things";
            player.Game.Keys("!");
            player.Game.Run(0.5);
            Assert.Equal("", Shown);
            return told;
        }
    }

    /// <summary>The next message is a plain one again.</summary>
    [Fact]
    public void A_notice_celebrates_what_was_bought()
    {
        using var player = With();
        var popups = PopupManager.Instance;
        Menu.PostEvent(EventID.BuyMoneySuccess, new Item(Resources, (int)TypeResourcesValue.Soul, 120));
        player.Game.Run(0.5);
        Assert.Equal(("120 Gems", true), (popups.controlNotification.txtLabel.Text, popups.controlNotification.bought.Object.Shown));
        player.Game.Press("OK");
        popups.OpenNotification("Hello.");
        player.Game.Run(0.5);
        // The same notice object is used again, so its title and its bought part must both have
        // been set back.
        Assert.Equal(("Notice", false), (popups.controlNotification.txtLabel.Text, popups.controlNotification.bought.Object.Shown));
        player.Game.Press("OK");
        Assert.False(popups.IsNotificationOpening());
    }

    /// <summary>The second mark takes the tick from the first. A costume that he has is no choice.</summary>
    [Fact]
    public void One_of_a_box_is_taken()
    {
        using var player = With();
        // Owned before the box is opened, because the marks are read right after opening.
        player.Hub.SetSkinOwned(0, 1);
        var (choice, taken) = (Navigator.GetPanelControl<ChooseItemRandomBox>(TypeWindowInMainMenu.ShowChooseRandomBox)!, new List<Item>());
        choice.Open(new() { dataRandomBox = new() { allItem = [new(Accessory, 7, 1), new(TypeResources.Skin, 0, 1), new(Materials, 2, 9)], pu = 2 } }, 0, taken.Add);
        player.Game.Run(0.5);
        // Index 1 is the costume that he owns. The four marks behind the three items are off as
        // well, although pu is 2.
        Assert.Equal([true, false, true, false, false, false, false], choice.listChoose.Select(mark => mark.Object.On));
        // Nothing is ticked yet, so there is nothing to take.
        Assert.False(choice.btnClaim.On);
        player.Game.Tap(choice.listChoose[0].Get<Widget>()!);
        player.Game.Tap(choice.listChoose[2].Get<Widget>()!);
        Assert.Equal([false, true], ((int[])[0, 2]).Select(mark => choice.listChoose[mark].isTick));
        player.Game.Press("Take it");
        Assert.Equal([(Materials, 2, 9)], taken.Select(item => (item.type, item.id, item.value)));
    }

    /// <summary>What is worn can't be ticked; what is put on since then stays, too.</summary>
    [Fact]
    public void Things_are_picked_for_others()
    {
        using var player = With(new(Accessory, 7, 1), new(Accessory, 4, 1), new(Accessory, 0, 1), new(Accessory, 3, 1));
        var jewels = player.Ledger.GetItems(Accessory);
        WornJewels.EquipItem(jewels[0]);
        List<ItemAccessories> given = [];
        // AddRange is bound to this list, so whatever is handed over ends up in it.
        Menu.PostEvent(EventID.ChooseItem, new DataChooseItem { numberChoose = 2, items = jewels, actionChoose = given.AddRange });
        player.Game.Press("Fill up");
        var picker = Menu.chooseItems!;
        Assert.Equal("2/2", picker.numberSelected.Text);
        // A copy, because the ticked items are needed again after the picker has handed them over.
        var chosen = picker.allItemChoose.ToList();
        Assert.DoesNotContain(jewels[0], chosen);
        // Puts on a jewel that is already ticked. Two were chosen, but only the other may be given
        // away, so what is worn has to be checked again at the moment of handing over.
        WornJewels.EquipItem(chosen[0]);
        player.Game.Press("Hand over");
        Assert.Equal([chosen[1]], given);
    }

    /// <summary>The last new monster of a land is the boss that its table names. Nine have room on the page.</summary>
    [Fact]
    public void The_bestiary_knows_all_lands()
    {
        using var player = With();
        var lands = ObjectDataManager.Instance.listEnemyCollection;
        // Compares the order as well: the land at each position must end with the boss at the same
        // position of the table.
        Assert.Equal(ObjectDataManager.Instance.enemycollectionData.listBossCollection, lands.Select(land => land.boss));
        // Eight enemies and the boss fill the nine places, and a land without any enemy fails too.
        Assert.All(lands, land => Assert.InRange(land.enemyIds.Count, 1, 8));
    }
}
