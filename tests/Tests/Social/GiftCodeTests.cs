/*
 * Types codes into the gift code page of the menu and checks what the player is told and what he
 * then has. A player who stands in the menu is shared by a test and its helpers, and practice
 * codes are opened before the test begins. Tests that need a certain reply put it on the claim
 * route first, because the claim goes out with the click. Type then goes the whole way from the
 * page to its message, while TypeAndGo leaves for a fight before the reply is there. What must
 * outlast the program is checked after a return from a kill.
 */
using static Game.TypeResources;
using static Game.TypeResourcesValue;

/// <summary>A code brings what its record says, once. Whatever else comes from outside brings a word, and nothing else.</summary>
public sealed class GiftCodeTests : IDisposable
{
    /// <summary>
    /// The test framework makes a new object for each row of a theory, so each row begins with its
    /// own player. This field is set before the constructor's body runs, so he is in the menu when
    /// the codes are opened.
    /// </summary>
    readonly Player player = Player.InMenu();

    public GiftCodeTests() => StandIns.PracticeCodes.Open();

    public void Dispose() => player.Dispose();

    /// <summary>Types it as a player does, and answers what the page says then.</summary>
    string Type(string code)
    {
        // The page needs half a second of game time to be there; without it Find has nothing to
        // give, and the next line fails on null.
        ControlUIDailyReward.OpenOn(EventTab.GiftCode);
        player.Game.Run(0.5);
        var page = Scenes.Find<ControlUIGiftCode>()!;
        page.txtGiftCode.Value = code;
        page.ClickGetItemInGiftCode();
        // The second click comes before any frame has run, as from an impatient finger. So each
        // test that goes through Type also shows that a double click pays once: SUNSET brings 50,
        // not 100.
        page.ClickGetItemInGiftCode();
        // The reply comes in a later frame, not within the click. Read earlier, the message would
        // not yet be that of this code.
        player.Game.Frames(4);
        return page.txtNotification.Text;
    }

    /// <summary>
    /// An empty key stands for success, where the page says nothing, so it isn't looked up among
    /// the texts.
    /// </summary>
    static string Text(string key) => key == "" ? "" : Localize.Text(key);

    /// <summary>
    /// Blanks around a code and small letters don't matter: the first two rows pay the same 50. A
    /// code of blanks alone is answered like an unknown one.
    /// </summary>
    [Theory]
    [InlineData("SUNSET", "", 50)]
    [InlineData("  sunset ", "", 50)]
    [InlineData("SUNRISE", "skill_noti_gift_code_not_valid", 0)]
    [InlineData("   ", "skill_noti_gift_code_not_valid", 0)]
    [InlineData("'; DROP TABLE codes; --", "skill_noti_gift_code_not_valid", 0)]
    public void Each_code_has_its_answer(string code, string says, int gems)
    {
        // The gems are read before, since the player may own some already. In the tuple Type
        // stands before the second reading and C# evaluates from left to right, so the difference
        // is what the code brought.
        var before = player.Has(Soul);
        Assert.Equal((Text(says), gems), (Type(code), player.Has(Soul) - before));
    }

    /// <summary>What the news and the Moon Thief say.</summary>
    [Theory]
    [InlineData("news_text_1", "gems")]
    [InlineData("night_keeper_says", "shelf")]
    public void Whoever_reads_learns_codes(string text, string brings)
    {
        // Takes the code out of the sentence: the one word of more than four characters that has
        // no small letters. Single throws if there is none or a second one, so a new text with
        // another such word breaks this test. A comma isn't split off and would stay on the code.
        var code = Text(text).Split(' ', '.', '?').Single(word => word.Length > 4 && word == word.ToUpperInvariant());
        // The shelf is fetched before the code is typed and counted afterwards, so the check
        // relies on this same list being filled in place.
        var (gems, shelf) = (player.Has(Soul), player.Hub.dataAccount!.dataBlackMarket.itemsIdCurrent);
        Assert.Equal("", Type(code));
        if (brings == "gems") Assert.Equal(gems + 50, player.Has(Soul));
        else Assert.Equal(Shelf.Places, shelf.Count(offer => ObjectDataManager.Instance.GetBlackmarketData(offer).Product != null));
    }

