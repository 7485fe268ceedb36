/*
 * Holds a table of named deeds, each a function that makes a given player buy, claim or start one
 * thing. Most go through At, which opens the right window, lets the game run and then acts;
 * InWinter and Turns add the steps that the winter event and the windows for extra turns need. A
 * few load the hero selection scene or work on the data without a window. No deed checks its own
 * outcome, so whoever runs one compares the player before and after.
 */
using static Game.TypeResources;
using Window = Game.TypeWindowInMainMenu;

/// <summary>All that players pay for or take, by hand.</summary>
static class PaidDeeds
{
    /// <summary>
    /// The deed that combines two jewels picks accessories with this idItem. It adds none itself,
    /// so the ledger must hold two of them beforehand.
    /// </summary>
    public const int Soup = 7;

    /// <summary>
    /// Asked anew at each use, so it follows the account that the Hub holds at that moment.
    /// </summary>
    static DataBlackMarketUser NightShop => Hub.dataAccount!.dataBlackMarket;

    /// <summary>
    /// The entries are set by index, so a second one with the same name would silently replace the
    /// first instead of throwing. Nothing runs while the table is built; each deed needs a player
    /// whose game is already up.
    /// </summary>
    public static readonly Dictionary<string, Action<Player>> All = new()
    {
        ["gems in the shop"] = static player => At(player, Window.Shop, () => Card(row => row is { Tab: TypeTabShop.Soul, id: 1 }).ClickBuyItem()),
        ["stamina in the shop"] = static player => At(player, Window.Shop, static () =>
        {
            // The tab comes first, because Card doesn't ask for hidden cards.
            Menu.controlShop!.SelectTab(TypeTabShop.Stamina);
            Card(static row => row.Tab == TypeTabShop.Stamina).ClickBuyItem();
        }),
        ["a bundle"] = static player => At(player, Window.Shop, static () =>
        {
            Menu.controlShop!.SelectTab(TypeTabShop.Package);
            Scenes.Find<ItemUIPackage>()!.ClickBuyPackage();
        }),
        ["a thing of the night shop"] = static player => At(player, Window.BlackMarket, () =>
            Scenes.Find<ControlUIBlackMarket>()!.allViewOfshop.Find(static view => view.price.gems.Object.On)!.OnClickBuyItem()),
        ["another shelf of the night shop"] = static player => At(player, Window.BlackMarket, () =>
        {
            // The first one of the day is free.
            (NightShop.timeReset, NightShop.numberResetOnday) = (UtilityGame.ConvertTimeToString(Today.Now), 1);
            Scenes.Find<ControlUIBlackMarket>()!.RequestReset();
        }),
        ["savings"] = static player => At(player, Window.Shop, () =>
        {
            Menu.controlShop!.SelectTab(TypeTabShop.Invesment);
            Scenes.Find<UiItemInvestment>()!.OnClickBuyButton();
            // The first button only brings up the offer; the game has to run before
            // InvestmentOffer can be found and bought.
            player.Game.Run(0.5);
            Scenes.Find<InvestmentOffer>()!.Buy();
        }),
        ["a costume"] = static _ => ControlCostume.BuyGem(ObjectDataManager.Instance.GetListSkinData(0).Find(static skin => skin is { IsForSale: true, soul: > 0 })!),
        ["a companion"] = static player => At(player, Window.PetSupport, () => player.Game.Press("150")),
        ["a jewel from the smith"] = static player => At(player, Window.Accessories, () =>
        {
            Menu.controlAccessory!.OnClickTabCraft();
            player.Game.Run(0.5);
            // Takes the first recipe in the ledger, and throws if there is none.
            Scenes.Find<CraftAccessoriesController>()!.OnSelectRecipeCraft(player.Ledger.GetItems(Recipes)[0]);
            Scenes.Find<CraftAccessoriesController>()!.OnClickCraftBuyGem();
        }),
        ["two jewels that become one"] = static player => At(player, Window.Accessories, () =>
        {
            Menu.controlAccessory!.OnClickTabCombine();
            player.Game.Run(0.5);
            var pair = Scenes.Find<CombineAccessoryController>()!;
            // ToList picks both jewels before the first onSelect runs, so a handler that changes
            // the ledger can't disturb the loop.
            foreach (var jewel in player.Ledger.GetItems(Accessory).Where(static item => item.idItem == Soup).Take(2).ToList()) pair.accessories.onSelect!(jewel);
            pair.OnClickCombineBuyGem();
        }),
        ["ten chests"] = static player => At(player, Window.Accessories, () =>
        {
            Menu.controlAccessory!.OnClickTabChest();
            player.Game.Press("Open ten");
        }),
        ["places in a bag"] = static player => At(player, Window.PopupBuySlotInventory, () => player.Game.Press("50")),
        ["turns of a raid"] = static player => At(player, Window.PopupRaidInfo, () => Turns(player, Scenes.Find<ControlUIRaidInfo>()!.ShowPopupBuyTurn)),
        ["turns of survival"] = static player => At(player, Window.Survival, () => Turns(player, Scenes.Find<ControlRequestServival>()!.ClickBuyTurnSurvival)),
        ["turns of a raid in their window"] = static player => At(player, Window.BuyTurnRaid, () => player.Game.Press("Buy")),
        ["coins for the wheel"] = static player => At(player, Window.LuckyPrizeWheel, () => Turns(player, Scenes.Find<ControlUILuckyPrizeWheel>()!.OnClickBuyCoin)),
        ["a turn of the wheel"] = static player => At(player, Window.LuckyPrizeWheel, () => player.Game.Press("Turn")),
        ["a present for members"] = static player => At(player, Window.PremiumUser, static () => Scenes.FindAll<UiItemPremiumUser>(hidden: true).Find(static tier => tier.id == 1)!.OnClickButton()),
        ["a skill"] = static player => At(player, Window.Skill, () => player.Game.Press("Raise")),
        ["a rebirth"] = static player => At(player, Window.Rebirth, () => Scenes.Find<ControlUIRebirth>(hidden: true)!.Rebirth()),
        ["a skipped stage"] = static player => At(player, Window.SkipBattlePVE, () => Scenes.Find<ControlUISkipBattle>()!.OnClickSkip(1)),
        ["a stage"] = static player => At(player, Window.MapRequest, () =>
        {
            // The stage is selected by code, and only the button that starts it is pressed.
            Menu.controlRequestMap!.RequestSelectMap(TypeLevelMap.Normal, 0, 1);
            player.Game.Press("Fight");
        }),
        ["survival"] = static player => At(player, Window.Survival, () => player.Game.Press("Fight")),
        ["survival from the last minute on"] = static player => At(player, Window.SkipSurvival, () => player.Game.Press("Go on")),
        ["tricks from the last round on"] = static player => At(player, Window.SkipTrickMode, () => player.Game.Press("Go on")),
        ["tricks"] = static player => At(player, Window.TrickGame, () => player.Game.Press("Fight")),
        ["a raid"] = static player => At(player, Window.PopupRaidInfo, () => player.Game.Press("Fight")),
        ["a daily gift"] = static player => At(player, Window.Event, () => player.Game.Press("Take it")),
        ["a gift for a video"] = static player =>
        {
            AdvertisementManager.Instance.Videos = new StandIns.QuietVideos();
            At(player, Window.AdsRewardMain, static () => Scenes.Find<ControlUIAdsReward>()!.WatchNextVideo());
            Videos.Read(player.Game);
        },
        ["a hero"] = static player =>
        {
            // This deed leaves the main menu for another scene. The second of running lets that
            // scene set itself up before its Instance is used.
            player.Game.Load("SelectCharacter");
            player.Game.Run(1);
            // The purchase is for the hero at the chosen index, so the index is set before the
            // click.
            ControlUICreateCharacter.Instance.playerDataIndex.Index = 1;
            ControlUICreateCharacter.Instance.OnClickBuyGem();
        },
        ["a trial that a tester pays"] = static player =>
        {
            player.Game.Load("SelectCharacter");
            player.Game.Run(1);
            ControlUICreateCharacter.Instance.playerDataIndex.Index = 1;
            ControlUICreateCharacter.Instance.OnClickTryPrice();
        },
        ["a quest"] = static player =>
        {
            // The day's quests are finished before the window opens, so that the first one has
            // something to claim.
            player.FinishToday();
            At(player, Window.DailyQuestAchievement, static () => Menu.controlUIQuestAchievement!.controlDailyQuest.ClaimFirstQuest());
        },
        ["things that are sold"] = static player => new Sale([.. player.Ledger.GetItems(Materials)]).Ask("", static () => { }),
        ["a coin's worth at the winter stall"] = static player => InWinter(player, UiTabNoel.Shop, () =>
            Scenes.FindAll<ItemUIShopEvent>().Find(static row => row.goods is { CanBuy: true, IsSingle: false })!.goods.Buy()),
        ["a turn of the winter wheel"] = static player => InWinter(player, UiTabNoel.Spin, () => player.Game.Press("Turn")),
        ["an egg"] = static player =>
        {
            // The calendar moves before the window opens, since the event belongs to a certain
            // week.
            player.GoTo(week: 6);
            At(player, Window.LimitedEvent, () =>
            {
                Scenes.Find<ControlUILimitedEvent>()!.OnClickTab(LimitedEventType.EventGrayGacha);
                player.Game.Press("Crack one");
            });
        },
        ["recipes that are swapped"] = static player =>
        {
            player.GoTo(week: 4);
            player.Ledger.AddResource(Recipes, -1, 3);
            // No window is open here: all common recipes in the ledger, the added ones included,
            // are marked as picked by hand, and the swap follows at once.
            PickedThings.Now.SetCurrentChoose(0, 0, [.. player.Ledger.GetItemsByRarityItem(Recipes, RarityType.COMMON)]);
            SwapTable.Offers[0].Swap();
        },
        ["a thing for ladder points"] = static player =>
        {
            // The points are put in first, so that the price can be paid whatever the player had.
            player.Put(TypeResourcesValue.LadderPoint, 100_000);
            ObjectDataManager.Instance.laddershopData.listDataLadderShop[0].Buy(rank: 100);
        },
        ["a sack"] = static player =>
        {
            // Adds the one sack that the next line opens, so the deed doesn't depend on what the
            // player owns.
            player.Ledger.AddResource(ChestItem, 0, 1);
            ChestItems.Open(0, 1);
        },
        ["a level of a weapon"] = static _ =>
        {
            var weapon = MainMenuController.Instance.EquipmentStatDict[EquipmentType.Weapon];
            // A fixed level makes the price and the result the same whatever level the weapon had
            // before.
            weapon.LevelEquip.SetLevel(10);
            weapon.Grow();
        },
        ["a skipped raid"] = static player => At(player, Window.PopupRaidInfo, static () => Scenes.Find<ControlUIRaidInfo>()!.Skip(0)),
        ["a potion"] = static player => At(player, Window.Survival, () => Scenes.Find<BoxPowerUp>()!.BuyPowerUp(1)),
    };

