/*
 * Stages the pages for savings, spending, growing up, gift codes and members. The scenes go
 * through Open, which starts a menu, puts a new practice store into the thread-static shop, sells
 * the named products and clears away the notices; Page and Card then turn to one event tab or one
 * tier. Longer scenes carry on from shorter ones, as Bought does from Choice and Choice from
 * Savings. A scene may sell through shop only after Open has run, and lets the game run on after
 * an action so that the picture shows its outcome.
 */
using StandIns;
using static Game.TypeWindowInMainMenu;

/// <summary>Savings, what grows with the hero, what money spent brings, members' rights, gift codes.</summary>
static class MemberLooks
{
    /// <summary>
    /// One store per thread, so looks drawn on different threads don't sell into each other's. It
    /// is null until Open has run on the thread.
    /// </summary>
    [ThreadStatic]
    static PracticeStore shop = null!;

    [Look("savings-shop")]
    static Headless Savings()
    {
        var game = Open(Shop);
        Menu.controlShop!.SelectTab(TypeTabShop.Invesment);
        game.Run(0.5);
        return game;
    }

    [Look("savings-choice")]
    static Headless Choice()
    {
        var game = Savings();
        Scenes.FindAll<UiItemInvestment>().First(row => row.Shown).OnClickBuyButton();
        game.Run(1);
        return game;
    }

    [Look("savings-bought")]
    static Headless Bought()
    {
        var game = Choice();
        shop.Sell("savings_2_7day");
        game.Run(1);
        return game;
    }

    [Look("savings-daily")]
    static Headless Daily()
    {
        // With None, Open stops at the bare menu once the three savings are sold. That leaves room
        // to claim the first one before the savings page is opened.
        var game = Open(None, "savings_0_7day", "savings_3_30day", "savings_5_7day");
        Hub.ClaimInvestment(Hub.KnownInvestments.First());
        Menu.OpenSavings();
        game.Run(1);
        return game;
    }

    [Look("spending")]
    static Headless Spending() => Page(EventTab.AccumulateSpend, "gems_2");

    [Look("spending-taken")]
    static Headless SpendingTaken()
    {
        var game = Spending();
        Scenes.FindAll<ClaimAccumulateSpend>()[0].ButtonClaim();
        game.Run(1);
        // The rewards of the claim lie over the page and have to go, because the picture is meant
        // to show the present as taken.
        Menu.rewardItems!.Close();
        game.Run(0.8);
        return game;
    }

    [Look("spending-tall")]
    static Image SpendingTall() => MainMenuLooks.Shape(Spending(), 960);

    [Look("members-tall")]
    static Image MembersTall() => MainMenuLooks.Shape(Gold(), 960);

    [Look("spending-new")]
    static Headless SpendingNew() => Page(EventTab.AccumulateSpend);

    [Look("spending-all")]
    static Headless SpendingAll() => Page(EventTab.AccumulateSpend, "gems_5", "gems_5", "gems_5");

    /// <summary>The player holds a present.</summary>
    [Look("spending-held")]
    static Headless SpendingHeld()
    {
        var game = Spending();
        var present = Scenes.Find<UIAccumulateSpend>()!.accumulateSpendSteps[2];
        present.uiAccumulateSpend.ShowRewardBox(present);
        game.Run(0.2);
        return game;
    }

    [Look("spending-taking")]
    static Headless SpendingTaking()
    {
        var game = Spending();
        Scenes.Find<UIAccumulateSpend>()!.accumulateSpendSteps[1].OnClick();
        game.Run(1);
        return game;
    }

    [Look("growing-up")]
    static Headless Growth() => Page(EventTab.LevelUpPackage, "gems_1", "growing_0");

    [Look("growing-up-new")]
    static Headless GrowthNew() => Page(EventTab.LevelUpPackage);

    [Look("growing-up-tickets")]
    static Headless GrowthTickets() => Page(EventTab.LevelUpPackageSkip, "gems_3");