    /// <summary>Only a server that says so hides them, and the costumes of the page come without it.</summary>
    [Theory]
    [InlineData("""{"er":200,"lo":true}""", false)]
    [InlineData("""{"er":200,"lo":false}""", true)]
    [InlineData("""{"er":404,"lo":true}""", true)]
    [InlineData("", true)]
    public void A_server_can_lock_gift_codes(string reply, bool open)
    {
        // With this set, costume 7 of hero 0 is expected just where the codes are locked, which is
        // the third value compared below.
        player.Device.isGiftCostumeHero0 = true;
        // The answer is static and would outlive an earlier test. Only when it is put back to
        // NotAsked does the menu ask, and the count of 1 below mean something.
        UtilityGame.lockIos = UtilityGame.NotAsked;
        var asked = 0;
        Web.Answer(Routes.Lock.Path, _ =>
        {
            asked++;
            return Reply.Of(reply);
        });
        // Two visits, but one question: also a reply that is empty or says 404 counts as an
        // answer, and the second visit doesn't ask again.
        for (var visit = 0; visit < 2; visit++)
        {
            player.EnterMenu();
            player.Game.Run(1);
        }
        Navigator.OpenPopupAndKeepParent(TypeWindowInMainMenu.Setting);
        // Locking needs both er 200 and lo true. The row with 404 and lo true stays open, so a
        // server in trouble takes the codes from nobody.
        Assert.Equal((1, open, !open), (asked, Scenes.Find<ControlUISetting>()!.giftCode.Shown, player.Hub.IsOwnedSkin(0, 7)));
        ControlUIDailyReward.CheckToOpen();
        // The page can also be reached through the daily rewards, so the tab there has to follow
        // the same answer as the button in the settings.
        Assert.Equal(open, Menu.controlDailyReward!.gridLeft.Object.AllBelow<TabUiEvent>().Exists(static tab => tab.typeTab == EventTab.GiftCode));
    }

    /// <summary>Nobody has to look for the box first.</summary>
    [Fact]
    public void Whoever_comes_from_the_settings_types_at_once()
    {
        Navigator.OpenPopupAndKeepParent(TypeWindowInMainMenu.Setting);
        player.Game.Press("Gift Code");
        player.Game.Run(0.5);
        // The text goes to the input of the application and not to the box. It arrives in the box
        // only if opening the page has given it the focus.
        player.Game.Application.Input.TextTyped("SUNSET");
        player.Game.Frames(2);
        Assert.Equal("SUNSET", Scenes.Find<ControlUIGiftCode>()!.txtGiftCode.Value);
    }

    /// <summary>
    /// The text is set as a whole and not key by key, so the limit must hold for that way too.
    /// 100,000 letters leave LongestCode of them in the box, and the answer is that of any unknown
    /// code.
    /// </summary>
    [Fact]
    public void An_endless_code_is_cut()
    {
        Assert.Equal(Text("skill_noti_gift_code_not_valid"), Type(new('A', 100_000)));
        Assert.Equal(ControlUIGiftCode.LongestCode, Scenes.Find<ControlUIGiftCode>()!.txtGiftCode.Value.Length);
    }

    /// <summary>
    /// A code that has run out is refused with the same words as one that never was. Later takes a
    /// span, so the way from the game's clock to the wanted day is worked out first, and the menu
    /// is entered anew on that day.
    /// </summary>
    [Fact]
    public void A_code_has_its_last_day()
    {
        player.Game.Later(new DateTime(2026, 7, 1, 12, 0, 0) - Clock.Utc);
        player.EnterMenu();
        Assert.Equal(Text("skill_noti_gift_code_not_valid"), Type("FIRSTLAMP"));
    }

