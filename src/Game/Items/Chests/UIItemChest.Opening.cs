/*
 * Leads a click on a chest card to an opened chest. RequestOpen picks the way to pay, in the order
 * free, keys, gems; Pay asks first where gems are at stake, and ChestDraws draws and gives the
 * contents. Show then posts OpenChest with the same dataOpen, which by then carries what was
 * found, and moves the keys to the next button.
 */
using static Game.TypeResources;

namespace Game;

public sealed partial class UIItemChest
{
    /// <summary>From so many gems on the player is asked.</summary>
    const int Dear = 100;

    /// <summary>The last one took a key, or nothing. The button for gems may have come under his finger since, so he is asked once.</summary>
    bool tookNoGems;

    public void RequestOpenSingleChest() => RequestOpen(isMulti: false);
    public void RequestOpenMultiChest() => RequestOpen(isMulti: true);

    void RequestOpen(bool isMulti) => ServerManager.Instance.CheckServer(this, () =>
    {
        // Must come first, since the weight checked below depends on it.
        dataOpen.isMultiChest = isMulti;
        if (Ledger.Inventory.IsFullSlot(Recipes)) this.PostEvent(EventID.ShowFullSlotPopup, new FullSlotOutbound(null, Recipes));
        else if (ChestDraws.Weight(dataOpen) <= 0) PopupManager.Instance.OpenNotification(Localize.Text("not_available_yet"));
        else if (isFree && !isMulti) WatchAdsOpenChest();
        else if (Keys >= dataOpen.Count) Pay(new(KeyItem, Data.id, dataOpen.Count));
        else Pay(isMulti ? Data.priceMulti : Data.priceSingle);
    });

    void Pay(Item price)
    {
        // A chest without a gem price can't be bought with gems, so a click without enough keys
        // ends here.
        if (price.value < 1) return;
        // At a price of 80 gems, the first purchase after one by key asks and the next doesn't, as
        // Buy has cleared tookNoGems. From 100 on it asks each time.
        if (price.type == KeyItem || (price.value < Dear && !tookNoGems)) Buy();
        else Purchase.Ask(OpenChestAsk(nameLabel.Text, dataOpen.Count, price), price, Buy);

        void Buy()
        {
            // When the payment fails, tookNoGems and the window stay as they were.
            if (!ChestDraws.Buy(dataOpen, price)) return;
            tookNoGems = price.type == KeyItem;
            Show();
        }
    }

    public void WatchAdsOpenChest() => AdsManager.Instance.ShowRewardedAds(AdsPlacement.ADS_ACCESSORY_FREE, ItemSources.Main, () =>
    {
        // The video ends later: the card may be gone by then, or the free chest used up.
        if (!this.IsAlive() || !isFree) return;
        isFree = false;
        // The list is indexed by chest id and may be too short. With 2 entries and id 3, two zeros
        // are added before the count goes up.
        var opened = Hub.dataCreatePlayer!.chestFreeOnday;
        while (opened.Count <= Data.id) opened.Add(0);
        opened[Data.id]++;
        // Starts the next wait, which StartTimer reads when the OpenChest event refills the card.
        OpenedFree(Data.id).SetTime(Today.Now);
        if (!ChestDraws.Open(dataOpen)) return;
        tookNoGems = true;
        SaveCloudManager.Instance.AutoBackupData();
        Show();
    });

    void Show()
    {
        this.PostEvent(EventID.OpenChest, dataOpen);
        LeadKeys(dataOpen.isMultiChest);
    }

    /// <summary>Puts the keys on the button that opens the next chest, unless it costs gems.</summary>
    public void LeadKeys(bool isMulti = false)
    {
        var next = isMulti ? MultiButton : SingleButton;
        // A hasty Enter would otherwise spend gems, so the keys go to the button for the chances
        // instead.
        Focus.GoTo(next == buttonOpenOneByGem || next == buttonOpenMultiByGem ? buttonChances : next);
    }

    public void OnClickShowPercent() => ShowPercent(Data);

    public static void ShowPercent(CrateData chest)
    {
        Menu.controlUIPopupPercent?.OpenOver(window => window.Init(Chances(chest)));
    }

    /// <summary>Materials together, recipes by their rarity.</summary>
    public static List<PercentData> Chances(CrateData chest) =>
    [
        .. from drop in chest.rateSingle
           group drop.rate by KindOf(drop.itemRange) into kind
           select new PercentData(kind.Key, kind.Sum()),
    ];

    /// <summary>
    /// The text is also the key by which Chances groups: two recipe drops of one rarity with rates
    /// 5 and 3 become a single row of 8.
    /// </summary>
    static string KindOf(ItemRange drop) => drop.type == Recipes
        ? Localize.Text("recipe_of", UtilityGame.GetLocalizeRarity(AccessoriesHelper.GetRarity(Recipes, drop.id)))
        : Localize.Text("material");

    static string OpenChestAsk(string chest, int count, Item price) =>
        Localize.Text(count > 1 ? "open_ten_ask" : "open_one_ask", chest, Currencies.Amount(price.id, price.value));
}