    [Look("gift-code")]
    static Headless Code() => Page(EventTab.GiftCode);

    [Look("gift-code-wrong")]
    static Headless WrongCode()
    {
        var game = Code();
        var page = Scenes.Find<ControlUIGiftCode>()!;
        page.txtGiftCode.Value = "OPEN SESAME";
        page.ClickGetItemInGiftCode();
        game.Run(1);
        return game;
    }

    /// <summary>Things, and what is none.</summary>
    [Look("event-code-rewards")]
    static Headless CodeRewards()
    {
        var game = Code();
        // Data is JSON packed as a string into JSON, hence the escaped quotes. The answer has to
        // be in place before the click below, which sends the code.
        Web.Answer(GiftCodeService.CLAIM_ROUTE, Reply.Of("""{"Code":0,"Data":"{\"gold\":5000,\"level\":29,\"investment_0_7\":1,\"grow_up_package\":1,\"grow_up_package2\":1,\"item\":20,\"bm_reset\":1}"}"""));
        var page = Scenes.Find<ControlUIGiftCode>()!;
        page.txtGiftCode.Value = "X";
        page.ClickGetItemInGiftCode();
        game.Frames(150);
        // The new level is celebrated over them.
        Controls.Tap(Controls.Confirm);
        game.Frames(60);
        return game;
    }

    [Look("members")]
    static Headless Newcomer() => Open(PremiumUser);

    /// <summary>The plate below the tent says what a right is.</summary>
    [Look("members-right")]
    static Headless Right()
    {
        var game = Open(PremiumUser);
        var raids = Localize.Text("can_buy_turn_in_raid_short");
        // The right is looked up by its translated name, so this works in whatever language the
        // menu runs. First throws if no visible right bears that name.
        Focus.GoTo(Scenes.FindAll<MemberRight>().First(right => right.Shown && right.name.Text == raids).Get<Button>()!);
        game.Run(0.5);
        return game;
    }

    [Look("members-gold")]
    static Headless Gold() => Card(1, "gems_0");

    [Look("members-boss")]
    static Headless Boss() => Card(6, "gems_5", "gems_5", "gems_5");

    /// <summary>
    /// The purchases are made in Open, before the tier is picked: Boss sells gems_5 three times and
    /// then turns to tier 6. The tab takes the tier as text.
    /// </summary>
    static Headless Card(int tier, params string[] bought)
    {
        var game = Open(PremiumUser, bought);
        Scenes.Find<TabGroup>()!.currentTabSelect.Send($"{tier}");
        game.Run(0.5);
        return game;
    }

    /// <summary>
    /// Without purchases this shows the page as a newcomer finds it, which is how SpendingNew and
    /// GrowthNew differ from Spending and Growth.
    /// </summary>
    static Headless Page(EventTab page, params string[] bought)
    {
        var game = Open(Event, bought);
        Scenes.Find<ControlUIDailyReward>()!.Choose(page);
        game.Run(1);
        return game;
    }

    /// <summary>After these purchases, and all that they tell.</summary>
    static Headless Open(TypeWindowInMainMenu window, params string[] bought)
    {
        var game = MainMenuLooks.Start(stages: 22);
        shop = Till.Open(Path.GetTempFileName());
        PracticeCodes.Open();
        game.Run(2);
        foreach (var product in bought) shop.Sell(product);
        // A purchase can bring several notices, one after the other. Each round closes one, gives
        // the next time to appear and shuts a window that has come up meanwhile. The count is
        // fixed, so the same time passes however many products were sold.
        for (var notice = 0; notice < 8; notice++)
        {
            PopupManager.Instance.CloseCurrentPopup();
            game.Run(1);
            if (Navigator.currentWindow != None) Navigator.CloseToNonePopup();
        }
        if (window == None) return game;
        Navigator.OpenPopupAndCloseParent(window);
        game.Run(1.5);
        return game;
    }
}