    /// <summary>The goods and the note that it was used are saved together: killed between, it can be typed again.</summary>
    [Theory]
    [InlineData(0, "", 50)]
    [InlineData(4, "skill_noti_gift_code_used", 50)]
    public void A_kill_costs_nothing(int frames, string says, int gems)
    {
        // Read before the first claim, so both rows expect 50 in all. With 0 frames nothing is
        // kept before the kill, and the second try pays. With 4 frames goods and note are both
        // kept, so the second try is refused and the 50 are those of the first.
        var before = player.Has(Soul);
        // Claims through the service and not through the page, so that the test decides how many
        // frames pass between the claim and the kill.
        new GiftCodeService(player.Hub, GiftCodeOption.Instance!).ClaimGiftCode(new(AuthProvider.GOOGLE, "0_me", "SUNSET"), (_, data) =>
            new GiftCodeReward(Records.Read<GiftCode>(data)).Receive("SUNSET"));
        player.Game.Frames(frames);
        player.ReturnKilled();
        StandIns.PracticeCodes.Open();
        player.EnterMenu();
        Assert.Equal((Text(says), gems), (Type("SUNSET"), player.Has(Soul) - before));
    }

    /// <summary>Savings have no button yet where nothing is for sale.</summary>
    [Fact]
    public void A_newcomer_comes_back_to_savings_from_a_code()
    {
        // The button is held from before the code and looked at again after it, so it has to
        // appear at once, without a new visit to the menu.
        var way = Menu.controlPanelRight.buttons[TypeWindowInMainMenu.InvestmentDaily].Object;
        Assert.False(way.On);
        Type("ACORN");
        Assert.True(way.On);
    }

    /// <summary>Also what is no item has its picture and its name.</summary>
    [Theory]
    [InlineData("""{"gold":100,"level":29,"investment_0_7":1,"grow_up_package2":1}""", "Gold 100, Level 30, {0} 1, Growing Tickets 1")]
    [InlineData("""{"pu_full":3}""", "Power Up 3, Power Up 3, Power Up 3, Power Up 3")]
    public void All_that_a_code_brings_is_shown(string data, string shown)
    {
        // Levels count from 0 in a record and from 1 on the screen, so 29 is shown as Level 30.
        // The record pu_full 3 is shown as four icons with 3 each.
        Answers(LogicCode.SUCCESS, data);
        Type("X");
        player.Game.Run(1);
        var icons = Menu.rewardItems!.items.Icons.ToArray();
        // A width above 0 shows that the picture was found; the name of the sprite is given along,
        // so that a failure tells which one is missing.
        Assert.All(icons, static icon => Assert.True(icon.sprItem.Width > 0, icon.sprItem.Sprite));
        // The name of the plan is taken from the game's data and put in for {0}, so the test
        // doesn't depend on its wording.
        Assert.Equal(string.Format(shown, ObjectDataManager.Instance.investmentData.listInvestmentData[0].Name),
            string.Join(", ", icons.Select(static icon => $"{icon.txtName.Text} {icon.txtValue.Text}")));
    }

    /// <summary>Whoever has asked still gets it.</summary>
    [Theory]
    [InlineData("SUNSET", "Gems 50, ")]
    [InlineData("SUNRISE", "no (50)")]
    public void A_developer_can_ask_what_a_code_brings(string code, string says)
    {
        var (log, gems) = (player.Game.Listen(), player.Has(Soul));
        Commands.Run("AskGiftCode " + code);
        player.Game.Frames(3);
        Assert.Contains("localhost:0 says: " + says, log[^1]);
        Assert.Equal(gems, player.Has(Soul));
        // The G of Gems marks the row whose code is good. Asking must not use it up, so typing it
        // afterwards still has to bring the 50.
        if (says[0] == 'G') Assert.Equal(("", gems + 50), (Type(code), player.Has(Soul)));
    }

    /// <summary>Of one group there is one.</summary>
    [Fact]
    public void One_light_is_enough()
    {
        // The order counts: LANTERN is taken first, and this alone shuts out CANDLE. The refusal
        // is that of an unknown code and not that of a used one.
        Assert.Equal("", Type("LANTERN"));
        Assert.Equal(Text("skill_noti_gift_code_not_valid"), Type("CANDLE"));
    }

    /// <summary>
    /// The data is a string that holds JSON itself, so the record is packed twice: the outer object
    /// has a number in code and a text in data. An object in place of the text would be another
    /// kind of reply. Set it before typing.
    /// </summary>
    static void Answers(int code, string data) => Web.Answer(GiftCodeService.CLAIM_ROUTE,
        Reply.Of(System.Text.Json.JsonSerializer.Serialize(new { code, data })));

