using static Game.TypeResources;

namespace Game;

/// <summary>
/// Two of the same jewel become one that does more, if it works. Crystals make it surer, cards save something if it fails.
/// </summary>
public sealed partial class CombineAccessoryController : Component
{
    public const string Jewels = "acccessories", Helpers = "helpers";

    const string Empty = "idle_without_items", Ready = "idle_before_combine";

    public TabGroup tabs = null!;
    public ThingList accessories = null!, helpers = null!;

    /// <summary>What grows, what is lost for it, and what helps.</summary>
    public ItemInventoryUI main = null!, second = null!, helper = null!;

    /// <summary>What the chosen help does.</summary>
    public Label txtHelper = null!;

    public Label txtStatBeforeCombine = null!, txtStatAfterCombine = null!, txtSuccessRate = null!, txtGold = null!, txtGem = null!;
    public SceneObject arrowCombine = null!, hint = null!;
    public Button btnGold = null!, btnGem = null!;

    /// <summary>Takes all touches while it works.</summary>
    public SceneObject block = null!;

    /// <summary>What has become of the jewel, until the player has seen it.</summary>
    public PopupClaimAccessoryController popupClaim = null!;
    public SceneObject worked = null!;

    /// <summary>While two become one; when it has worked, or hasn't.</summary>
    public Sound audioJoin = null!, audioJoined = null!, audioFailed = null!;

    /// <summary>The table, in the states that the names tell.</summary>
    public Motion anim = null!;

    /// <summary>The first grows; the second is lost; the third is a card or a crystal.</summary>
    public ItemAccessories? item1 { get; private set; }
    public ItemAccessories? item2 { get; private set; }
    public ItemAccessories? item3 { get; private set; }

    /// <summary>A jewel that could grow now, as there is a second; none while one is chosen.</summary>
    public Button? FirstOfTwo =>
        item1 != null ? null
        : accessories.wrap.Object.AllBelow<ItemInventoryUI>().Find(static cell => cell.item is { } jewel && HasSecond(jewel))?.btn;

    static ControlUIAccessories? Window => Menu.controlAccessory;

    JewelPair? Pair => item1 == null ? null : new(item1, item2, item3) { rateWatchVideo = rateWatchVideo };

    static AccessoryData Row(ItemAccessories item) => AccessoriesHelper.GetAccessoryData(item.idItem);

    protected override void OnCreated()
    {
        accessories.onSelect = SelectAccessory;
        helpers.onSelect = SelectHelper;
        helpers.isChosen = item => IsSame(item, item3);
        main.onSelect = _ => OnUnEquipItem1();
        second.onSelect = _ => OnUnEquipItem2();
        helper.onSelect = _ => OnUnEquipItem3();
    }

    /// <summary>What the player has chosen waits for him, as far as it is still there.</summary>
    protected override void OnShown()
    {
        Ledger.Inventory.SortAll();
        if (popupClaim.block.On) HideWorked();
        if (block.On || !IsOwned(item1))
        {
            Clear();
            return;
        }
        if (!IsSpare(item2)) item2 = null;
        if (!HasHelper) item3 = null;
        BackToJewels();
    }

    static bool IsOwned(ItemAccessories? jewel) => jewel != null && Ledger.GetItems(Accessory).Contains(jewel);

    /// <summary>Nobody wears it.</summary>
    static bool IsSpare(ItemAccessories? jewel) => IsOwned(jewel) && WornJewels.WearerOf(jewel!) < 0;

    bool HasHelper => item3 != null && Ledger.GetCountItemByIdItem(item3.type, item3.idItem) > 0;

    void Clear()
    {
        item1 = null;
        item2 = null;
        item3 = null;
        block.On = false;
        Window?.isComining = false;
        BackToJewels();
    }

    void SelectAccessory(ItemAccessories item)
    {
        if (item1 == null) item1 = item;
        else if (item2 == null)
        {
            item2 = item;
            if (item3 == null) tabs.currentTabSelect.Send(Helpers);
        }
        Refresh();
        if (item2 == null) accessories.LeadKeys();
        else Focus.GoTo(btnGold);
    }

