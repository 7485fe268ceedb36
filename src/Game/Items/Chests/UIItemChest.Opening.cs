using static Game.TypeResources;

namespace Game;

public sealed partial class UIItemChest
{
    static GameManager Hub => GameManager.Instance;
    static ResourcesUtil Ledger => ResourcesUtil.Instance;

    public void RequestOpenSingleChest() => RequestOpen(isMulti: false);
    public void RequestOpenMultiChest() => RequestOpen(isMulti: true);

    void RequestOpen(bool isMulti) => ServerManager.Instance.CheckServer(() =>
    {
        dataOpen.isMultiChest = isMulti;
        if (Ledger.Inventory.IsFullSlot(Recipes)) this.PostEvent(EventID.ShowFullSlotPopup, new FullSlotOutbound(null, Recipes));
        else if (ControlUIOpenChest.Weight(dataOpen) <= 0) PopupManager.Instance.OpenNotification(UtilityGame.NotAvailableYet);
        else if (isFree && !isMulti) WatchAdsOpenChest();
        else Pay();
    });

    void Pay()
    {
        var price = Keys >= dataOpen.Count ? new Item(KeyItem, Data.id, dataOpen.Count) : dataOpen.isMultiChest ? Data.priceMulti : Data.priceSingle;
        if (price.value < 1) return;
        if (Ledger.CheckResource(price)) Open(() => Ledger.SubResource(price, ItemSources.OpenChestByKey, "", save: true));
        else PopupManager.Instance.OpenBuyItems(price.type, price.id, price.value);
    }

    public void WatchAdsOpenChest() => AdsManager.Instance.ShowRewardedAds(AdsPlacement.ADS_ACCESSORY_FREE, () =>
    {
        if (!isFree) return;
        isFree = false;
        Open(() =>
        {
            var opened = Hub.dataCreatePlayer!.chestFreeOnday;
            while (opened.Count <= Data.id) opened.Add(0);
            opened[Data.id]++;
            SaveLastTimeOpenFree(SceneMainMenu.CurrentTimeServerNowTimeZoneZero);
        });
    });

    /// <summary>What is paid and what the chest gives are saved together.</summary>
    void Open(Action pay)
    {
        using (SaveGuard.Hold())
        {
            pay();
            this.PostEvent(EventID.OpenChest, dataOpen);
        }
        // The button that was pressed may be gone.
        Focus.GoTo(dataOpen.isMultiChest ? MultiButton : SingleButton);
    }

    public void OnClickShowPercent()
    {
        var menu = SceneMainMenu.Instance.controlsUI;
        menu.controllerPanel.OpenPopupAndKeepParent(TypeWindowInMainMenu.PopupPercent);
        menu.controlUIPopupPercent?.Init(Chances(Data));
    }

    /// <summary>Materials together, recipes by their rarity.</summary>
    public static List<PercentData> Chances(CrateData chest) =>
    [
        new(Localize.GetLocalizedString("material"), chest.rateSingle.Where(drop => drop.itemRange.type == Materials).Sum(drop => drop.rate)),
        .. chest.rateSingle.Where(drop => drop.itemRange.type == Recipes).GroupBy(drop => AccessoriesHelper.GetRarity(Recipes, drop.itemRange.id))
            .Select(rarity => new PercentData($"{UtilityGame.GetLocalizeRarity(rarity.Key)} {Localize.GetLocalizedString("recipe")}", rarity.Sum(drop => drop.rate))),
    ];
}