    /// <summary>
    /// 51 and 54 are told as used, 52 and 53 as not valid. A number without words of its own, like
    /// 2 or 999, falls to the general failure.
    /// </summary>
    [Theory]
    [InlineData(51, "skill_noti_gift_code_used")]
    [InlineData(52, "skill_noti_gift_code_not_valid")]
    [InlineData(53, "skill_noti_gift_code_not_valid")]
    [InlineData(54, "skill_noti_gift_code_used")]
    [InlineData(2, "gift_code_failed")]
    [InlineData(999, "gift_code_failed")]
    public void A_refusal_is_told_and_brings_nothing(int answer, string says)
    {
        var before = player.Has(Soul);
        // The refusal carries 5 gems on purpose: goods in the data must not count when the code of
        // the reply says no.
        Answers(answer, """{"soul":5}""");
        Assert.Equal((Text(says), before), (Type("X"), player.Has(Soul)));
    }

    /// <summary>
    /// Here a reply does come, but can't be read, so the page speaks of a failure and not of the
    /// connection. The last row is sound JSON with the wrong names and types.
    /// </summary>
    [Theory]
    [InlineData("")]
    [InlineData("<html>Sorry</html>")]
    [InlineData("[[[[")]
    [InlineData("""{"Code":"0","Data":7}""")]
    public void Nonsense_brings_nothing(string reply)
    {
        Web.Answer(GiftCodeService.CLAIM_ROUTE, Reply.Of(reply));
        Assert.Equal(Text("gift_code_failed"), Type("X"));
    }

    /// <summary>Only then is it the connection.</summary>
    [Fact]
    public void Who_gets_no_answer_looks_after_his_connection()
    {
        Web.Answer(GiftCodeService.CLAIM_ROUTE, Reply.Failed("down"));
        Assert.Equal(Text("disconnect_server"), Type("X"));
    }

    /// <summary>Bad fields are left out; what is sound beside them comes.</summary>
    [Theory]
    [InlineData("""{"materials_1":30005}""", "Materials 3 5")]
    [InlineData("""{"materials_1":99990005}""", "")]
    [InlineData("""{"materials_1":-30005}""", "")]
    [InlineData("""{"accessories_1":19999}""", "")]
    [InlineData("""{"chestItem_1":2,"crystals_3":10001}""", "Crystals 1 1, ChestItem 0 2")]
    [InlineData("""{"resource":"KeyItem:1:3"}""", "KeyItem 1 3")]
    [InlineData("""{"resource":"KeyItem:1"}""", "")]
    [InlineData("""{"resource":"Resources:-1:5"}""", "")]
    [InlineData("""{"resource":"Everything:1:5"}""", "")]
    [InlineData("""{"resource":"PowerUp:999:5"}""", "")]
    [InlineData("""{"skin":"0:1"}""", "Skin 0 1")]
    [InlineData("""{"skin":"-1:1"}""", "Skin 0 1")]
    [InlineData("""{"skin":"0:999"}""", "")]
    [InlineData("""{"skin":"99:1"}""", "")]
    [InlineData("""{"skin":"all"}""", "")]
    [InlineData("""{"pet_support":"8"}""", "PetSupport 8 1")]
    [InlineData("""{"pet_support":"800"}""", "")]
    [InlineData("""{"pk":1}""", "ChestItem 4 4, Resources 2 25")]
    [InlineData("""{"pk":99}""", "")]
    [InlineData("""{"hero":2}""", "Hero 2 1")]
    [InlineData("""{"hero":99,"soul":7}""", "Resources 1 7")]
    [InlineData("""{"soul":2000000000}""", "")]
    [InlineData("""{"level":900,"elo_week":5000000}""", "")]
    public void A_reply_is_checked_before_anything_is_granted(string record, string brings)
    {
        var got = new List<string>();
        // Notes each change that the ledger tells, so goods that nobody expected fail the test as
        // well. An id and an amount share one number: 30005 is 3 times 10000 and 5, so id 3 and
        // amount 5, while a 2 alone is id 0 and amount 2. With 19999 the amount would be 9999, and
        // nothing comes.
        player.Ledger.Tracked.Add(change => got.Add($"{change.Type} {change.Id} {change.Amount}"));
        var (level, elo) = (player.Hub.HeroLv.Lv, player.Hero.EloWeek);
        Answers(0, record);
        // Of nothing at all nobody says that it was good, and it can be typed again.
        var (says, isUsed) = (Type("X"), UsedCodes.Has("X"));
        if (brings == "" && !record.Contains("hero")) Assert.Equal((Text("skill_noti_gift_code_not_valid"), false), (says, isUsed));
        else Assert.Equal(("", true), (says, isUsed));
        // Both sides are sorted, so the order of granting is free. RemoveEmptyEntries turns an
        // empty expectation into an empty list instead of a list with one empty text.
        Assert.Equal(brings.Split(", ", StringSplitOptions.RemoveEmptyEntries).Order(), got.Order());
        // Level and points are compared by themselves, as the expected changes don't name them:
        // 900 and 5000000 must leave both as they were.
        Assert.Equal((level, elo), (player.Hub.HeroLv.Lv, player.Hero.EloWeek));
    }