    /// <summary>
    /// Cards without an item are passed over. If no card fits, the result is null despite the
    /// exclamation mark, and the click that follows throws, so a missing card can't pass unnoticed.
    /// </summary>
    static ItemUIShop Card(Predicate<ShopItemValue> isMeant) => Scenes.FindAll<ItemUIShop>().Find(card => card.item is { } row && isMeant(row))!;

    /// <summary>
    /// The game runs once before the window opens and once after, so act finds a finished window.
    /// Nothing runs after act: a caller who waits for an answer, a question or a save must run the
    /// game himself.
    /// </summary>
    static void At(Player player, Window window, Action act)
    {
        // The menu has told him first what he has missed.
        player.Game.Run(1);
        // Closes what the first second may have brought up, so that the window opens over nothing
        // else.
        Navigator.CloseToNonePopup();
        Navigator.OpenPopupAndCloseParent(window);
        player.Game.Run(1);
        act();
    }

    /// <summary>
    /// The week is changed before the coins are put in, since the change takes old coins away; the
    /// other order would leave the player without any. The tab then needs half a second before its
    /// rows and buttons can be used.
    /// </summary>
    static void InWinter(Player player, UiTabNoel tab, Action act)
    {
        player.GoTo(week: 51);
        // Last winter's coins are gone.
        player.Put(TypeResourcesValue.EventCoin, 100_000);
        At(player, Window.NoelEvent, () =>
        {
            Menu.controlNoel!.controlUiTab.Focus(tab);
            player.Game.Run(0.5);
            act();
        });
    }

    /// <summary>
    /// For windows that sell turns or coins: ask opens one, and the first ControlUiBuyTurn that is
    /// open buys. Several of them can exist at once, hence the test of IsOpen.
    /// </summary>
    static void Turns(Player player, Action ask)
    {
        ask();
        player.Game.Run(0.5);
        Scenes.FindAll<ControlUiBuyTurn>().Find(static window => window.IsOpen)!.Buy();
    }
}