    void SelectHelper(ItemAccessories item)
    {
        item3 = item;
        Refresh();
    }

    public void OnUnEquipItem1()
    {
        item1 = null;
        item2 = null;
        BackToJewels();
    }

    public void OnUnEquipItem2()
    {
        item2 = null;
        BackToJewels();
    }

    public void OnUnEquipItem3()
    {
        item3 = null;
        Refresh();
    }

    void BackToJewels()
    {
        tabs.currentTabSelect.Send(Jewels);
        Refresh();
        accessories.LeadKeys();
    }

    /// <summary>Compares kind and id only: reading the bag makes new entries for its stacks.</summary>
    static bool IsSame(ItemAccessories item, ItemAccessories? other) => (item.type, item.idItem) == (other?.type, other?.idItem);

    void Refresh()
    {
        var owned = Ledger.GetItems(Accessory).FindAll(item => AccessoriesHelper.IsKnown(Accessory, item.idItem));
        accessories.Show(owned.FindAll(item => item1 == null ? Row(item).CanGrow(item.level) : item != item2 && IsSecond(item, item1)));
        List<ItemAccessories> helping = [.. Ledger.GetItems(Cards), .. Ledger.GetItems(Crystals)];
        helpers.Show(helping.FindAll(item => AccessoriesHelper.IsKnown(item.type, item.idItem)));
        Show(main, item1);
        Show(second, item2);
        Show(helper, item3);
        if (item3 != null) helper.txtCount.Text = "";
        txtHelper.Text = item3 == null ? "" : AccessoriesHelper.GetItemData(item3.type, item3.idItem)?.GetDescription() ?? "";
        ShowStep();
        anim.Play(item1 == null ? Empty : Ready);
    }

    static void Show(ItemInventoryUI cell, ItemAccessories? item)
    {
        cell.Object.On = item != null;
        if (item != null) cell.Init(item);
    }

    /// <summary>Another of the same jewel that may be lost: of no higher level, and worn by nobody.</summary>
    static bool IsSecond(ItemAccessories item, ItemAccessories first) =>
        item.idItem == first.idItem && item.level <= first.level && item != first && WornJewels.WearerOf(item) < 0;

    static bool HasSecond(ItemAccessories jewel) => Ledger.GetItems(Accessory).Exists(item => IsSecond(item, jewel));

    /// <summary>What the next level brings, and what it costs.</summary>
    void ShowStep()
    {
        var chosen = item1 != null;
        hint.On = !chosen;
        arrowCombine.On = txtStatBeforeCombine.Object.On = txtStatAfterCombine.Object.On = txtSuccessRate.Object.On = chosen;
        var (gold, gem) = (Pair?.Price(TypeResourcesValue.Gold).value ?? 0, Pair?.Price(TypeResourcesValue.Soul).value ?? 0);
        btnGold.Object.On = gold > 0;
        btnGem.Object.On = gem > 0;
        btnGold.On = btnGem.On = item2 != null;
        if (Pair is not { } pair) return;
        txtGold.Get<Price>()!.Show(TypeResourcesValue.Gold, gold);
        txtGem.Get<Price>()!.Show(TypeResourcesValue.Soul, gem);
        txtStatBeforeCombine.Text = Row(pair.Grows).GetStat(pair.Grows.level);
        txtStatAfterCombine.Text = Row(pair.Grows).GetStat(pair.Grows.level + 1);
        // Says before he pays if the hero can't wear it.
        var obstacle = WornJewels.ObstacleOfHero(Row(pair.Grows));
        txtSuccessRate.Text = ChanceOf(pair.Rate, pair.Bonus) + (obstacle == "" ? "" : $"\n[FF8A6B]{obstacle}[-]");
    }

    /// <summary>What a crystal adds stands apart. Both are shares.</summary>
    static string ChanceOf(float rate, float bonus) =>
        $"{UtilityGame.SuccessRate} {NumberText.Percent(Whole(rate))}" + (bonus > 0 ? $" [9DF27A]+{NumberText.Percent(Whole(bonus))}[-]" : "");

    // As a float, 0.29 is a little less than 29%.
    static double Whole(float share) => (int)(share * 100 + 0.001f) / 100.0;
}