    /// <summary>One window with all of it, and nothing before or behind it.</summary>
    [Theory]
    [InlineData("""{"hero":2}""", "Hero 2 1")]
    [InlineData("""{"pk":1,"soul":5}""", "ChestItem 4 4, Resources 1 5, Resources 2 25")]
    public void What_came_is_shown_once(string record, string shown)
    {
        // Gets one entry for each event. Comparing with a list of one text therefore checks the
        // goods and also that they were told in one go: pack 1 and the 5 gems stand in the same
        // entry.
        var told = new List<string>();
        player.Hub.When<ItemDataPost>(EventID.ReceiveItemData, post =>
            told.Add(string.Join(", ", post.data.allItem.Select(item => $"{item.type} {item.id} {item.value}").Order())));
        Answers(0, record);
        Type("X");
        player.Game.Run(1.5);
        Assert.Equal([shown], told);
        Assert.True(PopupManager.Instance.IsAllPopupClose());
    }

    [Fact]
    public void A_new_name_is_asked_for()
    {
        Answers(0, """{"change_name":1}""");
        Type("X");
        Assert.Equal(TypeWindowInMainMenu.InputNamePVP, Navigator.currentWindow);
    }

    /// <summary>Nothing is told that doesn't come: who has the companion gets a key, and who has the rest hears so.</summary>
    [Theory]
    [InlineData("""{"hero":2}""", 0)]
    [InlineData("""{"skin":"0:1"}""", 0)]
    [InlineData("""{"pet_support":"8"}""", 1)]
    public void What_is_owned_comes_only_once(string record, int keys)
    {
        // The same reply serves X and Y. A second code is needed, because X is noted as used after
        // the first time and would be refused for that reason.
        Answers(0, record);
        Type("X");
        player.Game.Run(1);
        // What the first code has opened is closed, so that a notice found after the second one
        // can only be about that.
        PopupManager.Instance.CloseNotificationPopUp(false);
        Navigator.CloseToNonePopup();
        player.Game.Run(1);
        Type("Y");
        var notice = PopupManager.Instance.controlNotification;
        Assert.Equal(keys == 0, notice.IsOpen && notice.txtDes.Text == Text("offer_bought"));
        Assert.Equal(keys, player.Ledger.GetItems(KeyItem).Where(key => key.idItem == 4).Sum(key => key.count));
    }

    [Theory]
    [InlineData("""{"soul":5,"item":7}""")]
    [InlineData("""{"soul":5,"gold":5,"item":7}""")]
    [InlineData("""{"soul":5,"item":7,"bm_reset":1}""", "gift_code_night")]
    public void What_else_it_did_stands_with_the_rewards(string record, string? first = null)
    {
        Answers(0, record);
        Type("X");
        Assert.True(Menu.rewardItems!.IsOpened);
        // The whole text of one label is compared: the line about the night, if there is one, then
        // a line break, then the gear with its level 7. A further line would fail too.
        var told = (first == null ? "" : $"{Text(first)}\n") + Localize.Text("gift_code_gear", 7);
        Assert.Contains(Scenes.FindAll<Label>(), label => label.Object.Shown && label.Text == told);
    }

    [Fact]
    public void Plans_marks_and_money_spent_come_by_code_too()
    {
        // All of it comes in one record, and each part must reach its own place. Level 9 and 1234
        // points are within bounds and taken over as they are, unlike the 900 and 5000000 that are
        // refused in the test of bad fields.
        Answers(0, """{"investment_2_30":1,"grow_up_package":1,"spent_money":8,"premium_reset":2,"level":9,"elo_week":1234}""");
        Type("X");
        Assert.Equal("2 1 -1", $"{player.Device.listInvestmentPlayerPrefData.Single()}");
        Assert.True(player.Hero.isBoughtGrowUpPackage);
        Assert.Equal((TypePremiumUser.Platium, 9, 1234), (GameCounter.Instance.LastPremiumUser, player.Hub.HeroLv.Lv, player.Hero.EloWeek));
        Assert.Equal([0, 1], player.Device.rewardedListSpend);
        Assert.Equal(0, GameCounter.Instance.spentMoneyCounter.SpentMoney);
    }

    /// <summary>Also when the answer comes late, and finds him in a fight. There nothing is told, and the menu hands it over.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_code_lifts_hero_and_gear(bool isLate)
    {
        Answers(0, """{"item":7,"level":9}""");
        if (isLate) TypeAndGo();
        else Type("X");
        Assert.Equal(!isLate, Scenes.Find<RewardItems>() is { IsOpened: true });
        player.Game.Frames(1);
        player.ReturnKilled();
        // Another hero comes to the menu first.
        player.Hub.CreateHero(1, "Berta");
        // The waiting gift belongs to the hero for whom it was typed. Berta enters the menu before
        // him and must still have level 0 and a plain weapon; only then does hero 0 come and find
        // all of it.
        player.Hub.SelectPlayerStartGame(1);
        player.EnterMenu();
        Assert.Equal((0, 0), (player.Hero.Level, player.Hero.itemWeapon.level));
        player.Hub.SelectPlayerStartGame(0);
        player.EnterMenu();
        var hero = player.Hero;
        Assert.All([hero.itemWeapon, hero.itemArmor, hero.itemRing, hero.itemVong], static piece => Assert.Equal(7, piece.level));
        Assert.Equal(9, hero.Level);
    }

    [Fact]
    public void A_late_answer_asks_for_a_new_name_in_the_arena()
    {
        player.SetLevel(40);
        (player.Device.isLoggedGoogle, player.Device.idGoogle) = (true, "4711");
        // He has a name already, so a missing one can't be what opens the window at the end.
        ControlUINamePVP.Register("Traveller");
        player.Game.Run(1);
        Answers(0, """{"change_name":1}""");
        TypeAndGo();
        player.EnterMenu();
        JoinHandshake.Try(1, static () => { }, static () => { });
        player.Game.Run(3);
        Assert.Equal(TypeWindowInMainMenu.InputNamePVP, Navigator.currentWindow);
    }

    /// <summary>The program ends in the fight, and the other hero comes to the menu first, or is the only one who is left.</summary>
    [Theory]
    [InlineData("""{"change_name":1}""", false)]
    [InlineData("""{"grow_up_package":1}""", false)]
    [InlineData("""{"level":9,"item":7}""", true)]
    public void What_a_late_code_changes_is_its_own_hero(string record, bool isDeleted)
    {
        player.SetLevel(50);
        player.Hero.namePVP = "Traveller";
        player.Hub.CreateHero(1, "Berta");
        player.Hub.SelectPlayerStartGame(1);
        player.EnterMenu();
        Answers(0, record);
        // Typed while hero 1 is chosen; TypeAndGo then sends hero 0 into the fight. So the code is
        // Berta's, and hero 0 must keep his name, his package and his level, which is 49 after
        // SetLevel(50) because it counts from 0.
        TypeAndGo();
        player.ReturnKilled();
        if (isDeleted) player.Hub.RemovePlayer(1);
        player.EnterMenu();
        Assert.Equal(("Traveller", 49, false), (player.Hero.namePVP, player.Hero.Level, player.Hero.isBoughtGrowUpPackage));
    }

    /// <summary>Before the answer comes, the first hero is in a fight.</summary>
    void TypeAndGo()
    {
        ControlUIDailyReward.OpenOn(EventTab.GiftCode);
        player.Game.Run(0.5);
        var page = Scenes.Find<ControlUIGiftCode>()!;
        page.txtGiftCode.Value = "X";
        page.ClickGetItemInGiftCode();
        // No frame runs between the click and the change of scene, so the reply can't be there
        // yet. It comes during the four frames at the end, in the fight.
        player.Hub.SelectPlayerStartGame(0);
        SceneController.Instance.LoadScence(NameScene.gameplayPVPMode, SysnScene: false);
        player.Game.Frames(4);
    }

    /// <summary>The service has used it up: it waits for the hero, also when the program ends meanwhile.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void An_answer_that_finds_no_hero_waits_for_him(bool isKilled)
    {
        var (gems, level) = (player.Has(Soul), player.Hub.HeroLv.Lv);
        Answers(0, """{"soul":5,"pu_full":1,"level":9}""");
        ControlUIDailyReward.OpenOn(EventTab.GiftCode);
        player.Game.Run(0.5);
        var page = Scenes.Find<ControlUIGiftCode>()!;
        page.txtGiftCode.Value = "X";
        page.ClickGetItemInGiftCode();
        // Leaves no hero chosen when the reply comes. Neither half may happen then: the gems stay
        // as they were, and X isn't noted as used.
        player.Hub.LoadPlayerCreated();
        player.Game.Frames(4);
        Assert.Equal((gems, false), (player.Has(Soul), UsedCodes.Has("X")));
        if (isKilled) player.ReturnKilled();
        else player.Hub.SelectPlayerStartGame(0);
        player.EnterMenu();
        // The second visit shows that the waiting reply is handed over once: 5 gems more, not 10.
        player.EnterMenu();
        Assert.Equal((gems + 5, 9, true), (player.Has(Soul), player.Hub.HeroLv.Lv, UsedCodes.Has("X")));
        // Had he been at level 9 from the start, the check above would prove nothing about the
        // level.
        Assert.NotEqual(9, level);
    }

    /// <summary>Only a developers' build listens to it.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Test_mode_is_not_for_players(bool isDeveloper)
    {
        // The record is the same in both rows. It has an effect only where a build has put an
        // action into CheatAdmin; where there is none, it changes nothing.
        if (isDeveloper) GiftCodeOption.Instance!.CheatAdmin = () => player.Hub.isTest = true;
        Answers(0, """{"cheatadmin":1}""");
        Type("X");
        Assert.Equal(isDeveloper, player.Hub.isTest);
    }

    /// <summary>The code goes as it was typed, and is signed without blanks, in capitals.</summary>
    [Fact]
    public void Questions_are_signed()
    {
        var question = new GiftCodeOutbound(AuthProvider.GOOGLE, "0_me", " gift ") { CreateTime = 1700000000 };
        var form = question.Form(new("localhost", 0) { GameId = 7, SecretKey = "key" }).ToList();
        // The fields are joined without anything between them: provider 2, 0_me, GIFT, game 7, the
        // time, and the key last. The time is fixed above, so the hash can be worked out here. The
        // form keeps the code with its blanks and doesn't contain the key.
        var signed = Convert.ToHexStringLower(System.Security.Cryptography.SHA256.HashData("20_meGIFT71700000000key"u8));
        Assert.Equal(["auth_provider 2", "auth_token 0_me", "code  gift ", "game_id 7", "create_time 1700000000", $"hash {signed}"],
            form.Select(field => $"{field.Key} {field.Value}"));
    }

    /// <summary>
    /// The name of the host alone decides between http and https; port and route are the same in
    /// both rows.
    /// </summary>
    [Theory]
    [InlineData("localhost", "http://localhost:81/giftcode/claim")]
    [InlineData("codes.example", "https://codes.example:81/giftcode/claim")]
    public void Only_this_machine_is_asked_openly(string host, string address) =>
        Assert.Equal(address, new GiftCodeOption(host, 81).AddressOf(GiftCodeService.CLAIM_ROUTE));
}
